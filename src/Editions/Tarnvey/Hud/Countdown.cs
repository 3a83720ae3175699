/*
 * Listens for Timer messages and shows its object only while the game waits for the start and 1 to
 * 5 seconds are left.
 */
namespace Fairground.Tarnvey;

/// <summary>Calls the last seconds in which the curtain hangs.</summary>
public sealed class Countdown : BattlePanelBase
{
    const int First = 5;

    public Label? Number { get; set; }

    protected override string Title => $"[Countdown] {Name}";

    protected override void OnStart()
    {
        base.OnStart();
        Object.Active = false;
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.Timer)
            return;
        var seconds = parameters.Int();
        // At 6 it is still hidden, at 5 it appears, and at 0 it goes.
        Object.Active = parameters.Get<GamePhase>() == GamePhase.WaitingForStart && seconds is > 0 and <= First;
        Number?.Text = $"{seconds}";
        Number?.Get<Animator>()?.Fire("Tick");
    }
}
