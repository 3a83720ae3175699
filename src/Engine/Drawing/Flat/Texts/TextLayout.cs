using System.Numerics;

namespace Fairground.Engine;

public enum TextAlign
{
    Left,
    Center,
    Right,
}

public enum VerticalAlign
{
    Top,
    Middle,
    Bottom,
}

/// <summary>
/// A text placed in an area, y up from its lower left corner. It is laid out when somebody asks for the result and
/// something has changed since; the buffers stay, so that a number can count without leaving garbage.
/// </summary>
public sealed partial class TextLayout
{
    TextGlyph[] glyphs = [];
    TextLine[] lines = new TextLine[1];
    int glyphCount;
    int lineCount;
    float scale = 1;
    bool isRead;
    bool isPlaced;

    /// <summary>
    /// May hold &lt;b&gt;, &lt;i&gt;, &lt;size=40&gt;, &lt;color=red&gt;, &lt;color=#RRGGBB&gt; and &lt;br&gt;.
    /// </summary>
    public string Text { get; set => Set(ref field, value ?? "", ref isRead); } = "";

    /// <summary>Tags are shown as they are written.</summary>
    public bool IsPlain { get; set => Set(ref field, value, ref isRead); }

    public float Size { get; set => Set(ref field, value, ref isRead); } = 40;

    public FontWeight Weight { get; set => Set(ref field, value, ref isRead); }

    /// <summary>A text that is too large for its area shrinks down to this size; 0 leaves it as it is.</summary>
    public float SmallestSize { get; set => Set(ref field, value, ref isPlaced); }

    public Vector2 Area { get; set => Set(ref field, value, ref isPlaced); }

    /// <summary>Goes on in the next line where the area ends.</summary>
    public bool Wraps { get; set => Set(ref field, value, ref isPlaced); }

    public TextAlign Align { get; set => Set(ref field, value, ref isPlaced); }

    public VerticalAlign VerticalAlign { get; set => Set(ref field, value, ref isPlaced); }

    /// <summary>The distance between lines, in parts of the usual one.</summary>
    public float LineSpacing { get; set => Set(ref field, value, ref isPlaced); } = 1;

    /// <summary>What the text covers of its area, or beyond it.</summary>
    public Rect Bounds
    {
        get
        {
            Place();
            return bounds;
        }
    }

    /// <summary>The size after it was made to fit.</summary>
    public float FittedSize
    {
        get
        {
            Place();
            return Size * scale;
        }
    }

    /// <summary>The room that the text would like to have, in lines of at most that width.</summary>
    public Vector2 Measure(float width = float.PositiveInfinity)
    {
        Read();
        isPlaced = false;
        BreakLines(width);
        return new Vector2(Widest(), TotalHeight());
    }

    internal ReadOnlySpan<TextGlyph> Glyphs
    {
        get
        {
            Place();
            return glyphs.AsSpan(0, glyphCount);
        }
    }

    /// <summary>How much smaller than written the glyphs are, so that they fit.</summary>
    internal float Scale => scale;

    static void Set<T>(ref T field, T value, ref bool isDone)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        isDone = false;
    }
}
