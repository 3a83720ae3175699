using System.Numerics;

namespace Fairground.Engine;

/// <summary>What all programs are told before they draw things as a camera sees them.</summary>
readonly struct Sight(in Matrix4x4 toCard, in Matrix4x4 toShadow, in SceneNumbers numbers)
{
    public readonly Matrix4x4 ToCard = toCard;
    public readonly Matrix4x4 ToShadow = toShadow;
    public readonly SceneNumbers Numbers = numbers;
}
