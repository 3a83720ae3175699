using System.Numerics;

namespace Fairground.Engine;

/// <summary>Copies of templates and of living things.</summary>
public static class Copies
{
    /// <summary>
    /// Copies the whole object of the original below a parent, or on top of the main scene, with its local
    /// values. It comes to life inside this call.
    /// </summary>
    public static T Copy<T>(this T original, SceneObject? parent = null) where T : SceneThing
    {
        var copy = original.CopyLoose();
        ObjectOf(copy).Arrive(parent);
        return copy;
    }

    /// <summary>The same at a place in the world.</summary>
    public static T Copy<T>(this T original, Vector3 position, Quaternion rotation, SceneObject? parent = null)
        where T : SceneThing
    {
        var copy = original.CopyLoose();
        ObjectOf(copy).Arrive(parent, (position, rotation));
        return copy;
    }

    /// <summary>A copy that stays loose: to be changed before it is put into a scene.</summary>
    public static T CopyLoose<T>(this T original) where T : SceneThing => Copier.Copy(ObjectOf(original), original);

    /// <summary>The children of a scene's template become the top of the scene.</summary>
    internal static void CopyInto(this SceneObject content, Scene scene)
    {
        if (content.Components.Length > 1)
            Log.Error($"Components on the scene '{content.Name}' itself are lost: put them on an object in it.", content);
        content.CopyLoose().MoveChildrenTo(scene);
    }

    static SceneObject ObjectOf(SceneThing thing) => thing as SceneObject ?? ((Component)thing).Object;
}
