/*
 * Follows one player through a first win, a level skipped for an ad, the settings, a purchase and
 * a restart. The steps build on each other, so their order matters: what is set before Restart is
 * what is looked for after it. Click waits a second after each tap to let pages change.
 */
namespace Fairground.Quiblo.Tests;

public sealed class StoryTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_player_finds_everything_again_and_nothing_is_complained_of()
    {
        Start();
        Click("Main/main_play");
        // One slide to the right solves the first level.
        game.Press(Key.Right);
        game.Seconds(2);
        Click("Result/result_next");
        Assert.Equal(1, Progress.Current);

        Click("Main/main_levels");
        Click("Levels/12");
        Click("Main/main_play");
        game.Seconds(16);
        Click("GameMode/play_skip");
        game.Seconds(10);
        Click("Advertisement/Go on");
        game.Seconds(2);
        Click("Result/result_next");
        // The item named 12 has index 11, so skipping it leads to index 12, which the main page
        // shows as 13.
        Assert.Equal(12, Progress.Current);

        Click("Main/settings");
        Click("Settings/settings_sound");
        Click("Settings/settings_language");
        Click("Language/Russian");
        Click("Settings/Close");
        Assert.Equal("Уровень 13", Level);

        Click("Main/main_no_ads");
        Click("NoAds/Buy");
        Click("Store/Buy");
        game.Seconds(3);
        Assert.False(game.Find("Main").Descendant("main_no_ads")!.IsActive);

        Click("Main/main_play");
        // A move is made and the level left unfinished, so the restart comes in the middle of
        // play.
        game.Press(Key.Left);
        game.Seconds(2);
        game.Restart();
        Start();
        Assert.Equal(("Уровень 13", 12), (Level, Progress.Current));
        Assert.Single(Scenes.First<FieldQuiblo>()!.Cells, cell => cell.Marked);
        // The sound was switched off in the settings, so the mixer must still be turned far down
        // after the restart.
        Assert.InRange(Resources.Load<SoundMixer>("Sounds/Mixer")!.Get("SFX Volume")!.Value, -200, -100);
        Assert.False(game.Find("Main").Descendant("main_no_ads")!.IsActive);
        Assert.DoesNotContain(game.Lines, line => line.Level >= LogLevel.Warning);
    }

    static DataLevels Progress => Records.Levels.Data!;

    static string Level => Scenes.First<WindowMain>()!.TextLevel!.Text;

    void Start()
    {
        game.Play(new Quiblo());
        game.Seconds(3);
    }

    void Click(string path)
    {
        game.Click(path);
        game.Seconds(1);
    }
}
