/*
 * Lets WildPlayer do 2000 deeds and then checks that a level can still be started.
 */
namespace Fairground.Quiblo.Tests;

public sealed class WildTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Whatever_is_pressed_the_game_can_be_played_on()
    {
        var player = new WildPlayer(game, static () => new Quiblo());
        player.Begin();
        player.Play(deeds: 2000);
        var hub = StaticType.UI.Instance<UIMain>()!;
        // Five Escapes at most must lead back to the base page.
        for (var i = 0; i < 5 && hub.CurrentPage != Page.Base; i++)
        {
            game.Press(Key.Escape);
            game.Seconds(1);
        }
        game.Click("main_play");
        game.Seconds(1);
        // A scale of 1 shows that no pause was left behind.
        Assert.Equal((Page.GameMode, 1), (hub.CurrentPage, Time.Scale));
    }
}
