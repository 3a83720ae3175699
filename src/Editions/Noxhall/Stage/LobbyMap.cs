/*
 * Builds the lobby scene in code: camera, lights, lawn, moon, background and the stage for the
 * figures. Map is the template's entry and joins the pieces from the other methods. Camera and red
 * light are made first, because LobbyStage needs both and goes on changing them while the scene
 * runs. All else is set up once, with sums on the loop index in place of chance, so the picture
 * comes out the same each time.
 */
namespace Fairground.Noxhall;

/// <summary>The last lamp of the farm, under a large moon.</summary>
static class LobbyMap
{
    const int LawnSize = 60, LawnBefore = 16;

    static readonly Color amber = new(1, 0.74f, 0.42f), blood = new(1, 0.3f, 0.2f), moon = new(0.35f, 1, 0.85f);

    [Template(SceneTable.Lobby)]
    static SceneObject Map()
    {
        // Angle here, and the tilt below, only hold until LobbyStage.Look runs: it writes both on
        // each update. To change the view for good, change it there; the position stays as given
        // here.
        var camera = new Camera { Angle = 30, Far = 200, Background = new(Color.Hex(0x0A1130), Color.Hex(0x3A5296)) };
        var eye = new SceneObject("Camera", new(0, 2.4f, -9.4f)) { camera };
        eye.Transform.LocalEulerAngles = new(5, 0, 0);
        // LobbyStage switches this off and on: it is lit only while the one figure shown is of
        // team 1.
        var redLight = new SceneObject("Red light", new(-0.6f, 1.4f, -3.2f)) { new Lamp { Color = blood, Reach = 6, Strength = 0.5f } };
        return new()
        {
            new SceneObject("Light") { Moonlight() },
            eye, Lawn(), Moon(), Background(), Lights(), redLight,
            new SceneObject("People") { new LobbyStage { Camera = camera, RedLight = redLight } },
        };
    }

    static Daylight Moonlight() => new()
    {
        Direction = new(-0.45f, -0.7f, -0.5f),
        Sun = new(0.5f, 0.7f, 1),
        SunStrength = 0.55f,
        Sky = new(0.08f, 0.12f, 0.26f),
        Equator = new(0.075f, 0.11f, 0.24f),
        Ground = new(0.05f, 0.06f, 0.1f),
        FogStart = 26,
        FogEnd = 330,
        ShadowReach = 30,
    };

    // Amber for the friends, red for the hunter. From before him comes a cold one, or his apron would be pink.
    static SceneObject Lights() => new("Lights")
    {
        ThingLooks.LampPost().Put(new(-4.9f, 0, 1.6f), 180),
        Lantern.Make(new(1, 0.16f, 0.1f), 7, new(4.3f, 1.6f, 1.2f), 1.9f, 0.1f),
        new SceneObject("Front", new(-3.2f, 2.6f, -3)) { new Lamp { Color = amber, Reach = 8, Strength = 1.3f } },
        new SceneObject("Cold front", new(3.2f, 1.2f, -2.6f)) { new Lamp { Color = moon, Reach = 6, Strength = 0.75f } },
    };

    static SceneObject Lawn()
    {
        // Tiles of 1 by 1 whose middles run from -29.5 to 29.5 in x and from -15.5 to 43.5 in z,
        // so LawnBefore moves the lawn towards the camera. The sum is taken before the "& 3",
        // which gives a shade from 0 to 3: x = 1, z = 0 gives 7 & 3 = 3, lighter by 0.06.
        var lawn = new MeshBuilder();
        for (var x = 0; x < LawnSize; x++)
        {
            for (var z = 0; z < LawnSize; z++)
                lawn.Add(
                    MeshShapes.Plane(1, 1),
                    FarmColors.Grass.Lighter((x * 7 + z * 13 & 3) * 0.02f),
                    new(x - LawnSize / 2 + 0.5f, 0, z - LawnBefore + 0.5f));
        }
        return new("Lawn") { lawn.Build() };
    }

    static SceneObject Moon() => new("Moon", new(0, 12.5f, 70))
    {
        new MeshDrawer
        {
            Mesh = MeshShapes.Sphere(6.2f, 64),
            Material = new() { Color = Color.Hex(0xFFF0CC), Look = Look.Unlit },
            CastsShadow = false,
        },
        Lantern.Halo(Color.Hex(0x9AB4FF), 42, new(0, 0, 1)),
    };

    static SceneObject Background()
    {
        var background = new SceneObject("Background")
        {
            // It keeps its place on the farm, which lies around here.
            new SceneObject("Barn", new(-56.5f, 0, 9)) { FarmBuilding.All.First(building => building.RoofTop == RoofTop.Tower).Make() },
        };
        // Firs stand from x = -30 to 30 and z = 24 to 32. Those numbered 10 to 15, at x = -6 to 6,
        // are 0.25 smaller, which keeps the middle low before the moon.
        for (var i = 0; i < 26; i++)
            background.Add(FarmPlants.Fir()
                .Put(new(i * 2.4f - 30, 0, 24 + i * 37 % 9), i * 50, 0.75f + i * 13 % 7 * 0.09f - (i is > 9 and < 16 ? 0.25f : 0)));
        // Two rows of six: the remainder by 6 gives the column, the whole division the row. Number
        // 7 stands at x = 4.7, z = 5.7, still before the fence at 6.2.
        for (var i = 0; i < 12; i++)
            background.Add(FarmPlants.Corn(i).Put(new(3.2f + i % 6 * 1.5f, 0, 4.2f + i / 6 * 1.5f), i * 90));
        for (var i = 0; i < 14; i++)
            background.Add(FarmWood.Fence().Put(new(i * 1.5f - 10.5f, 0, 6.2f)));
        return background;
    }
}
