namespace Fairground.Engine;

/// <summary>All that the loaded assemblies have to offer. Generated code fills it.</summary>
public sealed class ResourceList
{
    readonly Dictionary<string, List<Resource>> byPath = [];
    readonly List<ResourceFamily> families = [];

    /// <summary>Nothing is made before it is asked for.</summary>
    public void Add(string space, string path, Func<object?> make)
    {
        if (!byPath.TryGetValue(path, out var same))
            byPath.Add(path, same = []);
        same.Add(new Resource(space, path, make));
    }

    public void AddFamily(
        string space, string beginning, Func<string, object?> make, Func<IEnumerable<string>>? names = null) =>
        families.Add(new ResourceFamily(space, beginning, make, names));

    /// <summary>Those with a method of their own come before members of families.</summary>
    internal void Find(string path, List<Resource> found)
    {
        if (byPath.TryGetValue(path, out var same))
            found.AddRange(same);
        foreach (var family in families)
        {
            if (family.Find(path) is { } member)
                found.Add(member);
        }
    }

    /// <summary>Every path that is known beforehand below these roots, once.</summary>
    internal IEnumerable<string> PathsFor(string[] roots) =>
        byPath.Where(entry => entry.Value.Exists(resource => roots.Any(resource.BelongsTo))).Select(static entry => entry.Key)
            .Union(families.Where(family => roots.Any(family.BelongsTo)).SelectMany(static family => family.Paths));
}
