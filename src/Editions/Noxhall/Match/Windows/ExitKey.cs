namespace Fairground.Noxhall;

/// <summary>The back key asks in the middle of a match whether the player wants to leave it.</summary>
public sealed class ExitKey : UIBase
{
    protected override void OnUpdate()
    {
        if (UI?.CurrentPage != Page.GameMode || !this.Hears(Key.Escape))
            return;
        Input.Take(Key.Escape);
        StaticType.UI.Reaction(Message.RequestPage, Page.ExitMenu, Page.GameMode);
    }

    [Template("UI/Parts/Battle/ExitKey")]
    static SceneObject Part() => [new ExitKey()];
}
