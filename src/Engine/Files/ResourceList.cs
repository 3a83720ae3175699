namespace Fairground.Engine;

/// <summary>All that the loaded assemblies have to offer. Generated code fills it.</summary>
public sealed class ResourceList
{
    readonly Dictionary<string, List<Resource>> byPath = [];

    /// <summary>Nothing is made before it is asked for.</summary>
    public void Add(string space, string path, Func<object?, object?> make)
    {
        if (!byPath.TryGetValue(path, out var same))
            byPath.Add(path, same = []);
        same.Add(new Resource(space, path, make));
    }

    internal IReadOnlyDictionary<string, List<Resource>> ByPath => byPath;
}
