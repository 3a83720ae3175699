namespace Fairground.Rookmere;

// Marks in the maps, by which the systems find what they need. They do nothing themselves.

/// <summary>Stands at the root of each map: the one enabled last is the map in play.</summary>
public sealed class MapComponent : MultipleComponentBase<MapComponent>;

/// <summary>A car stands here when the match begins. No game uses it yet.</summary>
public sealed class CarSpawnComponent : MultipleComponentBase<CarSpawnComponent>;

/// <summary>Marks the way that a car of the road drives on.</summary>
public sealed class NPCCarWayComponent : Component;

/// <summary>The police come from here.</summary>
public sealed class CopSpawnComponent : MultipleComponentBase<CopSpawnComponent>;
