/*
 * Opens each page that can be seen outside a match and lets PageWalk check its layout. All takes
 * the game's pages and leaves out those of a match; each one left is a test of its own. Open
 * starts the game, fills the purse, and requests the page together with whatever With finds it
 * needs to show.
 */
namespace Fairground.Noxhall.Tests;

public sealed class PagesTests
{
    static readonly Page[] ofMatches =
    [
        Page.Battle, Page.GameMode, Page.StartBattle, Page.EscapeChance, Page.ExitMenu, Page.Loading, Page.LoadingScreen,
        Page.WarningResource,
        .. GameLooks.Pages,
    ];

    public static TheoryData<Page> All => [.. PageWalk.PagesOf(new Noxhall()).Except(ofMatches)];

    [Theory, MemberData(nameof(All))]
    public void Every_page_fits_into_every_window(Page page) => PageWalk.Check($"Noxhall {page}", game => Open(game, page));

    static void Open(TestGame game, Page page)
    {
        game.Play(new Noxhall());
        game.Seconds(3);
        CommonRecords.SoftCurrency.Data!.Set(1840);
        // The boxes must be there before the page is requested, since With opens one of them for
        // LootBoxProcessing.
        new ReferenceRewardUniversal(ReferenceType.LootBoxes, BoxTable.Wooden, 2).Pay(BehaviourBase.Payer!);
        StaticType.UI.Reaction(Message.RequestPage, [page, .. With(page)]);
        game.Seconds(3);
    }

    static object?[] With(Page page)
    {
        var wren = Records.Units.Data!.GetItem<DataUnitNoxhall>(Roster.Wren)!;
        return page switch
        {
            Page.UnitLevelUp => [Page.UnitInfo, wren],
            Page.UnitUpgrade => [Page.UnitInfo, Learning(wren)],
            Page.SkillInfo or Page.SkillUpgrade => [Page.UnitInfo, wren, wren.Abilities.Items[1]],
            Page.LootBoxInfo => [Records.Boxes.Data!.GetItem<DataLootBoxUniversal>(BoxTable.Wooden)],
            Page.LootBoxProcessing => [Page.Base, Opened()],
            Page.LevelUp => [RankTable.Table.Records[9]],
            _ => [],
        };
    }

    /// <summary>
    /// LevelUp only starts the upgrade, so the unit is shown in the middle of learning.
    /// </summary>
    static DataUnitNoxhall Learning(DataUnitNoxhall unit)
    {
        unit.Level = 3;
        unit.LevelUp(BehaviourBase.Payer!);
        return unit;
    }

    static DataLootBoxUniversal Opened()
    {
        var box = Records.Boxes.Data!.GetItem<DataLootBoxUniversal>(BoxTable.Wooden)!;
        // The waiting has to be started before it can be cut short; only then is the box ready to
        // be opened.
        box.TryStartAction(BehaviourBase.Payer!);
        box.TimeOutAtOnce();
        return box;
    }
}
