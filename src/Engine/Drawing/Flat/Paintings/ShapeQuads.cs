/*
 * Fans each triangle of a shape, once cut, into coloured quads. Add sets the list's clip first,
 * because Cut goes by it; AddTriangle sends blend weights along with the corners, so that VertexAt
 * can work out the colour even at a corner that the cut has made.
 */
using System.Numerics;

namespace Fairground.Engine;

/// <summary>Turns plain triangles into quads whose last two corners are one.</summary>
static class ShapeQuads
{
    public static void Add(QuadList<FlatVertex> quads, in Painted shape, ReadOnlySpan<ShapeCorner> corners)
    {
        quads.Begin(shape.Bounds, shape.Clip);
        for (var i = 0; i + 2 < corners.Length; i += 3)
            AddTriangle(quads, shape.Place, corners.Slice(i, 3));
    }

    // The two numbers beside the place say how much of the second and the third corner's colour there is.
    static void AddTriangle(QuadList<FlatVertex> quads, in Matrix3x2 place, ReadOnlySpan<ShapeCorner> corners)
    {
        var left = quads.Cut(
        [
            new Vector4(Vector2.Transform(corners[0].Place, place), 0, 0),
            new Vector4(Vector2.Transform(corners[1].Place, place), 1, 0),
            new Vector4(Vector2.Transform(corners[2].Place, place), 0, 1),
        ]);
        // The quads share the first corner: three corners give 0, 1, 2, 2, and five give 0, 1, 2,
        // 3 and 0, 3, 4, 4. Fewer than three give none.
        for (var i = 1; i < left.Length - 1; i += 2)
        {
            var quad = quads.Next();
            quad[0] = VertexAt(left[0], corners);
            quad[1] = VertexAt(left[i], corners);
            quad[2] = VertexAt(left[i + 1], corners);
            quad[3] = VertexAt(left[Math.Min(i + 2, left.Length - 1)], corners);
        }
    }

    /// <summary>
    /// With weights 0.25 and 0.5 for the others, the first colour counts for 0.25.
    /// </summary>
    static FlatVertex VertexAt(Vector4 corner, ReadOnlySpan<ShapeCorner> corners) => new()
    {
        Place = corner,
        Color = Color.FromVector(
            corners[0].Color.ToVector() * (1 - corner.Z - corner.W)
            + corners[1].Color.ToVector() * corner.Z
            + corners[2].Color.ToVector() * corner.W).Premultiplied(),
    };
}
