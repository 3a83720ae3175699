namespace Fairground.Shooter;

/// <summary>The player's way out of the game: he is asked before he leaves.</summary>
public sealed class WindowMainMenu : Window
{
    [NotAuthored]
    public override string Description { get => $"[WindowMainMenu] {Name}"; set => base.Description = value; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.MainMenuToExit)
            Event(Message.ApplyExitWindow, "iExitCaption".Translate(), Page.None);
    }
}
