namespace Fairground.Shooter;

/// <summary>One hit, for those who count their wounds themselves.</summary>
public interface IDamageInfo
{
    int SourceId { get; set; }

    float Damage { get; set; }

    ColliderType ColliderType { get; set; }

    /// <summary>It hurts one's own side too.</summary>
    bool TeamDamage { get; set; }
}

/// <summary>Counts its wounds itself.</summary>
public interface IDamageHandler
{
    string Description { get; }

    void Damage(IDamageInfo info);

    void Die();
}

/// <summary>Somebody who plays, as things in his way know him.</summary>
public interface IPlayerData
{
    int ID { get; }

    IWeaponBehaviour? Weapon { get; set; }

    IDamageHandler? DamageHandler { get; }

    /// <summary>Dies, and nobody is to blame.</summary>
    void Suicide();
}

/// <summary>One hit, with what all kinds of it have in common. No game uses it yet.</summary>
public abstract class DamageInfo(int sourceId, float damage, ColliderType colliderType) : IDamageInfo
{
    public int SourceId { get; set; } = sourceId;

    public float Damage { get; set; } = damage;

    public ColliderType ColliderType { get; set; } = colliderType;

    public abstract bool TeamDamage { get; set; }

    public override string ToString() => $"{GetType().Name}({SourceId}, {Damage}, {ColliderType})";
}

/// <summary>No game uses it yet.</summary>
public sealed class BulletDamageInfo(int sourceId, float damage, ColliderType colliderType, bool teamDamage)
    : DamageInfo(sourceId, damage, colliderType)
{
    public override bool TeamDamage { get; set; } = teamDamage;
}

/// <summary>An explosion knows no sides. No game uses it yet.</summary>
public sealed class ExplosionDamageInfo(int sourceId, float damage, ColliderType colliderType)
    : DamageInfo(sourceId, damage, colliderType)
{
    public override bool TeamDamage { get => true; set { } }
}
