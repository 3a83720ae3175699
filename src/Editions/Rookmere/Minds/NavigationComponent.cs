namespace Fairground.Rookmere;

/// <summary>A place that bots walk to, for want of a better one.</summary>
public sealed class NavigationComponent : MultipleComponentBase<NavigationComponent>;
