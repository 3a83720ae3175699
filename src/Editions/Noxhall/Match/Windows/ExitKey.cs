namespace Fairground.Noxhall;

/// <summary>The back key asks in the middle of a match whether the player wants to leave it.</summary>
public sealed class ExitKey : UIBase
{
    /// <summary>The night itself, and the small games that the back key doesn't close.</summary>
    static readonly Page[] pages = [Page.GameMode, Page.MiniGameCage, Page.MiniGameInspiration, Page.MiniGameNumbers, Page.MiniGamePursuit];

    protected override void OnUpdate()
    {
        if (UI is not { CurrentPage: var page } || !pages.Contains(page) || !this.Hears(Key.Escape))
            return;
        Input.Take(Key.Escape);
        StaticType.UI.Reaction(Message.RequestPage, Page.ExitMenu, Page.GameMode);
    }

    [Template("UI/Parts/Battle/ExitKey")]
    static SceneObject Part() => [new ExitKey()];
}
