/*
 * Checks how long a timed event runs, when the next one follows and how weights decide between
 * them. The tables hold two events of an hour each, and a new GameEventManager is initialised
 * after every absence, which is when the current event is looked at again.
 */
namespace Fairground.Runtime.Tests;

public sealed class GameEventTests : Shop
{
    const int Hour = 3600;

    protected override IEnumerable<ReferenceCollection> Tables =>
    [
        Resources(),
        new ReferenceGameEvents
        {
            ["events.speed"] = new() { Settings = new() { [SettingName.Duration] = new(Hour) } },
            ["events.gold"] = new() { Weight = 300, Settings = new() { [SettingName.Duration] = new(Hour) } },
        },
    ];

    static DataGameEvents All => ReferenceType.GameEvents.GetDatas<DataGameEvents>()!;

    /// <summary>
    /// After half an hour the event still runs, after 2 it is over but nothing follows yet, and
    /// after 26 there is a new one. A clock set back ends the event without choosing another.
    /// </summary>
    [Theory]
    [InlineData(0.5, true, false)]
    [InlineData(2, false, false)]
    [InlineData(26, true, true)]
    [InlineData(-5, false, false)]
    [InlineData(-500, false, false)]
    public void An_event_lasts_its_time_and_the_next_one_follows_after_a_pause(double hours, bool isActual, bool isNew)
    {
        Start();
        new GameEventManager().Init();
        var id = All.Current!.ReferenceId;
        Assert.True(new GameEventProcessor(id).Check());
        // The mark tells old from new even when the same event is drawn twice, since a fresh
        // choice comes without it.
        All.Current.SetInformed(true);
        Leave(hours * Hour);
        new GameEventManager().Init();
        Assert.Equal((isActual, !isNew), (All.CurrentIsActual, All.Current.IsInformed));
        Assert.Equal(isActual, new GameEventProcessor(All.Current.ReferenceId).Check());
        Leave(25 * Hour);
        new GameEventManager().Init();
        Assert.True(All.CurrentIsActual);
    }

    [Fact]
    public void Weights_decide_and_one_choice_at_a_time_is_the_current_one()
    {
        Start();
        var manager = new GameEventManager();
        var gold = Enumerable.Range(0, 1000).Count(_ => manager.NewEvent()!.ReferenceId == "events.gold");
        // The range lies evenly round 750, which is what 300 gets against 100.
        Assert.InRange(gold, 690, 810);
        // NewEvent only draws; it doesn't make its choice the current one.
        Assert.Null(All.Current);
        foreach (var choice in All.Items.Cast<DataGameEvent>())
        {
            All.Current = choice;
            Assert.Equal([choice], All.Items.Cast<DataGameEvent>().Where(each => each.IsCurrent));
        }
        Assert.Null(All.GetRandom([.. All.Items.Cast<DataGameEvent>()]));
    }
}
