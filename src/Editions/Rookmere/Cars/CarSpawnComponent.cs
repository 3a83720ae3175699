namespace Fairground.Rookmere;

/// <summary>A car stands here when the match begins.</summary>
public sealed class CarSpawnComponent : MultipleComponentBase<CarSpawnComponent>;
