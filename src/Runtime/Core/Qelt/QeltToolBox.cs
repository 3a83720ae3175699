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

    /// <summary>The members of an enumeration in a ring: one step beyond the last is the first.</summary>
    public static T EnumMath<T>(T enumValue, int shiftValue) where T : struct, Enum
    {
        var members = Enum.GetValues<T>();
        var place = Convert.ToInt32(enumValue) + shiftValue;
        return members[place < 0 ? place + members.Length : place >= members.Length ? place - members.Length : place];
    }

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
}
