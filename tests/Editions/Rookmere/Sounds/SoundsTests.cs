/*
 * Listens to matches and looks through the sound table. Match starts a game and brings the player
 * into battle; the tests then let a Fighter play or raise events by hand, and ask Hearing what was
 * played. The last test needs no match and reads the records directly.
 */
namespace Fairground.Rookmere.Tests;

public sealed class SoundsTests
{
    [Fact]
    public void A_minute_in_the_streets_tires_nobody()
    {
        using var game = Match();
        // The condition to stop never holds, so the fight is given its full 60 seconds.
        var heard = Hearing.Of("Rookmere", game, () => new Fighter(game).PlayUntil(static () => false, seconds: 60));
        // Several may shoot in one moment.
        Assert.Empty(heard.Faults(highestPeak: -0.5f));
    }

    [Fact]
    public void Who_falls_or_comes_off_badly_hears_it()
    {
        using var game = Match();
        UnitComponent.OnDamage.Raise(GameComponent.CurrentUnit!, null, 1000, null);
        game.Seconds(1);
        Assert.Equal((Page.Respawn, 1), (BehaviourBase.UI!.CurrentPage, Hearing.Now.Count(static sound => sound == "defeat")));
        game.Seconds(3);
        // OnGameWin ends the match, yet he fell only seconds ago, so "defeat" is what must be
        // heard, and just once.
        GameComponent.OnGameWin.Raise();
        game.Seconds(1);
        Assert.Equal((Page.Result, 1), (BehaviourBase.UI.CurrentPage, Hearing.Now.Count(static sound => sound == "defeat")));
    }

    /// <summary>One number for two sounds once had an engine idle in place of the menu's tune.</summary>
    [Fact]
    public void No_two_sounds_share_a_number()
    {
        using var game = new TestGame();
        game.Play(new Rookmere());
        game.Frames(2);
        // Records with a number from the common library are left out, so only the edition's own
        // are compared with each other.
        var shared = SoundLibrary.Common().Get<Sounds>()!.Records.Select(record => record.ID).ToHashSet();
        var own = Scenes.First<Sounds>()!.Records.Where(record => !shared.Contains(record.ID)).GroupBy(record => record.ID);
        Assert.DoesNotContain(own, sounds => sounds.Count() > 1);
    }

    static TestGame Match()
    {
        var game = new TestGame(1280, 720);
        Preferences.Set("TutorialStep", 6);
        game.Play(new Rookmere());
        game.Seconds(2);
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(3);
        return game;
    }
}
