using System.Numerics;

namespace Fairground.Engine;

/// <summary>One of many, on its way.</summary>
struct Particle
{
    public Vector3 Position;
    public Vector3 Velocity;

    /// <summary>The axis about which a solid one turns. Flat ones turn as they lie.</summary>
    public Vector3 Axis;

    public float Turn;
    public float Spin;
    public float Size;
    public Color Color;

    /// <summary>How much of its life is over, from 0 to 1, and how much of it passes in a second.</summary>
    public float Age;
    public float Aging;
}
