/*
 * Plays whole runs and checks what becomes of vehicle, passenger, road, camera and money. Start
 * lays the road of a given level and sets off. The tests then hold the space key themselves or
 * leave it to Driver, and WaitFor runs single frames until something happens. Road and vehicle are
 * mostly looked up afresh, because a change of level replaces the road during a test.
 */
using System.Numerics;

namespace Fairground.Rovanta.Tests;

public sealed class RunTests : IDisposable
{
    readonly TestGame game = new(1280, 720);

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(0)]
    [InlineData(11)]
    public void A_careful_driver_brings_his_passenger_to_the_gate(int level)
    {
        Start(level);
        game.Hold(Key.Space);
        Assert.Equal(Page.GameMode, Page);
        // Driver takes the key to be up when it begins, so it is let go first.
        game.Release(Key.Space);
        new Driver(game).DriveUntil(() => Page != Page.GameMode, seconds: 120);
        Assert.Equal(Page.Result, Page);
        Assert.False(Scenes.First<LevelRovanta>()!.Passenger!.IsActive);
        Assert.InRange(Records.Metres.Data!.Value, 150, 1200);
        game.Seconds(3);
        // He has got out, and waves to whoever looks.
        var passenger = Scenes.First<LevelRovanta>()!.Passenger!;
        Assert.True(passenger.IsActive);
        // He stands beside the vehicle, neither inside it nor far off.
        Assert.InRange(Vector3.Distance(passenger.Transform.Position, Driver.Mine.Transform.Position), 2.5f, 4);
    }

    [Fact]
    public void Braking_is_what_wins()
    {
        var arrived = 0;
        for (var run = 0; run < 5; run++)
        {
            Start(level: 2);
            game.Hold(Key.Space);
            // Runs for 3600 frames at most, which is a minute. A run still under way then counts
            // as not arrived.
            for (var i = 0; i < 60 * 60 && Page == Page.GameMode; i++)
                game.Frames(1);
            game.Release(Key.Space);
            arrived += Page == Page.Result ? 1 : 0;

            Start(level: 2);
            new Driver(game).DriveUntil(() => Page != Page.GameMode, seconds: 120);
            Assert.Equal(Page.Result, Page);
        }
        // One lucky run in five is allowed without braking, whereas the careful driver must arrive
        // in all of his.
        Assert.InRange(arrived, 0, 1);
    }

    [Fact]
    public void A_road_that_lies_behind_takes_no_room()
    {
        const string path = "Templates/Stages/stages.00";
        Start(level: 0);
        var road = Resources.Load<LevelRovanta>(path);
        // Loading twice gives the same object as long as it is kept. Only therefore does a
        // different object, after the next road was laid, show that the first was let go.
        Assert.Same(road, Resources.Load<LevelRovanta>(path));
        Records.Levels.Data!.Current = 5;
        StaticType.UI.Reaction(Message.ToHangar, BattleResult.Victory);
        game.Seconds(1);
        Assert.NotSame(road, Resources.Load<LevelRovanta>(path));
    }

    [Fact]
    public void The_next_road_is_seen_from_its_own_stop_at_once()
    {
        Start(level: 0);
        // Moves the vehicle far along the old road. If it were not set back together with the
        // change of road, it would be found some 240 away from the new stop.
        Driver.Mine.Transform.Position += new Vector3(0, 0, 240);
        var last = Scenes.First<LevelRovanta>();
        Records.Levels.Data!.Current = 5;
        StaticType.UI.Reaction(Message.ToHangar, BattleResult.Victory);
        WaitFor(() => Scenes.First<LevelRovanta>() is { } next && next != last, seconds: 1);
        // Measured in the very frame in which the new road is first seen, with no time for the
        // vehicle to be brought there later.
        var stop = Scenes.First<LevelRovanta>()!.PlayerSpawn!.Way!.Waypoints[0];
        Assert.InRange(Vector3.Distance(stop.Position, Driver.Mine.Transform.Position), 0, 1);
    }

    [Fact]
    public void The_next_road_is_built_while_the_player_reads_what_the_last_one_has_brought()
    {
        // The first one makes much that all need.
        CostAfter(0);
        // Memory allocated in the five frames after leaving stands for the work done in them.
        // Whoever stayed 3 s on the result may need a quarter at most of what it takes when he
        // leaves at once, so the bulk must have been built during the wait.
        Assert.InRange(CostAfter(3), 0, CostAfter(0) / 4);

        // How many bytes it takes then.
        long CostAfter(double seconds)
        {
            game.Restart();
            Start(level: 8);
            // Raises the arrival by hand, which spares the test the drive.
            Driver.Mine.OnEndMove.Raise(Driver.Mine, true);
            game.Seconds(seconds);
            StaticType.UI.Reaction(Message.RequestPage, Page.Base);
            StaticType.UI.Reaction(Message.ToHangar, BattleResult.Victory);
            // Counts the allocations of this thread alone, so building done on another thread
            // would not show up here.
            var before = GC.GetAllocatedBytesForCurrentThread();
            game.Frames(5);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    [Fact]
    public void A_late_frame_leaves_the_vehicle_where_it_was_in_the_picture()
    {
        Start(level: 4);
        game.Hold(Key.Space);
        game.Seconds(6);
        var place = Seen();
        // One frame of 0.1 s lasts as long as six usual ones. If the camera followed later than
        // the vehicle moves, the vehicle would jump by more than the 2 pixels allowed.
        game.Frame(0.1);
        Assert.InRange(Vector2.Distance(place, Seen()), 0, 2);

        static Vector2 Seen() => BehaviourBase.MainCamera!.Camera.ToScreen(Driver.Mine.Transform.Position).AsVector2();
    }

    [Fact]
    public void A_bag_that_is_caught_brings_ten_once()
    {
        Start(level: 4);
        game.Seconds(2);
        var money = CommonRecords.Money.Data!.Value;
        var van = Resources.Load<SceneObject>("Prefabs/Money")!.Copy();
        // At 7 to the side the bag is out of reach, at 4 it is caught.
        van.Transform.Position = Driver.Mine.Transform.Position + new Vector3(7, 0, 0);
        game.Seconds(0.5);
        Assert.Equal(money, CommonRecords.Money.Data.Value);
        van.Transform.Position = Driver.Mine.Transform.Position + new Vector3(4, 0, 0);
        game.Seconds(0.5);
        Assert.Equal((money + 10, false), (CommonRecords.Money.Data.Value, van.Active));
        // The ten went straight to the money. Had they been added to the road's bonus too, the
        // arrival would pay them a second time.
        Assert.Equal(0, Scenes.First<LevelRovanta>()!.RewardBonus.Amount);
    }

    [Fact]
    public void Who_crashes_can_go_on_from_there_or_begin_anew()
    {
        Start(level: 11);
        game.Hold(Key.Space);
        WaitFor(() => Driver.Mine.IsLosing, seconds: 60);
        // Remembered at the moment of the crash, to be compared when the run goes on.
        var (part, metres) = (Driver.Mine.DistancePercent, Records.Metres.Data!.Value);
        var plate = Scenes.First<PanelMainRovanta>()!.BackPoints!;
        var width = plate.Size.X;
        // Time runs slowly while the crash is seen, and must be back at 1 once the page is open.
        Assert.InRange(Time.Scale, 0.1f, 0.4f);
        game.Release(Key.Space);
        WaitFor(() => Page == Page.Fail, seconds: 5);
        game.Frames(1);
        Assert.Equal(1, Time.Scale);
        // The whole street stands, and leaves the wrecks where they are.
        game.Seconds(2);
        // Single also demands that exactly one other vehicle counts as crashed.
        var (wreck, other) = (Driver.Mine.Transform, Scenes.All<VehicleRovanta>().Single(vehicle => vehicle.IsCrashed).Transform);
        var (place, otherPlace) = (wreck.Position, other.Position);
        game.Seconds(3);
        Assert.InRange(Vector3.Distance(place, wreck.Position), 0, 0.2f);
        // It may still roll a little, but drives nowhere.
        Assert.InRange(Vector3.Distance(otherPlace, other.Position), 0, 2);

        // With true the run goes on where it ended: the same part of the way, at most 10 metres
        // more, the vehicle upright again and the wrecks gone.
        StaticType.UI.Reaction(Message.RequestPage, Page.GameMode, true);
        game.Seconds(0.5);
        Assert.Equal(part, Driver.Mine.DistancePercent, 0.05f);
        Assert.InRange(Records.Metres.Data!.Value, metres, metres + 10);
        Assert.Equal(width, plate.Size.X);
        Assert.True(Scenes.First<LevelRovanta>()!.Passenger.IsAlive());
        Assert.InRange(Driver.Mine.Transform.Up.Y, 0.99f, 1.01f);
        Assert.DoesNotContain(Scenes.All<VehicleRovanta>(), vehicle => vehicle.IsCrashed && vehicle.Object.IsActive);
        new Driver(game).DriveUntil(() => Driver.Mine.DistancePercent > part + 0.05f, seconds: 30);
        Assert.True(Driver.Mine.DistancePercent > part + 0.05f);

        var road = Scenes.First<LevelRovanta>();
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        // The level has not changed, so the same road serves again, with the vehicle back at its
        // beginning and the passenger present.
        StaticType.UI.Reaction(Message.ToHangar, BattleResult.Defeat);
        game.Seconds(0.5);
        Assert.Same(road, Scenes.First<LevelRovanta>());
        Assert.InRange(Driver.Mine.Transform.Position.Length(), 0, 1);
        Assert.True(road!.Passenger is { IsActive: true });
    }

    static Page Page => BehaviourBase.UI!.CurrentPage;

    /// <summary>
    /// The level is set before ToHangar, because that message lays the road for the current level.
    /// No time passes after ToBattle, so the caller sees the run from its first frame.
    /// </summary>
    void Start(int level)
    {
        game.Play(new Rovanta());
        game.Seconds(1);
        Records.Levels.Data!.Current = level;
        StaticType.UI.Reaction(Message.ToHangar, BattleResult.Defeat);
        game.Seconds(0.5);
        StaticType.UI.Reaction(Message.ToBattle);
    }

    /// <summary>
    /// Counts frames at 60 a second, so slow motion does not lengthen the wait. It fails the test
    /// if the condition has not come true by the end.
    /// </summary>
    void WaitFor(Func<bool> isSo, float seconds)
    {
        for (var i = 0; i < seconds * 60 && !isSo(); i++)
            game.Frames(1);
        Assert.True(isSo());
    }
}
