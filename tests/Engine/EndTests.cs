using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class EndTests
{
    [Fact]
    public void A_game_that_ends_can_save_first_and_lasting_things_leave_last()
    {
        using var game = new TestGame();
        Game.FocusChanged.Add(focused => Diary.Write($"focus:{focused}"));
        Game.PauseChanged.Add(paused => Diary.Write($"pause:{paused}"));
        game.Add(new SceneObject("service") { new Diary() }).SurviveSceneChanges();
        game.Add(new SceneObject("window") { new Diary { When = "destroy", Then = _ => Preferences.Set("last words", 1) } });
        Diary.Read();
        Game.End();
        Assert.Equal("focus:False pause:True window:disable window:destroy service:disable service:destroy", Diary.Read());
        game.Restart(kill: true);
        Assert.Equal(1, Preferences.Get("last words", 0));
    }

    [Fact]
    public void What_was_played_last_is_saved_when_the_screen_goes_away()
    {
        using var game = new TestGame();
        using var signals = new EndSignals();
        Game.PauseChanged.Add(_ => Preferences.Set("last words", 1));
        ScreenLoss.Ending!();
        Assert.True(PlayerFiles.AreSafe);
    }

    [Fact]
    public void What_is_saved_when_the_game_is_put_to_rest_needs_no_further_frame()
    {
        using var game = new TestGame();
        Game.PauseChanged.Add(_ => Preferences.Set("last words", 1));
        game.Pause(true);
        Assert.False(PlayerFiles.AreSafe);
        Game.Rest(elapsedSeconds: 0.05);
        Assert.True(PlayerFiles.AreSafe);
    }
}
