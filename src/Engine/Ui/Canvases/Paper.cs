using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// The flat space that everything on a canvas is drawn in: canvas units from its lower left corner. On the screen
/// that is the world itself; a canvas in the world has its own.
/// </summary>
readonly struct Paper
{
    readonly bool isWorld;
    readonly Matrix4x4 fromWorld;

    /// <summary>What can be seen of it.</summary>
    public readonly Rect VisibleArea;

    public Paper(Canvas canvas)
    {
        var root = canvas.Root;
        var size = root.Rect.Size;
        isWorld = root.Place == CanvasPlace.Screen;
        VisibleArea = isWorld ? new Rect(0, 0, size.X, size.Y) : new Rect(-1e9f, -1e9f, 2e9f, 2e9f);
        if (isWorld)
            return;
        Matrix4x4.Invert(root.Rect.Matrix, out fromWorld);
        fromWorld *= Matrix4x4.CreateTranslation(new Vector3(size * root.Rect.Pivot, 0));
    }

    /// <summary>From the space of something on the canvas to the paper.</summary>
    public Matrix3x2 MatrixOf(Transform part) => isWorld ? Flat(part.Matrix) : Flat(part.Matrix * fromWorld);

    public Rect BoundsOf(RectTransform element) => element.Local.Transform(MatrixOf(element));

    /// <summary>What has no extent in one direction holds no point.</summary>
    public Vector2 ToLocal(RectTransform element, Vector2 point) =>
        Matrix3x2.Invert(MatrixOf(element), out var inverse) ? Vector2.Transform(point, inverse) : new Vector2(float.NaN);

    static Matrix3x2 Flat(in Matrix4x4 m) => new(m.M11, m.M12, m.M21, m.M22, m.M41, m.M42);
}
