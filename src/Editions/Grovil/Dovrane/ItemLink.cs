namespace Fairground.Dovrane;

/// <summary>A place of a text that leads to another page.</summary>
public sealed class ItemLink : ItemDovrane
{
    public Button Button { get; set; } = null!;

    public override UIItemType ItemType => UIItemType.ItemLink;

    [Template("UI/Items/ItemType/ItemLink")]
    static SceneObject Link()
    {
        var link = new ItemLink { Button = new Button() };
        return new() { link, link.Button, new LayoutElement { IsIgnored = true }, new Plain { Top = Color.Clear, Bottom = Color.Clear } };
    }
}
