namespace Fairground.Engine;

// How parts of a tree find each other.
public sealed partial class SceneObject
{
    /// <summary>The topmost object above; itself when there is none.</summary>
    public SceneObject Root => Parent?.Root ?? this;

    /// <summary>It is the top of that tree or hangs somewhere below it.</summary>
    public bool IsWithin(SceneObject tree) => this == tree || Parent?.IsWithin(tree) == true;

    /// <summary>The first component of that class or interface on this object.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
        {
            if (component is T match)
                return match;
        }
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>On this object, else on the nearest one above that has it.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var thing = this; thing is not null; thing = thing.Parent)
        {
            if (thing.Get<T>() is { } match)
                return match;
        }
        return null;
    }

    /// <summary>On this object, else below it: depth first, children in order.</summary>
    public T? GetBelow<T>(bool alsoInactive = false) where T : class
    {
        if (!alsoInactive && !IsActive)
            return null;
        if (Get<T>() is { } match)
            return match;
        foreach (var child in children)
        {
            if ((alsoInactive || child.active) && child.GetBelow<T>(alsoInactive) is { } below)
                return below;
        }
        return null;
    }

    /// <summary>All on this object and below it, in the order of <see cref="GetBelow"/>.</summary>
    public List<T> GetAllBelow<T>(bool alsoInactive = false) where T : class
    {
        var found = new List<T>();
        if (alsoInactive || IsActive)
            GetAllBelow(alsoInactive, found);
        return found;
    }

    internal void GetAllBelow<T>(bool alsoInactive, List<T> found) where T : class
    {
        foreach (var component in components)
        {
            if (component is T match)
                found.Add(match);
        }
        foreach (var child in children)
        {
            if (alsoInactive || child.active)
                child.GetAllBelow(alsoInactive, found);
        }
    }

    /// <summary>Itself and all active objects below that have a tag.</summary>
    internal void GetTagged(string tag, List<SceneObject> found)
    {
        if (Tag == tag)
            found.Add(this);
        foreach (var child in children)
        {
            if (child.active)
                child.GetTagged(tag, found);
        }
    }

    /// <summary>A child by its name, or a deeper one by a path such as "Card/Title". Inactive ones count.</summary>
    public SceneObject? Child(ReadOnlySpan<char> path)
    {
        var slash = path.IndexOf('/');
        var name = slash < 0 ? path : path[..slash];
        foreach (var child in children)
        {
            if (name.SequenceEqual(child.Name))
                return slash < 0 ? child : child.Child(path[(slash + 1)..]);
        }
        return null;
    }

    /// <summary>The first one of that name below this object, direct children first at each level.</summary>
    public SceneObject? Descendant(string name)
    {
        if (Child(name) is { } direct)
            return direct;
        foreach (var child in children)
        {
            if (child.Descendant(name) is { } deeper)
                return deeper;
        }
        return null;
    }
}
