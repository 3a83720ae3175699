namespace Fairground.Engine;

/// <summary>
/// Everything authored, found by its path. A game searches its roots in order, so that an edition's own thing
/// hides the shared one of the same path.
/// </summary>
public static class Resources
{
    sealed class State
    {
        /// <summary>The empty root holds everything.</summary>
        public string[] Roots = [""];
        public HashSet<string> LeftOut = [];
    }

    static readonly PerRun<State> state = new(() => new State());
    [KeptBetweenRuns("What a program can load comes with its assemblies.")]
    static readonly Queue<Action<ResourceList>> unread = [];
    static readonly ResourceList all = new();

    /// <summary>
    /// The namespaces whose resources this game uses, its own first, and the paths of shared ones that it does
    /// without. Until it is called, everything that is loaded can be found.
    /// </summary>
    public static void Use(IEnumerable<string> roots, IEnumerable<string>? leftOut = null) =>
        state.Value = new State { Roots = [.. roots], LeftOut = [.. leftOut ?? []] };

    /// <summary>Null when there is none of that kind. A component's kind finds the template that carries it.</summary>
    public static T? Load<T>(string path) where T : class => First<T>(Clean(path));

    /// <summary>All of that kind in a folder and below it, in the order of their names.</summary>
    public static List<T> LoadAll<T>(string folder) where T : class
    {
        var start = Clean(folder) + "/";
        var paths = All.PathsFor(state.Value.Roots).Where(path => path.StartsWith(start, StringComparison.Ordinal))
            .OrderBy(Resource.NameOf, StringComparer.Ordinal).ThenBy(path => path, StringComparer.Ordinal);
        return [.. paths.Select(First<T>).OfType<T>()];
    }

    /// <summary>For large things that come seldom: what was made for this path is made anew the next time.</summary>
    public static void Forget(string path)
    {
        var same = new List<Resource>();
        All.Find(Clean(path), same);
        same.ForEach(static resource => resource.Forget());
    }

    /// <summary>
    /// All that this game can load, made on the way, and whether it is the game's own and no shared thing. Null for what
    /// should be there and isn't.
    /// </summary>
    internal static IEnumerable<(string Path, object? Thing, bool IsOwn)> Everything()
    {
        var now = state.Value;
        foreach (var path in All.PathsFor(now.Roots).Order(StringComparer.Ordinal).ToList())
        {
            var same = new List<Resource>();
            All.Find(path, same);
            var roots = now.LeftOut.Contains(path) ? now.Roots[..1] : now.Roots;
            var things = same.Where(resource => roots.Any(resource.BelongsTo))
                .Select(resource => (path, Thing: resource.As<object>(), resource.BelongsTo(now.Roots[0]))).ToList();
            // A family may leave a name in its folder to somebody else.
            if (things.Exists(entry => entry.Thing is not null))
                things.RemoveAll(entry => entry.Thing is null);
            foreach (var thing in things)
                yield return thing;
        }
    }

    /// <summary>Called by generated code, once for each assembly; read when something is first asked for.</summary>
    public static void Join(Action<ResourceList> source) => unread.Enqueue(source);

    static ResourceList All
    {
        get
        {
            while (unread.TryDequeue(out var source))
                source(all);
            return all;
        }
    }

    static T? First<T>(string path) where T : class
    {
        var now = state.Value;
        var same = Lists<Resource>.Rent();
        All.Find(path, same);
        T? found = null;
        for (var i = 0; i < now.Roots.Length && found is null; i++)
        {
            if (i == 0 || !now.LeftOut.Contains(path))
                found = First<T>(same, now.Roots[i]);
        }
        Lists<Resource>.Return(same);
        return found;
    }

    static T? First<T>(List<Resource> same, string root) where T : class
    {
        foreach (var resource in same)
        {
            if (resource.BelongsTo(root) && resource.As<T>() is { } thing)
                return thing;
        }
        return null;
    }

    static string Clean(string path)
    {
        while (path.Contains("//"))
            path = path.Replace("//", "/");
        return path.Trim('/');
    }
}
