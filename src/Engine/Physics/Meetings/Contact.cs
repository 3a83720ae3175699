using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Fairground.Engine;

/// <summary>How two colliders ran into each other, seen from the one that is told.</summary>
public readonly struct Contact
{
    readonly ContactPoints points;

    internal Contact(Collider own, Collider other, Vector3 normal, in ContactPoints points)
    {
        Own = own;
        Other = other;
        Normal = normal;
        this.points = points;
    }

    public Collider Own { get; }

    public Collider Other { get; }

    /// <summary>The way in which the other one pushes.</summary>
    public Vector3 Normal { get; }

    /// <summary>Where they touch first, in the world.</summary>
    public Vector3 Point => points.All[0];

    /// <summary>One for a corner, up to four for a side.</summary>
    [UnscopedRef]
    public ReadOnlySpan<Vector3> Points => points.Used;
}

struct ContactPoints
{
    public const int Most = 4;

    [InlineArray(Most)]
    public struct Row
    {
        Vector3 first;
    }

    public Row All;
    public int Count;

    [UnscopedRef]
    public readonly ReadOnlySpan<Vector3> Used => ((ReadOnlySpan<Vector3>)All)[..Count];

    public void Add(Vector3 point)
    {
        if (Count < Most)
            All[Count++] = point;
    }
}
