/*
 * Puts the computer's hunter into a running match and checks that he gets through doors, loses
 * people in the corn and finds his ways without allocating. The tests stop the bots first and then
 * use Send to give the hunter a fresh mind, so that he alone acts.
 */
using System.Numerics;

namespace Fairground.Noxhall.Tests;

public sealed class BotTests
{
    static readonly Vector3 yard = FarmPlan.MiddleOf(30, 24);

    [Fact]
    public void A_hunter_smashes_any_door_in_his_way_and_goes_on_to_where_he_wanted()
    {
        using var night = new Night();
        night.StopBots();
        // Nobody cries out and calls him away.
        foreach (var survivor in night.Survivors)
        {
            survivor.Transform.Position = FarmPlan.MiddleOf(3, 4);
            survivor.Object.Child("Voice")!.Active = false;
        }
        var mind = Send(night, yard);
        SceneObject place = new("Place") { new InterestPointAI { TypePoint = PriorityTable.Look, Team = 1 } };
        night.Game.Add(place);
        var stuck = new List<Vector3>();
        foreach (var (number, door) in Scenes.All<DoorInitializer>().Index())
        {
            // Even doors are taken along their forward direction and odd ones against it, so both
            // sides get tried. He starts 3 units before the door, and his goal lies 3 units behind
            // it.
            var through = door.Transform.Forward * (number % 2 == 0 ? 3 : -3);
            mind.Transform.Position = door.Transform.Position - through;
            place.Transform.Position = door.Transform.Position + through;
            mind.ExecuteInterest(place.Get<InterestPointAI>()!);
            for (var i = 0; i < 100 && !IsThere(); i++)
                night.Game.Seconds(0.1);
            // Arriving is not enough: he might have walked around, so the leaf must be down too.
            // Failures are gathered, so one run names all the doors concerned.
            if (!IsThere() || door.Doors[0].IsActive)
                stuck.Add(door.Transform.Position);
        }
        Assert.Empty(stuck);
        bool IsThere() => Vector3.Distance(mind.Transform.Position, place.Transform.Position) <= 1.5f;
    }

    [Fact]
    public void Whoever_gets_into_the_corn_is_lost_to_the_hunter()
    {
        using var night = new Night();
        night.StopBots();
        foreach (var friend in night.Survivors)
            friend.Transform.Position = FarmPlan.MiddleOf(58, 40);
        night.Me.Transform.Position = yard + new Vector3(12, 0, 0);
        var mind = Send(night, yard);
        night.Game.Seconds(1.5);
        Assert.True(mind.IsAfterSomebody);
        // Picks the corn whose distance from the hunter is closest to 12, about as far as where he
        // first noticed the player. So the corn hides her, not the distance.
        night.Me.Transform.Position = FarmPlan.Places(FarmPlan.Corn)
            .MinBy(place => MathF.Abs(Vector3.Distance(place, mind.Transform.Position) - 12));
        night.Game.Seconds(8);
        Assert.False(mind.CheckInterestPoint(night.Me));
        Assert.False(mind.IsAfterSomebody);
    }

    [Fact]
    public void Looking_for_a_way_in_every_frame_leaves_no_garbage()
    {
        using var night = new Night();
        var (goals, walkers, way) = (Scenes.All<IInterestPointAI>(), night.Manager.People.ToList(), new Vector3[5]);
        // A first run before measuring, so that what is set up only once does not count as
        // garbage.
        Look();
        Assert.Equal(0, Garbage.Of(Look));
        void Look()
        {
            foreach (var walker in walkers)
            {
                foreach (var goal in goals)
                    BehaviourBase.Navigation!.GetWayNonAlloc(walker.Transform.Position, goal.TransformInterest!.Position, walker, way);
            }
        }
    }

    /// <summary>
    /// Places the hunter and gives him a new mind, which is set as his AI before TellBots. Two
    /// frames then let it start.
    /// </summary>
    static AINoxhall Send(Night night, Vector3 from)
    {
        var hunter = night.Hunter;
        hunter.Transform.Position = from;
        var mind = hunter.Object.Add<AINoxhall>();
        hunter.AI = mind;
        night.Manager.TellBots();
        night.Game.Frames(2);
        return mind;
    }
}
