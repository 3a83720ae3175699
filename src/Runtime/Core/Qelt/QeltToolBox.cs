using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Fairground.Runtime;

/// <summary>What the Qelt views, text boxes and parameter bags share.</summary>
public static partial class QeltToolBox
{
    /// <summary>The animation target that means the whole view.</summary>
    public const string WholeViewAnimationTarget = "Entire";

    const string Elements = "UI/Icons/Elements/";

    public static QeltResolutionParams? ResolutionParameters => BehaviourBase.UI?.ResolutionParameters;

    public static void MergeDict<TKey, TValue>(Dictionary<TKey, TValue> target, Dictionary<TKey, TValue>? addHash)
        where TKey : notnull
    {
        if (addHash is null || addHash == target)
            return;
        foreach (var (key, value) in addHash)
            target[key] = value;
    }

    /// <summary>So many elements from a place on; 0 is all that follow.</summary>
    public static List<T> SubList<T>(IEnumerable<T>? source, int fromIndex = 0, int count = 0) =>
        (source ?? []).Skip(fromIndex).Take(count == 0 ? int.MaxValue : count).ToList();

    /// <summary>The first key that has the value; the default when none has.</summary>
    public static TKey? GetKeyByValue<TKey, TValue>(Dictionary<TKey, TValue> dict, TValue value) where TKey : notnull =>
        dict.FirstOrDefault(pair => pair.Value is not null && pair.Value.Equals(value)).Key;

    /// <summary>The nearest ones below: nothing is looked for inside one that was found, unless all are wanted.</summary>
    public static void GetChildObjects<T>(Transform transform, List<T> list, bool allOfThem = false) where T : class
    {
        foreach (var child in transform.Object.Children)
        {
            var found = child.Get<T>();
            if (found is not null)
                list.Add(found);
            if (found is null || allOfThem)
                GetChildObjects(child.Transform, list, allOfThem);
        }
    }

    /// <summary>Above the object, which doesn't count itself.</summary>
    public static T? GetParentObject<T>(Transform transform) where T : class => transform.Object.Parent?.GetAbove<T>();

    /// <summary>Whether the main camera sees the object's collider at some pixel, before all others.</summary>
    public static bool RayCastHit(Vector2 input, SceneObject go) => RayCastHit(input).Collider?.Object == go;

    /// <summary>What the main camera sees first at some pixel; an empty hit when there is nothing.</summary>
    public static Hit RayCastHit(Vector2 input, int layers = Physics.AllLayers)
    {
        if (BehaviourBase.MainCamera?.Camera.RayThrough(input) is not { } ray)
            return default;
        Physics.Ray(ray.Origin, ray.Direction, out var hit, layers: layers);
        return hit;
    }

    /// <summary>A small picture by its name; null when there is none.</summary>
    public static Picture? LoadSprite(string name) => BehaviourBase.ResourcesLoader?.Load<Picture>(Elements + name);

    /// <summary>Holds the place of a picture that isn't there.</summary>
    public static Picture? GetEmptySprite() => LoadSprite("Stuff_Square_Empty");

    public static bool GetResourceSprite(string name, [NotNullWhen(true)] out Picture? sprite) =>
        (sprite = LoadSprite(name)) is not null;
}
