using System.Numerics;

namespace Fairground.Engine;

enum TextGlyphKind : byte
{
    Letter,

    /// <summary>A line may end after it, and doesn't count it.</summary>
    Space,

    /// <summary>A line may end after it.</summary>
    Hyphen,

    /// <summary>A line ends here.</summary>
    Break,
}

/// <summary>One character of a laid out text.</summary>
struct TextGlyph
{
    /// <summary>Where it stands in the text as it was written.</summary>
    public int Source;

    /// <summary>Its number in the font.</summary>
    public int Index;
    public TextGlyphKind Kind;
    public FontWeight Weight;
    public bool IsSlanted;

    /// <summary>What a tag says, in bytes; 0 is the text's own colour.</summary>
    public uint Color;

    /// <summary>Before the text is made to fit its area, like the advance.</summary>
    public float Size;
    public float Advance;

    /// <summary>On the base line, in the text's area.</summary>
    public Vector2 Place;
}

/// <summary>The glyphs of one line, and how much room they take before the text is made to fit.</summary>
record struct TextLine(int First, int End, float Width, float Size)
{
    /// <summary>Where it begins, in the text's area.</summary>
    public Vector2 Place;
}
