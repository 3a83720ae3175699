namespace Fairground.Tarnvey;

/// <summary>Says which round this is, how many each side has won, and after the last one who has won the match.</summary>
public sealed class RoundSign : BehaviourBase
{
    [NotAuthored]
    public string Description { get => $"[RoundSign] {Name}"; set => Object.Name = value; }

    protected override void OnEnable() => Get<Label>()?.Says(static () => Words);

    static string Words
    {
        get
        {
            if (StaticType.Connector.Instance<LocalConnector>() is not { } match)
                return "";
            var (own, others) = match.RoundsWon;
            var text = match.IsDecided ? own > others ? "match_won" : own < others ? "match_lost" : "match_drawn"
                : own + others > 0 ? "round_and_won" : "round_of";
            return string.Format(text.Translate(), match.Round, LocalConnector.Rounds, own, others);
        }
    }
}
