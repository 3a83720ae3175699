using System.Numerics;

namespace Fairground.Engine;

// How a tree is rebuilt by copying, and how it then enters a scene.
public sealed partial class SceneObject
{
    /// <summary>A loose tree of the same shape, all members of its components still as new.</summary>
    internal SceneObject MakeTwins(List<SceneThing> originals)
    {
        var twin = new SceneObject(Name, Transform is RectTransform ? new RectTransform() : new Transform())
        {
            Tag = Tag,
            Layer = Layer,
            active = active,
        };
        Pair(this, twin, originals);
        twin.Transform.TakePlaceOf(Transform);
        Pair(Transform, twin.Transform, originals);
        for (var i = 1; i < components.Count; i++)
            MakeTwin(components[i], twin, originals);
        foreach (var child in children)
        {
            var childTwin = child.MakeTwins(originals);
            childTwin.Parent = twin;
            twin.children.Add(childTwin);
        }
        return twin;
    }

    static void MakeTwin(Component original, SceneObject owner, List<SceneThing> originals)
    {
        if (TypeCopier.For(original.GetType())?.Create() is not Component twin)
        {
            Log.Error($"{original} can't be copied: its class needs a constructor without parameters.", original);
            return;
        }
        twin.Object = owner;
        owner.components.Add(twin);
        Pair(original, twin, originals);
    }

    static void Pair(SceneThing original, SceneThing twin, List<SceneThing> originals)
    {
        original.Twin = twin;
        originals.Add(original);
    }

    /// <summary>Puts this copy below a parent or on top of the main scene: place first, then everything wakes.</summary>
    internal void Arrive(SceneObject? parent, (Vector3 Position, Quaternion Rotation)? place = null)
    {
        Parent = parent.Alive();
        JoinScene(Parent is null ? Scenes.Main : Parent.Scene);
        Siblings?.Add(this);
        Transform.TellMoved();
        if (place is { } world)
            (Transform.Position, Transform.Rotation) = world;
        Layout.TellRearranged(this);
        if (Scene is not null)
            SpreadActivity();
    }

    /// <summary>All objects are there before the first one wakes, and all have woken before the first is enabled.</summary>
    internal void MoveChildrenTo(Scene scene)
    {
        var risen = Lists<SceneObject>.Rent();
        foreach (var child in children)
        {
            child.Parent = null;
            child.JoinScene(scene);
            scene.RootList.Add(child);
            child.Collect(parentIsLive: true, risen);
        }
        children.Clear();
        Rise(risen);
        Lists<SceneObject>.Return(risen);
    }
}
