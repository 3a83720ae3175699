/*
 * Ends a game or puts it to rest and checks what reaches the player's files. Pause handlers and
 * scene objects set preferences at the last moment; PlayerFiles.AreSafe or a killed restart then
 * tells whether they were written.
 */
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
        // This is set while the window is being destroyed, after the pause, so the files have to
        // be written later than that.
        game.Add(new SceneObject("window") { new Diary { When = "destroy", Then = _ => Preferences.Set("last words", 1) } });
        // Empties the diary, so that the comparison covers just what End brings about.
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
        game.Frames(1);
        Game.PauseChanged.Add(_ => Preferences.Set("last words", 1));
        game.Pause(true);
        Assert.False(PlayerFiles.AreSafe);
        Game.Rest(elapsedSeconds: 0.05);
        Assert.True(PlayerFiles.AreSafe);
    }

    [Fact]
    public void Who_follows_the_window_does_so_also_at_rest_without_time_and_what_comes_of_it_is_saved()
    {
        using var game = new TestGame();
        var width = 0f;
        game.Add(new SceneObject("camera")
        {
            new Diary { When = "late", Then = _ => width = Easing.Towards(width, Display.Size.X, haste: 1) },
        });
        // Nothing else stores the width, so the 700 read at the end needs this handler to run
        // again after the resize.
        Game.PauseChanged.Add(_ => Preferences.Set("width", width));
        game.Frames(1);
        game.Pause(true);
        var (now, frames) = ((Time.Now, Time.UnscaledNow, Time.Utc), Time.Frame);
        game.Resize(700, 500);
        for (var i = 0; i < 3; i++)
            Game.Rest(elapsedSeconds: 0.05);
        // The resize and three rests make one frame, and no clock moves; the width still gets all
        // the way to 700.
        Assert.Equal((now, frames + 1), ((Time.Now, Time.UnscaledNow, Time.Utc), Time.Frame));
        Assert.True(PlayerFiles.AreSafe);
        game.Restart(kill: true);
        Assert.Equal(700, Preferences.Get("width", 0f));
    }
}
