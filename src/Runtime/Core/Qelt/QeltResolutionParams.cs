using System.Numerics;

namespace Fairground.Runtime;

/// <summary>
/// How the screen differs from the size that the interface was made for. The proportional width is what that size
/// would have at the screen's height, the expected height what it would have at the screen's width.
/// </summary>
public sealed class QeltResolutionParams(Vector2 current, Vector2 previous)
{
    public Vector2 Current => current;

    public Vector2 Previous => previous;

    public Vector2 Dif => current - previous;

    public int ProportionalWidth { get; } = (int)(previous.X * (current.Y / previous.Y));

    public int ExpectedHeight { get; } = (int)(previous.Y * (current.X / previous.X));

    public float ExpectedHeightPercent => ExpectedHeight / current.Y;

    /// <summary>As wide as the interface would have to be on a screen that is lower or higher by as much.</summary>
    public int ProportionalWidthForWidthScreen =>
        (int)(previous.X * (MathF.Max(current.Y, previous.Y) / MathF.Min(current.Y, previous.Y)));

    public int Difference => (int)(current.X - ProportionalWidth);

    public float DifferencePercent => Difference / (float)ProportionalWidth;

    public float WidthPercent => current.X / ProportionalWidth;

    /// <summary>In units of the interface.</summary>
    public float CorrectionX => previous.X * DifferencePercent;

    /// <summary>The screen is narrower than what the interface was made for.</summary>
    public bool ClampedX => current.X < ProportionalWidth;

    public bool ClampedY => current.X > ProportionalWidth;

    public int FitInHeight => (int)(ClampedX ? current.Y * (1 + DifferencePercent) : current.Y);

    public float FitInHeightPercent => FitInHeight / current.Y;

    public override string ToString() =>
        $"<color=brown> Resolution {Current}, expectedWidth: {ProportionalWidth}({DifferencePercent}%), "
        + $"clampedX {ClampedX}, height to fit: {FitInHeight} </color>";

    // Units of the interface for one pixel. The side with less room decides, and the other one follows it.

    bool MatchesWidth => current.X / previous.X < current.Y / previous.Y;

    public float MatchWidthDifWidth => 1;

    public float MatchHeightDifHeight => 1;

    /// <summary>0 unless the width decides.</summary>
    public float MatchWidthDifHeight => MatchesWidth ? previous.X / current.X : 0;

    /// <summary>0 unless the height decides.</summary>
    public float MatchHeightDifWidth => MatchesWidth ? 0 : previous.Y / current.Y;

    public float DifWidth => MatchesWidth ? MatchWidthDifHeight : MatchHeightDifWidth;

    public float DifHeight => DifWidth;
}
