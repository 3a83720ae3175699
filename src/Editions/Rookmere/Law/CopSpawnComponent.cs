namespace Fairground.Rookmere;

/// <summary>The police come from here.</summary>
public sealed class CopSpawnComponent : MultipleComponentBase<CopSpawnComponent>;
