using System.Numerics;

namespace Fairground.Runtime;

public static partial class ExtensionMethods
{
    /// <summary>For log lines: also what is gone has a name.</summary>
    public static string GetName(this SceneThing? thing) => thing.Alive() switch
    {
        SceneObject sceneObject => sceneObject.Name,
        Component component => component.Name,
        _ => "NULL",
    };

    /// <summary>Joins the first component of that kind on the object or below it to a sender.</summary>
    public static void AddSubscriberFromChildren<T>(this Component component, ISender sender) where T : class
    {
        if (component.GetBelow<T>() is ISubscriber subscriber)
            sender.AddSubscriber(subscriber);
    }

    /// <summary>Hangs a thing below another one, unscaled and at that place there.</summary>
    public static void SetParent(this Transform transform, Transform? parent, Vector3 localPosition = default,
        Vector3 localEuler = default)
    {
        transform.Object.SetParent(parent?.Object, keepWorldPlace: false);
        transform.LocalScale = Vector3.One;
        transform.LocalPosition = localPosition;
        transform.LocalEulerAngles = localEuler;
    }

    /// <summary>
    /// All things of that name below a thing. Of one that lies directly below another thing, nothing else there counts.
    /// </summary>
    public static List<Transform> FindRecursivelyArray(this Transform? transform, string name)
    {
        if (transform is null)
            return [];
        if (transform.Object.Child(name) is { } child)
            return [child.Transform];
        var found = new List<Transform>();
        foreach (var below in transform.Object.Children)
            found.AddRange(below.Transform.FindRecursivelyArray(name));
        return found;
    }

    /// <summary>With everything below.</summary>
    public static void SetLayer(this SceneObject? sceneObject, int layer)
    {
        if (sceneObject is null)
            return;
        sceneObject.Layer = layer;
        foreach (var child in sceneObject.Children)
            child.SetLayer(layer);
    }

    public static Dictionary<int, T> ToDicrionary<T>(this IEnumerable<T> entities) where T : IEntity
    {
        var found = new Dictionary<int, T>();
        foreach (var entity in entities)
            found[entity.ID] = entity;
        return found;
    }
}
