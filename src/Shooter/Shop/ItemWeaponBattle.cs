namespace Fairground.Shooter;

/// <summary>A weapon that the player has in a match, and how many shots.</summary>
public sealed class ItemWeaponBattle : UIBase, IUIItem
{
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
        if (parameters.Get<IWeaponBehaviour>() is not { } weapon)
            return;
        Icon.Show(weapon.WeaponData?.Icon ?? "");
        Title?.ShowKey(weapon.WeaponData?.Name);
        Cage?.Text = $"{weapon.SettingsContainer?.GetSetting(SettingName.Cage).Current ?? 0}";
        Ammunition?.Text = $"{weapon.SettingsContainer?.GetSetting(SettingName.Ammunition).Current ?? 0}";
    }

    public void DestroySelf() => Object.Destroy();
}
