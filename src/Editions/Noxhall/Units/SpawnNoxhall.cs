namespace Fairground.Noxhall;

/// <summary>Where somebody begins the night.</summary>
public sealed class SpawnNoxhall : Spawn;

/// <summary>Knows the beginnings that hang directly below it.</summary>
public sealed class SpawnPlayers : BehaviourBase
{
    [NotAuthored]
    public List<SpawnNoxhall> SpawnPoints { get; } = [];

    protected override void OnWake()
    {
        foreach (var child in Object.Children)
        {
            if (child.Get<SpawnNoxhall>() is { } point)
                SpawnPoints.Add(point);
        }
    }
}
