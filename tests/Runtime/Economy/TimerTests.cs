/*
 * Checks what depends on the clock: waits, boosts, time warps, loot boxes and returning
 * advertisements. The constructor starts a fresh game for each test. Wait moves the clock while
 * the game runs, and Leave does so while it is closed, so the two together show that a timer keeps
 * its state in the saved profile. The Box and Boost properties look their data up at each use and
 * so stay valid after Leave.
 */
namespace Fairground.Runtime.Tests;

public sealed class TimerTests : Shop
{
    const int Hour = 3600;

    public TimerTests() => Start();

    protected override IEnumerable<ReferenceCollection> Tables =>
    [
        Resources("hard", "gems", "timer", "box"),
        new ReferenceTimeBonuses
        {
            ["timeBonuses.boost"] = new()
            {
                Price = Costs(10),
                Settings = new() { [SettingName.Duration] = new(600, 1800), [SettingName.Earning] = new(2) },
            },
        },
        new ReferenceTimeWarps
        {
            ["timeWarps.day"] = new()
            {
                Price = Costs(40),
                Reward = new() { ResourceId = "resources.gems", ReferenceType = ReferenceType.Units, Seconds = 10, Category = Category },
            },
        },
        new ReferenceUnits(),
        new ReferenceLootBoxesUniversal
        {
            ["lootBoxes.wood"] = new()
            {
                PriceTime = new() { Requirement = new("resources.box", Hour) },
                Rewards =
                {
                    new ReferenceRewardRandom { ResourceId = "resources.gems", MinAmount = 5, MaxAmount = 5, Category = Category },
                },
            },
        },
    ];

    static DataLootBoxUniversal Box => ReferenceType.LootBoxes.GetData<DataLootBoxUniversal>("lootBoxes.wood")!;

    static DataTimeBonus Boost => ReferenceType.TimeBonuses.GetData<DataTimeBonus>("timeBonuses.boost")!;

    void Wait(double seconds)
    {
        Test.Skip(TimeSpan.FromSeconds(seconds));
        // A frame lets the running game take notice of the new time.
        Test.Frames(1);
    }

    [Fact]
    public void A_timer_runs_out_while_the_game_is_closed_and_a_clock_set_back_begins_it_anew()
    {
        var timer = new RequirementTimeResource("resources.timer", 60) { Label = "in {0}" };
        Assert.True(timer.Check(Payer));
        timer.Update(Payer);
        Wait(30);
        // A little time passes with the frame, so slightly less than 30 seconds are left and the
        // text shows 29. The share below allows for that with its tolerance.
        Assert.Equal((false, "in 00:29"), (timer.Check(Payer), timer.Text(Payer)));
        Assert.Equal(0.5, timer.Count(Payer), 0.001);
        // With the clock far back, the wait begins again at its full 60 seconds instead of lasting
        // a million more.
        Wait(-1e6);
        Assert.Equal((false, 60), (timer.Check(Payer), timer.Left));
        Leave(61);
        Assert.True(timer.Check(Payer));
        // Without a resource there is nothing to wait for: the check passes, and Left is -1.
        var none = new RequirementTimeResource();
        Assert.Equal((true, -1, 0), (none.Check(Payer), none.Left, none.Count(Payer)));
    }

    [Fact]
    public void A_boost_grows_up_to_its_limit_and_lasts_while_the_game_is_closed()
    {
        Assert.Equal(0, Boost.GetBonus(SettingName.Earning));
        Assert.True(Boost.Buy(Payer, ads: false, null));
        Assert.Equal(600, Boost.Left.Current);
        // Each reward adds time without a price. The boost stops at its limit of 1800, and gold
        // stays at 90 after the one purchase.
        for (var i = 0; i < 3; i++)
            Boost.Reward(new ReferenceRewardUniversal(), Payer, 5);
        Assert.Equal((1800, 1800, 90), (Boost.Left.Current, Boost.Left.Max, Gold));
        // 1700 of the 1800 seconds pass, so the boost still works. The 200 that follow end it.
        Leave(1700);
        Assert.Equal(2, Boost.GetBonus(SettingName.Earning));
        Wait(200);
        Assert.Equal(0, Boost.GetBonus(SettingName.Earning));
        Boost.Activate();
        Assert.Equal(600, Boost.Left.Current);
        // 100 of the 600 seconds are left. Setting the clock back during the absence must neither
        // end the boost nor lengthen it by the jump.
        Wait(500);
        Leave(-1e6);
        Assert.InRange(Boost.Left.Current, 90, 110);
        Wait(111);
        Assert.Equal(0, Boost.GetBonus(SettingName.Earning));
        // A copy that knows only when it ends.
        Boost.Deserealize(new() { ["refId"] = Boost.ReferenceId, ["endTS"] = ExtensionsBase.CurrentTime + 300 });
        // The remaining time follows from the end alone, as the data gave no other time.
        Assert.Equal(300, Boost.Left.Current);
    }

    [Fact]
    public void An_effect_shows_a_boost_and_everybody_hears_of_its_end()
    {
        var effect = new Particles { PlaysAtOnce = false, Rate = 1, Loops = true };
        var seen = new SceneObject("boost") { new TimeBonusChecker { TimeBonusId = "timeBonuses.boost", Effect = effect }, effect };
        Test.Add(seen);
        Test.Frames(1);
        Assert.False(effect.IsPlaying);
        Boost.Activate();
        Assert.True(effect.IsPlaying);
        // After being switched off and on, the checker still has to hear of the boost's end, or
        // the effect would go on playing.
        seen.Active = false;
        seen.Active = true;
        var changes = 0;
        Boost.OnChangedItem.Add(() => changes++);
        Wait(600);
        // The end is announced within about a second of running time, and exactly once.
        Test.Seconds(1.1);
        Assert.Equal((1, false), (changes, effect.IsPlaying));
    }

    [Fact]
    public void A_warp_gives_the_earnings_of_hours()
    {
        var warp = ReferenceType.TimeWarps.GetData<DataTimeWarp>("timeWarps.day")!;
        Test.Expect("Can't buy 'timeWarps.day'");
        // 100 gold pay for two warps at 40 and leave 20, so the third is refused.
        Assert.Equal([true, true, false], [warp.Buy(Payer), warp.Buy(Payer), warp.Buy(Payer)]);
        Leave(0);
        // The restart loads new data, so the warp is fetched again. Two warps gave 2 × 10 × 3 = 60
        // gems.
        warp = ReferenceType.TimeWarps.GetData<DataTimeWarp>("timeWarps.day")!;
        Assert.Equal((2, 60, 20), (warp.Count, Balance("gems").Value, Gold));
    }

    [Fact]
    public void A_box_that_opened_while_the_game_was_closed_waits_for_the_player()
    {
        // There is no box yet, so nothing can start. Later the second start is refused because one
        // is already running.
        Assert.False(Box.TryStartAction(Payer));
        Box.Reward(new ReferenceRewardUniversal { Amount = 2 }, Payer, 1);
        Assert.True(Box.TryStartAction(Payer));
        Assert.False(Box.TryStartAction(Payer));
        Assert.Equal((false, false), (Box.TimeOutCheck(), Box.CompleteByAds));
        Leave(2 * Hour);
        // The hour ran out during the absence. Both boxes are still counted, since an opened one
        // goes only when it is put away.
        Assert.Equal((true, false, 2), (Box.IsTimeOut, Box.InProcess, Box.Amount));
        Leave(2 * Hour);

        Assert.Single(Box.Pay(Payer));
        Assert.Empty(Box.Pay(Payer));
        // The second call must do nothing, or the other box would be lost as well.
        Box.OnComplete();
        Box.OnComplete();
        Assert.Equal((1, 1, 5), (Box.Amount, Box.Opened, Balance("gems").Value));
        Assert.True(Box.TryStartAction(Payer));

        // Whoever puts it away first has what was in it too.
        Box.TimeOutAtOnce();
        // Here the box is put away before it is paid. Its contents can still be taken, but once
        // only.
        Box.OnComplete();
        Assert.Single(Box.Pay(Payer));
        Assert.Empty(Box.Pay(Payer));
        Assert.Equal((0, 10), (Box.Amount, Balance("gems").Value));
    }

    [Fact]
    public void What_takes_time_can_be_sped_up_so_often()
    {
        Box.TestReward(1);
        Box.TryStartAction(Payer);
        // A third of the hour. One step takes it off, leaving 2400 seconds.
        Assert.Equal(1200, Box.SpeedUpTime);
        Assert.True(Box.DownTime());
        Leave(0);
        // Still refused after a restart, so the use of the step is saved with the box.
        Assert.False(Box.DownTime());
        Assert.InRange(Box.Reference!.Timer.Left, 2395, 2400);
        // About 1200 seconds are left now, no more than one step, so an advertisement can finish
        // the box.
        Wait(1200);
        Assert.True(Box.CompleteByAds);
        Box.TimeOutAtOnce();
        Assert.Equal((true, 0), (Box.IsTimeOut, Box.Reference.Timer.Left));
    }

    [Fact]
    public void Advertisements_for_a_wheel_come_back_one_by_one()
    {
        var box = new ReferenceLootBox { Requirement = new("resources.timer", 60) };
        var wheels = new DataLootBoxes { Reference = new ReferenceLootBoxes { ["wheel"] = box } };
        wheels.Init();
        var wheel = wheels.GetItem<DataLootBox>("wheel")!;
        // Init fills the wheel up with three advertisements and marks the data as changed.
        Assert.Equal((3, true), (wheel.GetCount(Payer), wheels.Changed));
        GameComponent.isVideoAvailable = true;
        GameComponent.OnVideoRewarded.Add((_, done) => done(true));
        var results = new List<bool>();
        // Three tries use up the stock and the fourth is refused, though a video is available.
        for (var i = 0; i < 4; i++)
            results.Add(wheel.Buy(Payer, ads: true, null));
        Assert.Equal([true, true, true, false], results);
        // One comes back for each full 60 seconds: 149 seconds make two, and the 30 more make 179,
        // still short of a third.
        Wait(149);
        Assert.Equal(2, wheel.GetCount(Payer));
        Wait(30);
        Assert.Equal(2, wheel.GetCount(Payer));
        // The count of purchases stays at three and does not fall as advertisements come back.
        Assert.Equal(3, wheel.Boughts[""]);
    }
}
