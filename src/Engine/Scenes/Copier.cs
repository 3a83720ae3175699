using System.Numerics;

namespace Fairground.Engine;

/// <summary>One act of copying a tree: knows which copy stands for which original.</summary>
public sealed class Copier
{
    /// <summary>The copy's own part where the original referred to a part of its tree, else the same thing.</summary>
    public T? Reference<T>(T? original) where T : class => original is SceneThing { Twin: T twin } ? twin : original;

    /// <summary>The same call: it may capture values, never a part of a tree.</summary>
    public Delegate? Delegate(Delegate? original) => original;
}

/// <summary>Copies of templates and of living things.</summary>
public static class Copies
{
    /// <summary>
    /// Copies the whole object of the original below a parent, or on top of the main scene, with its local
    /// values. It comes to life inside this call.
    /// </summary>
    public static T Copy<T>(this T original, SceneObject? parent = null) where T : SceneThing =>
        throw new NotImplementedException();

    /// <summary>The same at a place in the world.</summary>
    public static T Copy<T>(this T original, Vector3 position, Quaternion rotation, SceneObject? parent = null)
        where T : SceneThing => throw new NotImplementedException();

    /// <summary>A copy that stays loose: to be changed before it is put into a scene.</summary>
    public static T CopyLoose<T>(this T original) where T : SceneThing => throw new NotImplementedException();

    /// <summary>The children of a scene's template become the top of the scene.</summary>
    internal static void CopyInto(this SceneObject content, Scene scene) => throw new NotImplementedException();
}
