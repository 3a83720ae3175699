/*
 * Has a WildPlayer press at random for eight rounds from each of four starting places, and expects
 * the gold to stay within bounds.
 */
namespace Fairground.Valdren.Tests;

public sealed class WildTests : IDisposable
{
    /// <summary>
    /// Fixed, so that a failure can be repeated.
    /// </summary>
    const int Seed = 1;

    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("Main/Heroes")]
    [InlineData("Main/Tower")]
    [InlineData("Main/Around the tower")]
    [InlineData("Main/Start")]
    public void Whatever_is_pressed_nothing_breaks(string way)
    {
        var player = new WildPlayer(game, static () => new Valdren(), Seed);
        for (var day = 0; day < 8; day++)
        {
            player.Begin();
            // Far enough for everything to be there.
            Records.Stages.Data!.CurrentStage = Math.Max(Records.Stages.Data.CurrentStage, 5);
            Records.Stars.Data!.Set(20);
            CommonRecords.Gold.Data!.Set(5000);
            StaticType.UI.Reaction(Message.Reload);
            game.Seconds(3);
            game.Click(way);
            player.Play(deeds: 100);
            Assert.InRange(CommonRecords.Gold.Data!.Value, 0, 1e5);
            // Rounds 0, 2, 4 and 6 end with a kill, the others without.
            game.Restart(kill: day % 2 == 0);
        }
    }
}
