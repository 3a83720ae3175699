using System.Numerics;

namespace Fairground.World;

/// <summary>Says whose a unit is. Team 0 is the side of the player at this machine.</summary>
public interface INetPlayer : ISender, ISubscriber
{
    /// <summary>The player's own unit.</summary>
    bool IsMine { get; }

    bool IsLocal { get; }

    int PlayerID { get; }

    int TeamID { get; set; }

    int WeaponId { get; }

    string NickName { get; }

    /// <summary>Where he aims.</summary>
    Vector3 LookPoint { get; }

    Transform Transform { get; }

    ISync? Sync { get; }

    void SetStats(StatisticParameter parameter, float delta);
}
