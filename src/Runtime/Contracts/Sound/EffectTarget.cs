namespace Fairground.Runtime;

/// <summary>The occasions for which things have sounds and effects of their own.</summary>
public enum EffectTarget
{
    None = 0,
    Destroy = 1,
    Kill = 2,
    Hit = 3,
    Shot = 4,
    Reloading = 5,
    Wield = 6,
    UnWield = 7,
    Dry = 8,
    Step = 9,
    PickUp = 10,
    Stop = 11,
    WaterHit = 12,
    FireHit = 13,
}
