namespace Fairground.Runtime;

/// <summary>Pictures and templates by their resource path. What was found once is answered at once from then on.</summary>
public sealed class ResourcesLoader : StaticBehaviour, IResourcesLoader
{
    // One path can name things of several kinds, and a template answers for each of its components.
    readonly Dictionary<(string Path, Type Kind), object> dictionary = [];

    public override StaticType StaticType => StaticType.ResourcesLoader;

    /// <summary>Null when there is none of that kind. One that is missing is looked for again the next time.</summary>
    public T? Load<T>(string path) where T : class
    {
        if (dictionary.TryGetValue((path, typeof(T)), out var known))
            return (T)known;
        if (Resources.Load<T>(path) is not { } found)
            return null;
        dictionary.Add((path, typeof(T)), found);
        return found;
    }

    public void Unload(string path)
    {
        foreach (var known in dictionary.Keys.Where(known => known.Path == path).ToList())
        {
            dictionary.Remove(known);
            Resources.Forget(path);
        }
    }

    public void UnloadAll()
    {
        foreach (var (path, _) in dictionary.Keys.ToList())
            Unload(path);
    }
}
