namespace Fairground.Rookmere;

/// <summary>Something thrown, until it goes off.</summary>
public sealed class GrenadeProjectileComponent : MultipleComponentBase<GrenadeProjectileComponent>, IContactEnter
{
    public static readonly Signal<GrenadeProjectileComponent> OnExplode = new();

    public static readonly Signal<GrenadeProjectileComponent, UnitComponent> OnCollideUnit = new();

    /// <summary>A fire bomb.</summary>
    public bool Molotov { get; set; }

    /// <summary>Seconds in the air.</summary>
    [NotAuthored]
    public float ExplosionTime { get; set; }

    /// <summary>Seconds until it goes off.</summary>
    [NotAuthored]
    public float ExplosionTotalTime { get; set; }

    /// <summary>Whoever threw it.</summary>
    [NotAuthored]
    public UnitComponent? Owner { get; set; }

    [NotAuthored]
    public float Damage { get; set; }

    [NotAuthored]
    public DamageConfig? DamageConfig { get; set; }

    void IContactEnter.OnContactEnter(in Contact contact)
    {
        if (contact.Other.Get<UnitComponent>() is { } unit)
            OnCollideUnit.Raise(this, unit);
    }
}
