/*
 * Checks the ways out of the farm, by the gate and by the boat, and that a hunter can close them.
 * Some tests play the whole way with a Hand, which walks and presses keys; others set quests,
 * progress or chance directly and go straight to the moment in question. The boat has two places
 * that share the key E: the pump raises the chance, and the rope casts off with it. The roll then
 * ends in escape or death, unless the rower is struck down first.
 */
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
        // What counts is the state below, as going through the gate ends the match.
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
        // Only the player's unit stays released, so that nobody else pumps, fetches the propeller
        // or strikes him down.
        foreach (var other in night.Manager.People.Where(unit => !unit.IsMine))
            other.IsReleased = false;
        var (hand, me) = (new Hand(night), night.Me);
        var things = Scenes.All<InteractiveSimpleBehaviour>();
        Assert.True(hand.Do(things.Single(thing => thing.TypePoint == PriorityTable.Propeller)));
        Assert.Contains("ping", Hearing.Now);
        var boat = things.Where(thing => thing.TypePoint == PriorityTable.Boat).ToList();
        var pump = boat.Single(thing => thing.Name == "Pump");
        // Pumped to the end first, so that the escape below doesn't hang on the luck of the seed.
        Assert.True(hand.Do(pump));
        // Whoever comes back to it would see a button that does nothing.
        Assert.False(pump.Available);
        hand.Do(boat.Single(thing => thing.Name == "Rope"));
        Assert.Equal(PlayerState.Escaped, me.Player!.State);
        Assert.Equal(GamePhase.Result, night.Manager.Phase);
        // The roll of the dice doesn't lie over what he has earned.
        Assert.Null(Scenes.First<WindowEscapeChance>());
    }

    [Fact]
    public void The_key_that_pumps_never_casts_off_but_at_the_rope_it_does()
    {
        using var night = new Night();
        night.StopBots();
        var (hand, rope) = (new Hand(night), Scenes.First<CastOff>()!);
        var hands = night.Me.GetBelow<InteractiveActor>()!;
        // Inactive quests are asked for too, as the one for the propeller may not be on yet.
        var things = MatchServices.Quests!.GetByTeam(0, onlyActive: false);
        things.Find(thing => thing.QuestID == QuestTable.FindPropeller)!.ForceCompletion(changeAvailable: true);
        var pump = Scenes.First<InteractiveProcessorMGBoat>()!;
        // Sets the progress to 0.42 instead of adding to it; the label at the rope must show it as
        // 42%.
        pump.SetProgress(0.42f, isDelta: false);

        hand.WalkTo(pump.Get<InteractiveSimpleBehaviour>()!);
        night.Game.Press(Key.E);
        night.Game.Seconds(0.5);
        Assert.True(pump.IsBeingUsed(hands));
        night.Game.Press(Key.Escape);
        // While a friend is at it there is nothing to press.
        var friend = night.Survivors.First(unit => !unit.IsMine);
        friend.Transform.Position = pump.Transform.Position;
        // The friend's use goes straight to his actor, without a key, so E stays the player's
        // alone.
        Assert.True(friend.GetBelow<InteractiveActor>()!.StartUse(pump.Get<InteractiveSimpleBehaviour>(), null));
        night.Game.Press(Key.E);
        night.Game.Seconds(0.5);
        Assert.Null(hands.CurrentInteractive);
        friend.GetBelow<InteractiveActor>()!.StopUseCurrentObject();
        // The pumping may have changed it, and the label is compared with exactly 42%.
        pump.SetProgress(0.42f, isDelta: false);

        hand.WalkTo(rope.Get<InteractiveSimpleBehaviour>()!);
        night.Game.Frames(2);
        var words = night.Game.Find("Hud/Rope").GetAllBelow<Label>().Where(label => label.Object.IsActive).Select(label => label.Text);
        Assert.Equal("Cast off, 42%", string.Join(' ', words));
        night.Game.Press(Key.E);
        night.Game.Seconds(1);
        Assert.True(rope.IsBeingUsed(hands));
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
        // Neither in process nor completed, the rope can be taken by the next one, with the chance
        // it had.
        Assert.False(rope.IsInProcess || rope.Completed);
        Assert.Equal("90%", Scenes.All<ItemContextNoxhall>().Single(button => button.Name == "Rope").Caption.Text);
    }

    [Theory]
    [InlineData(false, "The boat is gone")]
    [InlineData(true, null)]
    public void Who_stays_is_told_that_the_boat_is_gone_and_who_went_down_with_it_reads_that_alone(bool isMine, string? news)
    {
        using var night = new Night();
        night.StopBots();
        var rope = Scenes.First<CastOff>()!;
        rope.Available = true;
        var rower = night.Survivors.First(unit => unit.IsMine == isMine);
        rower.Transform.Position = rope.Get<InteractiveSimpleBehaviour>()!.TransformInterest!.Position;
        night.Game.Frames(2);
        Assert.True(rower.StartUse(rope.Get<InteractiveSimpleBehaviour>()));
        night.Game.Seconds(5.5);
        // Checked first, for without a drowned rower there would be no news. The chance is left as
        // the night began, and with it the roll goes against him.
        Assert.Equal(PlayerState.Dead, rower.Player!.State);
        var informer = Scenes.First<PanelInformer>()!;
        // A plate that isn't shown counts as null, so one line covers both cases.
        Assert.Equal(news, informer.Plate.Active ? informer.Label.Text : null);
    }

    [Fact]
    public void Nobody_escapes_a_hunter_who_always_knows_where_they_are()
    {
        // The bots stay at work here, so the survivors really try to get away.
        using var night = new Night(isHunter: true);
        new Hand(night).Hunt(longest: 900);
        // Hunt also gives up after 900 seconds; this tells that the night has ended by itself.
        Assert.Equal(GamePhase.Result, night.Manager.Phase);
        Assert.True(night.Survivors.Count(static unit => unit.Player!.State == PlayerState.Dead) >= 2);
    }
}
