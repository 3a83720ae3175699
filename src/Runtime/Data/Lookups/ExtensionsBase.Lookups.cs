namespace Fairground.Runtime;

// All that the game knows and all that the player has, by the table and the design id:
// ReferenceType.Longs.GetData<DataLong>("longs.sessions"). What is absent reads as null.
public static partial class ExtensionsBase
{
    static readonly PerRun<HashSet<(ReferenceType, string)>> missed = new(() => []);

    /// <summary>A design table.</summary>
    public static T? GetRefs<T>(this ReferenceType type) where T : class => BehaviourBase.ReferencesContainer?.GetRefs<T>(type);

    /// <summary>A design record.</summary>
    public static T? GetRef<T>(this ReferenceType type, string id) where T : class =>
        type.GetRefs<ReferenceCollection>()?.GetRef<T>(id);

    /// <summary>A runtime table.</summary>
    public static T? GetDatas<T>(this ReferenceType type) where T : class => BehaviourBase.Payer?.GetDatas<T>(type);

    /// <summary>A runtime record.</summary>
    public static T? GetData<T>(this ReferenceType type, string id) where T : class =>
        type.GetDatas<DataCollection>()?.GetItem<T>(id);

    /// <summary>A runtime record that has to be there: once the profile is loaded, a wrong name is told, once.</summary>
    public static T? GetNamed<T>(this ReferenceType type, string id) where T : class
    {
        var found = type.GetData<T>(id);
        if (found is null && BehaviourBase.Profile is { IsLoaded: true } && missed.Value.Add((type, id)))
            Log.Error($"There is no {typeof(T).Name} '{id}' among the player's {type}: add a design record of that name.");
        return found;
    }
}
