/*
 * Listens to the master from Init on, and at each Message.Annoncement opens itself and starts a
 * routine that writes the text, waits and closes it again.
 */
namespace Fairground.Runtime;

/// <summary>Calls something out for some seconds, whatever page is open. A new call replaces the last one.</summary>
public sealed class WindowAnnoncement : Window
{
    Routine? showing;

    public WindowAnnoncement() => OverAnyPage = true;

    public Label? Label { get; set; }

    /// <summary>Seconds that it stays.</summary>
    public float Time { get; set; } = 3;

    [NotAuthored]
    public override string Description { get => $"[WindowAnnoncement] {Name}"; set => base.Description = value; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message != Message.Annoncement)
            return;
        // The old routine has to be stopped, or it would close the new call too early: with a Time
        // of 3, a call that comes after 2 seconds would be gone 1 second later.
        if (showing is { IsRunning: true })
        {
            showing.Stop();
            Show(false);
        }
        Show(true);
        showing = Run(Announce(parameters.Str()));
    }

    protected override void Init()
    {
        base.Init();
        this.Hear(StaticType.Master);
    }

    IEnumerator<Wait> Announce(string? key)
    {
        Label?.ShowKey(key);
        yield return Wait.RealSeconds(Time);
        Show(false);
    }
}
