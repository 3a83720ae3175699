/*
 * Opens each page of the edition except those of a match and lets PageWalk check how it fits. Open
 * builds the state a page needs, asks for it by message with the arguments from With, and waits
 * for it to settle. A second test adds experience first and returns to the base page to show what
 * that brings.
 */
namespace Fairground.Rookmere.Tests;

public sealed class PagesTests
{
    [Fact]
    public void Every_page_fits_into_every_window()
    {
        // Open does not send ToBattle, so the pages of a match are left out.
        Page[] ofMatches = [Page.Battle, Page.BattleInfo, Page.TimeInformer, Page.Respawn, Page.Result];
        foreach (var page in PageWalk.PagesOf(new Rookmere()).Except(ofMatches))
            PageWalk.Check($"Rookmere {page}", game => Open(game, page));
    }

    [Fact]
    public void So_does_what_a_match_has_brought() => PageWalk.Check("Rookmere experience", game =>
    {
        Open(game, Page.Settings);
        // Experience is added behind the settings, so that the return to the base page brings up
        // its results.
        ExpSystem.AddExp(1200);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        game.Seconds(3);
    });

    /// <summary>
    /// Pages that keep the city; for the others Open destroys the current map, if there is one.
    /// </summary>
    static readonly Page[] beforeTheCity =
    [
        Page.Base, Page.CloakRoom, Page.Equipment, Page.Inventory, Page.Garage, Page.GlobalMap, Page.TownMap,
    ];

    static void Open(TestGame game, Page page)
    {
        // He has learnt to play.
        Preferences.Set("TutorialStep", 6);
        game.Play(new Rookmere());
        game.Seconds(1);
        // Behind a card nobody looks for the city, and drawing it takes its time.
        if (!beforeTheCity.Contains(page))
            GameComponent.CurrentMap?.Object.Destroy();
        CommonRecords.Money.Data!.Set(1860);
        // He had his gift of the day.
        Records.Daily.Data!.SkipToday();
        Records.Battles.Data!.Set(3);
        Records.Vip.Data!.Reference!.SaleRequirement.Update(BehaviourBase.Payer!);
        // The page goes first and its arguments follow in one flat list; where With has none, the
        // page goes alone.
        StaticType.UI.Reaction(Message.RequestPage, [page, .. With(page)]);
        // The notices that he can afford something pass by themselves.
        BehaviourBase.GameInformer?.ClearQueue();
        game.Seconds(6);
    }

    static object?[] With(Page page) => page switch
    {
        Page.LevelUp => [RankTable.Table.Records[6]],
        Page.CongratulationUniversal =>
        [
            Page.Base, "quests.ads.description", "", RewardIcons.Money, new ReferenceRewardUniversal(CommonRecords.Money, 500),
        ],
        Page.CongratulationFeature => [Records.Social.Data, "", "menu_effects", "UI/Icons/City/spark"],
        Page.CongratulatePrice => [new ReferenceRewardUniversal(CommonRecords.Money, 200)],
        Page.SkinUnlocked => [Records.Skins.Data!.GetItem<DataUnitPellix>(SkinTable.Skater)],
        Page.SpecialOfferSeason => [Page.Base, Records.Vip.Data],
        Page.Event => [Page.Base, Records.Events.Data!.Current],
        _ => [],
    };
}
