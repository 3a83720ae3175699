/*
 * Hands Leaver a run from start to arrival, and the level and money by which to judge that leaving
 * costs no fare.
 */
namespace Fairground.Rovanta.Tests;

public sealed class LeavingTests
{
    [Fact]
    public void The_fare_is_paid_whenever_one_leaves()
    {
        using var game = new TestGame(1280, 720);
        new Leaver(game, static () => new Rovanta()).Check(
            () => game.Press(Key.Space),
            () => new Driver(game).DriveUntil(static () => Records.Levels.Data!.Current > 0, seconds: 120),
            static () => (Records.Levels.Data!.Current, CommonRecords.Money.Data!.Value));
    }
}
