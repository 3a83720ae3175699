/*
 * Builds small trees of layout groups, lets a TestGame run a frame, and compares where the
 * children have come to lie. Most of the rules on spacing, alignment, shares and grids are rows of
 * Groups, which one theory runs through. The other tests change something between two frames and
 * check that the layout follows, or that it leaves things alone. PlaceOf turns a child's position
 * into a rectangle measured from its parent's lower left corner, so rows of a column that come
 * first have the larger y.
 */
using System.Numerics;
using Fairground.Harness;

namespace Fairground.Engine.Tests;

/// <summary>
/// Sample sums for the rows in Groups. Wishes of 100, 50 and 50 leave 100 of 300 free, which the
/// shares 0, 1 and 3 divide into 0, 25 and 75. Wishes of 300 and 100 are 100 too many; they can
/// give up 200 and 50 before their minimum, so they lose 80 and 20 and become 220 and 80. In the
/// grid, three cells of 90 with two gaps of 15 fill 300 exactly, so the fourth cell starts a new
/// row.
/// </summary>
public sealed class LayoutTests
{
    /// <summary>Each group is 300 x 200; places are x, y, width and height from its lower left corner.</summary>
    public static TheoryData<string, LayoutGroup, SceneObject[], Rect[]> Groups => new()
    {
        {
            "a row at the upper left", new HorizontalLayout { Spacing = 10, Padding = new(20, 5) },
            [Plain(50, 40), Plain(30, 60)], [new(20, 155, 50, 40), new(80, 135, 30, 60)]
        },
        {
            "a centred row", new HorizontalLayout { Spacing = 10, Align = new(0.5f, 0.5f) },
            [Plain(50, 40), Plain(30, 60)], [new(105, 80, 50, 40), new(165, 70, 30, 60)]
        },
        {
            "a column without what is hidden or ignored", new VerticalLayout { Spacing = 10 },
            [Plain(50, 40), Hidden(), Ignored(), Plain(30, 60)], [new(0, 160, 50, 40), default, default, new(0, 90, 30, 60)]
        },
        {
            "a row shared out by wishes", new HorizontalLayout { SizesWidth = true },
            [Wish(100, 0), Wish(50, 1), Wish(50, 3)], [new(0, 100, 100, 100), new(100, 100, 75, 100), new(175, 100, 125, 100)]
        },
        {
            "a row that is too long", new HorizontalLayout { SizesWidth = true },
            [Wish(300, 0, 100), Wish(100, 0, 50)], [new(0, 100, 220, 100), new(220, 100, 80, 100)]
        },
        {
            "a row that closes up behind what is at its largest", new HorizontalLayout { SizesWidth = true },
            [Wish(200, 0).AtMost(80, -1), Wish(100, 0)], [new(0, 100, 80, 100), new(80, 100, 100, 100)]
        },
        {
            "a grid that fits as many as it can", new GridLayout { CellSize = new(90, 50), Spacing = new(15, 10) },
            [Plain(1, 1), Plain(1, 1), Plain(1, 1), Plain(1, 1)],
            [new(0, 150, 90, 50), new(105, 150, 90, 50), new(210, 150, 90, 50), new(0, 90, 90, 50)]
        },
        {
            "a grid of two columns in the middle", new GridLayout { CellSize = new(90, 50), Columns = 2, Align = new(0.5f, 0.5f) },
            [Plain(1, 1), Plain(1, 1), Plain(1, 1)], [new(60, 100, 90, 50), new(150, 100, 90, 50), new(60, 50, 90, 50)]
        },
    };

    [Theory]
    [MemberData(nameof(Groups))]
    public void Groups_place_their_children(string name, LayoutGroup group, SceneObject[] children, Rect[] places)
    {
        using var game = new TestGame();
        game.Add(new SceneObject(name) { Sized(300, 200), group, children });
        game.Frames(1);
        for (var i = 0; i < children.Length; i++)
        {
            // A default rectangle marks a child that gets no place, hidden or ignored, and is
            // skipped. The arrays run in step, so such a child still needs its entry.
            if (places[i] != default)
                Assert.Equal(places[i], PlaceOf(children[i]));
        }
    }

    /// <summary>
    /// The inner wish changes the inner group's size, which changes the outer group's height; one
    /// frame must be enough for both.
    /// </summary>
    [Fact]
    public void A_change_deep_inside_is_passed_on_to_the_outermost_group_in_the_same_frame()
    {
        using var game = new TestGame();
        var wish = new LayoutElement { Preferred = new(40, 30) };
        var inner = new SceneObject("inner")
        {
            new HorizontalLayout { Padding = 5, SizesWidth = true, SizesHeight = true },
            new SceneObject { wish },
        };
        var below = Plain(10, 10);
        var outer = new SceneObject("outer")
        {
            Sized(200, 1),
            new VerticalLayout { Spacing = 7, SizesWidth = true, SizesHeight = true },
            new ContentFitter { FitsHeight = true },
            inner,
            below,
        };
        // The outer group sets the sizes of its children, so below states its 10 x 10 as a wish.
        // It is the last 10 in both sums that follow.
        below.Add(new LayoutElement { Preferred = new(10, 10) });
        game.Add(outer);
        game.Frames(1);
        // The inner group is 30 high with 5 of padding on both sides, so 40, then 7 of spacing and
        // 10 for below: 57. With the new wish it is 90 + 7 + 10 = 107.
        Assert.Equal(new Vector2(200, 57), outer.Rect!.Size);

        wish.Preferred = new(60, 80);
        game.Frames(1);
        Assert.Equal(new Vector2(70, 90), inner.Rect!.Size);
        Assert.Equal(107, outer.Rect.Height);
        Assert.Equal(new Rect(0, 0, 10, 10), PlaceOf(below));
    }

    [Fact]
    public void A_group_that_hangs_on_anchors_follows_its_surroundings()
    {
        using var game = new TestGame();
        var child = Plain(20, 20);
        var group = new SceneObject { new HorizontalLayout { Align = new(1, 0) }, child };
        // Stretched, the group takes its size from the object around it. Only that object is
        // resized below, and the group must still notice: aligned to the lower right, the child of
        // 20 lands at 500 - 20 = 480.
        group.Rect!.Stretch();
        var around = game.Add(new SceneObject { Sized(100, 100), group });
        game.Frames(1);
        around.Rect!.Size = new(500, 300);
        game.Frames(1);
        Assert.Equal(new Rect(480, 0, 20, 20), PlaceOf(child));
    }

    [Fact]
    public void A_group_as_large_as_its_children_turns_with_the_window()
    {
        using var game = new TestGame(800, 600);
        var (first, last) = (Plain(20, 20), Plain(20, 20));
        game.Add(new SceneObject
        {
            new Canvas(),
            new SceneObject { new TurningLayout(), new ContentFitter { FitsWidth = true, FitsHeight = true }, first, last },
        });
        game.Frames(1);
        Assert.Equal((0, 20), (PlaceOf(first).X, PlaceOf(last).X));
        game.Resize(600, 800);
        game.Frames(1);
        // Once the window is higher than wide, the row has become a column. The first child lies
        // 20 above the lower edge, which holds only if the group has also shrunk to the 40 its two
        // children need.
        Assert.Equal((0, 0, 20), (PlaceOf(first).X, PlaceOf(last).X, PlaceOf(first).Y));
    }

    [Fact]
    public void A_forced_layout_places_trees_that_nobody_sees()
    {
        using var game = new TestGame();
        var tree = new SceneObject { Sized(100, 100), new VerticalLayout { Spacing = 5 }, Plain(10, 10), Plain(10, 10) };
        // The tree was never added to the game and no frame runs, so this call alone does the
        // placing. The second child lies at 100 - 10 - 5 - 10 = 75.
        Layout.Place(tree);
        Assert.Equal(new Rect(0, 75, 10, 10), PlaceOf(tree.ChildAt(1)));
    }

    [Fact]
    public void What_a_tween_moves_within_a_group_stays_there_until_the_group_changes()
    {
        using var game = new TestGame();
        var child = Plain(20, 20);
        var group = game.Add(new SceneObject { Sized(100, 100), new VerticalLayout(), child });
        game.Frames(1);
        // Moves the child as a tween would. A group that placed its children anew in every frame
        // would undo this; it may do so only when it changes, as it does below through a further
        // child.
        child.Rect!.AnchoredPosition += new Vector2(3, 0);
        game.Frames(1);
        Assert.Equal(3, PlaceOf(child).X);
        group.Add(Plain(20, 20));
        game.Frames(1);
        Assert.Equal(0, PlaceOf(child).X);
    }

    static RectTransform Sized(float width, float height) => new() { SizeDelta = new(width, height) };

    static SceneObject Plain(float width, float height) => new() { Sized(width, height) };

    static SceneObject Hidden() => new() { Active = false };

    /// <summary>
    /// Larger than the group of 300 x 200, so that it would visibly push the others away if it were
    /// counted.
    /// </summary>
    static SceneObject Ignored() => new() { Sized(500, 500), new LayoutElement { IsIgnored = true } };

    /// <summary>
    /// Wishes concern the width alone. The rows that use them set only SizesWidth, so their
    /// children keep a height of 100.
    /// </summary>
    static SceneObject Wish(float width, float share, float minimum = 0) => new()
    {
        new LayoutElement { Preferred = new(width, -1), Flexible = new(share, -1), Minimum = new(minimum, -1) },
    };

    /// <summary>From the parent's lower left corner.</summary>
    static Rect PlaceOf(SceneObject child)
    {
        var parent = child.Parent!.Rect!;
        // Both lower left corners are taken to world space and subtracted, so pivots and anchors
        // play no part. The result is in the parent's units only while the parent is neither
        // turned nor scaled. Rounding to two decimals lets the tests compare rectangles exactly.
        var corner = child.Rect!.ToWorld(new(child.Rect.Local.Position, 0)) - parent.ToWorld(new(parent.Local.Position, 0));
        return new Rect(MathF.Round(corner.X, 2), MathF.Round(corner.Y, 2), child.Rect.Width, child.Rect.Height);
    }
}
