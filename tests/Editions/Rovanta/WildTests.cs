/*
 * Lets WildPlayer loose on the game for ten days of 150 deeds each, with a constant seed, and
 * checks that the money stays within bounds.
 */
namespace Fairground.Rovanta.Tests;

public sealed class WildTests : IDisposable
{
    const int Seed = 1;

    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Whatever_is_pressed_nothing_breaks()
    {
        var player = new WildPlayer(game, static () => new Rovanta(), Seed);
        for (var day = 0; day < 10; day++)
        {
            player.Begin();
            // Level 10 and 5000 of money are prepared, then carried through a restart before he
            // plays.
            while (Records.Levels.Data!.Current < 10)
                Records.Levels.Data.EndLevel(skip: false, moves: 0);
            CommonRecords.Money.Data!.Set(5000);
            game.Restart();
            player.Begin();
            game.Click("Main/menu_garage");
            player.Play(deeds: 150);
            Assert.InRange(CommonRecords.Money.Data!.Value, 0, 1e5);
            // Even days end with a kill, odd ones with an ordinary restart.
            game.Restart(kill: day % 2 == 0);
        }
    }
}
