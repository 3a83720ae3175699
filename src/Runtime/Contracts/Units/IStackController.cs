namespace Fairground.Runtime;

/// <summary>The weapons that a player takes into a match.</summary>
public interface IStackController
{
    /// <summary>Slot by slot. Empty slots count.</summary>
    List<StackItem> StackBase { get; }

    /// <summary>Puts a weapon before all others, for this match alone.</summary>
    void AddToBattleStack(int weaponId);

    /// <summary>The slot that holds a weapon; -1 when none does.</summary>
    int GetSlotID(int weaponID);

    /// <summary>The weapon in a slot; -1 when there is none.</summary>
    int GetWeaponID(int slotID);

    /// <summary>Those before the first empty slot.</summary>
    List<StackItem> NormaliseStack();
}

public sealed class StackItem
{
    /// <summary>-1 is an empty slot.</summary>
    public int WeaponId { get; set; } = -1;

    public float WeaponCharge { get; set; } = 1;
}
