namespace Fairground.Tarnvey;

/// <summary>All weapons, of which one can be chosen.</summary>
public sealed class WindowWeaponsTarnvey : Window
{
    readonly Rows<IUIItem> items = new();
    DataWeapons? dataWeapons;

    /// <summary>The rows hang below it.</summary>
    public Transform Root { get; set; } = null!;

    /// <summary>Only one of them is on.</summary>
    public ToggleGroup? ToggleGroup { get; set; }

    protected override void OnWake()
    {
        base.OnWake();
        dataWeapons = Records.Weapons.Data;
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        items.Clear();
        items.Fill(UIItemType.ItemWeaponShop, Root.Object, dataWeapons?.Items ?? [], (weapon, _) => [weapon, ToggleGroup]);
    }
}

/// <summary>One weapon to choose.</summary>
public sealed class ItemWeaponTarnvey : UIBase, IUIItem
{
    DataWeapon? dataWeapon;

    public Label? Title { get; set; }

    public Image? Icon { get; set; }

    public Toggle? Toggle { get; set; }

    [NotAuthored]
    public int ID { get; set; }

    public UIItemType ItemType => UIItemType.ItemWeaponShop;

    public void Initialize(params object?[] parameters)
    {
        dataWeapon = parameters.Get<DataWeapon>();
        if (dataWeapon is not { } weapon)
            return;
        if (Toggle is { } toggle)
        {
            toggle.IsOn = weapon.Used;
            toggle.Changed.Add(weapon.SetUse);
            toggle.Group = parameters.Get<ToggleGroup>();
        }
        UpdateDisplay(weapon);
    }

    public void DestroySelf()
    {
        // Or the row that takes its place would switch it off, and the player had no weapon any more.
        Toggle?.Group = null;
        Object.Destroy();
    }

    public void Move(int index) { }

    void UpdateDisplay(DataWeapon weapon)
    {
        Object.Name = weapon.ReferenceId;
        Title?.Text = weapon.Reference?.Name.Translate() ?? "";
        if (weapon.Reference?.GetSprite() is { } picture)
            Icon?.Picture = picture;
    }
}
