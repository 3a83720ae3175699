/*
 * Tests how a RectTransform gets its size and place from anchors, pivot and offsets within its
 * parent. The trees are built loose, without a game or frames, so each value must be right at the
 * moment it is read. Expected rectangles give the lower left corner, then width and height.
 */
using System.Numerics;

namespace Fairground.Engine.Tests;

public sealed class RectTransformTests
{
    /// <summary>In a parent of 400 x 200 whose lower left corner is at (100, 100) in the world.</summary>
    public static TheoryData<string, RectTransform, Rect> Places => new()
    {
        { "centred", new() { SizeDelta = new(50, 20) }, new(275, 190, 50, 20) },
        {
            "in a corner",
            new()
            {
                AnchorMin = new(1, 1), AnchorMax = new(1, 1), Pivot = new(1, 1), SizeDelta = new(50, 20), AnchoredPosition = new(-10, -5),
            },
            new(440, 275, 50, 20)
        },
        { "filling", new() { AnchorMin = new(0, 0), AnchorMax = new(1, 1), SizeDelta = new(0, 0) }, new(100, 100, 400, 200) },
        {
            "with margins",
            new() { AnchorMin = new(0, 0), AnchorMax = new(1, 1), OffsetMin = new(10, 20), OffsetMax = new(-30, -40) },
            new(110, 120, 360, 140)
        },
        {
            "a strip at the bottom",
            new()
            {
                AnchorMin = new(0, 0), AnchorMax = new(1, 0), Pivot = new(0.5f, 0), SizeDelta = new(-20, 30), AnchoredPosition = new(0, 8),
            },
            new(110, 108, 380, 30)
        },
    };

    /// <summary>
    /// The strip, traced: it is as wide as the parent less 20, so 380, and centred on x = 300,
    /// which puts its left edge at 110. Its bottom pivot sits 8 above the parent's lower edge at
    /// 100, so at 108.
    /// </summary>
    [Theory]
    [MemberData(nameof(Places))]
    public void Anchors_pivot_and_offsets_place_it(string name, RectTransform rect, Rect expected)
    {
        // The corner lies at 200 - 0.25 * 400 = 100 and 200 - 0.5 * 200 = 100. The uneven pivot
        // reveals a mix-up of pivot and centre.
        var parent = new RectTransform { Pivot = new(0.25f, 0.5f), SizeDelta = new(400, 200), AnchoredPosition = new(200, 200) };
        _ = new SceneObject("parent") { parent, new SceneObject(name) { rect } };
        var local = rect.Local;
        var corner = rect.ToWorld(new Vector3(local.Position, 0));
        Assert.Equal(expected, new Rect(corner.X, corner.Y, local.Width, local.Height));
    }

    [Fact]
    public void It_follows_its_parent_whenever_it_is_read()
    {
        var parent = new RectTransform { SizeDelta = new(100, 100) };
        var child = new RectTransform();
        _ = new SceneObject { parent, new SceneObject { child } };
        child.Stretch(margin: 10);
        // 100 less a margin of 10 on either side.
        Assert.Equal(new Vector2(80, 80), child.Size);
        Assert.Equal(Vector3.Zero, child.Position);
        parent.Size = new(300, 200);
        Assert.Equal(new Vector2(280, 180), child.Size);
        parent.Pivot = Vector2.Zero;
        // The parent's pivot stays at the origin but is now its lower left corner, so its middle,
        // where the child sits, moves to half of 300 x 200.
        Assert.Equal(new Vector3(150, 100, 0), child.Position);
    }

    [Fact]
    public void Writing_a_place_in_the_world_moves_it_there_and_keeps_its_anchors()
    {
        var child = new RectTransform { AnchorMin = Vector2.One, AnchorMax = Vector2.One };
        _ = new SceneObject { new RectTransform { SizeDelta = new(100, 100) }, new SceneObject { child } };
        child.Position = new(7, 8, 9);
        Assert.Equal(new Vector3(7, 8, 9), child.Position);
        // The anchor is the parent's upper right corner at (50, 50), so 7 - 50 = -43 and 8 - 50 =
        // -42.
        Assert.Equal(new Vector2(-43, -42), child.AnchoredPosition);
    }

    [Fact]
    public void An_authored_rectangle_keeps_its_values_before_and_after_the_components_that_need_one()
    {
        static RectTransform Authored() => new() { SizeDelta = new(7, 8), LocalEulerAngles = new(0, 0, 90), LocalScale = new(2) };
        // Both orders are tried, since a Canvas that comes first needs a rectangle before the
        // authored one is there. Authored is called for each thing, so they share no instance.
        SceneObject[] things = [new() { Authored(), new Canvas() }, new() { new Canvas(), Authored() }];
        foreach (var thing in things)
        {
            Assert.Equal(new Vector2(7, 8), thing.Rect!.Size);
            Assert.Equal(new Vector3(2), thing.Rect.LocalScale);
            Assert.Equal(90, thing.Rect.LocalEulerAngles.Z, 0.001);
        }
    }
}
