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
        Group = (new(0, 8.2f, -20), new(12, 0, 0)),
        Table = (table + new Vector3(TurningTable.Middle, 31, -20), new(57.5f, 0, 0)),
        Garage = (new(9.2f, 6, -11), new(14, 0, 0));

    /// <summary>Around the chosen town.</summary>
    const uint Rim = 0xFF2F87;

    /// <summary>How far north of the group the middle of the square is.</summary>
    const float Square = 17;

    /// <summary>Where each town stands on the table, and its size as a part of the real one.</summary>
    static readonly (Vector3 At, float Size)[] places =
    [
        (new(-6.2f, 0.2f, 7), 0.026f), (new(4.2f, 0.2f, 0), 0.03f), (new(-6.1f, 0.2f, -7.8f), 0.022f),
    ];

    /// <summary>Townspeople around the fountain, with the way they look.</summary>
    static readonly (float X, float Z, float Yaw)[] passers =
    [
        (-13.5f, -5, 60), (-8, 7.5f, 150), (15, 5, 240), (8.5f, 6, 200), (-16, 9, 130),
    ];

    public static SceneObject Build()
    {
        var map = TownBuilder.Map(Towns.Menu);
        map.Put(new(0, 0, Square));
        foreach (var (number, (x, z, yaw)) in passers.Index())
            map.Add(new SceneObject("Passer", new(x, 0, z), yaw) { Costumes.Townspeople[number].Model() });
        map.Add(new SceneObject("CarStand", new(9.2f, 0, 5.5f - Square), 214) { new MainMenuCarParentComponent() });
        map.Add(new SceneObject("Outside", table - new Vector3(0, 0, Square)) { TableWithTowns() });
        return map;
    }

    static SceneObject TableWithTowns()
    {
        var top = new Toy()
            .Box(0x9A6236, new(64, 2, 37), new(6, -1.35f, 1.5f), 0.8f)
            .Box(0x4FB8E8, new(60, 1, 34), new(6, -0.6f, 1.5f), 0.4f)
            .Build();
        var made = new SceneObject("Table") { top, new TurningTable() };
        for (var i = 0; i < Towns.All.Count; i++)
            made.Add(TownOnTable(i));
        return made;
    }

    static SceneObject TownOnTable(int number)
    {
        var (town, (at, size)) = (Towns.All[number], places[number]);
        var ground = town.Size * size;
        var island = new Toy()
            .Box(0xF6E2B0, new(ground.X + 1.6f, 0.5f, ground.Y + 1.6f), new(0, -0.3f, 0), 0.24f)
            .Box(town.Land, new(ground.X + 0.9f, 0.3f, ground.Y + 0.9f), new(0, -0.16f, 0), 0.14f)
            .Build();
        var frame = new SceneObject("Frame")
        {
            new Toy().Box(Rim, new(ground.X + 2.1f, 0.5f, ground.Y + 2.1f), new(0, -0.34f, 0), 0.24f).Build(),
        }.Put(default, scale: 1 / TownComponent.Size);
        frame.Active = false;
        return new SceneObject(town.Name)
        {
            new TownComponent { GameConfig = Numbers.Game, Number = number, Frame = frame },
            frame,
            new BoxCollider { Size = new Vector3(ground.X, 1, ground.Y) / TownComponent.Size },
            new SceneObject("Island") { island }.Put(default, scale: 1 / TownComponent.Size),
            TownBuilder.Model(town).Put(default, scale: size / TownComponent.Size),
        }.Put(at, scale: TownComponent.Size);
    }
}
