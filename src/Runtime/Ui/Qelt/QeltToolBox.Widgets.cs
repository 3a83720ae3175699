namespace Fairground.Runtime;

public static partial class QeltToolBox
{
    /// <summary>Adds all elements below a place, but none that belong to a view down there.</summary>
    public static List<QeltWidget> GetFreeWidgets(Transform transform, List<QeltWidget> list)
    {
        foreach (var child in transform.Object.Children)
        {
            if (child.Get<QeltView>() is not null)
                continue;
            if (child.Get<Element>() is { } element)
                list.Add(new QeltWidget(element));
            GetFreeWidgets(child.Transform, list);
        }
        return list;
    }
}
