namespace Fairground.Rookmere;

/// <summary>A place that bots walk to, for want of a better one.</summary>
public sealed class NavigationComponent : MultipleComponentBase<NavigationComponent>
{
    /// <summary>The strip of the map in which it lies.</summary>
    [NotAuthored]
    public int Sector { get; set; } = -1;

    /// <summary>The ring has left it outside.</summary>
    [NotAuthored]
    public bool Blocked { get; set; }
}
