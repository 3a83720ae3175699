namespace Fairground.Grovil;

/// <summary>What a touch does to a bed.</summary>
public enum GardenMode
{
    None = 0,

    /// <summary>Picks what is ripe.</summary>
    Income = 1,

    AddPlants = 2,
}

/// <summary>How many plants one touch adds.</summary>
public enum PlantCountMode
{
    PCM_1 = 0,

    /// <summary>Up to the next full ten.</summary>
    PCM_10 = 1,

    /// <summary>Up to the next count that makes the bed better, or as many as the gold is enough for.</summary>
    PCM_Max = 2,
}

/// <summary>How a bed looks.</summary>
public enum SlotState
{
    None = 0,

    /// <summary>Empty, and nothing can be planted yet.</summary>
    Disabled = 1,

    /// <summary>Empty, and a first plant can be paid.</summary>
    Enabled = 2,

    Normal = 3,

    /// <summary>More plants can be paid.</summary>
    PlantOn = 4,

    PlantOff = 5,
}
