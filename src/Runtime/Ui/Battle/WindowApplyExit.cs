namespace Fairground.Runtime;

/// <summary>Asks before a battle is left. Its buttons, and who acts on the answer, know it by messages only.</summary>
public sealed class WindowApplyExit : Window
{
    public Label? CaptionText { get; set; }

    /// <summary>Where a yes leads to.</summary>
    public Page WindowAfterApply { get; set; } = Page.Base;

    [NotAuthored]
    public override string Description { get => $"[WindowApplyExit] {Name}"; set => base.Description = value; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.ApplyExitWindowData)
        {
            CaptionText?.Text = parameters.Str() ?? "";
            WindowAfterApply = parameters.Get<Page>();
        }
        // Its own word comes back to it, and is known by the flag.
        else if (message == Message.ApplyWindowApply && !parameters.Get<bool>())
        {
            Event(Message.ApplyWindowApply, WindowAfterApply, true);
            Show(false);
        }
        else if (message == Message.ApplyWindowCancel)
        {
            Show(false);
        }
    }
}
