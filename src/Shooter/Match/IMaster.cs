namespace Fairground.Shooter;

/// <summary>Decides for all players of a match.</summary>
public interface IMaster : ISender, ITeam
{
    /// <summary>What one sees of the others' clothes.</summary>
    CustomizeType[] SyncItems { get; }

    Clamper Timer { get; set; }

    /// <summary>One can hurt one's own side.</summary>
    bool TeamDamage { get; set; }

    bool Respawn { get; set; }

    /// <summary>Null when nobody plays under that id.</summary>
    INetPlayer? GetPlayerByOwnerID(int ownerId);

    void AddHPSystem(IHitPointsSystem system);

    void RemoveHPSystem(IHitPointsSystem system);

    void TransmitKill(Transform killed);

    void Damage(int performerId, int targetId, float damage, ColliderType colliderType);
}
