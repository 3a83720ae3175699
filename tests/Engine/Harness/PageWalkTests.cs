/*
 * Checks that PageWalk.Check complains about pages a player would find faulty and passes sound
 * ones. Each spoilt page is a few widgets with one flaw, paired with a piece of the message it
 * must cause. Open copies the widgets onto a canvas in the game that Check hands over.
 */
using Fairground.Harness;
using static Fairground.Engine.Widgets;

namespace Fairground.Engine.Tests;

public sealed class PageWalkTests
{
    /// <summary>
    /// Offsets make the flaws: the label "half" is 300 wide and spans -150 to 150, while the plate,
    /// moved by 120, spans -30 to 270 and hides only its right part.
    /// </summary>
    public static TheoryData<string, SceneObject[]> SpoiltPages => new()
    {
        { "nothing on the page", [] },
        { "Image 'hole' is empty", [Picture(null).Named("hole").At(Spot.Middle)] },
        { "Label 'wide' is cut off", [Label("wide", 300).At(Spot.Left, -200)] },
        { "Label 'long' is too long for its place", [Label("long", 50).At(Spot.Middle)] },
        { "Label 'tiny' is too small to read: 20", [Label("tiny", 300, size: 20).At(Spot.Middle)] },
        { "Button 'dot' is hard to hit: 40 x 40", [Button("dot").Size(40, 40).At(Spot.Middle)] },
        { "Button 'ghost' takes a press where nobody sees it", [Button("ghost").With(new CanvasGroup { Alpha = 0 }).At(Spot.Middle)] },
        { "Button 'upper' lies over Button 'lower'", [Button("lower").At(Spot.Middle), Button("upper").At(Spot.Middle, 200)] },
        { "Label 'half' is partly covered by Box 'Plate'", [Label("half", 300).At(Spot.Middle), Plate().At(Spot.Middle, 120)] },
    };

    [Theory]
    [MemberData(nameof(SpoiltPages))]
    public void Tells_what_a_player_would_frown_at(string fault, SceneObject[] page)
    {
        var thrown = Assert.Throws<PageFaultsException>(() => PageWalk.Check("page", game => Open(game, page)));
        Assert.Contains(fault, thrown.Message);
    }

    /// <summary>
    /// Passes if nothing is thrown. Dim comes after the first button and so covers it, and of the
    /// 40 rows those outside the list's view must not count as cut off.
    /// </summary>
    [Fact]
    public void Leaves_alone_what_is_hidden_or_scrolled_away() => PageWalk.Check("page", game => Open(game,
    [
        Button("hidden").At(Spot.Middle),
        Dim(),
        List([.. Enumerable.Range(1, 40).Select(number => Slot(Text($"{number}"), Button("ok")))]).At(Spot.Middle),
    ]));

    // Copies, because each shape of window gets a game of its own.
    static void Open(TestGame game, SceneObject[] page)
    {
        var canvas = game.Add(new SceneObject { new Canvas() });
        foreach (var part in page)
            part.Copy(canvas);
    }

    /// <summary>
    /// The name is repeated three times and wrapping is off, so a narrow width cannot be saved by a
    /// second line.
    /// </summary>
    static SceneObject Label(string name, float width, float size = 40)
    {
        var label = Text($"{name} {name} {name}", size).Named(name).Size(width, 60);
        label.Get<Label>()!.Wraps = false;
        return label;
    }

    static SceneObject Plate() => new SceneObject("Plate") { new Box() }.Size(300, 300);
}
