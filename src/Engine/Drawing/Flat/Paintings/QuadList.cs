using System.Numerics;

namespace Fairground.Engine;

/// <summary>A corner that goes to the graphics card. X and Y lie on the canvas, the others are read there.</summary>
interface IPaintVertex
{
    Vector4 Place { get; set; }
}

/// <summary>Quads for the graphics card, cut to what is to be seen. The buffer stays for the next painting.</summary>
sealed class QuadList<T> where T : struct, IPaintVertex
{
    readonly Vector4[] polygon = new Vector4[PaintCut.MaxCorners];
    T[] vertices = new T[256];
    int count;
    Rect clip;
    bool isCut;

    public int Count => count / 4;

    public ReadOnlySpan<T> Vertices => vertices.AsSpan(0, count);

    public void Clear() => count = 0;

    /// <summary>From now on things lie within the bounds and are cut at the clip.</summary>
    public void Begin(Rect bounds, Rect cutAt)
    {
        clip = cutAt;
        isCut = bounds.X < clip.X || bounds.Y < clip.Y || bounds.Right > clip.Right || bounds.Top > clip.Top;
    }

    /// <summary>A quad with two of its sides; the vertex gives all that its corners share.</summary>
    public void Add(in T vertex, in Vector4 corner, in Vector4 right, in Vector4 up)
    {
        if (isCut)
        {
            Add(vertex, [corner, corner + right, corner + right + up, corner + up]);
            return;
        }
        var quad = Next();
        quad[0] = quad[1] = quad[2] = quad[3] = vertex;
        quad[0].Place = corner;
        quad[1].Place = corner + right;
        quad[2].Place = corner + right + up;
        quad[3].Place = corner + up;
    }

    /// <summary>A shape of three or four corners that bulges everywhere.</summary>
    public void Add(in T vertex, ReadOnlySpan<Vector4> corners)
    {
        var left = Cut(corners);
        for (var i = 1; i < left.Length - 1; i += 2)
        {
            var quad = Next();
            quad[0] = quad[1] = quad[2] = quad[3] = vertex;
            quad[0].Place = left[0];
            quad[1].Place = left[i];
            quad[2].Place = left[i + 1];
            quad[3].Place = left[Math.Min(i + 2, left.Length - 1)];
        }
    }

    /// <summary>What is left of a shape, in a buffer that the next one uses again.</summary>
    public ReadOnlySpan<Vector4> Cut(ReadOnlySpan<Vector4> corners)
    {
        if (!isCut)
            return corners;
        corners.CopyTo(polygon);
        return polygon.AsSpan(0, PaintCut.Cut(polygon, corners.Length, clip));
    }

    /// <summary>The four corners of one more quad.</summary>
    public Span<T> Next()
    {
        if (count + 4 > vertices.Length)
            Array.Resize(ref vertices, 2 * vertices.Length);
        count += 4;
        return vertices.AsSpan(count - 4, 4);
    }
}
