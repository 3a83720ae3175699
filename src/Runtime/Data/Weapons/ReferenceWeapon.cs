/*
 * Holds the design side of shop weapons: plain records with defaults, gathered in a table of type
 * Weapons.
 */
namespace Fairground.Runtime;

/// <summary>A weapon in the catalogue of a shop.</summary>
public sealed class ReferenceWeapon : Reference, IWeaponEntity
{
    /// <summary>
    /// A record that sets no class counts as AssaultRifle (1), not as None (0).
    /// </summary>
    public WeaponClass WeaponClass { get; set; } = WeaponClass.AssaultRifle;

    public WeaponSlot Slot { get; set; } = WeaponSlot.Primary;

    public Settings Settings { get; set; } = new();

    /// <summary>
    /// Null until set, so check it before reading a price.
    /// </summary>
    public ReferencePriceResource? Price { get; set; }

    /// <summary>The player owns it from the start.</summary>
    public bool DefaultState { get; set; }

    public string Subfolder { get; set; } = "";

    public int ID { get; set; }

    public string Description { get; set; } = "";

    public UIItemType ItemType { get; set; }

    /// <summary>
    /// Read from TemplatePath each time, as TemplateBattle is: changing that path changes both.
    /// </summary>
    public string TemplateBase => TemplatePath;

    public string TemplateBattle => TemplatePath;
}

/// <summary>
/// Its Save passes nothing of the given list on; it only calls Forget.
/// </summary>
public sealed class ReferenceWeapons() : ReferenceTable<ReferenceWeapon>(ReferenceType.Weapons)
{
    /// <inheritdoc cref="ReferenceWeaponsBase.Save"/>
    public override void Save(List<IReference> list) => Forget();
}
