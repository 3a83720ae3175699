namespace Fairground.Grovil;

/// <summary>One plant of the collection.</summary>
public sealed class ReferencePlant : Reference
{
    public PlantType PlantType { get; set; }

    /// <summary>The bed that it grows in.</summary>
    [Saved("group")]
    public long Group { get; set; }

    [Saved("rarity")]
    public long Rarity { get; set; } = 1;

    /// <summary>The pieces that a new player has: a bit for each. With all four it is open.</summary>
    [Saved("unlockState")]
    public long UnlockState { get; set; }

    [Saved("seedsDensity")]
    public SeedsImageDensity SeedsDensity { get; set; }

    [Saved("seedsAnimation")]
    public SeedsImageAnimation SeedsAnimation { get; set; }

    [Saved("seedsAnimationSpeed")]
    public double SeedsAnimationSpeed { get; set; } = 1;

    [Saved("seedsAnimationPower")]
    public double SeedsAnimationPower { get; set; } = 1;

    [Saved("fenceType")]
    public FenceType FenceType { get; set; }

    [Saved("harvestType")]
    public HarvestType HarvestType { get; set; }

    [Saved("soundHarvest")]
    public int SoundHarvest { get; set; } = -1;

    [Saved("seedsScale")]
    public double SeedsScale { get; set; } = 1;

    [Saved("setup")]
    public bool Setup { get; set; }

    /// <summary>Grows in water.</summary>
    [Saved("water")]
    public bool Water { get; set; }
}

public sealed class ReferencePlants() : ReferenceTable<ReferencePlant>(ReferenceType.Plants)
{
    /// <summary>Numbers of plants at which a bed's interval halves.</summary>
    public List<int> PlantCountIntervalsMods { get; init; } = [];

    /// <summary>Numbers of plants at which a bed's income doubles.</summary>
    public List<int> PlantCountProfitMods { get; init; } = [];

    /// <summary>Pieces that a plant needs for its next level, by the present one. The level after the last is the highest.</summary>
    public List<int> PlantLevelsPartsCount { get; init; } = [];

    /// <summary>The fences of four bands of beds, each by the picture of its left side. The right one's has "right" in its path.</summary>
    public List<string> FencesSprites { get; init; } = [];

    /// <summary>What a level adds to the income of the plant's bed: 0.5 is half as much again.</summary>
    public List<float> PlantLevelsProfitBonuses { get; init; } = [];

    /// <summary>By the plant's level: of its card, and of its pieces on the card of the level before.</summary>
    public List<Color> PlantLevelsColors { get; init; } = [];

    /// <summary>The paths of their pictures.</summary>
    public List<string> PlantLevelsIcons { get; init; } = [];

    /// <inheritdoc cref="PlantLevelsColors"/>
    public List<Color> PlantLevelsColorsBorder { get; init; } = [];

    public List<Color> PlantRaritiesColors { get; init; } = [];
}
