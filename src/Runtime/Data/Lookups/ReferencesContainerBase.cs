namespace Fairground.Runtime;

/// <summary>Has the design tables of the running game: those of its edition, and those that a scene adds here.</summary>
public class ReferencesContainerBase : StaticBehaviour, IReferencesContainer
{
    Dictionary<ReferenceType, ReferenceCollection>? found;

    /// <summary>They hide the edition's own of the same type.</summary>
    public List<ReferenceCollection> Tables { get; } = [];

    public override StaticType StaticType => StaticType.ReferencesContainer;

    public virtual T? GetRefs<T>(ReferenceType type) where T : class => (found ??= Find()).GetValueOrDefault(type) as T;

    Dictionary<ReferenceType, ReferenceCollection> Find()
    {
        var tables = new Dictionary<ReferenceType, ReferenceCollection>();
        foreach (var table in Edition.TablesInPlay.Concat(Tables))
            tables[table.Type] = table;
        return tables;
    }
}
