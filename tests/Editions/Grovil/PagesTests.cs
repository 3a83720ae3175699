namespace Fairground.Grovil.Tests;

public sealed class PagesTests
{
    [Fact]
    public void Every_page_fits_into_every_window()
    {
        // Cards that all games share, and a page that has only what surrounds it.
        Page[] others = [Page.Language, Page.RateUs, Page.Sun];
        // The sign of a new season hangs over the beds for some seconds.
        foreach (var page in PageWalk.PagesOf(new Grovil()).Except([Page.NextSeasonBonus]).Concat(others))
            PageWalk.Check($"Grovil {page}", game => Open(game, page));
    }

    // Some way into a season.
    internal static void Open(TestGame game, Page page)
    {
        game.Play(new Grovil());
        game.Seconds(2);
        var root = Records.Grovil;
        while (!root.TutorialCompleted)
            root.Tutorial.IncrementStep();
        root.Gold.Increment(1e12);
        Records.Seeds.Data!.Set(120d);
        // The market has more to say when it is open.
        if (page == Page.Market)
            root.AddGold(1.3e9);
        foreach (var bed in root.Slots.Beds.Take(page == Page.Market ? 6 : 3))
            bed.SetPlant(root.Plants.ChoicesFor(bed)[0].ReferenceId, BehaviourBase.Payer!);
        foreach (var (number, plant) in root.Plants.Items.Cast<DataPlant>().Index())
            plant.UpgradeNTimes(number * 7 % 23);
        object?[] more = page switch
        {
            Page.PurchaseConfirm => [Page.Shop, new ShopItemData(ShopTable.Week.Data!)],
            Page.Shop => [2],
            Page.PickPlant => [root.Slots.Beds.ElementAt(3)],
            _ => [],
        };
        StaticType.UI.Reaction(Message.RequestPage, [page, .. more]);
        game.Seconds(1);
    }
}
