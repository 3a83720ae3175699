using System.Numerics;

namespace Fairground.Engine;

/// <summary>A corner of a triangle in plain colours. Between corners the colours blend.</summary>
public readonly record struct ShapeCorner(Vector2 Place, Color Color);
