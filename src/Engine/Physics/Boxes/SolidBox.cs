using System.Numerics;
using System.Runtime.CompilerServices;

namespace Fairground.Engine;

/// <summary>A box as it lies in the world.</summary>
readonly struct SolidBox
{
    [InlineArray(3)]
    public struct Directions
    {
        Vector3 first;
    }

    public readonly Vector3 Middle;
    public readonly Vector3 Half;

    /// <summary>Those of its edges.</summary>
    public readonly Directions Ways;

    // The same turned over, to find all three lengths along a direction at once.
    readonly Vector3 x;
    readonly Vector3 y;
    readonly Vector3 z;

    public SolidBox(Vector3 middle, Quaternion rotation, Vector3 half)
    {
        (Middle, Half) = (middle, half);
        var turned = Matrix4x4.CreateFromQuaternion(rotation);
        Ways[0] = new Vector3(turned.M11, turned.M12, turned.M13);
        Ways[1] = new Vector3(turned.M21, turned.M22, turned.M23);
        Ways[2] = new Vector3(turned.M31, turned.M32, turned.M33);
        x = new Vector3(turned.M11, turned.M21, turned.M31);
        y = new Vector3(turned.M12, turned.M22, turned.M32);
        z = new Vector3(turned.M13, turned.M23, turned.M33);
    }

    /// <summary>From its middle to its farthest corner in a direction, measured along it.</summary>
    public float Reach(Vector3 direction) => Vector3.Dot(Vector3.Abs(Along(direction)), Half);

    /// <summary>The middle of the edge that lies outermost in a direction, among those that run one way.</summary>
    public Vector3 MiddleOfEdge(int edge, Vector3 direction)
    {
        var steps = Vector3.CopySign(Half, Along(direction));
        steps[edge] = 0;
        return Middle + Ways[0] * steps.X + Ways[1] * steps.Y + Ways[2] * steps.Z;
    }

    /// <summary>How much a direction agrees with each of its edges.</summary>
    public Vector3 Along(Vector3 direction) => x * direction.X + y * direction.Y + z * direction.Z;
}
