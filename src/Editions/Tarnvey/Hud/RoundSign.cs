namespace Fairground.Tarnvey;

/// <summary>Says which round this is, and how many each side has won.</summary>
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
            var text = own + others > 0 ? "round_and_won" : "round_of";
            return string.Format(text.Translate(), match.Round, LocalConnector.Rounds, own, others);
        }
    }
}
