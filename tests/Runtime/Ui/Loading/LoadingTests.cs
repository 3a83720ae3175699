/*
 * Checks the loading windows: progress, the page they lead to, and the time a tip is shown. Show
 * puts a window under the hub with its parts, messages to StaticType.UI drive it, and Heard tells
 * where it leads.
 */
namespace Fairground.Runtime.Tests;

public sealed class LoadingTests : HubTest
{
    [Fact]
    public void Shows_how_far_it_has_come_and_leads_into_the_game()
    {
        var (bar, percent) = (new Slider(), new Label());
        Show(new WindowLoadingScreen { LoadingProgressSlider = bar, PercentText = percent, StartPage = Page.Levels },
            new SceneObject { bar }, new SceneObject { percent });
        StaticType.UI.Reaction(Message.LoadingProgress, 0.456f);
        // The percentage is cut off, not rounded: 0.456 gives 45.
        Assert.Equal((0.456f, "45"), (bar.Value, percent.Text));
        _ = Heard;
        StaticType.UI.Reaction(Message.ProfileLoaded);
        Assert.Equal("ProfileLoaded, RequestPage Levels True, SetPage Levels True", Heard);
    }

    [Theory]
    [InlineData(true, 5, "ToBattle")]
    [InlineData(true, 6, "RequestPage Base True")]
    [InlineData(false, 0, "RequestPage Base True")]
    public void New_players_begin_with_the_tutorial_where_there_is_one(bool hasTutorial, int step, string next)
    {
        Preferences.Set("TutorialStep", step);
        Show(new WindowLoadingScreen { HasTutorialBattle = hasTutorial });
        StaticType.UI.Reaction(Message.ProfileLoaded);
        Assert.Contains(next, Heard);
    }

    [Fact]
    public void Each_tip_stays_as_long_as_it_takes_to_read_it()
    {
        var tip = new Label();
        var window = new WindowPreLoadingScreen { Pages = { Page.Loading }, HelperMessage = tip, HelperMessageKeys = { "12345", "54321" } };
        Show(window, new SceneObject { tip });
        Request(Page.Loading);
        Game.Seconds(1);
        // The window is left after one second and opened again. A wait carried over from the first
        // showing would put the changes off the beat of three seconds.
        Request(Page.Base);
        Request(Page.Loading);
        var shown = tip.Text;
        var changes = new List<int>();
        for (var second = 1; second < 40; second++)
        {
            Game.Seconds(1);
            if (tip.Text != shown)
                changes.Add(second % 3);
            shown = tip.Text;
        }
        Assert.Equal([0], changes.Distinct());
    }
}
