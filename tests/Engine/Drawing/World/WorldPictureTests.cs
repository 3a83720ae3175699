/*
 * Tests what the graphics card really draws, by reading pixels of small worlds and the parts of
 * the picture that were renewed. The tests share one TestWindow; each returns early, and so
 * passes, where there is no window. Otherwise Begin starts a game of a given size, Watch adds the
 * camera and Put adds the things. TestWindow.Look then gives a bitmap, in which Pixel finds a
 * place of the world through the first camera, so Watch has to come before it.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Fairground.Harness;
using SkiaSharp;

namespace Fairground.Engine.Tests;

[Trait("needs", "screen")]
public sealed class WorldPictureTests(TestWindow window) : IClassFixture<TestWindow>
{
    static readonly Color red = Color.Hex(0xFF2020);

    [Theory, InlineData(Quality.High, 0.01), InlineData(Quality.Low, 0.01), InlineData(Quality.High, 0.1)]
    public void What_is_drawn_in_parts_or_in_haste_looks_as_if_drawn_at_once(Quality quality, double secondsPerFrame)
    {
        if (!window.IsThere)
            return;
        using var game = window.Begin(480, 360);
        Display.Quality = quality;
        var camera = Watch(game);
        Put(game, MeshShapes.Box(new(9, 1, 9), 0.1f), new(0, -0.5f, 0), new Material());
        var ball = Put(game, MeshShapes.Sphere(0.6f), new(-3, 0.6f, 0), new Material { Color = red, Gloss = 1 });
        var lamp = Put(game, MeshShapes.Box(Vector3.One), new(2, 0.5f, 2), new Material { Color = Color.Hex(0x40C0FF, 0.5f) });
        var post = Put(game, MeshShapes.Cylinder(0.2f, 2), new(3, 1, -2), new Material());
        var puddle = Put(game, new Mesh(), new(0, 0.02f, -2), new Material { Gloss = 1, Look = Look.Wet });
        ball.Object.Add(new SceneObject
        {
            new TextDrawer { Text = "Ada", FontSize = 0.8f }, new Transform { LocalPosition = new(0, 1.2f, 0) },
        });
        ball.Object.Add(new Particles { Rate = 60, Loops = true, Life = 0.3f });
        // Each step brings several kinds of change together: things move, change colour, get
        // another mesh or vanish. The camera moves only in the first nine frames, so the last
        // three change things before a resting view.
        for (var i = 0; i < 12; i++)
        {
            ball.Transform.LocalPosition += new Vector3(0.4f, 0, 0.1f);
            lamp.Tint = new Color(1, 1 - i / 12f, 1);
            puddle.Mesh = MeshShapes.Plane(i / 6f, 1 + i / 12f);
            if (i == 8)
                post.Object.Destroy();
            if (i < 9)
                camera.Transform.LocalPosition += new Vector3(0.05f, 0, 0);
            game.Frame(secondsPerFrame);
        }
        // With time stopped the particles stand still, so two pictures taken one after the other
        // can be equal.
        Time.Scale = 0;
        // By then all of them have come to rest for the sun too.
        game.Frames(80);
        using var inParts = TestWindow.Look(game);
        // Nothing here is put on layer 31, so leaving it out changes nothing in view, but the new
        // setting has the whole picture drawn at once.
        camera.Layers = ~(1 << 31);
        using var atOnce = TestWindow.Look(game);
        Assert.Equal(0, CountDifferences(inParts, atOnce));
    }

    [Fact]
    public void Who_breathes_is_drawn_anew_without_the_ground_in_his_shadow()
    {
        if (!window.IsThere)
            return;
        using var game = window.Begin(400, 400);
        Watch(game);
        game.Add(new SceneObject { new Daylight { Direction = new Vector3(1, -1, 0) } });
        Put(game, MeshShapes.Box(new(9, 1, 9)), new(0, -0.5f, 0), new Material());
        // The sun falls at 45 degrees, so the box, 3 above the ground, throws its shadow 3 further
        // along X, from -2 to 1. That is the place Move asks about.
        var box = Put(game, MeshShapes.Box(Vector3.One), new(-2, 3, 0), new Material());
        game.Frames(70);
        Assert.Equal((true, false), Move(0.01f));
        Assert.Equal((true, false), Move(-0.01f));
        Assert.Equal((true, true), Move(0.1f));
        // The same 0.01 that left the shadow alone before renews it now, because the box has just
        // made a greater move and isn't at rest yet. For the same reason 70 frames pass before the
        // first move.
        Assert.Equal((true, true), Move(0.01f));

        (bool Box, bool Shadow) Move(float up)
        {
            box.Transform.LocalPosition += new Vector3(0, up, 0);
            game.Frames(1);
            return (IsNew(box.Transform.Position), IsNew(new(1, 0, 0)));
        }

        static bool IsNew(Vector3 place)
        {
            var pixel = Scenes.First<Camera>()!.ToScreen(place);
            // Changed has to be read right after the frame in question. Its parts are in pixels,
            // as ToScreen gives them.
            return WorldGpu.Current.Picture.Changed.ToArray().Any(part => part.Contains(new(pixel.X, pixel.Y)));
        }
    }

    [Fact]
    public void Light_shadow_glow_and_sky_are_where_they_belong()
    {
        if (!window.IsThere)
            return;
        using var game = window.Begin(400, 400);
        Watch(game);
        game.Add(new SceneObject { new Daylight { Direction = new Vector3(1, -1, 0) } });
        Put(game, MeshShapes.Box(new(8, 1, 8)), new(0, -0.5f, 0), new Material());
        // This wall is 2 high and its right side is at X = -0.75, so its shadow ends at 1.25: 0.3
        // lies in it and 2.5 in the sun.
        Put(game, MeshShapes.Box(new(0.5f, 2, 3)), new(-1, 1, 0), new Material { Color = red });
        Put(game, MeshShapes.Box(new(0.5f, 0.02f, 0.5f)), new(0.3f, 0, 1), new Material { Color = red, Glow = 1 });
        using var picture = TestWindow.Look(game);

        var (lit, shaded) = (Pixel(picture, new(2.5f, 0, 0)), Pixel(picture, new(0.3f, 0, 0)));
        Assert.True(lit.Green > 220 && shaded.Green is > 100 and < 180, $"{lit} in the sun, {shaded} in the shadow");
        Assert.True(shaded.Blue > shaded.Red, $"{shaded} isn't lit by the sky");
        var glowing = Pixel(picture, new(0.3f, 0, 1));
        // With full glow the colour stays near 0xFF2020, whose green is 32, in spite of the
        // shadow.
        Assert.True(glowing is { Red: 255, Green: > 28 and < 40 }, $"{glowing} in the shadow, though it glows");
        // Both rows look past the ground, which ends at Z = -4 and 4: the upper one would meet its
        // level beyond 8, the lower one at about -4.5.
        Assert.True(picture.GetPixel(200, 2).Red > picture.GetPixel(200, 397).Red, "The sky has no colours of its own.");
    }

    [Theory, InlineData(0), InlineData(0.2f)]
    public void A_lamp_lights_what_is_near_and_a_torch_what_lies_before_it(float gloss)
    {
        if (!window.IsThere)
            return;
        using var game = window.Begin(400, 400);
        Watch(game);
        game.Add(new SceneObject { new Daylight { SunStrength = 0, Sky = new(0.05f, 0.05f, 0.1f) } });
        var ground = new MeshBuilder();
        // The whole division i / 32 gives the column and i % 32 the row. The centres run from
        // -3.875 to 3.875, so the tiles of 0.25 cover 8 by 8 units.
        for (var i = 0; i < 32 * 32; i++)
            ground.Add(MeshShapes.Plane(0.25f, 0.25f), Color.White, new Vector3(i / 32 - 15.5f, 0, i % 32 - 15.5f) / 4);
        Put(game, ground.Build(), default, new Material { Gloss = gloss });
        using var night = TestWindow.Look(game);
        var lamp = new Lamp { Color = red, Reach = 3 };
        game.Add(new SceneObject { lamp, new Transform { LocalPosition = new(0, 1, 0) } });
        using var lantern = TestWindow.Look(game);
        (lamp.Angle, lamp.Transform.LocalEulerAngles) = (60, new Vector3(30, 90, 0));
        using var torch = TestWindow.Look(game);
        lamp.Enabled = false;
        using var nightAgain = TestWindow.Look(game);

        Assert.Equal("lit lit dark", Seen(lantern));
        Assert.Equal("dark lit dark", Seen(torch));
        Assert.Equal("dark dark dark", Seen(nightAgain));

        // Compares with the night picture, so only what the lamp adds counts. From 1 above the
        // ground, a place at 1.5 is 1.8 away and within the reach of 3, but one at 3.5 is 3.64
        // away.
        string Seen(SKBitmap picture) => string.Join(' ', new Vector3[] { new(-1.5f, 0, 0), new(1.5f, 0, 0), new(3.5f, 0, 0) }
            .Select(place => Pixel(picture, place).Red > Pixel(night, place).Red + 20 ? "lit" : "dark"));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Fog_begins_where_it_should_on_the_widest_ground_too(bool isParallel)
    {
        if (!window.IsThere)
            return;
        using var game = window.Begin(400, 400);
        var camera = Watch(game);
        (camera.IsParallel, camera.Background) = (isParallel, new Background(Color.White));
        game.Add(new SceneObject { new Daylight { FogStart = 14, FogEnd = 15 } });
        Put(game, MeshShapes.Plane(5000, 5000), default, new Material { Color = red, Look = Look.Unlit });
        using var picture = TestWindow.Look(game);
        // From the camera at (0, 10, -8) this place is 13.5 away, just before the fog, and the
        // next one 16.4, behind its end. The corners of the plane are thousands of units off, so
        // fog reckoned only there would whiten both.
        Assert.Equal(new SKColor(255, 32, 32), Pixel(picture, new(0, 0, 1)));
        Assert.Equal(SKColors.White, Pixel(picture, new(0, 0, 5)));
    }

    [Fact]
    public void A_texture_lies_on_its_surface_and_follows_its_changes()
    {
        if (!window.IsThere)
            return;
        using var game = window.Begin(400, 400);
        Watch(game);
        var texture = new Texture(2, 2);
        Put(game, MeshShapes.Plane(6, 6), default, new Material { Look = Look.Unlit, Texture = texture });
        // Red is the lowest byte, so 0xFFFF0000 is blue. The pixels go from the far left to the
        // near right, the order in which Corners reads them, and its places at 1.5 are the middles
        // of the four pixels, each 3 units wide.
        Fill(0xFFFF0000, 0xFF00FF00, 0xFF0000FF, 0xFFFFFFFF);
        using (var first = TestWindow.Look(game))
            Assert.Equal("blue green red white", Corners(first));
        Fill(0xFF0000FF, 0xFF0000FF, 0xFF0000FF, 0xFF0000FF);
        using (var second = TestWindow.Look(game))
            Assert.Equal("red red red red", Corners(second));

        void Fill(params ReadOnlySpan<uint> colors)
        {
            MemoryMarshal.AsBytes(colors).CopyTo(texture.Pixels);
            texture.Renew();
        }

        string Corners(SKBitmap picture) => string.Join(' ',
            new Vector3[] { new(-1.5f, 0, 1.5f), new(1.5f, 0, 1.5f), new(-1.5f, 0, -1.5f), new(1.5f, 0, -1.5f) }
                .Select(place => NameOf(Pixel(picture, place))));

        // The card may mix in a trace of the neighbours.
        static string NameOf(SKColor color) => (color.Red > 250, color.Green > 250, color.Blue > 250) switch
        {
            (true, false, false) => "red",
            (false, true, false) => "green",
            (false, false, true) => "blue",
            (true, true, true) => "white",
            _ => color.ToString(),
        };
    }

    [Fact]
    public void A_mesh_outlives_the_textures_of_all_its_levels()
    {
        if (!window.IsThere)
            return;
        using var game = window.Begin(300, 300);
        Watch(game);
        var mesh = MeshShapes.Upright(2, 2);
        // ToList plays all levels before the collection. PlayLevel returns only a weak reference,
        // so no variable of the test keeps a texture alive.
        var levels = Enumerable.Range(0, 9).Select(_ => PlayLevel()).ToList();
        GC.Collect();
        // Somebody may still know the last one.
        Assert.InRange(levels.Count(static texture => texture.TryGetTarget(out _)), 0, 1);

        WeakReference<Texture> PlayLevel()
        {
            var texture = new Texture(64, 64);
            // The levels share the mesh but not the texture, so whatever is kept for a mesh
            // mustn't hold on to the textures it was drawn with.
            var wall = Put(game, mesh, Vector3.Zero, new Material { Texture = texture });
            game.Frames(1);
            wall.Object.DestroyNow();
            game.Frames(1);
            return new(texture);
        }
    }

    [Fact]
    public void A_look_that_the_card_refuses_is_told_once_and_drawn_plainly()
    {
        if (!window.IsThere)
            return;
        using var game = window.Begin(400, 400);
        Watch(game);
        // Both messages have to be announced before the first frame that draws the look.
        game.Expect("SHADER: ");
        game.Expect("'broken");
        Put(game, MeshShapes.Box(new(8, 1, 8)), default, new Material { Color = red, Look = new Look("broken", "nonsense") });
        game.Frames(3);
        using var picture = TestWindow.Look(game);
        Assert.Single(game.Lines, line => line.Text.Contains("'broken"));
        // The exact colour of the material, unshaded, is what stands in for the refused look.
        Assert.Equal(new SKColor(255, 32, 32), Pixel(picture, new(0, 0.5f, 0)));
    }

    [Fact]
    public void A_still_world_leaves_no_garbage()
    {
        if (!window.IsThere)
            return;
        using var game = window.Begin(300, 300);
        Watch(game);
        for (var i = 0; i < 50; i++)
            Put(game, MeshShapes.Box(Vector3.One), new(i % 7 - 3, 0, i / 7 - 3), new Material());
        for (var i = 0; i < 12; i++)
            game.Add(new SceneObject { new Lamp() });
        // These frames let one-time allocations happen before they are counted.
        game.Frames(5);
        Assert.Equal(0, Garbage.Of(static () =>
        {
            for (var i = 0; i < 20; i++)
            {
                // Calls the steps of a frame directly, so the count covers looking, comparing and
                // drawing but not the rest of the game. Draw runs although nothing has changed.
                Cameras.Look();
                Assert.False(Cameras.HaveChanged());
                Cameras.Draw();
            }
        }));
        // What was drawn is also shown, or the window would miss its next change of size.
        Window.EndDrawing();
    }

    static Camera Watch(TestGame game)
    {
        // From 10 up and 8 back, a pitch of 51 degrees looks almost exactly at the origin, as the
        // tangent of 51.3 degrees is 10 / 8.
        var camera = new Camera { Angle = 40 };
        game.Add(new SceneObject { camera, new Transform { LocalPosition = new(0, 10, -8), LocalEulerAngles = new(51, 0, 0) } });
        return camera;
    }

    static MeshDrawer Put(TestGame game, Mesh mesh, Vector3 at, Material material)
    {
        var drawer = new MeshDrawer { Mesh = mesh, Material = material };
        game.Add(new SceneObject { drawer, new Transform { LocalPosition = at } });
        return drawer;
    }

    static SKColor Pixel(SKBitmap picture, Vector3 world)
    {
        // ToScreen counts Y from the bottom and the bitmap counts rows from the top, so in a
        // picture 400 high Y = 0.5 is row 399. The place has to be in view, or there is no such
        // pixel.
        var place = Scenes.First<Camera>()!.ToScreen(world);
        return picture.GetPixel((int)place.X, picture.Height - 1 - (int)place.Y);
    }

    /// <summary>
    /// Compares exactly, without tolerance. Zip ends with the shorter list, so both pictures have
    /// to be of the same size.
    /// </summary>
    static int CountDifferences(SKBitmap a, SKBitmap b) => a.Pixels.Zip(b.Pixels).Count(pair => pair.First != pair.Second);
}
