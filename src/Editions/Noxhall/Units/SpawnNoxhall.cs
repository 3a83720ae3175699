namespace Fairground.Noxhall;

/// <summary>Where somebody begins the night.</summary>
public sealed class SpawnNoxhall : Spawn;

/// <summary>Knows the beginnings that hang directly below it.</summary>
public abstract class SpawnHolder<T> : BehaviourBase where T : Spawn
{
    [NotAuthored]
    public List<T> SpawnPoints { get; } = [];

    protected override void OnWake()
    {
        foreach (var child in Object.Children)
        {
            if (child.Get<T>() is { } point)
                SpawnPoints.Add(point);
        }
    }
}

/// <summary>Those of people.</summary>
public sealed class SpawnPlayers : SpawnHolder<SpawnNoxhall>;

/// <summary>Those of beasts. No game uses it yet.</summary>
public sealed class SpawnMobs : SpawnHolder<Spawn>;

/// <summary>What may stand where a leader waits. No game uses it yet.</summary>
public sealed class SpawnBosses : Component
{
    public List<SpawnObject> SpawnObjects { get; } = [];
}
