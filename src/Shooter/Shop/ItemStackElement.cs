namespace Fairground.Shooter;

public interface IItemStackElement : IUIItem
{
    void On(bool value);
}

/// <summary>One of the weapons that the player has with him in a match.</summary>
public sealed class ItemStackElement : UIBase, IItemStackElement
{
    IWeaponEntity? weapon;

    /// <summary>On while the weapon is the next in line.</summary>
    public Toggle? Toggle { get; set; }

    public Image? Icon { get; set; }

    public Label? ItemNumberTitle { get; set; }

    public Gauge? ItemCharge { get; set; }

    [NotAuthored]
    public int ID { get => weapon?.ID ?? -1; set { } }

    public UIItemType ItemType => UIItemType.ItemStackElement;

    public void Initialize(object?[] parameters)
    {
        weapon = parameters.Get<IWeaponEntity>();
        Icon.Show($"Textures/ShopItems/{weapon?.Icon}");
        On(false);
        ItemNumberTitle?.Text = parameters.Str() ?? "";
        ItemCharge?.Value = parameters.Get<float>();
    }

    public void On(bool value) => Toggle?.IsOn = value;

    public void DestroySelf() => Object.Destroy();
}
