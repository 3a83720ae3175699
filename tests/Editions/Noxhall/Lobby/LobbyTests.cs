/*
 * Clicks through the lobby as a player would, from a character to his page, into a match, home
 * again and on to the other side.
 */
namespace Fairground.Noxhall.Tests;

public sealed class LobbyTests : IDisposable
{
    readonly TestGame game = new(1920, 1080);

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_click_leads_to_the_character_another_into_the_night_and_a_third_back_home()
    {
        game.Play(new Noxhall());
        game.Seconds(3);
        game.Click("noxhall_survivor");
        game.Seconds(1);
        Assert.Equal(Page.UnitInfo, BehaviourBase.UI!.CurrentPage);
        game.Click("Play");
        // Loading takes no fixed time, so the page is polled once a second for up to 20 seconds.
        // The assertion after it reports a match that did not start.
        for (var seconds = 0; BehaviourBase.UI.CurrentPage != Page.GameMode && seconds < 20; seconds++)
            game.Seconds(1);
        Assert.Equal(Page.GameMode, BehaviourBase.UI.CurrentPage);
        Assert.Equal(Roster.Wren, BehaviourBase.GameManager!.Current!.Name);

        game.Press(Key.Escape);
        game.Seconds(1);
        game.Click("Leave");
        game.Seconds(5);
        Assert.Equal(Page.Base, BehaviourBase.UI.CurrentPage);
        game.Click("noxhall_hunter");
        game.Seconds(1);
        Assert.Equal((Page.UnitInfo, 1), (BehaviourBase.UI.CurrentPage, Records.Units.Data!.Team));
    }
}
