using System.Numerics;

namespace Fairground.World;

/// <summary>Puts bots into a match. What a game's match has no use for, it leaves as it stands here.</summary>
public abstract class AIDispatcherBase : StaticBehaviour, IAIDispacther
{
    public override StaticType StaticType => StaticType.AIDispatcher;

    [NotAuthored]
    public int CurrentBots { get; set; }

    public List<string> Nicks { get; protected init; } = [];

    public virtual void SpawnBots(Vector3 position, int count) { }

    public virtual void RemoveBot() { }

    /// <summary>A bot goes over to another team.</summary>
    public virtual void SetOwner(int oldTeam, int newTeam, AI bot) { }
}
