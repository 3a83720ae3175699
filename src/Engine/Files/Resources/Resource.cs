namespace Fairground.Engine;

/// <summary>One authored thing: where it belongs and how it is made, once in each run.</summary>
sealed class Resource(string space, string path, Func<object?> make)
{
    readonly PerRun<Made> made = new(() => new Made());

    sealed class Made
    {
        public object? Thing;
        public bool IsDone;
    }

    public static string NameOf(string path) => path[(path.LastIndexOf('/') + 1)..];

    public bool BelongsTo(string root) => IsIn(space, root);

    public static bool IsIn(string space, string root) =>
        root.Length == 0 || (space.StartsWith(root, StringComparison.Ordinal)
            && (space.Length == root.Length || space[root.Length] == '.'));

    /// <summary>The thing itself, or the component of that kind on it.</summary>
    public T? As<T>() where T : class => Thing() switch
    {
        T thing => thing,
        SceneObject tree => tree.Get<T>(),
        _ => null,
    };

    /// <summary>Whoever has it keeps it; the next one gets one that is made anew.</summary>
    public void Forget() => made.Value = new Made();

    object? Thing()
    {
        var now = made.Value;
        if (!now.IsDone)
        {
            // Marked first: a template that needs itself finds nothing instead of never ending.
            now.IsDone = true;
            now.Thing = Make();
        }
        return now.Thing;
    }

    object? Make()
    {
        try
        {
            var thing = make();
            if (thing is SceneObject tree)
                tree.Name = NameOf(path);
            return thing;
        }
        catch (Exception e)
        {
            Log.Exception(new InvalidOperationException($"'{path}' could not be made. {e.Message}", e));
            return null;
        }
    }
}
