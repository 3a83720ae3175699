namespace Fairground.Engine;

/// <summary>
/// How a panel or a button is painted. Lengths are in canvas units.
/// <code>
/// static readonly BoxLook Buy = new(Color.Hex(0x86F07E), Color.Hex(0x3DC556)) { Radius = 44, Lip = 12, Shadow = 16 };
/// </code>
/// </summary>
public sealed record BoxLook(Color Top, Color Bottom)
{
    public BoxLook(Color color) : this(color, color) { }

    public Corners Radius { get; init; }

    /// <summary>How bright the light on the upper half is, from 0 to 1.</summary>
    public float Sheen { get; init; }

    /// <summary>The height of the darker edge below the face, which makes it a thing that one can press.</summary>
    public float Lip { get; init; }

    /// <summary>A darker kind of the face's own colour, where none is chosen.</summary>
    public Color? LipColor { get; init; }

    public float Border { get; init; }

    public Color BorderColor { get; init; } = Color.Black;

    /// <summary>How far the shadow reaches.</summary>
    public float Shadow { get; init; }

    public Color ShadowColor { get; init; } = Color.Hex(0x140C32, 0.35f);

    /// <summary>How far the shadow lies below the box; where nothing is chosen, half as far as it reaches.</summary>
    public float? ShadowDrop { get; init; }
}
