using System.Numerics;

namespace Fairground.Noxhall.Tests;

public sealed class BotTests
{
    static readonly Vector3 yard = FarmPlan.MiddleOf(30, 24);

    [Fact]
    public void A_hunter_smashes_the_door_in_his_way_and_goes_on_to_where_he_wanted()
    {
        using var night = new Night();
        night.StopBots();
        foreach (var survivor in night.Survivors)
            survivor.Transform.Position = FarmPlan.MiddleOf(3, 4);
        var doorway = FarmPlan.MiddleOf(49, 28);
        var mind = Send(night, doorway + new Vector3(0, 0, 5));
        SceneObject place = new("Place", doorway - new Vector3(0, 0, 4)) { new InterestPointAI { TypePoint = PriorityTable.Look, Team = 1 } };
        night.Game.Add(place);
        mind.ExecuteInterest(place.Get<InterestPointAI>()!);
        var door = Scenes.All<DoorInitializer>().Single(door => Vector3.Distance(door.Transform.Position, doorway) < 0.1f);
        for (var i = 0; i < 140 && Vector3.Distance(mind.Transform.Position, place.Transform.Position) > 1.5f; i++)
            night.Game.Seconds(0.1);
        Assert.False(door.Doors[0].IsActive);
        Assert.True(Vector3.Distance(mind.Transform.Position, place.Transform.Position) <= 1.5f);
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
        night.Me.Transform.Position = FarmPlan.Places(FarmPlan.Corn).MinBy(place => MathF.Abs(Vector3.Distance(place, mind.Transform.Position) - 12));
        night.Game.Seconds(8);
        Assert.False(mind.CheckInterestPoint(night.Me));
        Assert.False(mind.IsAfterSomebody);
    }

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
