namespace Fairground.Runtime;

/// <summary>One line that the player reads in passing: why something didn't work just now.</summary>
public sealed class PanelWarning : Component, ISubscriber
{
    Routine? showing;

    /// <summary>What comes and goes: gently, where it has an animator with the states "Open" and "Close".</summary>
    public RectTransform? SelfRect { get; set; }

    public Label? WarningText { get; set; }

    /// <summary>Seconds that a line stays where nobody says how long.</summary>
    public int ShowSecondsCount { get; set; } = 3;

    [NotAuthored]
    public string Description
    {
        get => $"[PanelWarning] {Name}";
        set => Object.Name = value;
    }

    protected override bool NeedsRect => true;

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.ShowWarning)
            return;
        var caption = parameters.Str();
        // That is for the window.
        if (caption is null && parameters.Get<WarningMsg>() is not null)
            return;
        WarningText?.ShowKey(caption);
        showing?.Stop();
        SelfRect?.Object.Active = true;
        Animator?.Play("Open");
        showing = Run(HideAfter(parameters.Int() is var seconds and not 0 ? seconds : ShowSecondsCount));
    }

    protected override void OnWake()
    {
        this.Hear(StaticType.UI);
        SelfRect?.Object.Active = false;
    }

    // Nobody would take the line away when the panel comes back.
    protected override void OnDisable() => SelfRect?.Object.Active = false;

    Animator? Animator => SelfRect?.Object.Get<Animator>();

    IEnumerator<Wait> HideAfter(int seconds)
    {
        yield return Wait.RealSeconds(seconds);
        if (Animator is { } animator)
            animator.Fire("Close");
        else
            SelfRect?.Object.Active = false;
    }
}
