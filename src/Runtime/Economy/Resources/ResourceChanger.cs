/*
 * Adds one to each listed resource whose rule fits the actor passed to Increment. Counts decides
 * for each pair from the actor's ownership and team, and for some kinds also from health or the
 * length of the session. Pairs are judged independently, so one call can raise several resources.
 */
namespace Fairground.Runtime;

/// <summary>Whose deeds count for a resource.</summary>
public enum ResourceChangerType
{
    /// <summary>
    /// Falls to the default arm of Counts, so it counts for everybody, even without an actor.
    /// </summary>
    None = 0,
    Mine = 1,
    Ally = 2,
    Team = 3,
    MineSurv = 4,
    MineMan = 5,
    AllySurv = 6,
    AllyMan = 7,
    MineSurvFullHP = 10,
    Mine3Minutes = 11,
}

/// <summary>A resource, and who has to act for it to grow.</summary>
public sealed class ResourceChangerPair
{
    public ResourceChangerPair() { }

    public ResourceChangerPair(ReferenceGetterResource resource, ResourceChangerType type) => (Resource, Type) = (resource, type);

    public ReferenceGetterResource Resource { get; set; } = new();

    public ResourceChangerType Type { get; set; }
}

/// <summary>Counts in resources who comes here. No game uses it yet.</summary>
public sealed class ResourceChanger : BehaviourBase
{
    /// <summary>
    /// The Mine kinds only exclude the opposite team, while the Ally kinds ask for the exact one:
    /// an own actor of team 2 would count as both MineSurv and MineMan.
    /// </summary>
    const int Survivors = 0;
    const int Hunters = 1;
    /// <summary>
    /// In seconds, and inclusive: a session of exactly 180 still counts. Without a game manager the
    /// comparison with null is false.
    /// </summary>
    const float ThreeMinutes = 180;

    public List<ResourceChangerPair> Items { get; } = [];

    public void Increment(IActor? actor)
    {
        if (actor is null)
            Log.Error("ACTOR is NULL");
        else
            Log.Told($"ACTOR is mine {actor.IsMine} {Object.Parent?.Name}", actor.Transform);
        // A missing actor is logged but doesn't end the call, because pairs of type None still
        // have to grow.
        foreach (var item in Items)
        {
            if (!Counts(item.Type, actor))
                continue;
            item.Resource.Data?.Increment(1);
            Log.Info($"ResourceChanger: {item.Resource.ReferenceId} {item.Type}");
        }
    }

    // Without an actor only what counts for everybody does.
    static bool Counts(ResourceChangerType type, IActor? actor) => type switch
    {
        ResourceChangerType.Mine => actor is { IsMine: true },
        ResourceChangerType.Ally => actor is { IsMine: false } && IsOurs(actor),
        ResourceChangerType.Team => actor is not null && IsOurs(actor),
        ResourceChangerType.MineSurv => actor is { IsMine: true, Team: not Hunters },
        ResourceChangerType.MineMan => actor is { IsMine: true, Team: not Survivors },
        ResourceChangerType.AllySurv => actor is { IsMine: false, Team: Survivors } && IsOurs(actor),
        ResourceChangerType.AllyMan => actor is { IsMine: false, Team: Hunters } && IsOurs(actor),
        ResourceChangerType.MineSurvFullHP => actor is { IsMine: true, Team: Survivors } && IsWhole(actor),
        ResourceChangerType.Mine3Minutes => actor is { IsMine: true } && GameManager?.SessionLength <= ThreeMinutes,
        _ => true,
    };

    /// <summary>
    /// Without a current player the left side is null, which equals no team number.
    /// </summary>
    static bool IsOurs(IActor actor) => GameManager?.Current?.Team == actor.Team;

    /// <summary>
    /// Looks below the actor's parent; if there is no parent or no damage processor, the actor
    /// doesn't pass as whole.
    /// </summary>
    static bool IsWhole(IActor actor) =>
        actor.Transform.Object.Parent?.GetBelow<IDamageProcessor>()?.IsAtFullHealth ?? false;
}
