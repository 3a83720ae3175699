/*
 * Leads to the battle page when Message.ToMatchMaker arrives. The start button is disabled at that
 * moment, which stops further presses, and AfterShow enables it when the window is shown again.
 */
namespace Fairground.Shooter;

/// <summary>From here a match can begin too.</summary>
public sealed class WindowGlobalMap : Window
{
    public Button? StartBattleButton { get; set; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message != Message.ToMatchMaker)
            return;
        StartBattleButton?.Interactable = false;
        StaticType.UI.Reaction(Message.RequestPage, Page.Battle);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        StartBattleButton?.Interactable = true;
    }
}
