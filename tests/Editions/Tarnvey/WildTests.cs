/*
 * Leads a new player by hand through the login and into a first battle, then leaves the game to a
 * WildPlayer for six rounds of 120 deeds each.
 */
namespace Fairground.Tarnvey.Tests;

public sealed class WildTests : IDisposable
{
    readonly TestGame game = new(1280, 720);

    public void Dispose() => game.Dispose();

    /// <summary>Without a name he would never get past the first page.</summary>
    [Fact]
    public void Whatever_is_pressed_nothing_breaks()
    {
        var player = new WildPlayer(game, static () => new Tarnvey());
        player.Begin();
        game.Seconds(2);
        game.Click("Login/login_name");
        game.Type("Ann");
        game.Click("Login/login_start");
        game.Seconds(1);
        game.Click("Rifles/To battle");
        game.Seconds(3);
        var battles = 0;
        for (var day = 0; day < 6; day++)
        {
            player.Play(deeds: 120);
            // Looks only at where each round ends. One that ends in battle is enough to show that
            // the play didn't get stuck in the menus.
            battles += BehaviourBase.ScenesManager!.InBattle ? 1 : 0;
        }
        Assert.True(battles > 0);
        Assert.InRange(StaticType.Profile.Instance<Profile>()!.Credits, 0, 10_000_000);
    }
}
