namespace Fairground.Rookmere.Tests;

public sealed class MatchTests : IDisposable
{
    readonly TestGame game = new(1280, 720);

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_newcomer_is_set_down_among_two_rivals_and_all_come_back_home()
    {
        game.Play(new Rookmere());
        game.Seconds(3);
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(3);
        Assert.Equal(Page.Battle, BehaviourBase.UI!.CurrentPage);
        Assert.Equal(3, UnitComponent.Items.Count);
        Assert.All(UnitComponent.Items, unit => Assert.Equal(("knife", 100), (unit.ItemsInBag[0].ItemConfig?.ItemId, unit.Lives)));
        Preferences.Set("TutorialStep", 6);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base, true);
        game.Seconds(3);
        Assert.Empty(UnitComponent.InstancedItems);
    }

    [Fact]
    public void What_the_player_had_before_a_match_is_kept_when_the_game_dies_in_it()
    {
        game.Play(new Rookmere());
        game.Seconds(3);
        CommonRecords.Money.Data!.Increment(100);
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(3);
        game.Restart(kill: true);
        game.Play(new Rookmere());
        game.Seconds(3);
        Assert.Equal(100, CommonRecords.Money.Data!.Value);
    }
}
