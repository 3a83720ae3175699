using System.Numerics;

namespace Fairground.Dovrane;

/// <summary>
/// The window is shared: tiles above and the book below, or beside each other where it is wide. Each has such a part.
/// </summary>
public sealed class BoardPart : UIBase
{
    Vector2 seen;

    /// <summary>The part's lower left and upper right corner in an upright window, from 0 to 1.</summary>
    public Vector4 Upright { get; set; } = new(0, 0, 1, 1);

    /// <inheritdoc cref="Upright"/>
    public Vector4 Wide { get; set; } = new(0, 0, 1, 1);

    /// <summary>What it leaves free around itself.</summary>
    public float Margin { get; set; }

    protected override void OnUpdate()
    {
        if (seen == Display.Size)
            return;
        seen = Display.Size;
        var part = Canvas.IsWide ? Wide : Upright;
        (Rect.AnchorMin, Rect.AnchorMax) = (new(part.X, part.Y), new(part.Z, part.W));
        (Rect.OffsetMin, Rect.OffsetMax) = (new(Margin), new(-Margin));
    }
}

static class Board
{
    const float BookBelow = 0.3f, BookBeside = 0.4f;

    public static BoardPart Tiles() => new() { Upright = new(0, BookBelow, 1, 1), Wide = new(0, 0, 1 - BookBeside, 1) };

    public static BoardPart Book() => new() { Upright = new(0, 0, 1, BookBelow), Wide = new(1 - BookBeside, 0, 1, 1), Margin = 50 };
}
