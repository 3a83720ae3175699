namespace Fairground.Runtime;

/// <summary>Something that makes the player's numbers better.</summary>
public abstract class ReferenceBonus : Reference;

/// <summary>Where a bonus or a product is offered.</summary>
public enum BonusPlace
{
    None = 0,
    Shop = 1,
    Boosts = 2,
    InApp = 3,
    Sale = 4,
}

/// <summary>What a timed bonus does in games that treat each kind differently. No game uses it yet.</summary>
public enum BonusClass
{
    None = 0,
    Speed = 1,
    Radius = 2,
    X2 = 3,
    Plus10 = 4,
    Magnet = 5,
}
