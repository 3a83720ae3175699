namespace Fairground.Grovil;

// How a plant looks and moves in its bed: the vocabularies of its design.

/// <summary>How many pictures stand in a bed, and in what order: <see cref="None"/>, C16 and C661 draw nothing.</summary>
public enum SeedsImageDensity
{
    None = 0,
    C1 = 1,
    C2 = 2,
    C3 = 3,
    C4 = 4,
    C6 = 6,
    C7 = 7,
    C9 = 9,
    C16 = 16,
    C17 = 17,
    C24 = 24,
    C31 = 31,
    C61 = 61,
    C63 = 63,
    C66 = 66,
    C92 = 92,
    C121 = 121,
    C131 = 131,
    C641 = 641,
    C661 = 661,
    C1002 = 1002,
    C1003 = 1003,
    C1004 = 1004,
    C1005 = 1005,
    C1006 = 1006,
    C1040 = 1040,
    C10022 = 10022,
}

/// <summary>What they do while nothing happens.</summary>
public enum SeedsImageAnimation
{
    None = 0,
    Jerk = 4,
    JerkRnd = 5,
    Swinging = 10,
    SwingingRnd = 11,
    SwingingRndSynchro = 12,
    Bouncing = 20,
    BouncingLR1 = 21,
    BouncingLR2 = 22,
    BouncingRnd = 23,
    BouncingRndDelayed = 24,
    BouncingRndSynchro = 25,
    BouncingRndSwing = 26,
    Hopping = 30,
    HoppingRndDelayed = 31,
    JumpBounceSwing = 101,
    JumpBounceJSwing = 102,
    Dodge = 110,
    DodgeSwing = 111,
    DodgeJump = 112,
    DodgeJump1 = 113,
    SwingDoubleJump = 114,
    Walk2 = 120,
    Walk2Bounce = 121,
    RunRndDelayed = 130,
    CrazyChild = 140,
}

/// <summary>On which sides of the bed there is a fence.</summary>
public enum FenceType
{
    None = 0,
    CornerBot = 1,
    CornerLeft = 2,
    CornerTop = 3,
    CornerRight = 4,
    Centered4 = 5,
}

/// <summary>What a plant does when it is picked.</summary>
public enum HarvestType
{
    None = 0,

    /// <summary>A copy of it flies off.</summary>
    Clone = 1,

    /// <summary>One of them jumps.</summary>
    JumpRandom = 2,
}

/// <summary>Kinds of plants that the game treats differently.</summary>
public enum PlantType
{
    None = 0,
    Carrot = 1,
}
