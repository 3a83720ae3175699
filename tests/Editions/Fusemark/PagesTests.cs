namespace Fairground.Fusemark.Tests;

public sealed class PagesTests
{
    public static TheoryData<Page> Pages => [.. PageWalk.PagesOf(new Fusemark())];

    [Theory]
    [MemberData(nameof(Pages))]
    public void Every_page_fits_into_every_window(Page page) => PageWalk.Check($"Fusemark {page}", game => Open(game, page));

    static void Open(TestGame game, Page page)
    {
        game.Play(new Fusemark());
        game.Seconds(1);
        if (page == Page.PrivacyPolicy)
            return;
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        game.Seconds(1);
        var slots = Records.Slots.Data!;
        Records.Tutorial.Data!.IsCompleted = true;
        for (var level = 1; level <= 24; level++)
            slots.All.First().SetUnit(Records.UnitId(level), UnitAction.BoughtFast);
        slots.IncrementSlots(9);
        slots.IncrementSpawns(4);
        foreach (var level in (int[])[23, 22, 21, 20, 20, 19, 19, 18, 17])
            slots.GetFree()!.SetUnit(Records.UnitId(level), UnitAction.BoughtFast);
        slots.GetFree()!.SetUnit(Records.UnitId(18), UnitAction.Generated);
        slots.GetFree()!.SetUnit(Records.UnitId(18), UnitAction.GeneratedGold);
        foreach (var slot in slots.All.Take(5))
            slot.SetState(UnitState.Busy);
        CommonRecords.Gold.Data!.Set(412_906e9);
        CommonRecords.Gems.Data!.Set(128);
        CommonRecords.Premium.Data!.Set(36_000);
        game.Seconds(4);
        while (BehaviourBase.UI!.CurrentPage != Page.Base)
        {
            StaticType.UI.Reaction(Message.RequestPage, Page.Base);
            game.Seconds(1);
        }
        StaticType.UI.Reaction(Message.RequestPage, [page, .. About(page)]);
        game.Seconds(1);
    }

    /// <summary>What a window has to know to show anything.</summary>
    static object?[] About(Page page) => page switch
    {
        Page.NewResearch or Page.UnitFreeUpgradeWow => [Ship(24)],
        Page.UnitFreeUpgrade => [Records.Slots.Data!.All.ElementAt(6)],
        Page.LevelUp => [BehaviourBase.RankSystem!.GetRank(8)],
        Page.RandomBonus => [Records.EarningGift.Data],
        Page.Upgrade => [Records.TrackEarning.Data],
        Page.BonusInfo or Page.CongratulatePrice or Page.Congratulation or Page.CongratulationBoost or Page.CongratulationReward
            or Page.CongratulationRoulette => [Gives.Gems(50)],
        _ => [],
    };

    static ReferenceUnit Ship(int level) => Records.Units.Data!.ItemsByLevel[level].Reference!;
}
