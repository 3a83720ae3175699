/*
 * Lays out a fixed town and moves it one step a frame. Make gathers sun, camera, ground, houses
 * and walkers under one object and keeps the transforms of the eye and the walkers, which OnUpdate
 * then shifts. The boxes share one cube mesh and a few materials, so a change to a material shows
 * on each box that has it.
 */
using System.Numerics;

namespace Fairground.Bench;

/// <summary>
/// A town of 1,160 boxes, and 120 more that walk: seen by a camera on its way, in the light of one sun, with shadows
/// and fog.
/// </summary>
sealed class Street : Component
{
    const int Columns = 10, Rows = 4, Walkers = 120;
    const float Block = 45;

    static readonly Mesh cube = MeshShapes.Box(Vector3.One);
    static readonly Material
        ground = Of(0x596180), wall = Of(0xF2A887), roof = Of(0xC9574A), pane = Of(0x4A87B8), shirt = Of(0xFF2E87);

    readonly List<Transform> walkers = [];
    /// <summary>
    /// From a height of 33 the middle of the view meets the ground 26 ahead: atan2(33, 26) is about
    /// 52 degrees.
    /// </summary>
    readonly Transform eye = new() { LocalEulerAngles = new Vector3(float.RadiansToDegrees(MathF.Atan2(33, 26)), 0, 0) };
    int frames;

    public static SceneObject Make()
    {
        var street = new Street();
        var all = new SceneObject
        {
            street,
            new Daylight { Direction = new Vector3(-0.33f, -0.82f, 0.47f), ShadowReach = 120, FogStart = 60 },
            new SceneObject { street.eye, new Camera { Angle = 40, Far = 100, Background = new Background(Color.Hex(0xBFE0F5)) } },
            Box(new Vector3(0, -0.5f, 0), new Vector3(500, 1, 260), ground),
        };
        // With i = 13 the house is in column 3 of row 1: x = 3 * 45 - 200 = -65, z = 70 - 45 = 25.
        for (var i = 0; i < Columns * Rows; i++)
            all.Add(House(new Vector3(i % Columns * Block - 200, 6, 70 - i / Columns * Block)));
        for (var i = 0; i < Walkers; i++)
        {
            var walker = Box(new Vector3(i % 30 * 14 - 210, 1.5f, 48 - i / 30 * Block), new Vector3(1, 3, 1), shirt);
            street.walkers.Add(walker.Transform);
            all.Add(walker);
        }
        return all;
    }

    protected internal override void OnUpdate()
    {
        for (var i = 0; i < walkers.Count; i++)
            walkers[i].LocalPosition += new Vector3(i % 2 == 0 ? 0.1f : -0.1f, 0, 0);
        // The way depends on the count of frames, not on time, so a given frame has the same view
        // at whatever speed it is drawn.
        eye.LocalPosition = new Vector3(++frames * 0.15f - 60, 33, -60);
    }

    static IEnumerable<SceneObject> House(Vector3 at)
    {
        yield return Box(at, new Vector3(16, 12, 14), wall);
        yield return Box(at + new Vector3(0, 6.4f, 0), new Vector3(17, 0.8f, 15), roof);
        // Three floors of eight panes. At -7.1 a pane 0.3 thick stands 0.25 out of the wall, whose
        // face is at -7.
        for (var i = 0; i < 24; i++)
            yield return Box(at + new Vector3(i % 8 * 2 - 7, i / 8 * 3.4f - 3.4f, -7.1f), new Vector3(1.2f, 1.8f, 0.3f), pane);
    }

    static SceneObject Box(Vector3 at, Vector3 size, Material material) => new()
    {
        new Transform { LocalPosition = at, LocalScale = size },
        new MeshDrawer { Mesh = cube, Material = material },
    };

    static Material Of(uint color) => new() { Color = Color.Hex(color) };
}
