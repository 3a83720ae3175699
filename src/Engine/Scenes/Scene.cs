using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>A tree of objects that comes and goes as one.</summary>
public sealed class Scene(string name)
{
    internal readonly List<SceneObject> RootList = [];

    public string Name { get; } = name;

    /// <summary>What it was loaded by.</summary>
    public string Path { get; internal init; } = name;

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

    internal void Leave()
    {
        while (RootList.Count > 0)
            RootList[0].Leave();
        IsLoaded = false;
    }

    public override string ToString() => Name;
}
