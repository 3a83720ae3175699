/*
 * Sends Message.ExitMenu for the button in the corner and for Escape. The button belongs to two
 * pages, but the key counts on Page.Battle alone.
 */
namespace Fairground.Rookmere;

/// <summary>Leads out of a match, past a question. So does the back key.</summary>
public sealed class LeaveButton : UIBase
{
    protected override void OnUpdate()
    {
        if (UI?.CurrentPage != Page.Battle || !this.Hears(Key.Escape))
            return;
        // Taken before the message goes out, so that the same press isn't left for whatever opens
        // next.
        Input.Take(Key.Escape);
        StaticType.UI.Reaction(Message.ExitMenu);
    }

    [Template("UI/Parts/Battle/Leave")]
    static SceneObject Button() => new SceneObject
    {
        new LeaveButton(),
        new PageEnabler { Pages = { Page.Battle, Page.BattleInfo }, HideOnStart = false },
        Edges(IconButton(BattleCards.Door).Named("Leave").Size(96, 96).Tells(Message.ExitMenu).At(Spot.TopRight)),
    }.Filling();
}
