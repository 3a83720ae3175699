using System.Numerics;
using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>
/// Everything flat on one canvas, in canvas units, y up. What is put there is recorded once and drawn as often as
/// wanted; later things cover earlier ones. A place leads from a thing's lower left corner to the canvas.
/// </summary>
public sealed class Painting
{
    /// <summary>A clip that cuts nothing off.</summary>
    public static readonly Rect Everywhere = new(-1e9f, -1e9f, 2e9f, 2e9f);

    static readonly BoxLook lineLook = new(Color.White) { Radius = float.MaxValue };

    readonly List<Painted> things = [];
    readonly List<ShapeCorner> corners = [];
    readonly PaintingOnGpu gpu = new();

    /// <summary>What is put there from now on is cut off outside of it.</summary>
    public Rect Clip { get; set; } = Everywhere;

    /// <summary>All that was put there, the lowest first.</summary>
    public ReadOnlySpan<Painted> Things => CollectionsMarshal.AsSpan(things);

    /// <summary>The screen shows all of it as it is now.</summary>
    internal bool IsShown => gpu.IsShown;

    internal bool HasAllPictures => gpu.HasAllPictures;

    internal ReadOnlySpan<ShapeCorner> Corners => CollectionsMarshal.AsSpan(corners);

    /// <summary>Empties it, to be painted anew.</summary>
    public void Clear()
    {
        things.Clear();
        corners.Clear();
        Clip = Everywhere;
        gpu.IsCurrent = false;
    }

    /// <param name="pressed">How far a button is down, from 0 to 1.</param>
    public void Box(in Matrix3x2 place, Vector2 size, BoxLook look, Color tint, float pressed = 0) =>
        Add(new Painted { Kind = PaintedKind.Box, Place = place, Size = size, Tint = tint, Subject = look, Pressed = pressed });

    /// <summary>A text in its area. Parts with a colour of their own take only the opacity from this one.</summary>
    public void Text(in Matrix3x2 place, TextLayout text, Color color, TextLook? look = null) =>
        Add(new Painted { Kind = PaintedKind.Text, Place = place, Size = text.Area, Tint = color, Subject = text, TextLook = look });

    /// <param name="slice">
    /// How much of each side keeps its shape while the middle stretches, in the picture's own units.
    /// </param>
    public void Picture(in Matrix3x2 place, Vector2 size, Picture picture, Color tint, Margins slice = default, PictureFill? fill = null) =>
        Add(new Painted
        {
            Kind = PaintedKind.Picture,
            Place = place,
            Size = size,
            Tint = tint,
            Subject = picture,
            Slice = slice,
            Fill = fill ?? new PictureFill(1),
        });

    /// <summary>A plain rectangle, as for backgrounds and dimmed screens.</summary>
    public void Fill(in Matrix3x2 place, Vector2 size, Color top, Color bottom) => Triangles(place,
    [
        new(Vector2.Zero, bottom), new(new Vector2(size.X, 0), bottom), new(size, top),
        new(Vector2.Zero, bottom), new(size, top), new(new Vector2(0, size.Y), top),
    ]);

    /// <summary>Three corners to a triangle.</summary>
    public void Triangles(in Matrix3x2 place, ReadOnlySpan<ShapeCorner> triangles)
    {
        if (triangles.IsEmpty)
            return;
        var (min, max, first) = (triangles[0].Place, triangles[0].Place, corners.Count);
        foreach (var corner in triangles)
            (min, max) = (Vector2.Min(min, corner.Place), Vector2.Max(max, corner.Place));
        var toCorner = Matrix3x2.CreateTranslation(min);
        foreach (var corner in triangles)
            corners.Add(corner with { Place = corner.Place - min });
        Add(new Painted
        {
            Kind = PaintedKind.Shape,
            Place = toCorner * place,
            Size = max - min,
            // Each corner has a colour of its own, and the first may be clear.
            Tint = Color.White,
            Corners = first..corners.Count,
        });
    }

    /// <summary>A straight line with round ends.</summary>
    public void Line(in Matrix3x2 place, Vector2 from, Vector2 to, float width, Color color)
    {
        var along = to - from;
        var turned = Matrix3x2.CreateTranslation(-width / 2, -width / 2) * Matrix3x2.CreateRotation(MathF.Atan2(along.Y, along.X), default);
        turned.Translation += from;
        Box(turned * place, new Vector2(along.Length() + width, width), lineLook, color);
    }

    /// <summary>Makes ready to show it, and tells where it looks different from the last time.</summary>
    internal void Prepare(float pixelsPerUnit, Patches patches) => gpu.Prepare(this, pixelsPerUnit, patches);

    /// <summary>
    /// Shows it. Nothing is worked out again where nothing has changed.
    /// </summary>
    /// <param name="toScreen">From the canvas to the screen, where both axes go from -1 to 1.</param>
    /// <param name="pixelsPerUnit">How large pictures are to be drawn.</param>
    internal void Draw(in Matrix4x4 toScreen, float pixelsPerUnit) => gpu.Draw(this, toScreen, pixelsPerUnit);

    void Add(in Painted thing) => things.Add(thing with { Clip = Clip });
}
