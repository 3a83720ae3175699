namespace Fairground.World;

/// <summary>How somebody holds what he has in his hand, as the parameter "WeaponType_int" says it.</summary>
public enum Grip
{
    Empty = 0,
    OneHand = 1,
    TwoHands = 2,

    /// <summary>To strike with.</summary>
    Strike = 3,

    Throw = 4,
}
