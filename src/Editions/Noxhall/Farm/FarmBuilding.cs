using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>Walls as the plan has them, and a roof above.</summary>
/// <param name="Left">The outermost columns and rows of the plan that its walls take.</param>
sealed record FarmBuilding(
    int Left, int Top, int Right, int Bottom, uint Paint, uint RoofPaint, float Height, RoofTop RoofTop = RoofTop.Ridge)
{
    public static readonly FarmBuilding[] All =
    [
        new(25, 9, 37, 20, 0xD9CDB4, 0x7A4A52, 2.7f, RoofTop.Chimney),
        new(42, 28, 56, 39, 0xB5483C, 0x5A5F78, 3.2f, RoofTop.Tower),
        new(43, 17, 47, 21, 0x8FA08E, 0x4F5F66, 2.4f),
    ];

    static readonly Color glow = Color.Hex(0xFFCF73);

    bool IsBarn => RoofTop == RoofTop.Tower;

    /// <summary>In the world, a little larger than the walls.</summary>
    public Bounds Area
    {
        get
        {
            var (from, to) = (FarmPlan.MiddleOf(Left, Bottom), FarmPlan.MiddleOf(Right, Top));
            return new(from - new Vector3(0.6f, 0, 0.6f), to + new Vector3(0.6f, Height, 0.6f));
        }
    }

    public SceneObject Make() => new("Building")
    {
        // Behind it one still sees oneself.
        new SceneObject("Walls") { Walls(), new RoofLift { Area = Area, OnlyBehind = true, Behind = 3, Rest = 0.35f } },
        new SceneObject("Roof") { FarmRoof.Of(this), new RoofLift { Area = Area } },
    };

    /// <summary>A roof is above the place, and who stands there is not below it.</summary>
    public static bool Hides(Vector3 place, Vector3 from) =>
        Array.Exists(All, building => building.Covers(place) && !building.Covers(from));

    public static bool IsWall(int column, int row) => FarmPlan.At(column, row) is FarmPlan.Wall or FarmPlan.Door;

    /// <summary>Nobody reaches through it. Around a tree or over a fence he does.</summary>
    public static bool HasWallBetween(Vector3 one, Vector3 other)
    {
        var way = other - one;
        return way != default && Physics.Ray(one + Vector3.UnitY, Vector3.Normalize(way), out var hit, way.Length(), Layers.Default)
            && FarmPlan.At(hit.Point) == FarmPlan.Wall;
    }

    bool Covers(Vector3 place)
    {
        var (from, to) = Area;
        return place.X > from.X && place.X < to.X && place.Z > from.Z && place.Z < to.Z;
    }

    Mesh Walls()
    {
        var walls = new MeshBuilder();
        for (var row = Top; row <= Bottom; row++)
        {
            for (var column = Left; column <= Right; column++)
            {
                if (FarmPlan.At(column, row) == FarmPlan.Wall)
                    AddWall(walls, column, row);
                else if (FarmPlan.At(column, row) == FarmPlan.Door)
                    AddFrame(walls, FarmPlan.MiddleOf(column, row), IsWall(column - 1, row));
            }
        }
        return walls.Build().Grounded(2.6f, 0.5f);
    }

    void AddWall(MeshBuilder walls, int column, int row)
    {
        var at = FarmPlan.MiddleOf(column, row) + new Vector3(0, Height / 2, 0);
        var (west, east) = (IsWall(column - 1, row), IsWall(column + 1, row));
        var (south, north) = (IsWall(column, row + 1), IsWall(column, row - 1));
        var (across, along) = (west || east, south || north);
        if (across)
            AddPiece(walls, at, true, west, east);
        if (along)
            AddPiece(walls, at, false, south, north);
        // Red boards with white corners are what a barn is known by.
        walls.Box(
            IsBarn && across != along ? Color.Hex(Paint).Lighter(-0.12f) : FarmColors.Cream, new(0.44f, Height + 0.04f, 0.44f), at, 0.05f);
        var board = across && !east ? -0.4f : 0.4f;
        if (IsBarn)
            walls.Box(Color.Hex(Paint).Lighter(-0.2f), Turned(across, 0.08f, Height, 0.42f), at + Turned(across, board, 0, 0));
        else if ((column == Left || column == Right || row == Top || row == Bottom) && (column + row) % 3 == 0 && across != along)
            AddWindow(walls, at with { Y = 1.45f }, across);
    }

    // At a corner it goes only half the way: nothing sticks out there.
    void AddPiece(MeshBuilder walls, Vector3 at, bool isAcross, bool isBefore, bool isAfter)
    {
        var (from, to) = (isBefore ? -FarmPlan.Cell / 2 : 0, isAfter ? FarmPlan.Cell / 2 : 0);
        walls.Box(Color.Hex(Paint), Turned(isAcross, to - from + 0.02f, Height, 0.36f), at + Turned(isAcross, (from + to) / 2, 0, 0));
    }

    static void AddWindow(MeshBuilder walls, Vector3 at, bool isAcross) => walls
        .Box(FarmColors.Cream, Turned(isAcross, 1.1f, 1.15f, 0.46f), at, 0.04f)
        .Box(glow, Turned(isAcross, 0.86f, 0.9f, 0.5f), at, 0.02f)
        .Box(FarmColors.Cream, Turned(isAcross, 0.08f, 0.9f, 0.54f), at);

    // The leaf is a thing of its own.
    static void AddFrame(MeshBuilder walls, Vector3 at, bool isAcross)
    {
        // A bit over the lowest walls: level with them, the two would flicker.
        walls.Box(FarmColors.Cream, Turned(isAcross, 1.7f, 0.34f, 0.5f), at + new Vector3(0, 2.27f, 0), 0.05f);
        foreach (var side in new[] { -0.72f, 0.72f })
            walls.Box(FarmColors.Cream, new(0.26f, 2.3f, 0.26f), at + Turned(isAcross, side, 1.15f, 0), 0.04f);
    }

    /// <summary>What is so wide along a wall, in the world.</summary>
    static Vector3 Turned(bool isAcross, float along, float height, float through) =>
        isAcross ? new(along, height, through) : new(through, height, along);
}

enum RoofTop
{
    Ridge, Chimney, Tower,
}
