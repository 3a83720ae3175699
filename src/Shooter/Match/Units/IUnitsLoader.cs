namespace Fairground.Shooter;

/// <summary>Who decides what a unit does.</summary>
public enum UnitControlType
{
    None = 0,

    /// <summary>The player at this machine.</summary>
    Local = 1,

    Remote = 2,
    AI = 3,
}

/// <summary>Makes whole units out of models.</summary>
public interface IUnitsLoader
{
    /// <summary>Null when there is no such model.</summary>
    /// <param name="isMine">This machine plays it: with a brain if it is a bot, else for its player.</param>
    SceneObject? Create(int unitId, bool isMine, bool ai);

    /// <summary>Null where there are no places.</summary>
    Transform? GetRandomSpawn();
}
