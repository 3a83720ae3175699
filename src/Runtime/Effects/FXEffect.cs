namespace Fairground.Runtime;

/// <summary>An effect of the service. Its number is its place in the list.</summary>
public sealed class FXEffect(int id, string path) : Resource(id, path)
{
    /// <summary>Whether it turns as the one who plays it asks.</summary>
    public bool Rotate { get; set; } = true;
}

/// <summary>Which effect a kind of hit has on a kind of surface.</summary>
public sealed class MaterialBinder
{
    /// <summary>For whoever reads the list.</summary>
    public string Name { get; set; } = "";

    public Surface? Material { get; set; }

    public HitType Hit { get; set; }

    /// <summary>The effect's.</summary>
    public int ID { get; set; }
}
