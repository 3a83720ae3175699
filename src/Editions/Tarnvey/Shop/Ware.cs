namespace Fairground.Tarnvey;

/// <summary>Something that can be had in the shop, or is everybody's from the start.</summary>
/// <param name="Id">Under it the player's choices are saved.</param>
/// <param name="Price">In credits; 0 for what everybody has.</param>
/// <param name="Rank">From which on it is for sale.</param>
sealed record Ware(int Id, string Name, ItemShopType Type, WeaponSlot Slot, int Price = 0, int Rank = 1)
{
    /// <summary>A new player has it with him.</summary>
    public bool IsUsual { get; init; }

    public WeaponClass WeaponClass { get; init; }

    /// <summary>Puts it at its place in the shop: resources of a folder are in the order of their names.</summary>
    public string Key => $"{Math.Max(0, Id):000} {Name}";

    public string Title => $"ware_{Name.ToLowerInvariant().Replace(' ', '_')}";

    public ShopEntity Offer => new()
    {
        ID = Id,
        Name = Name,
        Title = Title,
        Icon = Name,
        ItemShopType = Type,
        Slot = Slot,
        Level = Rank,
        Cost = Price,
        Group = Slot is WeaponSlot.Primary or WeaponSlot.Secondary ? ItemGroup.Weapons : ItemGroup.Items,
        DefaultState = IsUsual ? ItemShopState.Selected : Price == 0 ? ItemShopState.Available : ItemShopState.Locked,
    };

    public WeaponEntity Entity => new()
    {
        ID = Id,
        Name = Title,
        Icon = Name,
        Slot = Slot,
        WeaponClass = WeaponClass,
        TemplateBase = Name,
        TemplateBattle = Name,
    };
}
