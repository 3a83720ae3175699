/*
 * Opens each page of the game in a well advanced state and lets PageWalk.Check see whether it
 * fits. Open starts the game, agrees to the policy, has Begin fill the records and then requests
 * the page with whatever NeedsOf says it must be given. The order matters, because the windows
 * show what the records hold when they open.
 */
namespace Fairground.Fusemark.Tests;

public sealed class PagesTests
{
    /// <summary>The harbour itself, and of the shared windows those to which a button leads.</summary>
    static readonly Page[] shared = [Page.Base, Page.Language, Page.RateUs, Page.Tournament, Page.EditUserName];

    /// <summary>
    /// Union drops pages that are in both lists; the loading screen and the privacy policy are left
    /// out, since Open goes past them.
    /// </summary>
    public static TheoryData<Page> Pages =>
        [.. PageWalk.PagesOf(new Fusemark()).Union(shared).Except([Page.LoadingScreen, Page.PrivacyPolicy])];

    [Theory, MemberData(nameof(Pages))]
    public void Every_page_fits_into_every_window(Page page) => PageWalk.Check($"Fusemark {page}", game => Open(game, page));

    static void Open(TestGame game, Page page)
    {
        game.Play(new Fusemark());
        game.Seconds(1);
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        game.Seconds(0.3);
        Begin(isOnField: page is Page.Base or Page.Main);
        do
        {
            // On the way into the harbour the player is told of all that has opened since.
            StaticType.UI.Reaction(Message.RequestPage, [page, Page.Base, .. NeedsOf(page)]);
            // Other pages are requested once. The harbour is requested again every 0.3 seconds
            // until no other window comes in its place.
            game.Seconds(0.3);
        }
        while (page == Page.Base && BehaviourBase.UI!.CurrentPage != page);
    }

    /// <summary>Some weeks have passed.</summary>
    static void Begin(bool isOnField)
    {
        const int Best = 28;
        foreach (var tutorial in ReferenceType.Tutorials.GetDatas<DataTutorials>()!.Items)
            ((DataTutorial)tutorial).IsCompleted = true;
        var slots = Records.Slots.Data!;
        slots.IncrementSlots(8);
        slots.IncrementSpawns(4);
        // Puts ships 1 to 28 into the first slot one after another, each replacing the last, so
        // that the player has had them all.
        for (var ship = 1; ship <= Best; ship++)
            slots.All.First().SetUnit(Records.UnitId(ship), UnitAction.BoughtFast);
        foreach (var (number, slot) in slots.All.Index())
        {
            // The best ship comes first: slot 0 gets 28, slot 3 gets 25. With 28 slots or more the
            // numbers would run down to 0.
            slot.SetUnit(Records.UnitId(Best - number), UnitAction.Moved);
            // On the other pages they would only fly about behind the window.
            if (isOnField && number < slots.Spawns)
                slot.SetState(UnitState.Busy);
        }
        Records.SpeedBoost.Data!.Activate();
        Records.EarningBoost.Data!.Activate();
        CommonRecords.Gold.Data!.Set(4.12e14);
        CommonRecords.Gems.Data!.Set(1280);
        CommonRecords.Premium.Data!.Set(3.6e9);
    }

    /// <summary>
    /// What follows the page and Page.Base in the request. A page that shows a certain ship, slot,
    /// rank or reward needs it here; the others get nothing more.
    /// </summary>
    static object?[] NeedsOf(Page page) => page switch
    {
        // With the last ship the card is at its largest.
        Page.NewResearch => [Records.Helicopter.Type.GetRef<ReferenceUnit>(Records.UnitId(ShipTable.Ships))],
        Page.UnitFreeUpgradeWow => [Records.Helicopter.Type.GetRef<ReferenceUnit>(Records.UnitId(28))],
        Page.UnitFreeUpgrade => [Records.Slots.Data!.All.First()],
        Page.RandomBonus => [Records.GoldBoxes.Data],
        Page.LevelUp => [BehaviourBase.RankSystem!.GetRank(30)],
        Page.BonusInfo or Page.Congratulation or Page.CongratulatePrice or Page.CongratulationBoost or Page.CongratulationReward
            or Page.CongratulationRoulette => [Gives.Gems(50)],
        Page.Tournament or Page.CongratulationTop => [Records.Earnings.Data],
        Page.Upgrade => [Records.TrackEarning.Data],
        _ => [],
    };
}
