namespace Fairground.Engine;

/// <summary>
/// What surrounds the letters of a text. Lengths are in canvas units; together they can reach a sixth of the text's
/// size.
/// </summary>
public sealed record TextLook
{
    public float Outline { get; init; }

    public Color OutlineColor { get; init; } = Color.Black;

    /// <summary>How far the shadow lies below the letters; without it there is none.</summary>
    public float ShadowDrop { get; init; }

    /// <summary>How soft its edge is.</summary>
    public float ShadowBlur { get; init; }

    public Color ShadowColor { get; init; } = Color.Hex(0x140C32, 0.45f);
}
