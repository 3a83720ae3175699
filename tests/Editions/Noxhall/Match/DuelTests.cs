/*
 * Checks blows between the hunter and a survivor, and what follows from them, in a whole match.
 * Each test builds a Night, takes the bots' minds away and then places the units by hand; game
 * time passes as the test asks for frames or seconds. The bot hunter strikes whoever is in his
 * reach without any key, so where the units are put decides whether a blow falls.
 */
using System.Numerics;

namespace Fairground.Noxhall.Tests;

public sealed class DuelTests
{
    [Fact]
    public void Two_blows_bring_the_player_down_and_he_rises_only_when_the_hunter_is_gone()
    {
        using var night = new Night();
        night.StopBots();
        var states = new List<(PlayerState State, float At)>();
        var start = Time.Now;
        // Subscribed before the hunter is moved, so that the first change is recorded too.
        night.Me.Player!.OnUpdateState += state => states.Add((state, (float)(Time.Now - start)));
        night.Hunter.Transform.Position = night.Me.Transform.Position + new Vector3(0, 0, 1.2f);
        night.Game.Seconds(12);
        // The second blow has to wait until he has wiped his tool, which takes him longer in a beginner's first match.
        Assert.Equal([PlayerState.Injured, PlayerState.Knocked], states.Select(change => change.State));
        Assert.InRange(states[0].At, 0.4f, 0.6f);
        Assert.InRange(states[1].At, 5.7f, 6.3f);
        // The key stays down to the end of the test. It must not move him while he lies there, and
        // it is what carries him off once he is up.
        night.Game.Hold(Key.D);
        var place = night.Me.Transform.Position;
        night.Game.Seconds(20);
        Assert.Equal(place, night.Me.Transform.Position);

        night.Hunter.Transform.Position = new(40, 0, 40);
        night.Game.Seconds(19);
        Assert.Equal(PlayerState.Injured, night.Me.Player.State);
        Assert.Equal(50, night.Me.GetBelow<SimpleHPSystem>()!.CurrentHP);
        Assert.NotEqual(place, night.Me.Transform.Position);
    }

    [Fact]
    public void A_blow_reaches_nobody_behind_a_wall()
    {
        using var night = new Night();
        night.StopBots();
        var (wall, halfWay) = (FarmPlan.MiddleOf(43, 18), new Vector3(0.75f, 0, 0));
        // A change of the farm's plan shows here, and not as a blow that comes or fails for
        // another reason.
        Assert.Equal(FarmPlan.Wall, FarmPlan.At(wall));
        night.Me.Transform.Position = wall + halfWay;
        night.Hunter.Transform.Position = wall - halfWay;
        night.Game.Seconds(2);
        Assert.Equal(PlayerState.Normal, night.Me.CurrentState);
        // Again 1.5 from the player, at 2.25 instead of -0.75 against his 0.75, but now on his
        // side. The wall alone makes the difference.
        night.Hunter.Transform.Position = wall + 3 * halfWay;
        night.Game.Seconds(2);
        Assert.Equal(PlayerState.Injured, night.Me.CurrentState);
    }

    [Fact]
    public void Nobody_is_put_into_the_sack_through_a_wall()
    {
        using var night = new Night(isHunter: true);
        night.StopBots();
        var (victim, wall, halfWay) = (night.Survivors[0], FarmPlan.MiddleOf(43, 18), new Vector3(0.75f, 0, 0));
        victim.Transform.Position = wall + halfWay;
        victim.GetBelow<SimpleHPSystem>()!.ForceDeath();
        var bag = victim.Object.Child("Bag")!.Get<InteractiveSimpleBehaviour>()!;
        // From -0.75 the victim is 1.5 away behind the wall, from 1.5 he is 0.75 away in the open.
        // The third place shows that the reach is lost again.
        foreach (var (place, isInReach) in new[] { (wall - halfWay, false), (wall + 2 * halfWay, true), (wall - halfWay, false) })
        {
            night.Me.Transform.Position = place;
            night.Game.Seconds(0.5);
            var hint = Scenes.All<ItemHintInfo>().Exists(static hint => hint.Object.IsActive);
            Assert.Equal((isInReach, isInReach), (bag.Visible, hint));
            night.Game.Press(Key.E);
            night.Game.Seconds(0.2);
            Assert.Equal(isInReach, bag.IsBeingUsed(null));
            night.Me.GetBelow<InteractiveActor>()!.StopUseCurrentObject();
        }
    }

    [Fact]
    public void Nobody_is_struck_after_the_match()
    {
        using var night = new Night();
        night.StopBots();
        StaticType.UI.Reaction(Message.EndGame, [null]);
        night.Game.Frames(2);
        // Put there only now, for before the end he would have struck. Three seconds are plenty,
        // as a first blow falls after about half a second.
        night.Hunter.Transform.Position = night.Me.Transform.Position + new Vector3(0, 0, 1.2f);
        night.Game.Seconds(3);
        Assert.Equal((GamePhase.Result, PlayerState.Normal), (night.Manager.Phase, night.Me.CurrentState));
    }

    [Fact]
    public void Each_blow_is_felt_and_getting_up_is_none()
    {
        using var night = new Night();
        night.StopBots();
        var (life, hearts) = (night.Me.GetBelow<SimpleHPSystem>()!, night.Me.Object.Child("Hearts")!);
        // In between he has healed himself.
        foreach (var left in new[] { 0.2f, 0.3f })
        {
            // Raises the callback alone, with the part of life that is left. The step from 0.2 up
            // to 0.3 must still count as a blow.
            life.OnChangeHPPercentCallback!(left);
            Assert.True(hearts.Active);
            night.Game.Seconds(3);
            Assert.False(hearts.Active);
        }
        life.ForceDeath();
        night.Game.Frames(2);
        Assert.Contains("blow", Hearing.Now);
        // Lets the sound of the blow die away, so that one heard after he gets up would be new.
        night.Game.Seconds(3);
        life.Respawn(auto: true);
        night.Game.Frames(2);
        Assert.Equal((PlayerState.Injured, true), (night.Me.CurrentState, hearts.Active));
        Assert.DoesNotContain("blow", Hearing.Now);
    }
}
