using System.Numerics;

namespace Fairground.Engine;

/// <summary>Makes the one quad that a box with its lip and shadow is painted on.</summary>
static class BoxQuads
{
    /// <param name="pixel">The size of a pixel in canvas units: soft edges need one more.</param>
    public static void Add(QuadList<BoxVertex> quads, in Painted box, float pixel)
    {
        var look = (BoxLook)box.Subject!;
        // Pressed, the face keeps its size and moves down over its lip.
        var sunk = look.Lip * Math.Clamp(box.Pressed, 0, 1);
        var size = box.Size - new Vector2(0, sunk);
        var vertex = VertexOf(look, box.Tint, size / 2, look.Lip - sunk);
        var (margin, drop) = (look.Shadow + pixel, MathF.Max(0, vertex.ShadowDrop));
        var corner = new Vector2(-margin, -margin - drop);
        var reach = size + new Vector2(2 * margin, 2 * margin + drop);
        var (right, up) = (new Vector2(box.Place.M11, box.Place.M12) * reach.X, new Vector2(box.Place.M21, box.Place.M22) * reach.Y);
        quads.Begin(Reach(box), box.Clip);
        quads.Add(
            vertex,
            new Vector4(Vector2.Transform(corner, box.Place), corner.X - size.X / 2, corner.Y - size.Y / 2),
            new Vector4(right, reach.X, 0),
            new Vector4(up, 0, reach.Y));
    }

    /// <summary>All that the box paints on, its shadow included.</summary>
    public static Rect Reach(in Painted box)
    {
        var look = (BoxLook)box.Subject!;
        var drop = look.Shadow > 0 ? DropOf(look) : 0;
        return new Rect(0, -drop, box.Size.X, box.Size.Y + drop).Grow(look.Shadow).Transform(box.Place);
    }

    static float DropOf(BoxLook look) => look.ShadowDrop ?? look.Shadow / 2;

    static BoxVertex VertexOf(BoxLook look, Color tint, Vector2 halfSize, float lip) => new()
    {
        HalfSize = halfSize,
        Lip = lip,
        Border = look.Border,
        Radius = Fit(look.Radius, MathF.Min(halfSize.X, halfSize.Y - lip / 2)),
        Shadow = look.Shadow,
        ShadowDrop = DropOf(look),
        Sheen = look.Sheen,
        Alpha = tint.A,
        Top = Tinted(look.Top, tint),
        Bottom = Tinted(look.Bottom, tint),
        LipColor = Tinted(look.LipColor ?? look.Bottom.Lighter(-0.3f), tint),
        BorderColor = Tinted(look.BorderColor, tint),
        ShadowColor = look.ShadowColor.ToBytes(),
    };

    static uint Tinted(Color color, Color tint) => (color * tint.WithAlpha(1)).ToBytes();

    static Corners Fit(Corners radius, float largest) => new(
        MathF.Min(radius.TopLeft, largest),
        MathF.Min(radius.TopRight, largest),
        MathF.Min(radius.BottomRight, largest),
        MathF.Min(radius.BottomLeft, largest));
}
