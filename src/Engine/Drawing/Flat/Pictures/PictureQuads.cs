/*
 * Turns one painted picture into textured shapes and puts them in the quad list. Add opens the
 * entry with the bounds and clip, then takes one way: a frame is cut into nine parts, a full
 * picture is one quad, and a partial one becomes a ring of triangles or a bar. All of them end in
 * At, which pairs a point of the shown picture with a point of the drawn copy, counted from the
 * lower left.
 */
using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// Makes the quads of a picture: one, nine for a frame that stretches, or the part that is filled. Parts are told
/// from 0 to 1.
/// </summary>
readonly ref struct PictureQuads(QuadList<FlatVertex> quads, in Painted picture, PictureCopy copy)
{
    readonly ref readonly Painted picture = ref picture;
    /// <summary>
    /// The pixels of the copy are premultiplied, so the tint has to be as well.
    /// </summary>
    readonly FlatVertex vertex = new() { Color = picture.Tint.Premultiplied() };

    public void Add()
    {
        quads.Begin(picture.Bounds, picture.Clip);
        var amount = Math.Clamp(picture.Fill.Amount, 0, 1);
        // A frame is chosen before the fill is looked at, so the amount has no effect on it.
        if (picture.Slice != default)
            AddSlices();
        else if (amount == 1)
            AddPart(Vector2.Zero, Vector2.One, Vector2.Zero, Vector2.One);
        else if (amount > 0 && picture.Fill.Direction >= FillDirection.Clockwise)
            AddRing(amount * MathF.Tau);
        else if (amount > 0)
            AddBar(amount);
    }

    void AddBar(float amount)
    {
        var (from, to) = picture.Fill.Direction switch
        {
            FillDirection.Right => (Vector2.Zero, new Vector2(amount, 1)),
            FillDirection.Left => (new Vector2(1 - amount, 0), Vector2.One),
            FillDirection.Up => (Vector2.Zero, new Vector2(1, amount)),
            _ => (new Vector2(0, 1 - amount), Vector2.One),
        };
        // The same part is shown and drawn, so the bar uncovers the picture and doesn't squeeze
        // it.
        AddPart(from, to, from, to);
    }

    // A fan around the middle, with a corner wherever the edge turns.
    void AddRing(float end)
    {
        var middle = new Vector2(0.5f);
        var from = 0f;
        // Corners lie at 45, 135, 225 and 315 degrees. Half a ring ends at 180 and so takes three
        // triangles: to 45, to 135 and to 180.
        for (var corner = MathF.PI / 4; from < end; corner += MathF.PI / 2)
        {
            var to = MathF.Min(corner, end);
            quads.Add(vertex, [At(middle, middle), At(EdgeAt(from), EdgeAt(from)), At(EdgeAt(to), EdgeAt(to))]);
            from = to;
        }
    }

    Vector2 EdgeAt(float angle)
    {
        var (sin, cos) = MathF.SinCos(angle);
        var direction = new Vector2(picture.Fill.Direction == FillDirection.Clockwise ? sin : -sin, cos);
        // Dividing by the longer side moves the point from a circle onto the square's edge: 45
        // degrees gives (1, 1), and 0 gives (0.5, 1), the middle of the top.
        return new Vector2(0.5f) + direction / (2 * MathF.Max(MathF.Abs(sin), MathF.Abs(cos)));
    }

    void AddSlices()
    {
        var slice = picture.Slice;
        var natural = ((Picture)picture.Subject!).Size;
        // Where there is no room for both sides, they shrink.
        var shrink = Vector2.Min(Vector2.One, picture.Size / Vector2.Max(slice.Size, new Vector2(float.Epsilon)));
        var (low, high) = (new Vector2(slice.Left, slice.Bottom), new Vector2(slice.Right, slice.Top));
        // The sides keep their size where it is shown, but are a share of the natural size in the
        // copy, so only the middle stretches.
        ReadOnlySpan<Vector2> shown = [Vector2.Zero, low * shrink / picture.Size, Vector2.One - high * shrink / picture.Size, Vector2.One];
        ReadOnlySpan<Vector2> drawn = [Vector2.Zero, low / natural, Vector2.One - high / natural, Vector2.One];
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                AddPart(
                    new Vector2(shown[column].X, shown[row].Y), new Vector2(shown[column + 1].X, shown[row + 1].Y),
                    new Vector2(drawn[column].X, drawn[row].Y), new Vector2(drawn[column + 1].X, drawn[row + 1].Y));
            }
        }
    }

    void AddPart(Vector2 from, Vector2 to, Vector2 drawnFrom, Vector2 drawnTo)
    {
        var corner = At(from, drawnFrom);
        var right = At(new Vector2(to.X, from.Y), new Vector2(drawnTo.X, drawnFrom.Y)) - corner;
        var up = At(new Vector2(from.X, to.Y), new Vector2(drawnFrom.X, drawnTo.Y)) - corner;
        // Leaves out parts without extent, such as the sides of a frame that has none or a middle
        // that shrinking has used up.
        if (from.X < to.X && from.Y < to.Y)
            quads.Add(vertex, corner, right, up);
    }

    Vector4 At(Vector2 shown, Vector2 drawn)
    {
        var (place, texture) = (Vector2.Transform(shown * picture.Size, picture.Place), copy.Corner + drawn * copy.Reach);
        return new Vector4(place, texture.X, texture.Y);
    }
}
