namespace Fairground.Shooter;

/// <summary>Something that the player has with him, by its picture and its name.</summary>
public sealed class ItemShopBattle : UIBase, IUIItem
{
    public Image? Icon { get; set; }

    public Label? Title { get; set; }

    public int ID { get; set; }

    public UIItemType ItemType => UIItemType.ItemShopBattle;

    public void Initialize(object?[] parameters)
    {
        ID = parameters.Get<int>(1);
        Object.Name = parameters.Str() ?? Name;
        Icon.Show($"Textures/ShopItems/{parameters.Get<string>(1)}");
        Title?.Text = parameters.Get<string>(2) ?? "";
    }

    public void DestroySelf() => Object.Destroy();
}
