/*
 * Plays through the settings window of the gallery game: its tabs, the sound sliders, the choice
 * of a screen size and the way out by OK, cancel or the back key. The constructor enters the game
 * and opens the window, so each test starts inside it and calls Open only to come back. Values are
 * compared in two places, the stored options and the controls, because the two must agree after
 * every closing.
 */
using System.Numerics;
using Fairground.Gallery;

namespace Fairground.Runtime.Tests;

public sealed class SettingsWindowTests : IDisposable
{
    readonly TestGame game = new(1920, 1080);

    public SettingsWindowTests()
    {
        GalleryGame.Enter(game);
        Open();
    }

    static float Value(OptionType type) => StaticType.Options.Instance<IOptions>()!.GetValue(type);

    static Page Present => BehaviourBase.UI!.CurrentPage;

    public void Dispose() => game.Dispose();

    void Open()
    {
        StaticType.UI.Reaction(Message.ToSettings);
        game.Seconds(0.5);
    }

    void Press(string button)
    {
        game.Click($"Settings/{button}");
        game.Seconds(0.5);
    }

    /// <summary>
    /// Inactive groups are filtered out, so the result also shows that just one group is visible at
    /// a time.
    /// </summary>
    string[] Groups() => [.. game.Find("Settings/Groups").Children.ToArray().Where(group => group.Active).Select(group => group.Name)];

    [Fact]
    public void A_tab_shows_its_group()
    {
        Assert.Equal(["Sound"], Groups());
        Press("options_Video");
        Assert.Equal(["Video"], Groups());
        Press("options_cancel");
        Open();
        // Cancelling takes back values but not the chosen tab, which is still there on the next
        // visit.
        Assert.Equal(["Video"], Groups());
    }

    [Theory]
    [InlineData("options_ok", 0)]
    [InlineData("options_cancel", 100)]
    [InlineData("the back key", 100)]
    public void What_the_player_changes_counts_at_once_and_lasts_if_he_confirms(string way, float kept)
    {
        Press("options_Sound");
        // The drag goes far beyond the left end of the slider, so the value stops at its lower
        // limit of 0.
        game.Drag("CommonSound/Handle", new Vector2(-1500, 0));
        Assert.Equal(0, Value(OptionType.CommonSound));
        if (way == "the back key")
            game.Press(Key.Escape);
        else
            Press(way);
        Assert.Equal((Page.Base, kept), (Present, Value(OptionType.CommonSound)));
        // Reopening shows whether the slider was brought back along with the option. The cancel
        // that follows must not undo what an earlier OK has confirmed.
        Open();
        Assert.Equal(kept, game.Find("CommonSound/Slider").Get<Slider>()!.Value);
        Press("options_cancel");
        Assert.Equal(kept, Value(OptionType.CommonSound));
    }

    [Theory]
    [InlineData(0, 1280, 720)]
    [InlineData(2, 1920, 1080)] // Which the list shows from the start, also beside a window of another size.
    public void Only_who_picks_a_size_and_confirms_gets_it(int row, int width, int height)
    {
        // 1500 x 900 differs from both sizes that the cases pick, so an OK that applied the shown
        // entry without a choice would be noticed.
        game.Resize(1500, 900);
        game.Frames(2);
        Press("options_Video");
        Press("options_ok");
        Assert.Equal(new Vector2(1500, 900), Display.Size);
        // Cancel comes first, while the odd size is still in force; the same pick is then
        // confirmed. Row 2 is already the shown entry, yet picking it must count as a choice.
        foreach (var (answer, size) in new[] { ("options_cancel", new Vector2(1500, 900)), ("options_ok", new(width, height)) })
        {
            Open();
            game.Click("Resolution/Dropdown");
            game.Find("Resolution/List").GetAllBelow<Button>()[row].Click();
            Press(answer);
            Assert.Equal(size, Display.Size);
        }
    }

    [Fact]
    public void Rows_show_what_others_set()
    {
        Press("options_Sound");
        StaticType.UI.Reaction(Message.OptionChanged, 40f, OptionType.MusicSound);
        var sliders = game.Find("Settings/Sound").GetAllBelow<Slider>();
        // Only the second slider belongs to MusicSound; the other three keep 100.
        Assert.Equal([100, 40, 100, 100], sliders.Select(slider => slider.Value));
        Assert.Equal("40", sliders[1].GetBelow<Label>()!.Text);
    }
}
