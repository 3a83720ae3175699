using System.Numerics;

namespace Fairground.Runtime;

/// <summary>A size of the picture, as players read it.</summary>
public readonly record struct Resolution(Vector2 Size)
{
    public override string ToString() => $"{Size.X} x {Size.Y}";
}
