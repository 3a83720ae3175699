/*
 * Drives upgrades and menu pages through a whole running game, by UI messages, clicks and keys,
 * and then reads the records and the current page. The test framework creates the class anew for
 * each test, so each starts with its own game, 5000 soft and 50 hard currency, and disposes of it
 * at the end. An upgrade is started by InstantUpgrade and LevelUp together, and is ended early by
 * setting its timer to 0.
 */
namespace Fairground.Noxhall.Tests;

public sealed class UpgradeTests : IDisposable
{
    readonly TestGame game = new(1920, 1080);

    public UpgradeTests()
    {
        game.Play(new Noxhall());
        game.Seconds(3);
        CommonRecords.SoftCurrency.Data!.Set(5000);
        CommonRecords.HardCurrency.Data!.Set(50);
    }

    static DataUnitNoxhall Wren => Records.Units.Data!.GetItem<DataUnitNoxhall>(Roster.Wren)!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void What_shortens_an_upgrade_comes_too_late_when_it_has_just_ended()
    {
        // Holds the callback of the rewarded video instead of answering it at once, so that the
        // test can let the film end after the upgrade has.
        Action<bool>? film = null;
        GameComponent.isVideoAvailable = true;
        GameComponent.OnVideoRewarded.Add((_, done) => film = done);
        Assert.True(Wren.InstantUpgrade(BehaviourBase.Payer!) && Wren.LevelUp(BehaviourBase.Payer!));
        StaticType.UI.Reaction(Message.RequestPage, Page.UnitUpgrade, Page.UnitInfo, Wren);
        game.Seconds(0.5);
        var window = Scenes.First<WindowUnitUpgradingNoxhall>()!;
        window.AdsShow.Click();
        game.Seconds(0.2);
        window.BuyNow.Click();
        // The film is still running and the purchase has been clicked when the timer runs out, so
        // GradeUpCheck grants the level first. Both shortcuts then come too late: level 2 and not
        // 3, no speed-up counted, all 50 gems kept.
        Wren.NextGrade!.Timer.DataResource!.Set(0);
        Assert.True(Wren.GradeUpCheck());
        game.Seconds(1);
        film!(true);
        Assert.Equal((2, 0, 50), (Wren.Level, Wren.SpeedUpCount, CommonRecords.HardCurrency.Data!.Value));
    }

    [Fact]
    public void What_can_be_upgraded_is_marked_and_the_chosen_one_is_lit_also_after_a_look_at_a_locked_friend()
    {
        Open(Page.UnitInfo);
        Assert.True(Scenes.First<WindowUnitInfoNoxhall>()!.UpgradeWarningPlace.IsActive);
        StaticType.UI.Reaction(Message.ItemClick, Roster.Poppy);
        Assert.False(Scenes.First<WindowUnitInfoNoxhall>()!.UpgradeWarningPlace.IsActive);
        // Leaving and reopening the page must bring the light back to Wren alone, although Poppy
        // was the last one clicked.
        Open(Page.Base);
        Open(Page.UnitInfo);
        Assert.Equal([Roster.Wren], Scenes.All<ItemUnitInfoNoxhall>()
            .Where(static card => card.Object.Child("Edge")!.Get<CanvasGroup>()!.Alpha > 0.5f).Select(static card => card.RefId));

        void Open(Page page)
        {
            StaticType.UI.Reaction(Message.RequestPage, page);
            game.Seconds(1);
        }
    }

    [Fact]
    public void Enter_takes_a_new_skill_into_the_night_and_stays_there_when_asked()
    {
        StaticType.UI.Reaction(Message.RequestPage, Page.SkillInfo);
        game.Seconds(1);
        game.Press(Key.Enter);
        game.Seconds(10);
        Assert.Equal(Page.GameMode, BehaviourBase.UI!.CurrentPage);
        game.Press(Key.Escape);
        game.Seconds(1);
        Assert.Equal(Page.ExitMenu, BehaviourBase.UI.CurrentPage);
        game.Press(Key.Enter);
        game.Seconds(1);
        Assert.Equal(Page.GameMode, BehaviourBase.UI.CurrentPage);
    }

    [Fact]
    public void Who_lacks_the_gems_to_end_one_is_told_so_and_can_go_back()
    {
        // Takes away the 50 gems from the constructor, so that BuyNow has to end in the shortage
        // window.
        CommonRecords.HardCurrency.Data!.Set(0);
        Assert.True(Wren.InstantUpgrade(BehaviourBase.Payer!) && Wren.LevelUp(BehaviourBase.Payer!));
        StaticType.UI.Reaction(Message.RequestPage, Page.UnitUpgrade, Page.UnitInfo, Wren);
        game.Seconds(1);
        Scenes.First<WindowUnitUpgradingNoxhall>()!.BuyNow.Click();
        game.Seconds(1);
        game.Click("Shortage/Close");
        game.Seconds(1);
        Assert.Equal((Page.UnitInfo, null), (BehaviourBase.UI!.CurrentPage, Scenes.First<WindowWarningResorceNoxhall>()));
    }

    [Theory, InlineData(Page.UnitInfo), InlineData(Page.UnitUpgrade)]
    public void An_upgrade_that_ended_unseen_is_celebrated_on_the_next_visit(Page page)
    {
        Assert.True(Wren.InstantUpgrade(BehaviourBase.Payer!) && Wren.LevelUp(BehaviourBase.Payer!));
        // The time is up, but GradeUpCheck isn't called here: opening either page has to raise the
        // level and lead on to the celebration.
        Wren.NextGrade!.Timer.DataResource!.Set(0);
        StaticType.UI.Reaction(Message.RequestPage, page, Page.Base, Wren);
        game.Seconds(2);
        Assert.Equal((2, Page.UnitLevelUp), (Wren.Level, BehaviourBase.UI!.CurrentPage));
        Assert.True(Scenes.First<WindowUnitLevelUpNoxhall>()?.Object.IsActive);
    }
}
