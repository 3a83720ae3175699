/*
 * Asks whether to leave a running match. Leaving requests the base page and then an ad; staying
 * only closes the window, and so does the end of the match.
 */
namespace Fairground.Noxhall;

/// <summary>Back to the lobby in the middle of a match? When the match ends by itself, the question goes.</summary>
public sealed class WindowExitBattle : Window
{
    public Button ToHangarButton { get; set; } = null!;

    public Button HideButton { get; set; } = null!;

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message != Message.EndGame)
            return;
        // This also happens while the window is hidden; AfterShow enables the button again.
        ToHangarButton.Interactable = false;
        if (Object.IsActive)
            Close(-1);
    }

    protected override void OnStart()
    {
        base.OnStart();
        ToHangarButton.OnPress(static () =>
        {
            StaticType.UI.Reaction(Message.RequestPage, Page.Base, true);
            StaticType.UI.Reaction(Message.RequestADS);
        });
        HideButton.OnPress(() => Close(-1));
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        ToHangarButton.Interactable = true;
    }
}
