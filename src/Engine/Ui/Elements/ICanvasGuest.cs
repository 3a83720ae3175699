using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// Something without a rectangle that can hang on a canvas and is painted there, in its units and at its place among
/// its siblings: particles, for one.
/// </summary>
public interface ICanvasGuest
{
    /// <summary>It looks different than when it was last painted.</summary>
    bool IsChanged { get; }

    /// <param name="place">From the object's own space to the canvas.</param>
    /// <param name="alpha">What the groups around it leave of it.</param>
    void Paint(Painting painting, in Matrix3x2 place, float alpha);
}
