using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>A tree of objects that comes and goes as one.</summary>
public sealed class Scene(string name)
{
    const int MostRounds = 10;

    internal readonly List<SceneObject> RootList = [];

    public string Name { get; } = name;

    /// <summary>What it was loaded by.</summary>
    public string Path { get; internal init; } = name;

    /// <summary>Things wake in it.</summary>
    public bool IsLoaded { get; internal set; }

    public ReadOnlySpan<SceneObject> Roots => CollectionsMarshal.AsSpan(RootList);

    /// <summary>Puts a loose tree on top of the scene: it comes to life inside this call.</summary>
    public void Add(SceneObject tree) => tree.SetParent(null, keepWorldPlace: false, this);

    public T? First<T>(bool alsoInactive = false) where T : class
    {
        foreach (var root in RootList)
        {
            if (root.GetBelow<T>(alsoInactive) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>What goodbyes still make here leaves too.</summary>
    internal void Leave()
    {
        for (var round = 1; RootList.Count > 0; round++)
        {
            // Things that make their like when they are destroyed would go on for ever: the last ones don't wake any more.
            IsLoaded &= round < MostRounds;
            for (var left = RootList.Count; left > 0 && RootList.Count > 0; left--)
                RootList[0].Leave();
        }
        IsLoaded = false;
    }

    public override string ToString() => Name;
}
