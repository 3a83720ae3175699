namespace Fairground.Engine;

/// <summary>Many resources that one method makes: their paths begin alike and end in their names.</summary>
sealed class ResourceFamily(
    string space, string beginning, Func<string, object?> make, Func<IEnumerable<string>>? names)
{
    readonly Dictionary<string, Resource> members = [];

    public IEnumerable<string> Paths => names?.Invoke().Select(name => beginning + name) ?? [];

    public bool BelongsTo(string root) => Resource.IsIn(space, root);

    /// <summary>Null for paths that can't be a member's.</summary>
    public Resource? Find(string path)
    {
        if (!path.StartsWith(beginning, StringComparison.Ordinal) || path.IndexOf('/', beginning.Length) >= 0)
            return null;
        if (!members.TryGetValue(path, out var member))
        {
            var name = path[beginning.Length..];
            members.Add(path, member = new Resource(space, path, () => make(name)));
        }
        return member;
    }
}
