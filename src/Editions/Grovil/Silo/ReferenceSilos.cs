namespace Fairground.Grovil;

/// <summary>One level of the silo.</summary>
public sealed class ReferenceSilo : Reference
{
    /// <summary>Minutes that it holds more than the one before.</summary>
    [Saved("delta")]
    public long Delta { get; set; } = 1;

    /// <summary>Minutes of the player's absence that it holds.</summary>
    [Saved("period")]
    public long Period { get; set; } = 1;

    [Saved("price")]
    public ReferencePriceResource Price { get; set; } = new();

    /// <summary>The silo itself becomes larger.</summary>
    [Saved("levelUp")]
    public bool LevelUp { get; set; }
}

public sealed class ReferenceSilos() : ReferenceTable<ReferenceSilo>(ReferenceType.Silos)
{
    /// <summary>Its pictures, without the number of the grade.</summary>
    public string SiloIconsPath { get; set; } = YardPictures.SiloPath;

    public void Add(ReferenceSilo level) => this[$"silo.{Records.Count}"] = level;
}
