namespace Fairground.Shooter;

/// <summary>How a thing can hurt somebody.</summary>
public enum InteractDamageType
{
    None = 0,

    /// <summary>It goes off when it breaks.</summary>
    Explosion = 1,

    /// <summary>Who touches it dies.</summary>
    StaticCollision = 2,

    /// <summary>Whom it runs into dies, if it is fast enough.</summary>
    DynamicCollision = 3,
}

/// <summary>A thing that is dangerous: a powder barrel, a saw, a boulder.</summary>
public sealed class DamageableObject : BehaviourBase, IDamageableObject, IContactEnter, ITriggerEnter
{
    /// <summary>As it was before the last physics step: whatever it runs into has stopped it when one hears of that.</summary>
    float speed;

    public InteractDamageType DamageType { get; set; }

    /// <summary>How much it hurts, or from which speed on. Without one, that on its own object.</summary>
    public SettingsContainer? Container { get => field ?? Get<SettingsContainer>(); set; }

    /// <inheritdoc cref="Container"/>
    public Body? Rigidbody { get => field ?? Get<Body>(); set; }

    [NotAuthored]
    public string Description { get => $"[DamageableObject] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        const int nobody = -1;
        if (message != Message.Destroy || DamageType != InteractDamageType.Explosion)
            return;
        if (Container is { } container)
            StaticType.ExplosionSystem.Instance<IExplosionSystem>()?.Explosion(nobody, Transform.Position, container.GetSettings(), nobody);
        else
            Log.Error($"'{Name}' settings container is null!!!", this);
    }

    protected override void OnStep()
    {
        if (DamageType == InteractDamageType.DynamicCollision)
            speed = Rigidbody?.Velocity.Length() ?? 0;
    }

    void IContactEnter.OnContactEnter(in Contact contact) => CheckCollision(contact.Other);

    void ITriggerEnter.OnTriggerEnter(Collider other) => CheckCollision(other);

    void CheckCollision(Collider other)
    {
        if (DamageType is not (InteractDamageType.StaticCollision or InteractDamageType.DynamicCollision))
            return;
        Log.Told($"'{Name}' CheckCollision '{other.Name}'", this);
        if (other.Object.Root.Get<IPlayerData>() is not { } player)
            Log.Told($"'{Name}' CheckCollision! Handler is null! '{other.Name}'", this);
        else if (DamageType == InteractDamageType.StaticCollision || IsFast)
            player.Suicide();
    }

    bool IsFast => speed > (Container?.GetSetting(SettingName.Speed).Current ?? 0);
}
