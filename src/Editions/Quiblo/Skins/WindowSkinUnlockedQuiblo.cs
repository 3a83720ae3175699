namespace Fairground.Quiblo;

/// <summary>Celebrates a new skin, and leads back to where the player was.</summary>
public sealed class WindowSkinUnlockedQuiblo : Window
{
    Page backTo;

    public Button? BtnClose { get; set; }

    protected override void OnStart()
    {
        base.OnStart();
        BtnClose?.OnPress(() => StaticType.UI.Reaction(Message.RequestPage, backTo == Page.None ? Page.Base : backTo));
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        backTo = parameters.Get<Page>(1);
    }
}
