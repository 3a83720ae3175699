/*
 * Keeps one weapon id per slot, in a dictionary for this run and in the saves beyond it.
 * GetWeaponIdInSlot fills the dictionary slot by slot on first demand, and SetWeaponToSlot writes
 * both places, so they agree. SendSlot and SendAllSlots announce the ids to subscribers, while
 * TakeWeapon stores a weapon that a message brings and then passes the news on.
 */
namespace Fairground.Runtime;

// What the unit carries, slot by slot.
public sealed partial class Profile
{
    /// <summary>
    /// Primary is absent because SendAllSlots sends it first, by itself.
    /// </summary>
    static readonly WeaponSlot[] dressed =
    [
        WeaponSlot.Secondary, WeaponSlot.Turret, WeaponSlot.Grenade, WeaponSlot.Bags, WeaponSlot.Boots, WeaponSlot.Glasses,
        WeaponSlot.Gloves, WeaponSlot.Helmet, WeaponSlot.Jacket, WeaponSlot.Neck, WeaponSlot.Pants, WeaponSlot.Vest,
    ];

    /// <summary>What each slot looks like in the log.</summary>
    static readonly Color[] colors =
    [
        new(0.5f, 0.5f, 0.5f), new(1, 1, 1), new(0.5f, 0.75f, 0.5f), new(0, 0, 1), new(0, 1, 0), new(1, 0.92f, 0.016f),
        new(1, 0, 1), new(0.5f, 0.5f, 0), new(0, 0.5f, 0.5f), new(0.5f, 0, 0.5f), new(0.5f, 0.5f, 0.5f), new(0.15f, 0.15f, 0.5f),
        new(0.15f, 0.15f, 0.25f), new(0.75f, 0.15f, 0.25f), new(0.75f, 0.15f, 0.75f), new(0.75f, 0.75f, 0.25f),
    ];

    readonly Dictionary<WeaponSlot, int> weapons = [];

    /// <summary>The first weapon that the player takes into a match; -1 is none.</summary>
    static int FirstOfStack =>
        StaticType.StackController.Instance<IStackController>()?.StackBase is [var first, ..] ? first.WeaponId : -1;

    /// <summary>
    /// Sees only slots that have been read or set in this run, as the others aren't in the
    /// dictionary yet.
    /// </summary>
    public bool ItemUsed(int itemId) => weapons.ContainsValue(itemId);

    public int GetItemIdInSlot(CustomizeType type) => GetWeaponIdInSlot(type.ToSlot());

    public void SetItemIdToSlot(CustomizeType type, int id) => SetWeaponToSlot(type.ToSlot(), id);

    public int GetWeaponIdInSlot(WeaponSlot slot)
    {
        if (weapons.TryGetValue(slot, out var known))
            return known;
        var usual = StaticType.Entities.Instance<IEntitiesContainer>()?.GetDefaultWeaponInSlot(slot) ?? 0;
        var id = (int)Parameter(slot, usual).Load();
        // Storing the answer spares later calls the lookup, and also saves a default as if it had
        // been chosen.
        SetWeaponToSlot(slot, id);
        return id;
    }

    public void SetWeaponToSlot(WeaponSlot slot, int id)
    {
        weapons[slot] = id;
        Parameter(slot, id).Save();
        // The slot's number is the index into the 16 colors, so a slot numbered 16 or more would
        // throw here when Debug is on.
        if (Debug)
            Log.Error($"SetWeaponToSlot {$"'{slot}'".Color(colors[(int)slot])} as {id}", this);
    }

    /// <summary>Tells everybody what the unit carries, once those who came with this frame listen.</summary>
    public IEnumerator<Wait> SendAllSlots()
    {
        yield return Wait.Frame;
        // With an empty stack this passes -1, and SendSlot then falls back to the weapon kept in
        // the slot.
        SendSlot(WeaponSlot.Primary, FirstOfStack);
        foreach (var slot in dressed)
            SendSlot(slot, -1);
    }

    /// <summary>-1 stands for what is in the slot.</summary>
    public void SendSlot(WeaponSlot slot, int id) => Event(Message.WeaponChase, slot, id == -1 ? GetWeaponIdInSlot(slot) : id);

    /// <summary>
    /// The slot's number forms the outer level and the id the inner one; reading and writing must
    /// build the same pair to meet at the same entry.
    /// </summary>
    static SaveParameter Parameter(WeaponSlot slot, int id) =>
        new SaveInt(SaveKey.Weapon, (int)slot).SetDepth(new SaveInt(SaveKey.Weapon, id));

    void TakeWeapon(Message message, object?[] parameters)
    {
        Log.Info($"{Name}: reaction on {message}; parameters: {parameters.ToStringDebug()}", this);
        var (slot, id) = (parameters.Get<WeaponSlot>(), parameters.Int());
        // Stored before the event, so that a listener who asks for the slot gets the new id.
        SetWeaponToSlot(slot, id);
        Event(Message.ProfileWeaponChase, slot, id);
    }
}
