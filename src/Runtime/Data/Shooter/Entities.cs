namespace Fairground.Runtime;

public interface IWeaponEntity : ITemplateEntity
{
    string Id { get; }

    WeaponClass WeaponClass { get; }

    WeaponSlot Slot { get; }

    Settings Settings { get; }
}

/// <summary>Something to wear, as the shop sees it. No game uses it yet.</summary>
public interface IItemEntity
{
    CustomizeType CustomizeType { get; }
}

public interface IUnitEntity : IEntity
{
    Settings Settings { get; }

    IWeaponEntity? PrimaryWeapon { get; set; }
}

/// <summary>
/// Something that the older shooter knows, authored as a resource: how it is called, what it can do, and which templates
/// stand for it in menus and in battle.
/// </summary>
[Shared]
public abstract class Entity : ITemplateEntity
{
    public int ID { get; set; }

    public string Name { get; set; } = "";

    public string Description { get; set; } = "";

    public string Icon { get; set; } = "";

    public UIItemType ItemType { get; set; } = UIItemType.None;

    public abstract string Subfolder { get; }

    public string TemplateBase { get; set; } = "";

    public string TemplateBattle { get; set; } = "";

    public Settings Settings { get; set; } = new();
}

/// <inheritdoc cref="Entity"/>
public sealed class WeaponEntity : Entity, IWeaponEntity
{
    public string Id => ID.ToString();

    public WeaponClass WeaponClass { get; set; }

    public WeaponSlot Slot { get; set; }

    public override string Subfolder => $"{Slot}";
}

/// <summary>Something to wear. No game uses it yet.</summary>
public sealed class ItemEntity : Entity, IItemEntity
{
    public CustomizeType CustomizeType { get; set; }

    public override string Subfolder => $"{CustomizeType}";
}

/// <summary>Somebody to play.</summary>
public sealed class Unit : Entity, IUnitEntity
{
    public IWeaponEntity? PrimaryWeapon { get; set; }

    public Cost Cost { get; set; } = new();

    public ItemShopState State { get; set; }

    public override string Subfolder => "Units";
}
