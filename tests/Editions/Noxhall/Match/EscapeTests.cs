namespace Fairground.Noxhall.Tests;

public sealed class EscapeTests
{
    [Fact]
    public void Whoever_mends_four_generators_and_throws_the_switch_gets_out_through_the_gate()
    {
        using var night = new Night();
        night.StopBots();
        var (hand, me) = (new Hand(night), night.Me);
        var things = Scenes.All<InteractiveSimpleBehaviour>();
        foreach (var generator in things.Where(thing => thing.TypePoint == PriorityTable.Generator).Take(4))
            Assert.True(hand.Do(generator));
        Assert.True(hand.Do(things.First(thing => thing.TypePoint == PriorityTable.Switch)));
        hand.Do(things.First(thing => thing.TypePoint == PriorityTable.Gate));
        Assert.Equal(PlayerState.Escaped, me.Player!.State);
        Assert.Equal(GamePhase.Result, night.Manager.Phase);
        // He was good at the small games, or it would have taken him much longer.
        Assert.InRange(night.Manager.SessionLength, 150, 360);
    }

    [Fact]
    public void Whoever_finds_the_propeller_and_pumps_the_boat_dry_gets_over_the_lake()
    {
        using var night = new Night();
        foreach (var other in night.Manager.People.Where(unit => !unit.IsMine))
            other.IsReleased = false;
        var (hand, me) = (new Hand(night), night.Me);
        var things = Scenes.All<InteractiveSimpleBehaviour>();
        Assert.True(hand.Do(things.Single(thing => thing.TypePoint == PriorityTable.Propeller)));
        Assert.Contains("ping", Hearing.Now);
        var boat = things.Where(thing => thing.TypePoint == PriorityTable.Boat).ToList();
        Assert.True(hand.Do(boat.Single(thing => thing.Name == "Pump")));
        hand.Do(boat.Single(thing => thing.Name == "Rope"));
        Assert.Equal(PlayerState.Escaped, me.Player!.State);
        Assert.Equal(GamePhase.Result, night.Manager.Phase);
    }

    [Fact]
    public void Whoever_is_struck_down_at_the_oars_stays_and_the_boat_waits_for_the_next()
    {
        using var night = new Night();
        night.StopBots();
        var (me, rope) = (night.Me, Scenes.First<CastOff>()!);
        rope.Available = true;
        // So far a bot comes with thirty strokes.
        rope.SetChance(0.89999964f);
        me.Transform.Position = rope.Get<InteractiveSimpleBehaviour>()!.TransformInterest!.Position;
        night.Game.Frames(2);
        Assert.True(me.StartUse(rope.Get<InteractiveSimpleBehaviour>()));
        night.Game.Seconds(1);
        Assert.Equal(Page.EscapeChance, BehaviourBase.UI!.CurrentPage);
        // He can't change his mind.
        me.SetAxis(1, 0);
        Assert.True(rope.IsInProcess);
        me.GetBelow<SimpleHPSystem>()!.ForceDeath();
        night.Game.Seconds(5);
        Assert.Equal((PlayerState.Knocked, Page.GameMode), (me.Player!.State, BehaviourBase.UI.CurrentPage));
        Assert.False(rope.IsInProcess || rope.Completed);
        Assert.Equal("90%", Scenes.All<ItemContextNoxhall>().Single(button => button.Name == "Rope").Caption.Text);
    }

    [Fact]
    public void Nobody_escapes_a_hunter_who_always_knows_where_they_are()
    {
        using var night = new Night(isHunter: true);
        new Hand(night).Hunt(longest: 900);
        Assert.Equal(GamePhase.Result, night.Manager.Phase);
        Assert.True(night.Survivors.Count(static unit => unit.Player!.State == PlayerState.Dead) >= 2);
    }
}
