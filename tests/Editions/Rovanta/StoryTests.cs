/*
 * Follows a newcomer through three runs, his first purchase, a new paint and a return on the next
 * day. The steps build on one another: the money earned pays for the car, and the car must be
 * there again after Leave. Since Leave restarts the game, what is read afterwards has to come from
 * the save.
 */
namespace Fairground.Rovanta.Tests;

public sealed class StoryTests : IDisposable
{
    readonly TestGame game = new(1280, 720);

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_newcomer_earns_his_second_car_paints_it_and_finds_it_again_the_next_day()
    {
        Start();
        for (var level = 1; level <= 3; level++)
        {
            // A short press sets off and leaves the key up, as Driver expects it.
            game.Hold(Key.Space);
            game.Release(Key.Space);
            new Driver(game).DriveUntil(() => BehaviourBase.UI!.CurrentPage == Page.Result, seconds: 120);
            game.Seconds(2);
            Assert.Equal($"Level {level}", Scenes.First<WindowResultRovanta>()!.LevelText.Text);
            // Whoever closes the game here has come as far as whoever goes on.
            if (level == 2)
                Leave(TimeSpan.Zero);
            else
                Click("Result/result_next");
        }
        var earned = CommonRecords.Money.Data!.Value;
        // The fares rise by one with each level: 100 + 101 + 102 = 303. Anything above that was
        // earned on the road.
        Assert.InRange(earned, 303, 600);

        Click("Main/menu_garage");
        Click("Garage/Buy");
        game.Seconds(4);
        var car = Records.Garage.Data!.Current!;
        Assert.NotEqual("units.pebble", car.ReferenceId);
        Assert.Equal(earned - 250, CommonRecords.Money.Data!.Value);
        game.Click("Garage/Paints/ItemColor/Paint/Pot");
        Click("Garage/Close");

        Leave(TimeSpan.FromDays(1));
        Assert.Equal(("Level 4", earned - 250), (Scenes.First<WindowMainMenuRovanta>()!.Stage!.Text, CommonRecords.Money.Data!.Value));
        Assert.Equal(car.ReferenceId, Records.Garage.Data!.Current!.ReferenceId);
        Assert.DoesNotContain(game.Lines, line => line.Level >= LogLevel.Warning);
    }

    /// <summary>
    /// The time is skipped between Restart and Start, so it passes while the game is closed.
    /// </summary>
    void Leave(TimeSpan time)
    {
        game.Restart();
        game.Skip(time);
        Start();
    }

    void Start()
    {
        game.Play(new Rovanta());
        game.Seconds(3);
    }

    void Click(string path)
    {
        game.Click(path);
        game.Seconds(1);
    }
}
