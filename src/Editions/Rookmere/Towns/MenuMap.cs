using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// The square behind the menu, where the player's group stands at the origin and his car beside it, and outside of the
/// town a table with models of all towns.
/// </summary>
static class MenuMap
{
    static readonly Vector3 table = new(0, 2.5f, -125);

    /// <summary>Where the camera of the menu stands, and where it looks.</summary>
    public static readonly (Vector3 Position, Vector3 Rotation)
        Group = (new(-1.2f, 4.4f, -12.5f), new(6, 5, 0)),
        UprightGroup = (new(0, 6, -17), new(11.5f, 0, 0)),
        Table = (table + new Vector3(TurningTable.Middle, 31, -20), new(57.5f, 0, 0)),
        Garage = (new(9.2f, 6, -11), new(14, 0, 0));

    /// <summary>Around the chosen town.</summary>
    const uint Rim = 0xFF2F87;

    /// <summary>No snow lies on what shines: the chosen town would look like the others.</summary>
    static readonly Material shining = new() { Glow = 0.25f };

    /// <summary>How far north of the group the middle of the square is, and from there the middle of the city.</summary>
    const float Square = 17, City = Town.Pitch;

    /// <summary>Where each town lies in the sea, which way it is turned, and its size as a part of the real one.</summary>
    static readonly (Vector3 At, float Yaw, float Size)[] places =
    [
        (new(-6.8f, 0.2f, 7.2f), -7, 0.025f), (new(4.4f, 0.2f, 0.2f), 6, 0.027f), (new(-6.6f, 0.2f, -7.6f), -4, 0.022f),
    ];

    /// <summary>Where a coast is rounder than the town on it: as parts of half its size, and by how much.</summary>
    static readonly (float X, float Z, float More)[] bays =
    [
        (-1, -1, 0), (-1, 1, 0.15f), (1, -1, 0.1f), (1, 1, 0), (-0.5f, -0.92f, 0.7f), (0.55f, 0.9f, 0.6f), (0.96f, -0.35f, 0.7f),
        (-0.94f, 0.3f, 0.6f), (-0.35f, 0.95f, 0.3f), (0.45f, -0.96f, 0.25f),
    ];

    /// <summary>As far as one sees, but not to the square.</summary>
    static readonly Mesh sea = new Toy().Flat(0x3FA9E0, 260, 100, new(0, -0.1f, -12)).Build();

    static readonly Material water = new() { Look = Streets.Waves, Gloss = 0.4f };

    /// <summary>Townspeople around the fountain, with the way they look.</summary>
    static readonly (float X, float Z, float Yaw)[] passers =
    [
        (-13.5f, -5, 60), (-8, 7.5f, 150), (15, 5, 240), (8.5f, 6, 200), (-16, 9, 130),
    ];

    public static SceneObject Build()
    {
        var map = TownBuilder.Map(Towns.Menu);
        map.Put(new(0, 0, Square + City));
        var square = new SceneObject("Square", new(0, 0, -City)) { new Greeting(), Clouds() };
        foreach (var (number, (x, z, yaw)) in passers.Index())
            square.Add(new SceneObject("Passer", new(x, 0, z), yaw) { Costumes.Townspeople[number].Model() });
        square.Add(new SceneObject("CarStand", new(9.2f, 0, 5.5f - Square), 214) { new MainMenuCarParentComponent() });
        square.Add(new SceneObject("Outside", table - new Vector3(0, 0, Square)) { TableWithTowns() });
        map.Add(square);
        return map;
    }

    static SceneObject Clouds()
    {
        var clouds = new Toy();
        foreach (var (x, y, size) in new[] { (-118f, 47f, 1f), (-62, 62, 0.7f), (8, 50, 0.85f), (74, 60, 1.1f), (128, 44, 0.8f) })
        {
            clouds.Ball(0xFFFFFF, 9 * size, new(x, y, 200), new(1.9f, 0.55f, 1), 16)
                .Ball(0xFFFFFF, 7 * size, new(x - 6 * size, y + 4 * size, 200), sides: 14)
                .Ball(0xFFFFFF, 5.5f * size, new(x + 5 * size, y + 3.4f * size, 200), sides: 14);
        }
        return new("Clouds") { new MeshDrawer { Mesh = clouds.Build(), Material = new Material { Glow = 0.75f }, CastsShadow = false } };
    }

    static SceneObject TableWithTowns()
    {
        var made = new SceneObject("Table")
        {
            new TurningTable(),
            new SceneObject("Sea") { new MeshDrawer { Mesh = sea, Material = water, CastsShadow = false } },
        };
        foreach (var (x, z, yaw) in new[] { (1.6f, 10.6f, 60f), (-13.4f, -0.6f, 100), (-0.9f, -3.6f, 20), (3.4f, -10.4f, 250) })
            made.Add(new SceneObject("Boat") { StreetThings.Boat }.Put(new(x, -0.1f, z), yaw, 0.2f));
        for (var i = 0; i < Towns.All.Count; i++)
            made.Add(TownOnTable(i));
        return made;
    }

    /// <summary>Sand, or whatever lies around an island: round at the corners, and nowhere straight.</summary>
    static Toy Coast(Toy toy, uint color, Vector2 ground, float wider, float height)
    {
        const float thickness = 0.5f;
        var middle = height - thickness / 2;
        toy.Box(color, new(ground.X + 2 * wider, thickness, ground.Y), new(0, middle, 0), 0.2f)
            .Box(color, new(ground.X, thickness, ground.Y + 2 * wider), new(0, middle, 0), 0.2f);
        foreach (var (x, z, more) in bays)
            toy.Tube(color, wider + more, thickness, new(x * ground.X / 2, middle, z * ground.Y / 2), 0.2f, sides: 28);
        return toy;
    }

    static SceneObject TownOnTable(int number)
    {
        var (town, (at, yaw, size)) = (Towns.All[number], places[number]);
        var ground = town.Size * size;
        var island = Coast(Coast(new(), 0x7FD8F0, ground, 1.9f, -0.22f), 0xF6E2B0, ground, 0.8f, -0.05f)
            .Box(town.Land, new(ground.X + 0.9f, 0.3f, ground.Y + 0.9f), new(0, -0.16f, 0), 0.14f)
            .Build();
        var frame = new SceneObject("Frame")
        {
            new MeshDrawer { Mesh = Coast(new(), Rim, ground, 1.25f, -0.1f).Build(), Material = shining },
        }.Put(default, scale: 1 / TownComponent.Size);
        frame.Active = false;
        return new SceneObject(town.Name)
        {
            new TownComponent { GameConfig = Numbers.Game, Number = number, Frame = frame },
            frame,
            new BoxCollider { Size = new Vector3(ground.X, 1, ground.Y) / TownComponent.Size },
            new SceneObject("Island") { island }.Put(default, scale: 1 / TownComponent.Size),
            TownBuilder.Model(town).Put(default, scale: size / TownComponent.Size),
        }.Put(at, yaw, TownComponent.Size);
    }
}
