namespace Fairground.Shooter;

/// <summary>Stands in for a room where there is none. Nobody finds it, and it can do nothing. No game uses it yet.</summary>
public sealed class ConnectorFake : StaticBehaviour, IConnector
{
    public bool IsMaster => throw Missing;

    public int Team => throw Missing;

    public int PlayersCount => throw Missing;

    public int MaxPlayersCount => throw Missing;

    static NotImplementedException Missing => new("There is no room to play in.");

    public string GetRandomTemplate() => throw Missing;

    public SceneObject? InitialSpawn(bool ai, int team, string weaponId) => throw Missing;

    public void CheckOnStart() => throw Missing;

    public SceneObject? SpawnWithTeam(bool ai, string weaponId) => throw Missing;
}
