namespace Fairground.Shooter;

/// <summary>A weapon that the player has in a match, and how many shots.</summary>
public sealed class ItemWeaponBattle : UIBase, IUIItem
{
    IWeaponBehaviour? weapon;

    public Image? Icon { get; set; }

    public Label? Title { get; set; }

    /// <summary>Shots in the magazine.</summary>
    public Label? Cage { get; set; }

    /// <summary>Shots in all others.</summary>
    public Label? Ammunition { get; set; }

    public int ID { get; set; }

    public UIItemType ItemType => UIItemType.ItemWeaponBattle;

    public void Initialize(object?[] parameters)
    {
        if (parameters.Get<IWeaponBehaviour>() is not { } described)
            return;
        weapon = described;
        Icon.Show(weapon.WeaponData?.Icon ?? "");
        Title?.ShowKey(weapon.WeaponData?.Name);
        Count();
    }

    // He has fired since the last look, or left it behind.
    protected override void OnEnable()
    {
        Count();
        if (weapon is not null && !weapon.IsAlive())
            DestroySelf();
    }

    void Count()
    {
        Cage?.Text = Left(SettingName.Cage);
        Ammunition?.Text = Left(SettingName.Ammunition);
    }

    // What can't hold a single one needs none.
    string Left(SettingName setting) =>
        weapon.Alive()?.SettingsContainer?.GetSetting(setting) is { Max: >= 1 } rounds ? $"{rounds.Current}" : "-";

    public void DestroySelf() => Object.Destroy();
}
