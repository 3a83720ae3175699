/*
 * Checks which components hear a key when cards lie over one another. A Reader counts the frames
 * in which it hears Enter; tests put it on a window, on a card or in the world, cover it with
 * something and press the key. A card blocks what it lies over, while panels, edge parts and
 * notices that let the pointer through do not.
 */
using Fairground.Harness;
using static Fairground.Engine.Widgets;

namespace Fairground.Engine.Tests;

public sealed class ReachTests : IDisposable
{
    internal sealed class Reader : Component
    {
        public int Heard { get; private set; }

        protected internal override void OnUpdate() => Heard += this.Hears(Key.Enter) ? 1 : 0;
    }

    readonly TestGame game = new();
    readonly SceneObject canvas;

    public ReachTests() => canvas = game.Add(new SceneObject("canvas") { new Canvas() });

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Functions rather than objects, so that each neighbour is built inside its own test, after
    /// the constructor has made the game.
    /// </summary>
    public static TheoryData<string, Func<SceneObject?>, bool> Neighbours => new()
    {
        { "nothing", static () => null, true },
        { "a card over it", static () => Card(400, 400, Title("card")), false },
        { "a card on a canvas behind it", static () => new("behind") { new Canvas { Order = -1 }, Card(400, 400, Title("card")) }, true },
        { "a panel in the middle", static () => Panel(Title("panel")).At(Spot.Middle), true },
        { "parts at the edges", static () => Hud(Button("play").At(Spot.Bottom)), true },
        { "a notice over the whole window", static () => Notice, true },
    };

    static SceneObject Notice => new SceneObject("notice") { new CanvasGroup { LetsPointerThrough = true }, Dim() }.Filling();

    [Theory]
    [MemberData(nameof(Neighbours))]
    public void Keys_reach_only_what_no_card_covers(string name, Func<SceneObject?> neighbour, bool isHeard)
    {
        var onScreen = new Reader();
        canvas.Add(new SceneObject("window") { onScreen, Card(300, 300, Title("own card")) }.Filling());
        // Added after the window, so it lies over it, unless a canvas of its own with a lower
        // order puts it behind.
        if (neighbour() is { } other)
            canvas.Add(other);
        game.Frames(1);
        game.Press(Key.Enter);
        Assert.Equal((name, isHeard ? 1 : 0), (name, onScreen.Heard));
    }

    [Fact]
    public void A_thing_of_the_world_lies_under_all_cards_and_a_card_that_goes_hears_nothing_more()
    {
        var (inWorld, onCard) = (new Reader(), new Reader());
        game.Add(new SceneObject("car") { inWorld });
        var card = Card(400, 400, new SceneObject("button") { new RectTransform(), onCard });
        canvas.Add(card);
        game.Frames(1);
        game.Press(Key.Enter);
        Assert.Equal((0, 1), (inWorld.Heard, onCard.Heard));
        // A card that is closing hears nothing more but still covers the world, so this Enter
        // reaches nobody and both counts stay. Only when it is inactive does the car hear the next
        // one.
        card.Get<Animator>()!.Fire("Close");
        game.Frames(1);
        game.Press(Key.Enter);
        Assert.Equal((0, 1), (inWorld.Heard, onCard.Heard));
        card.Active = false;
        game.Press(Key.Enter);
        Assert.Equal((1, 1), (inWorld.Heard, onCard.Heard));
    }
}
