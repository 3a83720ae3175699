namespace Fairground.Shooter;

/// <summary>Works out what a hit costs a unit.</summary>
public interface IHPSystemProcessor
{
    void Init(HitPointsSystem system);

    /// <param name="parameters">The weapon's.</param>
    void Process(int performerId, Collider? collider, Settings parameters, int team);

    /// <summary>The unit has all its hit points again.</summary>
    void Respawn();
}

/// <inheritdoc cref="IHPSystemProcessor"/>
public abstract class HPSystemProcessor : IHPSystemProcessor
{
    protected HitPointsSystem Unit { get; private set; } = null!;

    protected bool IsDestroyed { get; private set; }

    protected Clamper HitPoints => Unit.HitPoints;

    public static T For<T>(HitPointsSystem system) where T : HPSystemProcessor, new()
    {
        var processor = new T();
        processor.Init(system);
        return processor;
    }

    public void Init(HitPointsSystem system) => Unit = system;

    public abstract void Process(int performerId, Collider? collider, Settings parameters, int team);

    public void Die(int performerId, ColliderType colliderType)
    {
        IsDestroyed = true;
        Unit.Die(performerId, colliderType);
    }

    public void Respawn()
    {
        IsDestroyed = false;
        HitPoints.Refresh();
        Unit.RespawnComplete();
    }

    /// <summary>Where it was, and how much more it costs there.</summary>
    protected (ColliderType Zone, float Multiplier) Feel(Collider? collider)
    {
        if (collider is not null)
            return (collider is SphereCollider ? ColliderType.Head : ColliderType.Body, Unit.GetMultiplier(collider));
        Log.Error($"{Unit.Name} collider is null!", Unit);
        return (ColliderType.None, 1);
    }

    /// <summary>A whole number out of the weapon's range.</summary>
    protected static float Draw(Settings parameters) => MathF.Truncate(parameters[SettingName.Damage].RandomValue());

    /// <summary>Takes hit points away without asking anybody.</summary>
    protected void Take(int performerId, float dealt)
    {
        HitPoints.Current -= dealt;
        Log.Told($"{Unit.Name} process '{dealt}'! HP: '{HitPoints}'", Unit);
        if (HitPoints.Current <= 0)
            Die(performerId, ColliderType.None);
    }
}
