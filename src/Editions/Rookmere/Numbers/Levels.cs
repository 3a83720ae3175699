/*
 * Builds a LevelConfig for each map out of its town; Numbers.Game takes All for the matches and
 * the other two for menu and tutorial.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>The maps, with the numbers by which they are told apart.</summary>
static class Levels
{
    public static readonly LevelConfig Menu = Of(Towns.Menu, 1), BackLane = Of(Towns.BackLane, 2);

    public static readonly LevelConfig Saltwick = Of(Towns.Saltwick, 3), Brambury = Of(Towns.Brambury, 4), Kestrel = Of(Towns.Kestrel, 5);

    /// <summary>Those of the matches.</summary>
    public static LevelConfig[] All => [Saltwick, Brambury, Kestrel];

    /// <summary>
    /// A town without rings gets no closing ring and no centres. The Z of a crossing becomes the Y
    /// of its centre.
    /// </summary>
    static LevelConfig Of(Town town, int number) => new()
    {
        Scene = new SceneReference(town.Name, town.Scene, number),
        SkyColor = new(0.38f, 0.43f, 0.62f),
        EquatorColor = new(0.31f, 0.32f, 0.45f),
        GroundColor = new(0.31f, 0.25f, 0.25f),
        FogColor = town.Sky,
        BattleRoyalRing = town.Rings.Length > 0,
        BRRCenters = [.. town.Crossings(town.Rings).Select(crossing => new Vector2(crossing.X, crossing.Z))],
    };
}
