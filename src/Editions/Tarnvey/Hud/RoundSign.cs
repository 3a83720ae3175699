namespace Fairground.Tarnvey;

/// <summary>Says which round this is, and how many each side has won.</summary>
public sealed class RoundSign : BehaviourBase
{
    [NotAuthored]
    public string Description { get => $"[RoundSign] {Name}"; set => Object.Name = value; }

    protected override void OnEnable()
    {
        if (StaticType.Connector.Instance<LocalConnector>() is not { } match || Get<Label>() is not { } label)
            return;
        var (own, others) = match.RoundsWon;
        label.Text = string.Format(
            (own + others > 0 ? "round_and_won" : "round_of").Translate(), match.Round, LocalConnector.Rounds, own, others);
    }
}
