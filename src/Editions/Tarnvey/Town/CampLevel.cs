using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>
/// The camp between two matches: a stand at the edge of the street, on which the player's own marksman is shown, and the places
/// from which one looks at him and at the town.
/// </summary>
static class CampLevel
{
    const float StandHeight = 0.36f;

    static readonly Vector3 stand = new(-19.6f, 0, -2.2f);

    /// <summary>Where he stands. It belongs to whoever puts him there.</summary>
    public static SceneObject UnitPoint() => new("UnitPoint", stand + new Vector3(0, StandHeight, 0), yaw: 232);

    [Template("Levels/camp")]
    static SceneObject Level() => new()
    {
        new SceneObject("Stand", stand) { StandMesh() },
        CampCompany.Make(),
        CampEyes.OnStand(stand),
        CampEyes.OverTown(),
    };

    // One sees it from near.
    static Mesh StandMesh() => new MeshBuilder()
        .Add(Disc(1.5f, 0.34f, 0.08f), TownColors.DarkWood, new(0, 0.15f, 0))
        .Add(Disc(1.36f, 0.1f, 0.04f), Color.Hex(0xB8834E), new(0, 0.32f, 0))
        .Add(Disc(1.54f, 0.09f, 0.03f), TownColors.Flag(0), new(0, 0.2f, 0))
        .Build();

    static Mesh Disc(float radius, float height, float round) => MeshShapes.Cylinder(radius, height, round, sides: 48);
}
