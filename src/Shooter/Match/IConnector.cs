namespace Fairground.Shooter;

/// <summary>The room in which a match is played.</summary>
public interface IConnector : ISender
{
    /// <summary>This machine decides for the others.</summary>
    bool IsMaster { get; }

    int Team { get; }

    int PlayersCount { get; }

    int MaxPlayersCount { get; }

    string GetRandomTemplate();

    SceneObject? InitialSpawn(bool ai, int team, string weaponId);

    /// <summary>Begins the match if everybody is there.</summary>
    void CheckOnStart();

    /// <summary>On the side that needs him most.</summary>
    SceneObject? SpawnWithTeam(bool ai, string weaponId);
}
