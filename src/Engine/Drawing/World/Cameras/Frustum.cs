using System.Numerics;

namespace Fairground.Engine;

/// <summary>The part of space that can be seen, as six planes that look inward.</summary>
readonly struct Frustum
{
    readonly Vector4 left, right, bottom, top, near, far;

    public Frustum(in Matrix4x4 toClip)
    {
        var m = Matrix4x4.Transpose(toClip);
        var (x, y, z, w) = (m.X, m.Y, m.Z, m.W);
        (left, right, bottom, top, near, far) = (w + x, w - x, w + y, w - y, w + z, w - z);
    }

    public bool Sees(in Bounds bounds)
    {
        var center = new Vector4(bounds.Center, 1);
        var half = new Vector4(bounds.Size / 2, 0);
        return IsInside(left, center, half) && IsInside(right, center, half) && IsInside(bottom, center, half)
            && IsInside(top, center, half) && IsInside(near, center, half) && IsInside(far, center, half);
    }

    // The corner that lies furthest inward decides.
    static bool IsInside(Vector4 plane, Vector4 center, Vector4 half) =>
        Vector4.Dot(plane, center) + Vector4.Dot(Vector4.Abs(plane), half) >= 0;
}
