/*
 * Drives three levels with the careful driver while Hearing gathers the sounds, then expects no
 * faults and a tune that ran on through all of them.
 */
namespace Fairground.Rovanta.Tests;

public sealed class SoundsTests
{
    [Fact]
    public void A_minute_of_play_tires_nobody()
    {
        using var game = new TestGame();
        game.Play(new Rovanta());
        var heard = Hearing.Of("Rovanta", game, () =>
        {
            game.Seconds(2);
            for (var level = 0; level < 3; level++)
            {
                game.Hold(Key.Space);
                game.Release(Key.Space);
                new Driver(game).DriveUntil(() => BehaviourBase.UI!.CurrentPage == Page.Result, seconds: 60);
                game.Seconds(2);
                game.Press(Key.Enter);
                game.Seconds(1);
            }
        });
        Assert.Empty(heard.Faults());
        // Single demands exactly one playing source of the tune. A position beyond 50 s shows that
        // no level began it anew.
        var tune = Scenes.All<SoundSource>().Single(source => source is { IsPlaying: true, Clip: Tune }).TimePosition;
        Assert.True(tune > 50, $"the tune began anew and has come to {tune:0} s only");
    }
}
