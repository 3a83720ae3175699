/*
 * Equips units and keeps their slots, bag and ammunition in step. On OnInit a unit gets its slots
 * and default items; later, picking up, switching and the end of a cooldown lead to ChangeFromBag,
 * which hides the old item, shows the new one and raises OnSlotsChange. Items come from
 * CreateOrGetItemInBag, which makes one per design and finds it again afterwards, so ammunition
 * outlasts a change of weapon. An item in a slot stays listed in the bag as well, and switching
 * relies on that.
 */
namespace Fairground.Rookmere;

/// <summary>
/// Gives units their slots, and what they hold and wear. Whatever one has ever had stays in his bag, out of sight.
/// </summary>
public sealed class UnitCustomizeSystem : SceneSystem
{
    /// <summary>For those who are paid to shoot.</summary>
    const int ServiceCartridges = 1000;

    /// <summary>
    /// The loaded one is counted: a magazine of 30 makes 90, so 30 loaded and 60 in reserve.
    /// </summary>
    const int FirstMagazines = 3;

    public GameConfig? GameConfig { get; set; }

    protected override void OnWake()
    {
        WeaponKind.Check();
        Places.Check();
    }

    protected override void Join()
    {
        Hear(UnitComponent.OnInit, InitUnitDefaults);
        Hear(UnitComponent.OnNextWeapon, OnNextWeapon);
        Hear(GrenadeComponent.OnPick, GrenadePick);
        Hear(WeaponComponent.OnPick, WeaponPick);
        Hear(InventoryItemComponent.OnCooldownEnd, OnCooldownEnd);
    }

    public void InitUnitDefaults(UnitComponent unit)
    {
        unit.UnitConfig ??= GameConfig?.DefaultUnit;
        // The slots are all made before any item, because Create looks up the slot to put its item
        // in. Without a design the unit has none.
        unit.Slots = [.. (unit.UnitConfig?.Slots ?? []).Select(config => AddSlot(unit, config))];
        foreach (var slot in unit.Slots)
        {
            if (slot.SlotConfig?.DefaultItem is { } item)
                ChangeSlotItem(unit, slot, item);
        }
    }

    /// <summary>
    /// Nothing happens, and no signal is raised, if the slot already holds a living item of this
    /// design.
    /// </summary>
    public static void ChangeSlotItem(UnitComponent unit, UnitSlotComponent slot, InventoryItemConfig config)
    {
        if (slot.Item.Alive()?.ItemConfig != config)
            ChangeFromBag(unit, slot, CreateOrGetItemInBag(unit, config));
    }

    public static InventoryItemComponent CreateOrGetItemInBag(UnitComponent unit, InventoryItemConfig config)
    {
        // Designs are compared, not items, so a second pick-up of the same gun finds the first
        // with what is left in it.
        if (unit.ItemsInBag.FindLast(had => had.ItemConfig == config && !had.IsLeaving) is { } known)
            return known;
        var item = Create(unit, config);
        item.Owner = unit;
        unit.ItemsInBag.Add(item);
        item.Object.Active = false;
        return item;
    }

    /// <summary>The slot remembers it until there is something else in its place.</summary>
    public static void MoveToBag(UnitComponent unit, UnitSlotComponent slot)
    {
        if (slot.Item.Alive() is not { } item)
            return;
        if (!unit.ItemsInBag.Contains(item))
            unit.ItemsInBag.Add(item);
        item.Object.Active = false;
    }

    /// <summary>
    /// The item is not taken off the bag's list: NextWeapon needs its place there to count from.
    /// </summary>
    public static void PickFromBag(UnitComponent unit, UnitSlotComponent slot, InventoryItemComponent item)
    {
        slot.Item = item;
        item.Object.SetParent(GetNode(unit, slot), keepWorldPlace: false);
        item.Object.Active = true;
    }

    /// <summary>
    /// The old item is hidden first, since PickFromBag overwrites slot.Item and the old one would
    /// stay visible. With null the slot keeps its hidden item, and the signal is raised all the
    /// same.
    /// </summary>
    public static void ChangeFromBag(UnitComponent unit, UnitSlotComponent slot, InventoryItemComponent? item)
    {
        MoveToBag(unit, slot);
        if (item is not null)
            PickFromBag(unit, slot, item);
        UnitComponent.OnSlotsChange.Raise(unit, slot);
    }

    /// <summary>Weapons lie in the hand.</summary>
    public static SceneObject GetNode(UnitComponent unit, UnitSlotComponent slot)
    {
        // A weapon falls back to the slot's own object when there is no model or no hand in it.
        var hand = slot.SlotConfig?.SlotType == InventorySlotType.Weapon ? unit.ModelNode.Alive()?.Object.Descendant(Figure.Hand) : null;
        return hand ?? slot.Object;
    }

    static UnitSlotComponent AddSlot(UnitComponent unit, UnitSlotConfig config)
    {
        var slot = new UnitSlotComponent { SlotConfig = config };
        unit.Object.Add(new SceneObject("slot") { slot });
        return slot;
    }

    // Without a template it is a gun that nobody sees, as hands are.
    static InventoryItemComponent Create(UnitComponent unit, InventoryItemConfig config)
    {
        var item = config.ItemTemplate is { } path ? Resources.Load<InventoryItemComponent>(path)?.Copy() : null;
        if (item is null)
        {
            item = new WeaponComponent();
            unit.Object.Add(new SceneObject("item") { item });
        }
        item.ItemConfig = config;
        if (unit.GetSlot(config.Slot) is { } slot)
            item.Object.SetParent(GetNode(unit, slot), keepWorldPlace: false);
        var isPaid = unit.IsCop || unit.Gang is not null || unit.CitWay is not null;
        // A grenade's design is a WeaponConfig too, but its item is no WeaponComponent, so it
        // starts empty and is filled by GrenadePick.
        if (item is WeaponComponent weapon && config is WeaponConfig gun)
            RefillWeapon(gun, isPaid ? ServiceCartridges : FirstMagazines * gun.Ammo, weapon);
        return item;
    }

    // Magazine and reserve.

    public static void RefillWeapon(WeaponConfig config, int ammo, WeaponComponent weapon) =>
        (weapon.Ammo, weapon.AmmoReserve) = Load(config, ammo, weapon.AmmoReserve);

    public static void AddAmmo(WeaponConfig config, int ammo, WeaponComponent weapon) =>
        (weapon.Ammo, weapon.AmmoReserve) = Add(config, ammo, weapon.Ammo, weapon.AmmoReserve);

    public static void AddGrenades(GrenadeConfig config, int ammo, GrenadeComponent grenade) =>
        (grenade.Ammo, grenade.AmmoReserve) = Add(config, ammo, grenade.Ammo, grenade.AmmoReserve);

    // What the magazine has no room for goes to the reserve.
    static (int Loaded, int Reserve) Load(WeaponConfig config, int ammo, int reserve) =>
        (Math.Min(ammo, config.Ammo), reserve + Math.Max(ammo - config.Ammo, 0));

    /// <summary>
    /// A loaded magazine is left as it is and everything goes to the reserve; an empty one is
    /// filled first. With Ammo 30 and TotalAmmo 120, adding 50 to 10 and 20 gives 10 and 70, but to
    /// 0 and 20 it gives 30 and 40. The reserve ends at 90 at most.
    /// </summary>
    static (int Loaded, int Reserve) Add(WeaponConfig config, int more, int loaded, int reserve)
    {
        (loaded, reserve) = loaded > 0 ? (loaded, reserve + more) : Load(config, more, reserve);
        return (loaded, Math.Min(reserve, config.TotalAmmo - config.Ammo));
    }

    void WeaponPick(UnitComponent unit, WeaponConfig config, int ammo)
    {
        if (unit.Weapon() is not { Item: { } held } slot)
            return;
        // The held thing stays, so the new one is filled in the bag, without an ammunition signal.
        if (held.ItemConfig is { BlockSwapOnPick: true })
        {
            if (CreateOrGetItemInBag(unit, config) is WeaponComponent spare)
                AddAmmo(config, ammo, spare);
            return;
        }
        ChangeSlotItem(unit, slot, config);
        if (slot.Item is not WeaponComponent weapon)
            return;
        // This comes on top of the first filling that Create gives a gun new to the bag.
        AddAmmo(config, ammo, weapon);
        UnitComponent.OnWeaponAmmo.Raise(unit, slot, weapon, ammo);
    }

    void GrenadePick(UnitComponent unit, GrenadeConfig config, int ammo)
    {
        // The held weapon matters only if the grenade would take its slot. Unlike WeaponPick, this
        // also works with an empty slot.
        if (config.Slot == InventorySlotType.Weapon && unit.Weapon()?.Item?.ItemConfig is { BlockSwapOnPick: true })
        {
            if (CreateOrGetItemInBag(unit, config) is GrenadeComponent spare)
                AddGrenades(config, ammo, spare);
            return;
        }
        if (unit.GetSlot(config.Slot) is not { } slot)
            return;
        ChangeSlotItem(unit, slot, config);
        if (slot.Item is not GrenadeComponent grenade)
            return;
        AddGrenades(config, ammo, grenade);
        UnitComponent.OnGrenadeAmmo.Raise(unit, slot, grenade, ammo);
    }

    // Which thing comes next.

    void OnNextWeapon(UnitComponent unit, int direction)
    {
        foreach (var slot in unit.Slots ?? [])
        {
            if (slot is { SlotConfig.SlotType: InventorySlotType.Weapon, Item: { } held })
                NextWeapon(unit, slot, held, direction);
        }
    }

    static void NextWeapon(UnitComponent unit, UnitSlotComponent slot, InventoryItemComponent held, int direction)
    {
        var bag = unit.ItemsInBag;
        var place = bag.IndexOf(held);
        // Goes once round the others in the bag, for a direction of 1 or -1. If none is of use,
        // the held one stays.
        for (var step = 1; step < bag.Count; step++)
        {
            // The remainder keeps its sign in C#: from place 0 in a bag of 4, one step back gives
            // -1, which becomes 3.
            var index = (place + step * direction) % bag.Count;
            var next = bag[index < 0 ? index + bag.Count : index];
            if (next == held || !IsOfUse(next))
                continue;
            ChangeFromBag(unit, slot, next);
            return;
        }
    }

    /// <summary>
    /// The reserve counts as well, so a gun that merely needs reloading can be chosen. What strikes
    /// needs no ammunition; other things are passed over.
    /// </summary>
    static bool IsOfUse(InventoryItemComponent item) => item switch
    {
        WeaponComponent weapon => weapon.Ammo + weapon.AmmoReserve > 0,
        GrenadeComponent grenade => grenade.Ammo + grenade.AmmoReserve > 0,
        _ => item is MeleeWeaponComponent,
    };

    void OnCooldownEnd(UnitComponent unit, UnitSlotComponent slot)
    {
        if (slot.Item is { } item && !IsOfUse(item))
            FindNonEmptyWeapon(unit, slot);
    }

    /// <summary>
    /// Here the magazine itself must hold something, a reserve is not enough. Guns come before
    /// grenades and those before what strikes, each in the order of the bag; if nothing fits, the
    /// empty one stays.
    /// </summary>
    static void FindNonEmptyWeapon(UnitComponent unit, UnitSlotComponent slot)
    {
        var bag = unit.ItemsInBag;
        var next = bag.Find(item => item is WeaponComponent { Ammo: > 0 })
            ?? bag.Find(item => item is GrenadeComponent { Ammo: > 0 })
            ?? bag.Find(item => item is MeleeWeaponComponent);
        if (next is not null)
            ChangeFromBag(unit, slot, next);
    }
}
