namespace Fairground.Rookmere;

/// <summary>A town and what there is to do in it.</summary>
public sealed partial class TownConfig;
