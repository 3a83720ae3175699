namespace Fairground.Noxhall;

/// <summary>Says what the player is short of, and leads to where it is sold.</summary>
public sealed class WindowWarningResorceNoxhall : WindowWarning
{
    string resourceID = "";

    public Button PayButton { get; set; } = null!;

    public Page ShopPage { get; set; } = Page.Shop;

    // Other warnings have a window of their own.
    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message is not (Message.ShowWarning or Message.Warning))
            base.Reaction(message, parameters);
        if (message != Message.NoResource)
            return;
        if (parameters.Get<Page>() is not Page.None and var page)
            ShopPage = page;
        // Over the page to which it would lead it only has to go: asking for that page again changes nothing.
        PageOnClose = parameters.Get<Page>(1) is var back && back == UI?.CurrentPage ? Page.None : back;
        resourceID = parameters.Str() ?? "";
        if ((parameters.Get<WarningMsg>() ?? DefaultWarning) is { } warning)
            Warning(warning);
    }

    protected override void OnStart()
    {
        base.OnStart();
        PayButton.OnPress(ToShop);
    }

    void ToShop()
    {
        CloseWindow();
        // Where the shop lies open below, no window comes up.
        DoubleClick.Begin();
        StaticType.UI.Reaction(Message.RequestPage, ShopPage, resourceID);
    }
}
