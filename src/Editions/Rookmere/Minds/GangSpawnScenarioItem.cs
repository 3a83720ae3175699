namespace Fairground.Rookmere;

/// <summary>Marks a gang whose coming will be scripted. No game uses it yet.</summary>
public sealed class GangSpawnScenarioItem : Component;
