namespace Fairground.Rookmere;

/// <summary>Stands at the root of each map: the one enabled last is the map in play.</summary>
public sealed class MapComponent : MultipleComponentBase<MapComponent>;
