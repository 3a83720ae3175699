using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Stands at the edge of the screen and points to something that is out of sight.</summary>
public abstract class EdgeArrow : UIBase
{
    /// <summary>What the numbers and the pause button need above.</summary>
    const float Top = 184;

    /// <summary>The weapon has the lower right corner.</summary>
    static readonly Vector2 weapon = new(350, 226);

    public Image DirectionalArrow { get; set; } = null!;

    /// <summary>The part that turns. At rest it points up.</summary>
    public RectTransform Rotator { get; set; } = null!;

    /// <summary>Whatever is this near to an edge counts as out of sight.</summary>
    public Vector2 Margin { get; set; } = new(128);

    /// <summary>Where the thing is on the screen, and whether that is out of sight.</summary>
    /// <param name="lift">Above its point.</param>
    protected (Vector2 Place, bool IsAway) PointTo(Vector3 point, IMainCamera view, float lift)
    {
        var area = Object.Parent?.Rect?.Size ?? Vector2.Zero;
        var wanted = point.From3DToUI(view) * area + new Vector2(0, lift);
        // On the way from the middle to it: two that are away in other directions don't meet in a corner.
        var (middle, way) = (area / 2, wanted - area / 2);
        var reach = (middle - Margin) / Vector2.Max(Vector2.Abs(way), Vector2.One);
        var part = MathF.Min(reach.X, reach.Y);
        if (part >= 1)
            return (wanted, false);
        var place = middle + way * part;
        place.Y = MathF.Min(place.Y, area.Y - Top);
        if (place.X > area.X - weapon.X)
            place.Y = MathF.Max(place.Y, weapon.Y);
        way = wanted - place;
        Rotator.LocalEulerAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(-way.X, way.Y)));
        Rect.AnchoredPosition = place;
        return (wanted, true);
    }
}
