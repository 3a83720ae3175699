/*
 * Checks that a stage pays exactly what it owes, whether the player waits for the result or leaves
 * early, and what the tower, the wheel and the gold counter show afterwards. The constructor sets
 * stage 7 and starts an attempt, so every test begins inside one. Wins and coins are raised on the
 * controller itself instead of being fought for. Gold is the recorded sum, Shown the text on the
 * screen, and the two may differ while coins are on their way.
 */
namespace Fairground.Valdren.Tests;

/// <summary>What a stage leaves behind, however it is left.</summary>
public sealed class EndTests : IDisposable
{
    readonly TestGame game = new(1280, 720);

    public EndTests()
    {
        game.Play(new Valdren());
        game.Seconds(2);
        Records.Stages.Data!.CurrentStage = 7;
        Start();
    }

    static GameControllerValdren Controller => Scenes.First<GameControllerValdren>()!;

    static DataResource Gold => CommonRecords.Gold.Data!;

    string Shown => game.Find("States").GetBelow<ItemResource>()!.Value!.Text;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Whoever_leaves_as_the_boss_falls_has_his_reward_and_no_late_result()
    {
        var gold = Gold.Value;
        Controller.OnWin(default);
        // Long enough for the win to have begun, too short for its result to appear.
        game.Seconds(0.3);
        StaticType.UI.Reaction(Message.Reload);
        game.Seconds(1);
        Start();
        // Gives a result from the abandoned attempt time to turn up. The page must still be
        // GameMode after it.
        game.Seconds(5);
        // The three stars have become the first floor.
        Assert.Equal((Page.GameMode, 1, gold + 34), (BehaviourBase.UI!.CurrentPage, Records.Tower.Data!.Level, Gold.Value));
    }

    [Fact]
    public void In_a_wide_window_he_sees_the_roof_while_a_high_tower_grows_and_then_the_heroes()
    {
        Records.Tower.Data!.Level = 10;
        Records.Stars.Data!.Set(15);
        // The tower takes over the level and the stars that were just set, before the win adds its
        // own.
        Scenes.First<Tower>()!.UpdateTowerData();
        Controller.OnWin(default);
        game.Seconds(5);
        game.Click("Result/result_continue");
        game.Seconds(2);
        for (var frame = 0; frame < 240; frame++)
        {
            game.Frames(1);
            // Checked in every one of the 240 frames, since the camera could lose the roof for a
            // moment only. Heights run from 0 at the bottom of the view to 1 at the top.
            Assert.InRange(HeightOf(Scenes.First<Tower>()!.MenuPoint!), 0.5f, 0.95f);
        }
        Assert.Equal(11, Records.Tower.Data.Level);
        game.Seconds(5);
        // The camera has come down again: the hero stands in the lower half, and the size of the
        // picture is back in its range.
        Assert.InRange(HeightOf(BehaviourBase.PlayerData!.TransformPlayer), 0.2f, 0.5f);
        Assert.InRange(BehaviourBase.CameraController!.CalculatedOrtographicSize, 10, 15);

        static float HeightOf(Transform thing) => BehaviourBase.MainCamera!.Camera.ToViewport(thing.Position).Y;
    }

    [Fact]
    public void Coins_are_his_at_once_and_count_for_no_other_attempt()
    {
        Gold.Set(100);
        game.Seconds(3);
        // Read again after the wait, so that whatever these seconds bring isn't taken for part of
        // the reward.
        var gold = Gold.Value;
        Controller.AddCoins(60, coinsInGame: true, withSound: false);
        Assert.Equal((gold + 60, 60), (Gold.Value, Controller.SessionSpawnedCoins));
        // The counter waits for them, and doesn't fall.
        game.Seconds(0.1);
        Assert.Equal($"{gold}", Shown);
        // Three times the 60 coins are added to those he has already: 60 + 180 = 240.
        StaticType.UI.Reaction(Message.ChainRewardReady, 3L, true, true);
        StaticType.UI.Reaction(Message.Result, BattleResult.Victory);
        // He leaves while coins are still flying. The new attempt must begin with none collected
        // and none in the air, and yet the sum must be complete.
        game.Seconds(0.6);
        Start();
        game.Seconds(5);
        Assert.Equal((gold + 240, 0, 0), (Gold.Value, Controller.SessionSpawnedCoins, Controller.FlyingCoins));
        Assert.Equal($"{Gold.Value}", Shown);
    }

    [Fact]
    public void The_wheel_takes_no_gold_once_everybody_lives_here()
    {
        foreach (var hero in Records.Heroes.Data!.Items.OfType<DataUnitValdren>().Skip(1).ToList())
            hero.Bought = true;
        // Exactly one hero is left to be won, so the first roll makes the house full.
        Records.Heroes.Data.Items.OfType<DataUnitValdren>().Last().Bought = false;
        Gold.Set(1000);
        StaticType.UI.Reaction(Message.RequestPage, Page.Roulette, Page.Base);
        game.Seconds(1);
        game.Click("Wheel/wheel_roll");
        for (var i = 0; i < 30; i++)
        {
            game.Seconds(1);
            // Raises the click on the button itself, once a second for as long as it is active, so
            // nothing lying above it can keep the click away. Only the first roll may cost its
            // 200.
            if (game.Find("Wheel").Descendant("wheel_roll") is { IsActive: true } button)
                button.Get<Button>()!.Clicked.Raise(button.Get<Button>()!);
        }
        Assert.Equal(800, Gold.Value);
        Assert.Equal("All of them live here", Scenes.First<WindowFortuneValdren>()!.Title!.Text);
    }

    [Fact]
    public void Nobody_reads_a_sum_under_the_hero_whom_he_has_just_won()
    {
        Gold.Set(200);
        StaticType.UI.Reaction(Message.RequestPage, Page.Roulette, Page.Base);
        game.Seconds(1);
        game.Click("Wheel/wheel_roll");
        var wheel = Scenes.First<WindowFortuneValdren>()!;
        // The wheel is watched second by second, because the welcome shows only briefly. After 30
        // seconds the loop gives up and the check below fails.
        for (var i = 0; i < 30 && !wheel.Welcome!.Object.Active; i++)
            game.Seconds(1);
        Assert.Equal((0, true, false), (Gold.Value, wheel.Welcome!.Object.Active, wheel.RollInInfoPlace!.Active));
        // Once the welcome has gone, the price of a roll comes back to the same place.
        game.Seconds(3);
        Assert.Equal((false, true), (wheel.Welcome.Object.Active, wheel.RollInInfoPlace.Active));
    }

    void Start()
    {
        // A second is enough for the stage to take the place of home.
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(1);
    }
}
