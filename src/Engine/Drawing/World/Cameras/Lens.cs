using System.Numerics;

namespace Fairground.Engine;

/// <summary>How a camera turns what is before it into a picture.</summary>
/// <param name="Angle">How much it sees from top to bottom, in degrees. 0 for parallel sight.</param>
/// <param name="Height">How much a camera with parallel sight sees from top to bottom, in units.</param>
readonly record struct Lens(float Angle, float Height, float Near, float Far)
{
    public bool IsParallel => Angle == 0;

    /// <inheritdoc cref="Camera.Slant"/>
    public Vector2 Slant { get; init; }

    /// <inheritdoc cref="Camera.SlantFrom"/>
    public float SlantFrom { get; init; }

    /// <summary>In units, at some distance.</summary>
    public Vector2 ShiftAt(float depth) => IsParallel ? Slant * (depth - SlantFrom) : Vector2.Zero;

    /// <summary>Half of what it sees at a distance of 1.</summary>
    public float Slope => IsParallel ? Height / 2 : MathF.Tan(float.DegreesToRadians(Angle) / 2);

    /// <summary>
    /// From the space of the camera, forward +z, to clip space, whose axes all go from -1 to 1. This is the one place
    /// where our left-handed world meets the card.
    /// </summary>
    public Matrix4x4 ToClip(float aspect)
    {
        var (scale, depth) = (1 / Slope, Far - Near);
        var matrix = new Matrix4x4 { M11 = scale / aspect, M22 = scale };
        (matrix.M33, matrix.M34, matrix.M43, matrix.M44) = IsParallel
            ? (2 / depth, 0, -(Far + Near) / depth, 1)
            : ((Far + Near) / depth, 1, -2 * Far * Near / depth, 0);
        if (IsParallel)
        {
            (matrix.M31, matrix.M32) = (matrix.M11 * Slant.X, matrix.M22 * Slant.Y);
            (matrix.M41, matrix.M42) = (-matrix.M31 * SlantFrom, -matrix.M32 * SlantFrom);
        }
        return matrix;
    }
}
