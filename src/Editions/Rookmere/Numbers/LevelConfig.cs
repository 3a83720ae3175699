using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>A map, with its light and its ground.</summary>
[Shared]
public sealed class LevelConfig
{
    public required SceneReference Scene { get; init; }

    public int SceneN => Scene.BuildIndex;

    /// <summary>The key of what the place is called.</summary>
    public string NameKey => $"towns.{Scene.Name}.name";

    public Texture? FloorTexture { get; init; }

    public Texture? RoadTexture { get; init; }

    public Color SkyColor { get; init; }

    public Color EquatorColor { get; init; }

    public Color GroundColor { get; init; }

    public Color FogColor { get; init; }

    /// <summary>In the last minute a ring closes.</summary>
    public bool BattleRoyalRing { get; init; }

    /// <summary>Where it may close, one of them by chance.</summary>
    public IReadOnlyList<Vector2> BRRCenters { get; init; } = [];
}

/// <summary>One of the game's scenes, by the path of its template and by its number.</summary>
public sealed record SceneReference(string Name, string Path, int BuildIndex)
{
    public bool IsInBuild => BuildIndex >= 0;
}
