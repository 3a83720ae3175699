namespace Fairground.Shooter;

/// <summary>How much of somebody fits behind a hideout.</summary>
public enum HideoutSize
{
    Small = 0,
    Medium = 1,
    Big = 2,
}

/// <summary>Something to hide behind.</summary>
/// <param name="theme">Where it fits in; what is common fits in everywhere.</param>
public sealed class Hideout(int id, string path, HideoutSize size, MapTheme theme = MapTheme.Military) : Resource(id, path)
{
    public HideoutSize Size { get; set; } = size;

    public MapTheme Theme { get; set; } = theme;
}

/// <summary>A place for a hideout.</summary>
public interface IHideoutSpawner
{
    /// <summary>Places of one group share a limit; -1 for a place that belongs to none.</summary>
    int Group { get; }

    Transform Transform { get; }

    /// <summary>One of those that fit there.</summary>
    HideoutSize RandomSize { get; }
}

/// <summary>Has all hideouts that fit into the present map.</summary>
public interface IHideouts
{
    void AddSpawnerToGroup(IHideoutSpawner spawner);

    /// <summary>Null when the group has enough, or when there is nothing of that size.</summary>
    SceneObject? Instantiate(IHideoutSpawner spawner);
}
