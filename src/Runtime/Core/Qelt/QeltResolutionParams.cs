using System.Numerics;

namespace Fairground.Runtime;

/// <summary>
/// How the screen differs from the size that the interface was made for. The proportional width is what that size
/// would have at the screen's height.
/// </summary>
public sealed class QeltResolutionParams(Vector2 current, Vector2 previous)
{
    public Vector2 Current => current;

    public Vector2 Previous => previous;

    public int ProportionalWidth { get; } = (int)(previous.X * (current.Y / previous.Y));

    public int Difference => (int)(current.X - ProportionalWidth);

    public float DifferencePercent => Difference / (float)ProportionalWidth;

    /// <summary>The screen is narrower than what the interface was made for.</summary>
    public bool ClampedX => current.X < ProportionalWidth;

    public bool ClampedY => current.X > ProportionalWidth;

    public int FitInHeight => (int)(ClampedX ? current.Y * (1 + DifferencePercent) : current.Y);

    public override string ToString() =>
        $"<color=brown> Resolution {Current}, expectedWidth: {ProportionalWidth}({DifferencePercent}%), "
        + $"clampedX {ClampedX}, height to fit: {FitInHeight} </color>";
}
