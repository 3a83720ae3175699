/*
 * Plays six levels with the keys while Hearing listens, then expects no faults in what was heard.
 * The tune must also have run on through all the levels: its position can pass 60 seconds only if
 * it was not begun anew on the way.
 */
namespace Fairground.Quiblo.Tests;

public sealed class SoundsTests
{
    [Fact]
    public void A_minute_of_play_tires_nobody()
    {
        using var game = new TestGame();
        game.Play(new Quiblo());
        var heard = Hearing.Of("Quiblo", game, () => PlaySixLevels(game));
        Assert.Empty(heard.Faults());
        var tune = Scenes.All<SoundSource>().Single(source => source is { IsPlaying: true, Clip: Tune }).TimePosition;
        Assert.True(tune > 60, $"the tune began anew and has come to {tune:0} s only");
    }

    static void PlaySixLevels(TestGame game)
    {
        game.Seconds(2);
        // Without ads.
        Records.Cheat.Data!.Set(true);
        // Current must match the Skip(6) below, or the slides would belong to other levels;
        // indices 6 to 11 are played.
        Records.Levels.Data!.Current = 6;
        Scenes.First<GameControllerQuiblo>()!.StartGame();
        foreach (var way in Solutions.All.Skip(6).Take(6))
        {
            game.Seconds(1);
            game.Press(Key.Enter);
            game.Seconds(0.8);
            foreach (var slide in way)
                Push(game, slide);
            game.Seconds(2.5);
            game.Press(Key.Enter);
        }
    }

    static void Push(TestGame game, Slide slide)
    {
        game.Press(slide switch { Slide.Up => Key.Up, Slide.Down => Key.Down, Slide.Left => Key.Left, _ => Key.Right });
        // The next key waits until the ball rests and another 0.55 seconds have gone by.
        while (Scenes.First<UnitQuiblo>()!.IsSliding)
            game.Frames(1);
        game.Seconds(0.55);
    }
}
