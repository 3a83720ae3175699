namespace Fairground.Tarnvey;

/// <summary>Says which round this is, how many each side has won, and after the last one who has won the match.</summary>
public sealed class RoundSign : BehaviourBase
{
    (int Own, int Others) counted;
    bool isDecided;

    [NotAuthored]
    public string Description { get => $"[RoundSign] {Name}"; set => Object.Name = value; }

    protected override void OnEnable() => Say();

    // Whoever lies there has the table open while the round ends.
    protected override void OnUpdate()
    {
        if (Match is { } match && (match.RoundsWon != counted || match.IsDecided != isDecided))
            Say();
    }

    void Say()
    {
        (counted, isDecided) = Match is { } match ? (match.RoundsWon, match.IsDecided) : default;
        Get<Label>()?.Says(static () => Words);
    }

    static LocalConnector? Match => StaticType.Connector.Instance<LocalConnector>();

    static string Words
    {
        get
        {
            if (Match is not { } match)
                return "";
            var (own, others) = match.RoundsWon;
            var text = match.IsDecided ? own > others ? "match_won" : own < others ? "match_lost" : "match_drawn"
                : own + others > 0 ? "round_and_won" : "round_of";
            return string.Format(text.Translate(), match.Round, LocalConnector.Rounds, own, others);
        }
    }
}
