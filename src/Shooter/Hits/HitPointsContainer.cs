/*
 * Carries damage and respawns over the network to units, which it finds by their view ID. Damage
 * and Respawn touch no unit themselves: they raise an event, and only when one arrives as
 * NetMessageReceive does Reaction hand it to the registered unit. The order of values raised and
 * the way Reaction reads them must therefore change together.
 */
using System.Numerics;

namespace Fairground.Shooter;

/// <inheritdoc cref="IHitPointsContainer"/>
public sealed class HitPointsContainer : StaticBehaviour, IHitPointsContainer
{
    readonly Dictionary<int, HitPointsSystem> dictionary = [];

    public override StaticType StaticType => StaticType.HitPointsContainer;

    static INetEventsDispatcher? Dispatcher => StaticType.NetEventsDispatcher.Instance<INetEventsDispatcher>();

    /// <summary>
    /// A later unit with the same number replaces the earlier one.
    /// </summary>
    public void Register(HitPointsSystem system) => dictionary[system.ViewID] = system;

    public void UnRegister(HitPointsSystem system)
    {
        // Its number may have gone to another unit since.
        if (dictionary.GetValueOrDefault(system.ViewID) == system)
            dictionary.Remove(system.ViewID);
    }

    public void Damage(int viewId, float damage, int performerId, ColliderType colliderType) =>
        Dispatcher?.RaiseEvent(NetEvent.Damage, viewId, damage, performerId, (int)colliderType);

    public void Respawn(int viewId, Vector3 position, Quaternion rotation) =>
        Dispatcher?.RaiseEvent(NetEvent.Respawn, viewId, position, rotation);

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.NetMessageReceive)
            return;
        var what = parameters.Get<NetEvent>();
        if (what is NetEvent.Damage or NetEvent.Respawn or NetEvent.PlayerDead)
            Log.Told($"{what} receive!{parameters.ToStringDebug()}", this);
        // Values are picked by type and by their place among that type: of the ints, 0 is the view
        // ID, 1 the performer and 2 the collider type, while the damage is the only float.
        if (what == NetEvent.Damage)
            Find(parameters.Int())?.DamageReceive(parameters.Get<int>(1), (ColliderType)parameters.Get<int>(2), parameters.Get<float>());
        else if (what == NetEvent.Respawn)
            Find(parameters.Int())?.RespawnReceive(parameters.Get<Vector3>(), parameters.Get<Quaternion>());
    }

    protected override void OnStart() => this.Hear(StaticType.NetEventsDispatcher);

    HitPointsSystem? Find(int viewId)
    {
        // A unit that no longer lives counts as not found, even if its entry is still there.
        if (dictionary.GetValueOrDefault(viewId).Alive() is { } system)
            return system;
        Log.Error($"Hp system '{viewId}' is not found", this);
        return null;
    }
}
