/*
 * Draws a random hideout of a size the spawner offers and puts it at the spawner's place, as far
 * as the spawner's group has room. Waking sorts the listed hideouts that fit the map by size, and
 * this must come before the first Instantiate, which draws from those lists alone. The groups fill
 * up as spawners add themselves.
 */
namespace Fairground.Shooter;

/// <summary>Places that belong together, of which only some are taken.</summary>
public sealed class HideoutsGroup
{
    readonly List<IHideoutSpawner> spawners = [];

    /// <summary>How many there are, and how many there may be.</summary>
    public Clamper Setting { get; } = new(1, 0, 3);

    public IReadOnlyList<IHideoutSpawner> Spawners => spawners;

    public void AddSpawner(IHideoutSpawner spawner) => spawners.Add(spawner);

    /// <summary>Counts one more, if there is room for it.</summary>
    public bool CanSpawn()
    {
        if (Setting.Peaked)
            return false;
        // Asking takes the room, so call this once for each attempt.
        Setting.Current++;
        return true;
    }
}

/// <inheritdoc cref="IHideouts"/>
public sealed class Hideouts : ResourcesContainer, IHideouts
{
    /// <summary>The first one has no limit.</summary>
    const int FirstLimitedGroup = 1;

    readonly Dictionary<HideoutSize, List<Hideout>> sortedHideouts = [];
    readonly List<HideoutsGroup> groups = [];

    public List<Hideout> List { get; } = [];

    public override StaticType StaticType => StaticType.Hideouts;

    protected override IReadOnlyList<IResource> GetResources => List;

    public void AddSpawnerToGroup(IHideoutSpawner spawner)
    {
        if (spawner.Group < 0)
            return;
        // A group's number is its index, so gaps are filled with empty groups: if 3 comes first,
        // groups 0 to 3 are made.
        while (groups.Count <= spawner.Group)
            groups.Add(new());
        groups[spawner.Group].AddSpawner(spawner);
    }

    public SceneObject? Instantiate(IHideoutSpawner spawner)
    {
        // Group 0, places without a group and groups that nobody has entered yet skip the count.
        if (spawner.Group >= FirstLimitedGroup && spawner.Group < groups.Count && !groups[spawner.Group].CanSpawn())
            return null;
        return sortedHideouts.GetValueOrDefault(spawner.RandomSize).RandomElement() is { } hideout
            ? InstantiateResource(hideout.ID, spawner.Transform.Position, spawner.Transform.Rotation)
            : null;
    }

    protected override void OnWake()
    {
        base.OnWake();
        var themes = ScenesManager?.Current?.Themes ?? [];
        // Without a current scene there are no themes, and only common hideouts remain.
        foreach (var hideout in List.Where(hideout => hideout.Theme == MapTheme.Common || themes.Contains(hideout.Theme)))
        {
            if (!sortedHideouts.TryGetValue(hideout.Size, out var same))
                sortedHideouts.Add(hideout.Size, same = []);
            same.Add(hideout);
        }
    }
}
