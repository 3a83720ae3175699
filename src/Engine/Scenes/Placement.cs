using System.Numerics;

namespace Fairground.Engine;

/// <summary>Position, rotation and scale together, as one thing to keep or to hand on.</summary>
public readonly record struct Placement(Vector3 Position, Quaternion Rotation, Vector3 Scale);
