namespace Fairground.Rookmere;

// A bot that belongs to somebody, and whom such a one goes after. Nobody recruits anybody in this game.
public sealed partial class AIGangs
{
    readonly List<Collider> met = [];
    PController? owner;
    PlayerPellix? chased;

    /// <summary>Its leader. Without one it strolls about and is nobody's enemy.</summary>
    [NotAuthored]
    public PController? Owner
    {
        get => owner.Alive();
        set
        {
            (AIDispacther as AIDispatcherBase)?.SetOwner(Owner?.Team ?? TeamColors.Nobody, value?.Team ?? TeamColors.Nobody, this);
            owner = value;
            Neutral = value is null;
            if (value is null)
                Stop();
            else
                Transform.Position = Transform.Position with { Y = 0 };
            SetPace();
        }
    }

    /// <summary>One of the places near which it began.</summary>
    public Transform? GetSpawn() => Spawns.RandomElement();

    /// <summary>Sets out for the next place that has what it wants.</summary>
    public Transform? GetRandomSpawn()
    {
        TargetTransform = NavigationSystem.GetPoint(BotTarget, Transform.Position);
        if (TargetTransform is { } place)
            Go(place, PointTime);
        return TargetTransform;
    }

    /// <summary>Somebody who belongs to nobody, looked for in wider and wider circles.</summary>
    public PController? GetNeutral()
    {
        const int circles = 19;
        AttackDistance = 7;
        for (var i = 1; i <= circles; i++)
        {
            if (Around(SearchDistance * i, Layers.Neutral) is { Count: > 0 } found)
                return found.RandomElement()?.Get<PController>();
        }
        return null;
    }

    /// <summary>The nearest leader of another group.</summary>
    public PController? GetEnemy()
    {
        const int circles = 9;
        const float width = 30;
        for (var i = 1; i <= circles; i++)
        {
            foreach (var collider in Around(width * i, Layers.Player))
            {
                if (collider.Get<PlayerPellix>() is not { IsDead: false } group || group.Team == Team || !IsPrey(collider, group))
                    continue;
                Chase(group);
                AttackDistance = 0;
                return collider.Get<PController>();
            }
        }
        return null;
    }

    // The police leave those in peace who belong to nobody.
    bool IsPrey(Collider collider, PlayerPellix group) => collider.Get<PController>()?.AI is null or { Main: true }
        && !(Team == TeamColors.Police && group.Team == TeamColors.Nobody);

    void Chase(PlayerPellix? group)
    {
        chased?.OnChange.Remove(OnChangePlayer);
        chased = group;
        chased?.OnChange.Add(OnChangePlayer);
    }

    // A smaller group is still worth it.
    void OnChangePlayer()
    {
        if (chased is { IsDead: false } && chased.Count < Get<PlayerPellix>()?.Count)
            return;
        Chase(null as PlayerPellix);
        ClearActions();
        AddAction(AIStatus.Calmness, ActionsFactory.CreateSearch(enemy: false, 0.01f, this));
    }

    List<Collider> Around(float radius, LayerMask layers)
    {
        met.Clear();
        Physics.Overlaps(Probe.Sphere(radius), Transform.Position, met, layers);
        met.RemoveAll(collider => collider.Object == Object);
        return met;
    }
}
