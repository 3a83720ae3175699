namespace Fairground.Rookmere;

/// <summary>How a body holds what it has in its hand.</summary>
public static class WeaponPose
{
    public const int Empty = 0, OneHand = 1, TwoHands = 2, Strike = 3, Throw = 4;
}
