namespace Fairground.Runtime;

/// <summary>Keeps the leaderboards up to date with what the player has done, beside the <see cref="BackendAPI"/> that knows them.</summary>
public sealed class ScoreSender : BehaviourBase
{
    const float LookSeconds = 5;

    readonly Dictionary<string, double> sent = [];

    protected override void OnStart() => Repeat(SendScores, LookSeconds);

    void SendScores()
    {
        if (Get<BackendAPI>() is not { } server || ReferenceType.Tops.GetDatas<DataTops>() is not { } tops)
            return;
        foreach (var record in tops.Items)
        {
            if (record is not DataTop { Entered: true, Reference: { } design } top || server.AskForNextRound(top))
                continue;
            if (sent.GetValueOrDefault(design.Id) != top.Score && server.SendScoreToTop(design.Id, top.Score, design.SplitByPow))
                sent[design.Id] = top.Score;
        }
    }
}
