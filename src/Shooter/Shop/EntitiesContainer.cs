/*
 * Loads the shop's entries and the weapons from resources on first use, keeps both lists, and
 * answers lookups in them. A weapon and its shop entry share one ID, and what is selected is read
 * from the entry's State. Once OnStart has tied it to the UI, messages drive the rest: a sign-in
 * sends out units and offers, and a chosen index or weapon number is answered with the full
 * record.
 */
namespace Fairground.Shooter;

/// <summary>All that a player can be, carry and wear, and the shop's list of it. Each is loaded when it is first asked for.</summary>
public sealed class EntitiesContainer : StaticBehaviour, IEntitiesContainer
{
    /// <summary>Stands for no weapon.</summary>
    const int None = -1;

    IReadOnlyList<ShopEntity>? shopEntities;
    IReadOnlyList<WeaponEntity>? weaponsEntities;

    public string ShopEntitiesPath { get; set; } = "Entities/Shop";

    public string WeaponsEntitiesPath { get; set; } = "Entities/Weapons";

    public List<Unit> Units { get; } = [];

    public override StaticType StaticType => StaticType.Entities;

    public static EntitiesContainer? Present => StaticType.Entities.Instance<EntitiesContainer>();

    /// <summary>
    /// The first read also runs SetEntityStatus on the available entries; later reads return the
    /// same list.
    /// </summary>
    public IReadOnlyList<ShopEntity> ShopEntities => shopEntities ??= LoadShop();

    public IReadOnlyList<IWeaponEntity> WeaponsEntities => weaponsEntities ??= Resources.LoadAll<WeaponEntity>(WeaponsEntitiesPath);

    /// <summary>
    /// Asks quietly, whereas GetWeaponByID logs an error for an unknown ID.
    /// </summary>
    public bool HasWeapon(int id) => WeaponsEntities.Any(weapon => weapon.ID == id);

    public IWeaponEntity? GetWeaponByID(int id)
    {
        if (WeaponsEntities.FirstOrDefault(weapon => weapon.ID == id) is { } found)
            return found;
        Log.Error($"[EntitiesContainer] Try get non valid or not instance weapon!{id}", this);
        return null;
    }

    public IShopEntity? GetShopEntityByID(int id)
    {
        if (ShopEntities.FirstOrDefault(entity => entity.ID == id) is { } found)
            return found;
        Log.Error("[EntitiesContainer] Try get non valid or not instance entity!", this);
        return null;
    }

    /// <summary>What the player has chosen of that kind, or what stands for nothing.</summary>
    public IShopEntity? GetSelectedWeapon(ItemShopType type)
    {
        // If several of that kind are selected, the first in loading order wins.
        if (ShopEntities.FirstOrDefault(entity => entity.State == ItemShopState.Selected && entity.ItemShopType == type) is { } found)
            return found;
        // One entry, with ID -1, serves all kinds; without it the result is null and an error is
        // logged.
        var none = GetShopEntityByID(None);
        none?.State = ItemShopState.Selected;
        return none;
    }

    /// <summary>
    /// Gives the first weapon of the slot whose shop entry is selected, or -1; a weapon without an
    /// entry is logged and passed over.
    /// </summary>
    public int GetDefaultWeaponInSlot(WeaponSlot slot)
    {
        foreach (var weapon in WeaponsEntities)
        {
            if (weapon.Slot != slot)
                continue;
            if (ShopEntities.FirstOrDefault(entity => entity.ID == weapon.ID) is not { } offer)
                Log.Error($"Shop entity is NULL: ID=>'{weapon.ID}';Name=>'{weapon.Name}'!", this);
            else if (offer.State == ItemShopState.Selected)
                return weapon.ID;
        }
        return None;
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.SignIn)
            Init();
        else if (message == Message.FighterChase && parameters.Get<object>() is int index && index >= 0 && index < Units.Count)
            Event(Message.EntityUpdated, Units[index]);
        // Its own word comes back to it, and names the weapon already.
        else if (message == Message.WeaponChase && parameters.Get<IWeaponEntity>() is null && parameters.Get<IWeaponBehaviour>() is null)
            SendWeaponChase(parameters.Int(), parameters.Get<int>(1));
    }

    /// <summary>Says of a weapon that was chosen by its number all that others want to know.</summary>
    public void SendWeaponChase(int id, int slot)
    {
        // Searches the list itself, so that an unknown number, such as -1 for no weapon, ends in a
        // plain log and no message.
        if (WeaponsEntities.FirstOrDefault(weapon => weapon.ID == id) is not { } weapon)
        {
            ColoredDebug.Log($"{Name} weapon with id {id} not found!", this, ["darkblue"]);
            return;
        }
        Log.Told($"Weapon Enity of id '{id}' is {weapon.Name}", this);
        // Reaction knows its own message by the weapon in it. Of the plain integers the ID comes
        // before the slot, the order in which Reaction reads them too.
        Event(Message.WeaponChase, weapon, weapon.ID, weapon.WeaponClass, weapon.Slot, slot);
    }

    protected override void OnWake()
    {
        base.OnWake();
        Object.SurviveSceneChanges();
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        AddSubscriber(UI as ISubscriber);
    }

    void Init()
    {
        Log.Info($"{Name} EntitiesInited: {Units.Count}", this);
        List<IUnitEntity> units = [.. Units];
        // Loads the shop now if nobody has asked for it yet, so statuses are set before the offers
        // go out.
        List<IShopEntity> offered = [.. ShopEntities.Where(entity => entity.IsAvailable)];
        Event(Message.EntitiesInited, units, offered);
    }

    List<ShopEntity> LoadShop()
    {
        var all = Resources.LoadAll<ShopEntity>(ShopEntitiesPath);
        // Entries that aren't available keep the state they were loaded with, but stay in the list
        // and can be found by ID.
        foreach (var entity in all.Where(entity => entity.IsAvailable))
            entity.SetEntityStatus();
        return all;
    }
}
