/*
 * Holds two stacks: StackBase, with one entry per slot, which is saved at each change, and
 * StackBattle, a working list for the match, which isn't saved. Menu messages change the first
 * through AddToStack and DeselectSlot. Refresh fills the second from the first, and from then on
 * drops and additions happen at its front. Refresh, AddToBattleStack and a drop each end by
 * sending StackWeaponTaken, from which WindowBattleStack draws its rows.
 */
namespace Fairground.Shooter;

/// <summary>
/// The weapons that the player takes into a match. He fills their slots in the menus, and they last. In a match he uses them up
/// from the front, down to the first empty slot; each map begins with all of them again.
/// </summary>
public sealed class StackController : StaticBehaviour, IStackController
{
    /// <summary>
    /// Stands for a slot without a weapon. FindIndex gives the same number when it finds nothing,
    /// so a result of GetSlotID is an index only from 0 up.
    /// </summary>
    const int Empty = -1;

    List<StackItem>? stackBase;

    /// <summary>Each round of a match, too, begins with all of them.</summary>
    public bool RefreshOnHiding { get; set; }

    /// <summary>What is in the slots of a new player.</summary>
    public List<int> StartItems { get; } = [];

    public override StaticType StaticType => StaticType.StackController;

    /// <summary>
    /// Loaded at the first reading and then kept, so the profile has to be there by then: it says
    /// how many slots there are.
    /// </summary>
    public List<StackItem> StackBase => stackBase ??= Load();

    public List<StackItem> StackBattle { get; } = [];

    public int GetSlotID(int weaponID) => StackBase.FindIndex(item => item.WeaponId == weaponID);

    public int GetWeaponID(int slotID)
    {
        if (HasSlot(slotID))
            return StackBase[slotID].WeaponId;
        Log.Info($"[Stack Controller] Slot Id is {slotID} not valid to Stack count {StackBase.Count}", this);
        return Empty;
    }

    public bool Contains(int weaponID) => GetSlotID(weaponID) >= 0;

    public List<int> GetWeaponIDList() => StackBase.ConvertAll(static item => item.WeaponId);

    /// <summary>
    /// The order of the slots matters: [5, -1, 7] gives [5], and a stack whose first slot is empty
    /// gives nothing.
    /// </summary>
    public static List<StackItem> NormaliseStack(List<StackItem> stack) => [.. stack.TakeWhile(static item => item.WeaponId != Empty)];

    public List<StackItem> NormaliseStack() => NormaliseStack(StackBase);

    /// <summary>A weapon is in one slot at most.</summary>
    public void AddToStack(int weaponId, int slotId)
    {
        if (!HasSlot(slotId))
            return;
        // The weapon leaves its old slot before it is put into the new one: with [5, 7, -1],
        // putting 5 into slot 2 gives [-1, 7, 5]. Empty is left out of this search, as it may
        // stand in many slots.
        for (var slot = 0; slot < StackBase.Count; slot++)
        {
            if (slot != slotId && weaponId != Empty && StackBase[slot].WeaponId == weaponId)
                Put(Empty, slot);
        }
        Put(weaponId, slotId);
    }

    /// <summary>What was just bought takes the first free slot, or else the first of all.</summary>
    public void AddNewWeapon(int newWeaponID)
    {
        if (Contains(newWeaponID))
            return;
        // Empty is searched for like a weapon: [5, -1] gives slot 1, while a full stack gives -1,
        // which Max turns into 0, so the weapon there is replaced.
        var slot = Math.Max(0, GetSlotID(Empty));
        AddToStack(newWeaponID, slot);
        Event(Message.StackChange, WeaponSlot.Primary, slot, newWeaponID);
        Log.Info($"[StackController] add to stack from shop {newWeaponID} to slot {slot}", this);
    }

    public void DeselectSlot(int slotID)
    {
        if (!HasSlot(slotID))
            return;
        Put(Empty, slotID);
        Log.Info($"[Stack Controller] Deselected slot number {slotID} to weapon ID {Empty}", this);
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.WeaponChase when parameters.Get<WeaponSlot>() == WeaponSlot.Primary:
                AddToStack(parameters.Int(), parameters.Get<int>(1));
                break;
            // With false the message is a question, which ItemShopController answers with the ID,
            // the type and true; only that answer adds something.
            case Message.AddToStackNew when parameters.Get<bool>() && parameters.Get<ItemShopType>() == ItemShopType.ItemPrimary:
                AddNewWeapon(parameters.Int());
                break;
            case Message.DeselectSlot: DeselectSlot(parameters.Int()); break;
            // A weapon that is in no slot fails the pattern, and the message goes on to the
            // default case, which ignores it.
            case Message.EntitySell when GetSlotID(parameters.Int()) is >= 0 and var slot: AddToStack(Empty, slot); break;
            // An answer is its own, coming back.
            case Message.SetStackElements when !parameters.Get<bool>(): Event(Message.SetStackElements, true, GetWeaponIDList()); break;
            default: ReactInBattle(message, parameters); break;
        }
    }

    protected override void OnWake()
    {
        base.OnWake();
        Object.SurviveSceneChanges();
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        this.Hear(StaticType.ScenesManager);
        AddSubscriber(UI as ISubscriber);
    }

    bool HasSlot(int slot) => slot >= 0 && slot < StackBase.Count;

    /// <summary>
    /// Changes to a slot go through here, so that the list and what is saved stay the same.
    /// </summary>
    void Put(int weapon, int slot)
    {
        StackBase[slot] = new() { WeaponId = weapon };
        Parameter(slot, weapon).Save();
    }

    List<StackItem> Load()
    {
        var stack = new List<StackItem>();
        // Without a profile the comparison with null is false, and the stack has no slots.
        for (var slot = 0; slot < StaticType.Profile.Instance<IProfile>()?.Slots; slot++)
        {
            var usual = slot < StartItems.Count ? StartItems[slot] : Empty;
            var weapon = (int)Parameter(slot, usual).Load();
            // A saved weapon that the container says it doesn't have gives way to the usual one of
            // that slot. Without a container nothing can be checked, and the saved ID stays.
            if (weapon != Empty && StaticType.Entities.Instance<IEntitiesContainer>()?.HasWeapon(weapon) == false)
                weapon = usual;
            stack.Add(new() { WeaponId = weapon });
            Log.Info($"[Stack Controller] Loaded slot number {slot} with weapon ID {weapon}", this);
        }
        return stack;
    }

    static SaveParameter Parameter(int slot, int weapon) =>
        new SaveInt(SaveKey.Slot, slot).SetDepth(new SaveInt(SaveKey.Weapon, weapon));

    // In a match.

    public void Refresh()
    {
        // The same list is emptied and filled again, so whoever holds it sees the new contents.
        StackBattle.Clear();
        StackBattle.AddRange(NormaliseStack());
        TellFirst();
    }

    public void AddToBattleStack(int weaponId)
    {
        // Goes before the others and so becomes the next in line; StackBase and what is saved
        // don't change.
        StackBattle.Insert(0, new() { WeaponId = weaponId });
        TellFirst();
    }

    void ReactInBattle(Message message, object?[] parameters)
    {
        // A loaded level refreshes the stack in any case, a new round only with RefreshOnHiding.
        if (message == Message.LevelLoaded
            || (message == Message.GamePhase && RefreshOnHiding && parameters.Get<GamePhase>() == GamePhase.WaitingForStart))
            Refresh();
        else if (message == Message.SetWeapon && parameters.Int() is var index && index >= 0 && index < StackBattle.Count)
            Tell(StackBattle[index].WeaponId);
        else if (message == Message.WeaponDropped)
            Drop();
    }

    void Drop()
    {
        // A drop with nothing left removes nothing, but the listeners are still told that the
        // weapon is Empty.
        if (StackBattle.Count > 0)
            StackBattle.RemoveAt(0);
        TellFirst();
    }

    void TellFirst() => Tell(StackBattle is [var first, ..] ? first.WeaponId : Empty);

    /// <summary>
    /// Passes on the list itself, so a receiver that changes it changes the match's stack.
    /// </summary>
    void Tell(int weapon) => Event(Message.StackWeaponTaken, WeaponSlot.Primary, weapon, StackBattle);
}
