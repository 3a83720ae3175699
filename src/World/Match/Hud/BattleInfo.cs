/*
 * Works by messages from the UI hub. A Timer message is written to the label as text, and the same
 * text goes on with the game's phase to this object's own subscribers as BattleTime. A
 * SetTeamScore message goes through Find to the row of its team.
 */
namespace Fairground.World;

/// <summary>The clock and the teams' scores. Others learn from it what the clock shows.</summary>
public sealed class BattleInfo : Component, ISender, ISubscriber
{
    Dictionary<int, TeamScore>? dictionary;

    public Label? Timer { get; set; }

    public List<TeamScore> TeamScores { get; } = [];

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => "BattleInfo"; set => Object.Name = value; }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        foreach (var score in TeamScores)
            score.SetScore(0);
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.Timer)
        {
            // Below zero the clock stands still: -3 becomes 0 before it is turned into text.
            var text = Math.Max(0, parameters.Get<int>()).ToTime();
            Timer?.Text = text;
            ((ISender)this).Event(Message.BattleTime, text, parameters.Get<GamePhase>());
        }
        else if (message == Message.SetTeamScore)
        {
            Find(parameters.Get<int>())?.SetScore(parameters.Get<int>(1));
        }
    }

    // Of two with the same team the later one counts.
    TeamScore? Find(int team)
    {
        // Built at the first score message and then kept, so a row added or given another team
        // later is not found. For an unknown team the answer is null, and the message changes
        // nothing.
        if (dictionary is null)
        {
            dictionary = [];
            foreach (var score in TeamScores)
                dictionary[score.Team] = score;
        }
        return dictionary.GetValueOrDefault(team);
    }
}

/// <summary>Where a team's score stands.</summary>
public sealed class TeamScore
{
    public int Team { get; set; }

    public Label? Text { get; set; }

    public void SetScore(int score) => Text?.Text = $"{score}";
}
