namespace Fairground.Engine;

/// <summary>
/// A light of its own: a lantern that shines all around, or a torch that shines forward. It is worked out at the corners
/// of meshes, so that large surfaces need many of them, and only the lamps next to what a camera looks at are lit.
/// </summary>
public sealed class Lamp : Component
{
    static readonly PerRun<List<Lamp>> burning = new(() => []);

    /// <summary>Linear, as all light.</summary>
    public Color Color { get; set; } = new(1, 0.75f, 0.4f);

    public float Strength { get; set; } = 1;

    /// <summary>Nothing farther away is lit.</summary>
    public float Reach { get; set; } = 8;

    /// <summary>How wide it shines, in degrees; 360 is all around.</summary>
    public float Angle { get; set; } = 360;

    internal static IReadOnlyList<Lamp> Burning => burning.Value;

    protected override void OnEnable() => burning.Value.Add(this);

    protected override void OnDisable() => burning.Value.Remove(this);
}
