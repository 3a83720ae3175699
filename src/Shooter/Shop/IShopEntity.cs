namespace Fairground.Shooter;

/// <summary>The department of the shop that something belongs to.</summary>
public enum ItemGroup
{
    None = 0,
    Weapons = 1,
    Items = 2,
    Consumables = 3,
}

/// <summary>Something that the equipment shop sells, and how far the player has come with it.</summary>
public interface IShopEntity : IEntity
{
    /// <summary>One that isn't is never offered.</summary>
    bool IsAvailable { get; }

    /// <summary>The key of what players call it.</summary>
    string Title { get; }

    Cost Cost { get; set; }

    /// <summary>The rank from which on it is for sale.</summary>
    int Level { get; set; }

    /// <summary>Where it is worn or carried.</summary>
    WeaponSlot Slot { get; set; }

    ItemShopType ItemShopType { get; set; }

    ItemShopState State { get; set; }

    /// <summary>It has come up for sale in this run, and nobody has told the player yet.</summary>
    bool IsNew { get; set; }

    /// <summary>It is for sale, and the player has the money.</summary>
    bool IsBuyAvailable { get; }

    void Buy();

    /// <summary>For four fifths of the price.</summary>
    void Sell();

    void Unlock();

    void Select();

    void Deselect();

    /// <summary>Puts it up for sale once the player's rank is high enough.</summary>
    void SetEntityStatus();
}
