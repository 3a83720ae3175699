/*
 * Follows bonuses that begin, last for a time and end, through the calls that the applier makes to
 * its actor. The test class is that actor and writes each call into a list, whose order the tests
 * compare. The coroutine service is in the scene before any bonus starts, and the tests let the
 * game's time run to reach the end of a bonus.
 */
namespace Fairground.World.Tests;

public sealed class TimeBonusTests : IDisposable, IBonusActor
{
    readonly TestGame game = new();
    readonly List<string> told = [];
    readonly BonusApplier applier = new();
    Action? atEnd;

    public TimeBonusTests()
    {
        game.Add(new SceneObject("services") { new Coroutines() });
        applier.BonusActor = this;
    }

    void IBonusActor.BeginBonus(string type, params object?[] parameters) => told.Add($"begin {type} {parameters.FirstOrDefault()}");

    void IBonusActor.EndBonus(string type, params object?[] parameters)
    {
        told.Add($"end {type} {parameters.FirstOrDefault()}");
        // The action is taken out before it is called, so it runs once, even if it leads to
        // another end.
        var then = atEnd;
        atEnd = null;
        then?.Invoke();
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_number_changes_for_a_while_and_is_then_what_it_was()
    {
        // Lasts 3 seconds with 16 and goes back to 10. The value for afterwards is told at once,
        // before the bonus begins, so the list starts with an end.
        applier.StartBonus("speed", 3f, 16f, 10f);
        Assert.Equal(["end speed 10"], told);
        game.Seconds(1);
        Assert.True(applier.IsActive);
        Assert.Equal(2, applier.GetBonus("speed")!.Timer, 0.1f);
        game.Seconds(2.2);
        Assert.Equal(["end speed 10", "begin speed 16", "end speed 10"], told);
        Assert.False(applier.IsActive);
    }

    [Fact]
    public void Who_gets_the_same_again_has_it_for_its_whole_time_once_more()
    {
        applier.StartBonus("shield", 2f);
        game.Seconds(1.5);
        // Comes at 1.5 seconds, ends the running one and starts anew. At 3 seconds it is still on,
        // though the first would have been over at 2.
        applier.StartBonus("shield", 2f);
        game.Seconds(1.5);
        Assert.Equal(["begin shield ", "end shield ", "begin shield "], told);
        applier.Stop();
        game.Seconds(1);
        Assert.Equal("end shield ", told[^1]);
        // The stopped bonus had half a second left; that time passes without a second end.
        Assert.Equal(4, told.Count);
    }

    [Fact]
    public void A_table_of_numbers_says_itself_how_long_it_works()
    {
        var settings = new Settings { [SettingName.Spending] = new(2) };
        // Still on at 3.8 seconds and over by 4.2, so the 2 given here is not the whole duration.
        // The actor is told the type "fear", not the key under which the bonus is kept.
        applier.StartBonus("settings.fear", settings, "fear", 2f);
        game.Seconds(3.8);
        Assert.True(applier.IsActive);
        game.Seconds(0.4);
        Assert.Equal([$"begin fear {settings}", $"end fear {settings}"], told);
    }

    [Fact]
    public void All_stop_also_when_the_end_of_one_begins_another()
    {
        applier.StartBonus("shield", 2f);
        game.Seconds(0.5);
        atEnd = () => applier.StartBonus("x2", 2f);
        // Ending the shield starts "x2" in the middle of the stopping. That one would last 2
        // seconds, so it has to be stopped as well for nothing to be active half a second later.
        applier.Stop();
        game.Seconds(0.5);
        Assert.False(applier.IsActive);
    }
}
