/*
 * Plays the saved page as a player would and checks that name and gold outlast a restart, a kill
 * and damaged files. Open begins the game, adds the page and runs frames until the loading part is
 * gone, so a test meets a page that is filled. Restart goes the same way again, and PlayerName and
 * Gold look the page up at each call, so they read the page of the present run. The two walks
 * check the layout, one of them while loading still goes on.
 */
namespace Fairground.Runtime.Tests;

public sealed class SavedPageTests : IDisposable
{
    readonly SavedGame game = new();

    public SavedPageTests() => Open();

    public void Dispose() => game.Dispose();

    string PlayerName => game.Test.Find("Saved").GetBelow<TextField>()!.Text;

    double Gold => game.Test.Find("Saved").GetBelow<CountingLabel>()!.Value;

    /// <summary>Opens the page and watches the bar until the profile is there.</summary>
    void Open()
    {
        game.Begin();
        game.Test.Add(SavedPage.Page());
        var progress = new List<float>();
        while (game.Test.Find("Saved").Descendant("Loading")!.Active)
        {
            game.Test.Frames(1);
            // The frame just run may have ended the loading, so the gauge is looked for even when
            // inactive.
            progress.Add(game.Test.Find("Saved").GetBelow<BarGauge>(alsoInactive: true)!.Value);
        }
        // Equal to its own sorted copy means that the bar never went back.
        Assert.Equal(progress.Order(), progress);
        Assert.InRange(progress.Distinct().Count(), 10, 12);
        game.Test.Seconds(0.5);
    }

    void Restart(bool kill)
    {
        game.Test.Restart(kill);
        Open();
    }

    [Fact]
    public void Name_and_gold_survive_a_restart_a_kill_and_a_damaged_file()
    {
        Assert.StartsWith("Player_", PlayerName);
        game.Test.Click("Saved/nobody yet");
        game.Test.Type("Zoë 😀");
        game.Test.Click("Saved/Find gold");
        Restart(kill: false);
        // One find is worth 25, so 125 here becomes 150 after the next.
        Assert.Equal(("Zoë 😀", 125), (PlayerName, Gold));

        game.Test.Click("Saved/Find gold");
        // The kill that follows must find the second 25 already stored, so time passes first.
        game.Test.Seconds(11);
        Restart(kill: true);
        Assert.Equal(("Zoë 😀", 150), (PlayerName, Gold));

        game.Test.Expect("resources.json is damaged");
        game.Test.Expect("strings.json is damaged");
        // One file breaks off inside a string and the other holds only zero characters. Neither is
        // JSON, yet 150 must come back.
        PlayerFiles.Write("resources.json", "{\"items\": [{\"id\": \"0\", \"refId\": \"resour");
        PlayerFiles.Write("strings.json", "\0\0\0\0");
        game.Test.Frames(1);
        Restart(kill: true);
        Assert.Equal(("Zoë 😀", 150), (PlayerName, Gold));
    }

    [Fact]
    public void Fits_into_every_window() => PageWalk.Check("Saved", test =>
    {
        new SavedGame(test).Begin();
        test.Add(SavedPage.Page());
    });

    [Fact]
    public void Fits_while_it_loads() => PageWalk.Check("Saved, loading", test =>
    {
        // No saved game is begun here. The progress of 0.6 is reported by hand, so the page stays
        // at its loading state.
        test.Add(new SceneObject("hub") { new UIMain { PathToLoading = "" } });
        test.Add(SavedPage.Page());
        StaticType.UI.Reaction(Message.LoadingProgress, 0.6f);
    });
}
