namespace Fairground.Runtime;

/// <summary>The parts of a unit that can wear something.</summary>
public enum CustomizeType
{
    None = 0,
    Helmet = 1,
    Vest = 2,
    Bags = 3,
    Jacket = 4,
    Gloves = 5,
    Glasses = 6,
    Head = 7,
    Neck = 8,
    Pants = 9,
    Boots = 10,
    Body = 11,
    Extra = 12,
    Legs = 13,
}
