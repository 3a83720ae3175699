namespace Fairground.Rookmere;

/// <summary>A way to be hurt: how it sounds, how it pushes, and its picture in the list of the dead.</summary>
[Shared]
public sealed class DamageConfig
{
    public required DamageType DamageType { get; init; }

    /// <summary>The path of its picture.</summary>
    public string? LogSprite { get; init; }

    public EffectTarget SoundEffect { get; init; } = EffectTarget.Hit;

    public float ExplostionForce { get; init; } = 50;
}
