namespace Fairground.Runtime;

/// <summary>A window's title, with a button that leads away from it.</summary>
public sealed class ItemHeader : UIBase, IUIItem
{
    public UIButtonSetPage? Button { get; set; }

    public Label? Text { get; set; }

    public int ID { get; set; }

    public Button? HeaderButton => Button?.Button;

    public UIItemType ItemType => UIItemType.ItemHeader;

    /// <summary>Takes the key of the title, and the page.</summary>
    public void Initialize(params object?[] parameters)
    {
        var surface = UiLook.Current.Below(Object);
        Text?.Key = parameters.Str() ?? "";
        Text?.Tint = surface.Text;
        Text?.Look = surface.Lettering;
        var page = parameters.Get<Page>();
        Button?.Object.Active = page != Page.None;
        Button?.Page = page;
    }

    public void DestroySelf() => Object.Destroy();
}

/// <summary>Gives a window its title when somebody first asks for it. No game uses it yet.</summary>
public sealed class PanelHeader : UIBase
{
    ItemHeader? header;

    public RectTransform? Root { get; set; }

    /// <summary>The key of the title.</summary>
    public string Key { get; set; } = "window_shop_title";

    public Page Page { get; set; } = Page.Main;

    public ItemHeader? Header => header ??= Root is null ? null : UIItemType.ItemHeader.Create<ItemHeader>(Root.Object, Key, Page);

    public Button? GetButtonObject() => Header?.HeaderButton;

    protected override void OnStart()
    {
        if (Header is null)
            Log.Error("Header is null", this);
    }
}
