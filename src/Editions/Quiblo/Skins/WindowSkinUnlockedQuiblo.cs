namespace Fairground.Quiblo;

/// <summary>Celebrates a new skin, and leads back to where the player was.</summary>
public sealed class WindowSkinUnlockedQuiblo : Window
{
    Page backTo;

    public Button? BtnClose { get; set; }

    public Image? Icon { get; set; }

    protected override void OnStart()
    {
        base.OnStart();
        BtnClose?.OnPress(() => StaticType.UI.Reaction(Message.RequestPage, backTo == Page.None ? Page.Base : backTo));
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        backTo = parameters.Get<Page>(1);
        // The page names no skin: the new one is on the ball by now.
        if (Records.Skins.Data?.Current?.Reference is { } skin)
            Icon?.Picture = ResourcesLoader?.Load<Picture>(skin.Icon);
    }
}
