namespace Fairground.World;

/// <summary>Marks the wheels of a vehicle for those who look for them. No game uses it yet.</summary>
public sealed class WheelLogic : Component;
