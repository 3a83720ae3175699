namespace Fairground.Runtime;

/// <summary>What a player does with something in the shop.</summary>
public enum ItemOperationType
{
    Buy = 0,
    Sell = 1,
    Set = 2,
    Unlock = 3,
}
