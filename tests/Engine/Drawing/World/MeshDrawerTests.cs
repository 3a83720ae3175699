/*
 * Tests the drawers of meshes, sprites and lines: how a solid thing is painted on a canvas, how
 * large their bounds are, how a trail fills its line, and when a material is copied. Each case
 * builds its objects in a TestGame of its own, and those that depend on updates run frames before
 * they look at the result.
 */
using System.Numerics;
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class MeshDrawerTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void Under_a_canvas_a_solid_thing_is_painted_from_its_front(float mirrored)
    {
        game.Add(new SceneObject { new Camera { IsParallel = true, Height = 5000 } });
        var canvas = new Canvas();
        var box = new MeshDrawer { Mesh = MeshShapes.Box(new Vector3(1, 2, 3)), Tint = Color.Hex(0xFF0000) };
        game.Add(new SceneObject
        {
            canvas,
            new SceneObject { box, new Transform { LocalPosition = new(100, 0, 50), LocalScale = new(100 * mirrored, 100, 100) } },
        });
        game.Frames(1);

        Assert.False(box.WasSeen);
        var painted = Assert.Single(canvas.Painting.Things.ToArray());
        Assert.Equal(Rect.Around(new Vector2(640, 960), new Vector2(100, 200)), painted.Bounds);
        // Of the box's 12 triangles only the two in front may remain, which makes 6 corners. A
        // scale of -1 reverses the winding, so a choice by winding alone would keep the back.
        Assert.Equal(6, canvas.Painting.Corners.Length);
        Assert.All(canvas.Painting.Corners.ToArray(), corner => Assert.True(corner.Color is { R: > 0.5f, G: 0 }, corner.Color.ToString()));
    }

    /// <summary>Each at (10, 0, 0), with the height that cameras take it for.</summary>
    public static TheoryData<Drawer, float> Things => new()
    {
        { new MeshDrawer { Mesh = MeshShapes.Box(new(1, 3, 1)) }, 3 },
        { new SpriteDrawer { Picture = ParticlePictures.Disc, Height = 2 }, 2 },
        { new LineDrawer { Points = { new(0, 0, 0), new(0, 4, 0) }, StartWidth = 1, EndWidth = 1 }, 5 },
        { new LineDrawer { Points = { new(10, 0, 0), new(10, 4, 0) }, StartWidth = 1, EndWidth = 1, IsInWorld = true }, 5 },
    };

    [Theory]
    [MemberData(nameof(Things))]
    public void Things_are_as_large_as_they_look(Drawer drawer, float height)
    {
        game.Add(new SceneObject { drawer }).Transform.Position = new Vector3(10, 0, 0);
        // A line reaches half its width beyond its ends: 4 + 0.5 + 0.5 = 5. The points of the one
        // in the world already lie at X = 10, so its object's place mustn't be added again.
        Assert.Equal((10f, height), (drawer.Bounds.Center.X, drawer.Bounds.Size.Y));
    }

    [Fact]
    public void A_trail_shows_where_its_object_was_and_then_leaves_it_alone()
    {
        var line = new LineDrawer();
        var car = game.Add(new SceneObject("car", new(1, 0, 0)) { line, new Trail { Seconds = 0.5f, Step = 0.9f } });
        for (var i = 0; i < 8; i++)
        {
            car.Transform.Position += Vector3.UnitX * 0.5f;
            game.Frames(1);
        }
        // The first point is set after the first move, at 1.5. Others follow once at least 0.9 is
        // covered, here each second frame, and the last point stays with the car at 5.
        Assert.Equal([1.5f, 2.5f, 3.5f, 4.5f, 5], line.Points.Select(point => point.X));
        game.Seconds(1);
        Assert.Empty(line.Points);
        var shape = line.Shape;
        game.Frames(5);
        Assert.Equal(shape, line.Shape);
    }

    [Fact]
    public void An_own_material_is_a_copy_that_stays()
    {
        var shared = new Material { Color = Color.Hex(0x00FF00), ["Waves"] = 2 };
        var (first, second) = (new MeshDrawer { Material = shared }, new MeshDrawer { Material = shared });
        first.OwnMaterial.Color = Color.White;
        first.OwnMaterial["Waves"] = 3;
        // The getter has to return the same copy again, or the second change would land in another
        // one.
        Assert.Same(first.OwnMaterial, first.Material);
        Assert.Equal((Color.Hex(0x00FF00), 2f), (second.Material.Color, second.Material["Waves"]));
        Assert.Equal((Color.White, 3f), (first.Material.Color, first.Material["Waves"]));
    }
}
