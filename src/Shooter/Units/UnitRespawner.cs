/*
 * Brings a unit back by resetting its components, switching its object on and then telling its
 * subscribers. A Respawn message and a call to PickSpawnPoint both end in Respawn, which does all
 * the work. OnStart adds the unit's hit points system to the subscribers, if it can listen, so
 * that it hears of later returns.
 */
using System.Numerics;

namespace Fairground.Shooter;

/// <summary>Brings its own unit back.</summary>
public interface IRespawner
{
    int Team { get; }

    float ObstructionSize { get; }

    Clamper RespawnTime { get; }

    Vector3 InitialPosition { get; set; }

    Quaternion InitialRotation { get; set; }

    string SpawnTag { get; set; }

    Transform Transform { get; }

    void PickSpawnPoint();
}

/// <summary>Knows what to do with itself before its unit comes back.</summary>
public interface IResettable
{
    void Reset();
}

/// <inheritdoc cref="IRespawner"/>
public sealed class UnitRespawner : Component, IRespawner, ISender, ISubscriber
{
    public int Team => Get<INetPlayer>()?.TeamID ?? 0;

    public float ObstructionSize { get; set; } = 2;

    public Clamper RespawnTime { get; set; } = new(3, 3, 3);

    public Vector3 InitialPosition { get; set; }

    public Quaternion InitialRotation { get; set; } = Quaternion.Identity;

    public string SpawnTag { get; set; } = "";

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => $"[UnitRespawner] {Name}"; set => Object.Name = value; }

    public void PickSpawnPoint() => Respawn();

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.Respawn)
            Respawn();
    }

    public void Respawn()
    {
        Log.Told($"{Name} Respawn!", this);
        // Loops over a copy, so a Reset that adds or removes components can't break the loop.
        foreach (var component in Object.Components.ToArray())
            (component as IResettable)?.Reset();
        // Comes after the resets and before the message, so subscribers are told when the object
        // is already on.
        Object.Active = true;
        Subscribers.Tell(Message.Respawn, [true]);
    }

    protected override void OnStart()
    {
        if (Get<IHitPointsSystem>() is ISubscriber life)
            Subscribers.Add(life, this);
    }
}
