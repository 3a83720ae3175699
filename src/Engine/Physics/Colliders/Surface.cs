namespace Fairground.Engine;

/// <summary>
/// What a collider is made of. Between two surfaces the more slippery one counts for sliding, and the bouncier
/// one for bouncing.
/// </summary>
[Shared]
public sealed class Surface
{
    public static readonly Surface Plain = new();

    /// <summary>0 slides for ever, 1 hardly slides.</summary>
    public float Friction { get; init; } = 0.6f;

    /// <summary>0 stays where it falls, 1 comes back up as high.</summary>
    public float Bounce { get; init; }

    // The mean that lets ice stay ice whatever stands on it.
    internal static float FrictionBetween(Surface one, Surface other) => MathF.Sqrt(one.Friction * other.Friction);
}
