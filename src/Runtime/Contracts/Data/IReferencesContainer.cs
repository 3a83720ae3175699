namespace Fairground.Runtime;

/// <summary>The design tables of the edition.</summary>
public interface IReferencesContainer
{
    /// <summary>A design table; null when there is none of that type or it is no T.</summary>
    T? GetRefs<T>(ReferenceType type) where T : class;
}
