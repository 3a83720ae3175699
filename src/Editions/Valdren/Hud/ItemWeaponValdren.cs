/*
 * Draws one weapon from its data and redraws it whenever that data reports a change. Initialize
 * takes the weapon and the mode, then hooks Refresh to the weapon's event; OnDestroy unhooks it.
 * PanelStates fills its row with pressable ones, ItemUnitInfo with ones only to look at. A press
 * just sends ItemClick with the weapon.
 */
namespace Fairground.Valdren;

/// <summary>A weapon: as a button in play, or only to look at beside its hero.</summary>
public sealed class ItemWeaponValdren : UIBase, IUIItem
{
    const float MissingAlpha = 0.5f;

    DataWeaponValdren? weapon;
    bool inventoryShow;

    public Button? WeaponButton { get; set; }

    public CanvasGroup? CanvasGroup { get; set; }

    public Box? Background { get; set; }

    public BoxLook? DisabledWeapon { get; set; }

    public BoxLook? EnabledWeapon { get; set; }

    public BoxLook? SelectedWeapon { get; set; }

    public Image? WeaponIcon { get; set; }

    public Label? WeaponLevelLabel { get; set; }

    public SceneObject? WeaponLevelPlacer { get; set; }

    public UIItemType ItemType => UIItemType.ItemWeaponValdren;

    /// <summary>Takes the weapon, and whether it is only shown.</summary>
    public void Initialize(params object?[] parameters)
    {
        // The old weapon is let go before the field changes; afterwards nobody could unhook it,
        // and it would go on redrawing this item.
        weapon?.OnChangedItem.Remove(Refresh);
        weapon = parameters.Get<DataWeaponValdren>();
        inventoryShow = parameters.Get<bool>();
        Refresh();
        weapon?.OnChangedItem.Add(Refresh);
    }

    public void DestroySelf() => Object.Destroy();

    /// <summary>What isn't there can't be pressed.</summary>
    public void SetActive(bool state) => WeaponButton?.Enabled = state && weapon is { Available: true };

    protected override void OnStart() => WeaponButton?.OnPress(OnClick);

    protected override void OnDestroy() => weapon?.OnChangedItem.Remove(Refresh);

    void OnClick()
    {
        if (!inventoryShow)
            StaticType.UI.Reaction(Message.ItemClick, weapon);
    }

    void Refresh()
    {
        if (weapon is null)
            return;
        WeaponButton?.Interactable = weapon.Available;
        // This overrides an earlier SetActive, so whoever wants the buttons locked or freed calls
        // that after filling.
        WeaponButton?.Enabled = !inventoryShow;
        CanvasGroup?.Alpha = weapon.Available || inventoryShow ? 1 : MissingAlpha;
        WeaponIcon.Show(weapon.Reference?.GetSprite(""));
        // Grades count from zero: grade 0 reads "1".
        WeaponLevelLabel?.Text = $"{weapon.Grade + 1}";
        WeaponLevelPlacer?.Active = !inventoryShow;
        // A look that isn't set leaves the present one.
        Background?.Look = (inventoryShow ? EnabledWeapon
            : !weapon.Available ? DisabledWeapon
            : weapon.IsCurrent ? SelectedWeapon : EnabledWeapon) ?? Background.Look;
    }
}
