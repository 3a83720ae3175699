namespace Fairground.Runtime;

public interface IStackController
{
    /// <summary>The weapons that the player takes into a match, slot by slot.</summary>
    List<StackItem> StackBase { get; }
}

public sealed class StackItem
{
    /// <summary>-1 is an empty slot.</summary>
    public int WeaponId { get; set; } = -1;

    public float WeaponCharge { get; set; } = 1;
}
