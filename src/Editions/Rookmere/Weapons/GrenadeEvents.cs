using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>For designs that want to hear of a throw. No game uses it yet.</summary>
public sealed class GrenadeThrowEvent
{
    /// <summary>With the way it flies.</summary>
    public Signal<GrenadeComponent, Vector3> OnGrenadeThrow { get; } = new();
}

/// <summary>For designs that want to hear of what flies. No game uses it yet.</summary>
public sealed class GrenadeProjectileCreatedEvent
{
    public Signal<GrenadeProjectileComponent> OnGrenadeProjectileCreated { get; } = new();
}
