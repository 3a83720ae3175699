namespace Fairground.Rookmere;

/// <summary>Marks where a car of the road begins. No game uses it yet.</summary>
public sealed class SpawnPoint : Component
{
    /// <summary>The crossing it makes for.</summary>
    public CrossRoad? FirstCross { get; set; }
}
