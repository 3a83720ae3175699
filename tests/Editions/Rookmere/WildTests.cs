/*
 * Lets a WildPlayer do 1200 deeds in the game and checks that a battle can still be reached
 * afterwards, with time running and no debts.
 */
namespace Fairground.Rookmere.Tests;

public sealed class WildTests : IDisposable
{
    readonly TestGame game = new(1280, 720);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Whatever_is_pressed_the_city_stays_playable()
    {
        // Written before Begin, so the game finds it when it starts.
        Preferences.Set("TutorialStep", 6);
        var player = new WildPlayer(game, static () => new Rookmere());
        player.Begin();
        Records.Battles.Data!.Set(10);
        CommonRecords.Money.Data!.Set(20_000);
        player.Play(deeds: 1200);
        // The play may end on any page, so the base is asked for first and the battle from there.
        StaticType.UI.Reaction(Message.RequestPage, Page.Base, true);
        game.Seconds(5);
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(4);
        Assert.Equal((Page.Battle, 1), (BehaviourBase.UI!.CurrentPage, Time.Scale));
        Assert.True(CommonRecords.Money.Data!.Value >= 0);
    }
}
