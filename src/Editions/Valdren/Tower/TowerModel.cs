/*
 * Builds the parts of a round tower, whose blocks have their foot at 0 and their face towards
 * negative z. Block joins a Shell, the wall with its ring, to the Details on its front, and hands
 * out that front and a weapon drawer that has no picture yet. What differs between floors follows
 * from the level alone, so the same level gives the same floor again. The meshes of roof, flag and
 * plate are built once and shared.
 */
using System.Numerics;

namespace Fairground.Valdren;

/// <summary>One block for each floor, with the weapon that is forged in it over the door.</summary>
static class TowerModel
{
    /// <summary>
    /// The wall ends at 3.84, and the ring around its top, 0.42 high about 3.8, reaches 4.01, which
    /// hides the joint with the next block.
    /// </summary>
    public const float FloorHeight = 4;

    const uint Door = 0x9A5F44, Glow = 0xFFE9A0;

    /// <summary>From below to above: stone, plaster, wood, and brighter with each floor.</summary>
    static readonly (uint Wall, uint Trim)[] coats =
    [
        (0xD8C4C8, 0x9A7FA8), (0xF2DCC0, 0xC98A6B), (0xF7C9A8, 0xB8605A), (0xFFE6BC, 0x4FA08F), (0xE6D2F2, 0x7A5AB8), (0xFFD0D0, 0xC84A6A),
    ];

    static readonly Mesh roof = new MeshBuilder()
        .Cone(Theme.Roof, 3.1f, 0.1f, 4.2f, new(0, 2.1f, 0), 0.25f)
        .Cylinder(Theme.Roof.Lighter(-0.25f), 3.15f, 0.35f, new(0, 0.1f, 0), 0.15f)
        .Cylinder(Theme.Ink, 0.08f, 2.2f, new(0, 5, 0))
        .Sphere(Theme.Gold, 0.22f, new(0, 6.1f, 0)).Build().Outlined(0.07f);

    /// <summary>
    /// Its middle lies 0.8 to the side, so it spans 0.05 to 1.55 and hangs from the pole by its
    /// edge.
    /// </summary>
    static readonly Mesh flag = new MeshBuilder()
        .Box(Theme.Gold, new(1.5f, 0.85f, 0.08f), new(0.8f, 0, 0), 0.04f).Build().Outlined(0.05f);

    static readonly Mesh plate = new MeshBuilder()
        .Cylinder(Color.Hex(0xFFF4DC), 0.95f, 0.16f, Vector3.Zero, 0.05f, new(90, 0, 0)).Build().Outlined(0.06f);

    /// <summary>With its foot at 0.</summary>
    public static SceneObject Roof() => new("Roof") { roof, new SceneObject("Flag", new(0.05f, 5.4f, 0)) { flag } };

    /// <summary>The picture of the weapon comes with the block's start.</summary>
    public static SceneObject Block(int level, out Transform front, out SpriteDrawer weapon)
    {
        // On the ground floor the plate moves up to 3, as the door frame takes the wall up to
        // about 2.3.
        var at = new Vector3(0, level == 0 ? 3 : 2, -2.55f);
        var sign = new SceneObject("Weapon", at - 0.3f * Vector3.UnitZ) { (weapon = new SpriteDrawer { Height = level == 0 ? 1 : 1.35f }) };
        sign.Transform.LocalEulerAngles = new(0, 0, -20);
        var details = new SceneObject("Details")
        {
            Details(level),
            new SceneObject("Plate", at) { new MeshDrawer { Mesh = plate, CastsShadow = false } },
            sign,
        };
        front = details.Transform;
        return new($"Floor {level + 1}") { Shell(level), details };
    }

    // Now and then a bay window: a tower that is only a pipe is soon forgotten.
    static bool HasBay(int level) => level % 2 == 1;

    /// <summary>
    /// Bays change sides as the tower rises: level 1 has its own at 1, level 3 at -1, level 5 at 1
    /// again. The answer counts only where HasBay holds.
    /// </summary>
    static int BaySide(int level) => level % 4 == 1 ? 1 : -1;

    static Mesh Shell(int level)
    {
        var (wall, trim) = CoatOf(level);
        var shell = new MeshBuilder()
            .Cylinder(wall, 2.45f, 3.84f, new(0, 1.92f, 0), 0.1f)
            .Cylinder(trim, 2.75f, 0.42f, new(0, 3.8f, 0), 0.18f);
        if (HasBay(level))
        {
            var x = 2.35f * BaySide(level);
            shell.Cylinder(wall.Lighter(0.2f), 1.05f, 2.1f, new(x, 1.75f, -0.7f), 0.1f)
                .Cone(Theme.Roof, 1.3f, 0.06f, 1.6f, new(x, 3.55f, -0.7f), 0.1f)
                .Cone(trim, 0.15f, 1.05f, 0.9f, new(x, 0.3f, -0.7f), 0.08f);
        }
        return shell.Build().Outlined(0.07f);
    }

    static Mesh Details(int level)
    {
        var (wall, trim) = CoatOf(level);
        var details = new MeshBuilder();
        for (var stone = 0; stone < 11; stone++)
        {
            // Each stone goes 1.9 radians further round, and Abs folds those from the back to the
            // front. Stone 1 of level 0 has sine 0.95 and cosine -0.32, so it sits at x 2.27, z
            // -0.78, turned by -71 degrees to lie flat on the wall.
            var (sin, cos) = MathF.SinCos(stone * 1.9f + level * 0.8f);
            var yaw = -float.RadiansToDegrees(MathF.Atan2(sin, MathF.Abs(cos)));
            var at = new Vector3(2.4f * sin, 0.35f + stone * 0.29f, -2.4f * MathF.Abs(cos));
            details.Box(wall.Lighter(stone % 2 == 0 ? -0.1f : 0.35f), new(0.75f, 0.32f, 0.14f), at, 0.07f, new(0, yaw, 0));
        }
        if (level == 0)
        {
            // Frame, door, seam and knob each come a little further forward than the one before,
            // or they would vanish in it.
            details.Box(trim, new(1.95f, 2.35f, 0.4f), new(0, 1.1f, -2.3f), 0.18f)
                .Box(Color.Hex(Door), new(1.5f, 2.1f, 0.4f), new(0, 1, -2.4f), 0.12f)
                .Box(Color.Hex(0x7A4836), new(0.07f, 1.9f, 0.05f), new(0, 1, -2.61f))
                .Sphere(Theme.Gold, 0.1f, new(0.45f, 1, -2.65f));
        }
        foreach (var side in (int[])[-1, 1])
            AddWindow(details, side, trim, isBay: HasBay(level) && side == BaySide(level));
        return details.Build();
    }

    static void AddWindow(MeshBuilder details, int side, Color trim, bool isBay)
    {
        if (isBay)
        {
            details.Box(Color.Hex(Glow), new(0.55f, 0.95f, 0.3f), new(side * 2.4f, 1.85f, -1.65f), 0.1f);
            return;
        }
        // The window sits about 42 degrees off the front, so it turns by 40 to follow the curve,
        // the other way on the other side.
        var turn = new Vector3(0, side * -40, 0);
        details.Box(trim, new(0.95f, 1.35f, 0.3f), new(side * 1.62f, 2.2f, -1.78f), 0.15f, turn)
            .Box(Color.Hex(Glow), new(0.6f, 1, 0.36f), new(side * 1.64f, 2.2f, -1.82f), 0.12f, turn);
    }

    static (Color Wall, Color Trim) CoatOf(int level)
    {
        // Coats come round again: with six of them, level 6 looks like level 0. The level must not
        // be negative.
        var (wall, trim) = coats[level % coats.Length];
        return (Color.Hex(wall), Color.Hex(trim));
    }
}
