/*
 * Tests how cameras map the world to the viewport, the screen and back, and what follows from it:
 * which things count as seen, where clicks land, and that looking allocates nothing. xUnit makes a
 * new instance for each case, so each has its own game of 1000 by 500 pixels, which Dispose ends.
 * Look adds the camera and Show adds boxes. ToViewport and ToScreen answer at once, while WasSeen
 * needs frames to pass first.
 */
using System.Numerics;
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class CameraTests : IDisposable
{
    readonly TestGame game = new(1000, 500);

    public void Dispose() => game.Dispose();

    /// <summary>
    /// At 90 degrees half the height in view equals the distance, and half the width is twice that.
    /// The parallel camera sees 10 units up and 20 across at any distance.
    /// </summary>
    Camera Look(Vector3 from, Vector3 euler, bool isParallel = false)
    {
        var camera = new Camera { Angle = 90, Height = 10, IsParallel = isParallel };
        var thing = game.Add(new SceneObject { camera });
        thing.Transform.Position = from;
        thing.Transform.EulerAngles = euler;
        return camera;
    }

    /// <summary>Where a point is seen, from 0 to 1 and with its distance, in a window twice as wide as high.</summary>
    [Theory]
    [InlineData(false, 0, 0, 0, 0, 0, 10, 0.5, 0.5, 10)]
    [InlineData(false, 0, 0, 0, 0, 5, 10, 0.5, 0.75, 10)]
    [InlineData(false, 0, 0, 0, 10, 0, 10, 0.75, 0.5, 10)]
    [InlineData(false, 0, 90, 0, 10, 0, -10, 0.75, 0.5, 10)]
    [InlineData(false, 90, 0, 0, 0, -10, 5, 0.5, 0.75, 10)]
    [InlineData(false, 0, 0, 90, 5, 0, 10, 0.5, 0.25, 10)]
    [InlineData(false, 0, 0, 0, 5, 5, -10, 0.375, 0.25, -10)]
    [InlineData(true, 0, 0, 0, 5, 5, 20, 0.75, 1, 20)]
    [InlineData(true, 0, 0, 0, 5, 5, -20, 0.75, 1, -20)]
    public void A_point_of_the_world_has_its_place_on_the_screen(
        bool isParallel, float pitch, float yaw, float roll, float x, float y, float z, float right, float up, float depth)
    {
        var eye = new Vector3(3, 4, 5);
        var camera = Look(eye, new Vector3(pitch, yaw, roll), isParallel);
        // The eye stands away from zero, so a camera that ignored its position would fail. With
        // perspective, (10, 0, 10) gives 0.5 + 10 / 40 = 0.75; behind the camera the division by
        // -10 mirrors (5, 5) to 0.375 and 0.25. In parallel, 5 / 20 and 5 / 10 give 0.75 and 1.
        var seen = camera.ToViewport(eye + new Vector3(x, y, z));
        Assert.True(Vector3.Distance(new Vector3(right, up, depth), seen) < 1e-4f, seen.ToString());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_ray_passes_through_all_that_is_seen_at_its_pixel(bool isParallel)
    {
        var camera = Look(new Vector3(1, 2, 3), new Vector3(35, 120, 10), isParallel);
        var pixel = new Vector2(200, 450);
        var ray = camera.RayThrough(pixel);
        foreach (var distance in new[] { 0, 1, 50f })
        {
            var seen = camera.ToScreen(ray.At(distance));
            Assert.True(Vector2.Distance(pixel, new Vector2(seen.X, seen.Y)) < 0.05f, seen.ToString());
        }
        // The ray starts on the near plane, not at the eye.
        Assert.Equal(camera.Near, camera.ToScreen(ray.Origin).Z, 4);
        Assert.True(Vector3.Distance(ray.At(7), camera.ToWorld(camera.ToScreen(ray.At(7)))) < 1e-3f);
    }

    [Fact]
    public void A_shaken_camera_comes_to_rest_where_it_was()
    {
        var camera = Look(Vector3.Zero, Vector3.Zero);
        var point = new Vector3(1, 1, 10);
        var place = camera.ToViewport(point);
        camera.Shake(3, seconds: 1);
        // The weaker shake mustn't prolong the stronger one: at 0.3 + 0.8 = 1.1 seconds the view
        // has to be exactly the first one again.
        camera.Shake(0.5f, seconds: 9);
        game.Seconds(0.3);
        Assert.InRange(Vector3.Distance(place, camera.ToViewport(point)), 0.001f, 0.1f);
        game.Seconds(0.8);
        Assert.Equal(place, camera.ToViewport(point));
    }

    [Fact]
    public void Things_know_whether_a_camera_saw_them_in_the_last_frame()
    {
        var camera = Look(Vector3.Zero, Vector3.Zero);
        var before = Show(new Vector3(0, 0, 10));
        var behind = Show(new Vector3(0, 0, -10));
        // Its centre is out of view, as half the width at distance 10 is 20, but the box is 4 wide
        // and begins at 19.
        var reachingIn = Show(new Vector3(21, 0, 10));
        var hidden = Show(new Vector3(0, 0, 10));
        hidden.Object.Layer = 5;
        camera.Layers = ~(1 << 5);

        Assert.False(before.WasSeen);
        game.Frames(1);
        Assert.Equal([true, false, true, false], new[] { before, behind, reachingIn, hidden }.Select(drawer => drawer.WasSeen));

        before.Transform.Position = new Vector3(0, 500, 10);
        behind.Transform.Position = new Vector3(0, 0, 10);
        reachingIn.Object.Active = false;
        camera.Layers = ~0;
        game.Frames(2);
        Assert.Equal([false, true, false, true], new[] { before, behind, reachingIn, hidden }.Select(drawer => drawer.WasSeen));

        camera.Enabled = false;
        game.Frames(2);
        Assert.False(behind.WasSeen);
    }

    [Fact]
    public void Clicks_reach_colliders_and_canvases_in_the_world()
    {
        // From 5 above the ground, 500 pixels show 10 units, so one unit is 50 pixels, and up on
        // the screen is +Z.
        var camera = Look(new Vector3(0, 5, 0), new Vector3(90, 0, 0));
        var bell = new Bell();
        game.Add(new SceneObject("bell") { bell, new BoxCollider { Size = Vector3.One } }).Transform.Position = new Vector3(-2, 0, 0);
        var sign = game.Add(new SceneObject("sign")
        {
            new RectTransform { SizeDelta = new Vector2(200, 100) },
            new Canvas { Place = CanvasPlace.World },
            new SceneObject("button") { new RectTransform { SizeDelta = new Vector2(100, 100) }, new Presser() },
        });
        // Shrinks the button to 1 by 1 units. It spans 2.5 to 3.5 in X, so the click at 3.4 hits
        // it and the one at 3.6 doesn't.
        sign.Transform.LocalScale = new Vector3(0.01f);
        sign.Transform.Position = new Vector3(3, 0, 1);
        sign.Transform.EulerAngles = new Vector3(90, 0, 0);

        game.Click(new Vector2(500, 250) + new Vector2(-2, 0) * 50);
        Assert.Equal(1, bell.Rung);
        game.Click(new Vector2(500, 250) + new Vector2(3.4f, 1.4f) * 50);
        Assert.Equal("button:down button:up button:click", Diary.Read());
        game.Click(new Vector2(500, 250) + new Vector2(3.6f, 1) * 50);
        game.Click(new Vector2(500, 250));
        Assert.Equal((1, ""), (bell.Rung, Diary.Read()));

        // The sign has to keep its place before the camera when it becomes its child and then
        // travel with it, so the same pixel hits the button again.
        sign.SetParent(camera.Object);
        camera.Transform.Position = new Vector3(70, 80, 90);
        game.Click(new Vector2(500, 250) + new Vector2(3.4f, 1.4f) * 50);
        Assert.Equal("button:down button:up button:click", Diary.Read());
    }

    [Fact]
    public void Looking_at_thousands_of_moving_things_leaves_no_garbage()
    {
        Look(Vector3.Zero, Vector3.Zero);
        var things = Enumerable.Range(0, 2000).Select(i => Show(new Vector3(i % 50 - 25, i / 50 - 20, 30))).ToList();
        // These frames let one-time allocations happen before the count begins.
        game.Frames(3);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 10; i++)
        {
            foreach (var thing in things)
                thing.Transform.LocalPosition += Vector3.UnitX;
            Cameras.Look();
        }
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    MeshDrawer Show(Vector3 at)
    {
        var drawer = new MeshDrawer { Mesh = MeshShapes.Box(new Vector3(4)) };
        game.Add(new SceneObject { drawer }).Transform.Position = at;
        return drawer;
    }
}

public sealed class Bell : Component, IClick
{
    public int Rung;

    public void OnClick(PointerEvent pointer) => Rung++;
}
