namespace Fairground.Tarnvey;

/// <summary>Tells the player that he has risen, once he has had time to read how the round went.</summary>
public sealed class Promotion : BehaviourBase, ISubscriber
{
    const float SecondsToRead = 4;

    [NotAuthored]
    public string Description { get => $"[Promotion] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.RankUp && parameters.Get<ReferenceRank>() is { } rank)
            Run(Call(rank));
    }

    protected override void OnStart() => this.Hear(StaticType.RankSystem);

    static IEnumerator<Wait> Call(ReferenceRank rank)
    {
        yield return Wait.Seconds(SecondsToRead);
        // In the camp he sees it anyway.
        if (UI?.CurrentPage == Page.Battle)
            StaticType.UI.Reaction(Message.Annoncement, string.Format("rank_reached".Translate(), rank.Name.Translate()));
    }
}
