/*
 * Turns each command of the battle menu into a message for others and closes the menu. Reaction
 * picks the message and its parameters, and Leave logs the command, sends the message and hides
 * the window. Both ways back into the battle end in LockCursor, while exit and base send
 * ApplyExitWindow.
 */
namespace Fairground.Shooter;

/// <summary>In the middle of a battle: back to it, to the base, or out of the game.</summary>
public sealed class WindowBattleMenu : Window
{
    [NotAuthored]
    public override string Description { get => $"[WindowBattleMenu] {Name}"; set => Object.Name = value; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        switch (message)
        {
            // Exit and base share one message; the caption and the page tell them apart, and base
            // puts true between the two.
            case Message.BattleMenuToExit: Leave("To Exit", Message.ApplyExitWindow, "iExitCaption".Translate(), Page.None); break;
            case Message.ExitMenuReturn: Leave("Exit Menu Return", Message.LockCursor, true); break;
            case Message.BattleMenuToBase: Leave("To Base", Message.ApplyExitWindow, "iToBaseCaption".Translate(), true, Page.Base); break;
            case Message.EndPause: Leave("EndPause", Message.LockCursor, true); break;
        }
    }

    public override void Show(bool show, params object?[] parameters)
    {
        base.Show(show, parameters);
        // This runs on hiding as well, since Leave calls Show with false.
        Object.MoveToFront();
    }

    protected override void Init()
    {
        base.Init();
        Object.MoveToFront();
    }

    void Leave(string command, Message message, params object?[] parameters)
    {
        Log.Told($"[WindowBattleMenu] {command} command!", this);
        Event(message, parameters);
        Show(false);
    }
}
