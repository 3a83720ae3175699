namespace Fairground.Rookmere;

/// <summary>The design of something to throw.</summary>
public sealed class GrenadeConfig : WeaponConfig
{
    /// <summary>The path of the template of what flies.</summary>
    public required string Projectile { get; init; }
}
