using System.Numerics;

namespace Fairground.Engine;

/// <summary>Distances from the four sides of a rectangle.</summary>
public readonly record struct Margins(float Left, float Top, float Right, float Bottom)
{
    public Margins(float all) : this(all, all, all, all) { }

    public Margins(float sides, float ends) : this(sides, ends, sides, ends) { }

    /// <summary>What they take from a size.</summary>
    public Vector2 Size => new(Left + Right, Top + Bottom);

    public static implicit operator Margins(float all) => new(all);
}
