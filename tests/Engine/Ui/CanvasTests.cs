/*
 * Checks how a Canvas scales to the window, in which order its elements are painted and when they
 * are painted again. The painting tests build trees of Patch elements, which leave their name and
 * opacity in the Diary when painted. The local Paint asks all sheets for their painting and
 * returns what was written since the last reading, so an empty string means that nothing had to be
 * painted anew.
 */
using System.Numerics;
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class CanvasTests : IDisposable
{
    readonly TestGame game = new();
    readonly Canvas canvas = new();

    public CanvasTests() => game.Add(new SceneObject("canvas") { canvas });

    public void Dispose() => game.Dispose();

    /// <summary>
    /// K is the largest scale at which 1080 by 1920 fits the window, or 1920 by 1080 where the
    /// window is wider than high. The canvas then measures the window divided by K: for 960 by
    /// 1000, K is 1000 / 1920 = 0.520833 and the width 960 / K = 1843.2.
    /// </summary>
    [Theory]
    [InlineData(1080, 1920, 1, 1080, 1920)]
    [InlineData(540, 960, 0.5f, 1080, 1920)]
    [InlineData(1440, 1920, 1, 1440, 1920)]
    [InlineData(540, 1920, 0.5f, 1080, 3840)]
    [InlineData(1920, 1080, 1, 1920, 1080)]
    [InlineData(2560, 1080, 1, 2560, 1080)]
    [InlineData(960, 1000, 0.520833f, 1843.2f, 1920)]
    public void The_reference_size_always_fits(int width, int height, float k, float canvasWidth, float canvasHeight)
    {
        game.Resize(width, height);
        game.Frames(1);
        Assert.Equal(k, canvas.K, 0.0001f);
        Assert.Equal(canvasWidth, canvas.Rect.Width, 0.1f);
        Assert.Equal(canvasHeight, canvas.Rect.Height, 0.1f);

        var corner = new SceneObject
        {
            new RectTransform { AnchorMin = Vector2.One, AnchorMax = Vector2.One, AnchoredPosition = new(-10, -20) },
        };
        canvas.Object.Add(corner);
        Assert.Equal(canvasWidth - 10, corner.Transform.Position.X, 0.1f);
        Assert.Equal(canvasHeight - 20, corner.Transform.Position.Y, 0.1f);
        // The way to the window multiplies by K, so 10 units from the edge become 10 * K pixels;
        // ToLocal must lead back to the starting point.
        var pixel = Canvas.ToWindow(corner.Rect!, Vector2.Zero);
        Assert.Equal(width - 10 * k, pixel.X, 0.1f);
        Assert.Equal(new Vector2(0, 0), Canvas.ToLocal(corner.Rect!, pixel), new Near());
    }

    [Fact]
    public void What_is_made_while_the_window_changes_its_size_fits_it_too()
    {
        game.Resize(1000, 1000);
        // The area is made after the window's new size was set but before a frame has passed, and
        // must still get the new size.
        var area = new SafeArea();
        canvas.Object.Add(new SceneObject { area });
        game.Frames(1);
        Assert.Equal(new Vector2(1920, 1920), area.Rect.Size, new Near());
    }

    [Fact]
    public void Elements_are_painted_in_order_as_their_groups_and_the_window_allow()
    {
        var group = new CanvasGroup { Alpha = 0.5f };
        canvas.Object.Add(new SceneObject
        {
            Patch("a"),
            new SceneObject { group, Patch("b"), new SceneObject { new CanvasGroup { Alpha = 0.5f }, Patch("c") } },
            new SceneObject { new Canvas(), Patch("d") },
            new SceneObject { new Canvas { Order = CanvasOrder.Questions }, Patch("over all") },
            Patch("far away", 3000),
            new SceneObject { new CanvasGroup { Alpha = 0 }, Patch("faded") },
            Patch("e"),
        });
        // Opacities of nested groups multiply, 0.5 * 0.5 = 0.25 for c. What lies outside the
        // window or is wholly faded is left out. A nested canvas keeps its place, as d does,
        // unless its Order lifts it: "over all" comes after e.
        Assert.Equal("a:1 b:0.5 c:0.25 d:1 e:1 over all:1", Paint());
        group.Alpha = 0.1f;
        Assert.Equal(0.1f, group.Alpha);
        // The change repaints the sheet of the outer canvas, d included, while "over all" has a
        // sheet of its own that stays as it was.
        Assert.Equal("a:1 b:0.1 c:0.05 d:1 e:1", Paint());
    }

    [Fact]
    public void A_canvas_is_painted_again_only_when_something_on_it_changed()
    {
        var (lower, upper) = (Patch("lower"), Patch("upper"));
        canvas.Object.Add(lower);
        canvas.Object.Add(new SceneObject("high") { new Canvas { Order = CanvasOrder.Questions }, upper });
        // This first painting fills the sheets and empties the Diary. The steps build on each
        // other, so their order counts: "new" stays from its step on, and "lower" is gone after
        // its switch.
        Assert.Equal("lower:1 upper:1", Paint());
        (string Change, Action Act, string Painted)[] steps =
        [
            ("nothing", () => game.Frames(2), ""),
            ("a colour", () => lower.Get<Patch>()!.Tint = new(1, 0, 0), "lower:1"),
            ("the same colour", () => lower.Get<Patch>()!.Tint = new(1, 0, 0), ""),
            ("a place", () => upper.Rect!.AnchoredPosition = new(1, 0), "upper:1"),
            ("a parent's place", () => upper.Parent!.Rect!.AnchoredPosition = new(1, 0), "upper:1"),
            ("a size", () => lower.Rect!.SizeDelta = new(1, 2), "lower:1"),
            ("one that comes", () => canvas.Object.Add(Patch("new")), "lower:1 new:1"),
            ("the order", () => lower.MoveToFront(), "new:1 lower:1"),
            ("a switch", () => lower.Get<Patch>()!.Enabled = false, "new:1"),
            ("an order of canvases", () => upper.Parent!.Get<Canvas>()!.Order = -1, "upper:1 new:1"),
        ];
        foreach (var (change, act, painted) in steps)
        {
            act();
            Assert.Equal((change, painted), (change, Paint()));
        }
    }

    internal sealed class Torn : Element
    {
        protected internal override void Paint(Painting painting, in Matrix3x2 place, Vector2 size, Color color) =>
            throw new InvalidOperationException();
    }

    [Fact]
    public void An_element_that_cannot_be_painted_costs_itself_alone()
    {
        // The failing element stands between two others, to show that the one after it is still
        // painted.
        canvas.Object.Add(new SceneObject { Patch("a"), new SceneObject { new Torn() }, Patch("b") });
        Assert.Equal("a:1 b:1", Paint());
        Assert.Single(game.TakeFailures());
    }

    static string Paint()
    {
        // Reading the property is what does the painting, so the value itself can be dropped.
        foreach (var sheet in Canvases.Sheets)
            _ = sheet.Painting;
        return Diary.Read();
    }

    static SceneObject Patch(string name, float x = 0) =>
        new(name) { new RectTransform { AnchoredPosition = new(x, 0) }, new Patch() };

    sealed class Near : IEqualityComparer<Vector2>
    {
        public bool Equals(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < 0.01f;

        /// <summary>
        /// Points that count as equal must have equal hash codes, and nearness allows no better one
        /// than a constant.
        /// </summary>
        public int GetHashCode(Vector2 point) => 0;
    }
}
