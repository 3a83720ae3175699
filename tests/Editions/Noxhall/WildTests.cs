/*
 * Lets a WildPlayer do 3000 random deeds in the game, to see that nothing breaks and that the
 * coins stay within sensible bounds.
 */
namespace Fairground.Noxhall.Tests;

public sealed class WildTests : IDisposable
{
    /// <summary>
    /// A fixed seed, so that a failure can be repeated.
    /// </summary>
    const int Seed = 1;

    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Whatever_is_pressed_nothing_breaks()
    {
        var player = new WildPlayer(game, static () => new Noxhall(), Seed);
        player.Begin();
        player.Play(deeds: 3000);
        Assert.InRange(CommonRecords.SoftCurrency.Data!.Value, 0, 1e6);
    }
}
