namespace Fairground.Runtime;

/// <summary>Where somebody was hit. The numbers are sent between machines.</summary>
public enum ColliderType
{
    None = 0,
    Body = 1,
    Head = 2,
    All = 3,
    Arm = 4,
    Leg = 5,
    Hand = 6,
    Foot = 7,
}
