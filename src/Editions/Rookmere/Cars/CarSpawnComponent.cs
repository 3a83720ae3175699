namespace Fairground.Rookmere;

/// <summary>A car stands here when the match begins. No game uses it yet.</summary>
public sealed class CarSpawnComponent : MultipleComponentBase<CarSpawnComponent>;
