using System.Numerics;

namespace Fairground.Engine;

/// <summary>A picture drawn at one size, and where it lies on the sheets.</summary>
sealed class PictureCopy(Picture picture, int width)
{
    public Picture Picture => picture;

    public int Width => width;

    public int Height => Math.Max(1, (int)MathF.Round(width * picture.Size.Y / picture.Size.X));

    /// <summary>Asked for here, as models are built on the game's own thread.</summary>
    public ulong Key { get; } = picture.Key;

    public bool IsReady { get; set; }

    public int Sheet { get; set; }

    /// <summary>The lower left corner on the sheet, which is 1 wide and high, and the way to the upper right one.</summary>
    public Vector2 Corner { get; set; }

    public Vector2 Reach { get; set; }
}
