using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Beside the towns there is a card in a wide window, and below them in an upright one: the table makes room for it.</summary>
sealed class TurningTable : Component
{
    /// <summary>How far east of its own middle the camera looks.</summary>
    public const float Middle = 8.2f;

    static readonly Vector3 upright = new(8.6f, 0, 5.5f);

    Vector2 seen;

    protected override void OnUpdate()
    {
        if (seen == Display.Size)
            return;
        seen = Display.Size;
        // The narrower a wide window, the smaller is the table, about the point at which the camera looks.
        var size = MathF.Min(1, seen.X / seen.Y * 9 / 16);
        Object.Put(Canvas.IsWide ? new Vector3(Middle * (1 - size), 0, 0) : upright, scale: Canvas.IsWide ? size : 0.5f);
    }
}
