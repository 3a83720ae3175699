namespace Fairground.Runtime;

/// <summary>Who pays prices and gets rewards: it has the runtime tables that they change.</summary>
public interface IPayer
{
    /// <summary>The count that a growing price depends on.</summary>
    long GetDependence(ReferenceType dependenceReferenceType, string dependenceReferenceId);

    /// <summary>A runtime table; null when there is none of that type or it is no T.</summary>
    T? GetDatas<T>(ReferenceType type) where T : class;
}
