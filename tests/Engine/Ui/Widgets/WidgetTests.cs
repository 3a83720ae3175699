/*
 * Plays with single widgets in a running game and checks what the player would see or cause. Most
 * tests build a tree, let Show put a copy of it under a canvas with an Options component, then
 * click, drag, resize or let time pass. Options writes what reaches it into the Diary, which the
 * tests read back as one line of words. Reading also empties it, so each assertion covers only
 * what happened since the last read.
 */
using System.Numerics;
using Fairground.Harness;
using static Fairground.Engine.Widgets;

namespace Fairground.Engine.Tests;

public sealed class WidgetTests : IDisposable
{
    /// <summary>
    /// Stands in for a game's own window component. Widgets find it by its type from further down
    /// in the tree, and a card tells it when it has opened and closed.
    /// </summary>
    internal sealed class Options : Component, ICardOwner
    {
        public void Tell(string what) => Diary.Write(what);

        public void AnimationOpen() => Tell("open");

        public void AnimationClose() => Tell("closed");
    }

    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The tree is copied, so tests must look their widgets up below the returned canvas; the
    /// pieces they passed in are not the ones on the screen. Half a second lets opening movements
    /// end, and the diary is emptied of whatever they wrote.
    /// </summary>
    SceneObject Show(SceneObject tree)
    {
        var canvas = game.Add(new SceneObject("canvas") { new Canvas(), new Options(), tree.Copy() });
        game.Seconds(0.5);
        Diary.Read();
        return canvas;
    }

    /// <summary>
    /// Returns the same object, so that it can be wrapped around a button in the middle of a tree.
    /// </summary>
    static SceneObject Telling(SceneObject button, string word)
    {
        button.As(out Button found);
        found.Clicked.Runs<Options>(options => options.Tell(word));
        return button;
    }

    [Fact]
    public void What_the_player_does_reaches_the_component_around_the_widgets()
    {
        Show(Column(
            Telling(Button("ok"), "ok"),
            Telling(Button("never"), "never").Resting(),
            Toggle("music").Switches<Options>((options, isOn) => options.Tell($"music {isOn}")),
            Slider("volume", 0.5f).Sets<Options>((options, value) => options.Tell($"volume {value:0.0}"))));
        // Four clicks leave two entries: the resting button keeps silent, and the click on the
        // slider tells of no new value.
        game.Click("ok");
        game.Click("never");
        game.Click("music");
        game.Click("volume/Slider");
        Assert.Equal("ok music True", Diary.Read());
        // Only the end is compared, since a drag may tell of several values on its way to 1.
        game.Drag("volume/Handle", new Vector2(1000, 0));
        Assert.EndsWith("volume 1.0", Diary.Read());
    }

    [Fact]
    public void One_tab_is_chosen_and_shows_its_page()
    {
        var (first, second) = (Text("one"), Text("two"));
        var canvas = Show(Column(Tabs(Tab("a", first), Tab("b", second)), first, second));
        Assert.Equal((true, false), (canvas.Descendant("one")!.Active, canvas.Descendant("two")!.Active));
        // The second click is on the tab already chosen, which must stay chosen rather than switch
        // off.
        game.Click("b");
        game.Click("b");
        Assert.Equal((false, true), (canvas.Descendant("one")!.Active, canvas.Descendant("two")!.Active));
    }

    [Fact]
    public void A_card_comes_and_goes_within_a_quarter_of_a_second_and_keeps_the_pointer_from_what_it_covers()
    {
        // The card is added directly and not through Show, so that this variable is the live one
        // whose Animator and CanvasGroup are used below.
        var canvas = Show(Telling(Button("covered"), "hit").Size(1000, 1900).At(Spot.Middle));
        var card = Card(640, 420, Title("hello"), Telling(Button("ok"), "ok"), CloseButton());
        canvas.Add(card);
        game.Seconds(0.25);
        Assert.Equal("open", Diary.Read());
        // This point is beside the card and over the large button. No "hit" may turn up in the
        // diary at the end.
        game.Click(new Vector2(50, 50));
        game.Click("ok");
        card.Get<Animator>()!.Fire("Close");
        // The card is already closing, so this click must not add a second "ok".
        game.Click("ok");
        game.Seconds(0.25);
        Assert.Equal(("ok closed", 0), (Diary.Read(), card.Get<CanvasGroup>()!.Alpha));
    }

    [Fact]
    public void What_is_too_large_for_the_screen_becomes_smaller_as_a_whole()
    {
        var canvas = Show(Card(1000, 1800, Text("much"), Spacer(), Button("last")));
        var panel = canvas.Descendant("Panel")!.Rect!;
        Assert.Equal(new Vector2(1000, 1800), panel.Size);
        Assert.Equal(1, panel.Transform.WorldScale.X, 0.01f);
        game.Resize(1920, 1080);
        game.Frames(2);
        // About 0.56, at which the panel's 1800 units of height take up 1000.
        Assert.Equal(1000 / 1800f, panel.Transform.WorldScale.X, 0.01f);
        game.Resize(540, 960);
        game.Frames(2);
        // The scale is 1 again although the window has only 540 pixels for a panel 1000 wide: it
        // is counted in units of the canvas, not in pixels.
        Assert.Equal(1, panel.Transform.WorldScale.X, 0.01f);
    }

    [Fact]
    public void A_pressed_button_springs_back_however_slow_the_machine_is()
    {
        game.Add(new SceneObject("page") { new Canvas(), Button("ok").At(Spot.Middle) });
        game.Frames(1);
        var face = game.Find("ok/Face");
        game.Click("ok");
        for (var i = 0; i < 20; i++)
        {
            // Ten frames a second, for two seconds: steps this long would make a carelessly
            // computed spring swing wider and wider.
            game.Frame(0.1);
            Assert.InRange(face.Transform.LocalScale.X, 0.8f, 1.2f);
        }
    }

    [Fact]
    public void What_is_written_on_a_resting_button_shows_its_colours_only_when_it_wakes_up()
    {
        var canvas = Show(MainButton("buy"));
        var (button, label) = (canvas.GetBelow<Button>()!, canvas.GetBelow<Label>()!);
        var look = label.Look;
        button.Object.Child("Face")!.Add(Caption("4:59", 40).As(out Label clock));
        clock.Look = look;
        // Hidden while the button falls asleep, so the button has to catch up with it when it
        // appears later.
        clock.Object.Active = false;
        button.Interactable = false;
        game.Frames(1);
        (label.Look, label.Tint) = (look, Color.White);
        game.Frames(1);
        Assert.Equal((null, UiLook.Current.Ink), (label.Look, label.Tint));
        // The clock comes later than the rest.
        clock.Object.Active = true;
        game.Frames(1);
        Assert.Equal((null, UiLook.Current.Ink), (clock.Look, clock.Tint));
        button.Interactable = true;
        game.Frames(1);
        Assert.Equal((look, Color.White), (label.Look, label.Tint));
        Assert.Equal(look, clock.Look);
    }

    [Fact]
    public void A_counter_counts_to_its_new_value()
    {
        var canvas = Show(Counter(Icons.Coin, 1000));
        var (counting, label) = (canvas.GetBelow<CountingLabel>()!, canvas.GetBelow<Label>()!);
        Assert.Equal("1,000", label.Text);
        counting.Value = 2000;
        game.Seconds(0.1);
        // The comma has to go first, as int.Parse doesn't accept thousands separators by default.
        // The range shows that the number is on its way, neither unmoved nor already there.
        Assert.InRange(int.Parse(label.Text.Replace(",", "")), 1100, 1900);
        game.Seconds(1);
        Assert.Equal("2,000", label.Text);
    }

    [Fact]
    public void A_game_changes_the_look_in_one_place()
    {
        // This has to come before the widgets are built: they are examined below without a single
        // frame in between.
        UiLook.Current = new UiLook { Accent = new(1, 0, 0), Ink = new(0, 0, 1), Press = null };
        var panel = Panel(Text("ink"), MainButton("go"), Button("no"));
        Assert.Equal(new Color(1, 0, 0), panel.Child("go")!.Get<Box>()!.Look.Bottom);
        Assert.Equal(new Color(0, 0, 1), panel.Child("ink")!.Get<Label>()!.Tint);
        Assert.Equal(Color.White, panel.Child("go")!.GetBelow<Label>()!.Tint);
    }
}
