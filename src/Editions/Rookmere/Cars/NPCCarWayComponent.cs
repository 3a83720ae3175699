namespace Fairground.Rookmere;

/// <summary>Marks the way that a car of the road drives on.</summary>
public sealed class NPCCarWayComponent : Component;
