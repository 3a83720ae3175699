namespace Fairground.Rookmere.Tests;

public sealed class PagesTests
{
    [Fact]
    public void Every_page_fits_into_every_window()
    {
        foreach (var page in Wanted ?? PageWalk.PagesOf(new Rookmere()))
            PageWalk.Check($"Rookmere {page}", game => Open(game, page));
    }

    static Page[]? Wanted => Environment.GetEnvironmentVariable("PAGES")?.Split(',').Select(Enum.Parse<Page>).ToArray();

    static void Open(TestGame game, Page page)
    {
        // He has learnt to play.
        Preferences.Set("TutorialStep", 6);
        game.Play(new Rookmere());
        game.Seconds(2);
        CommonRecords.Money.Data!.Set(1860);
        Records.Battles.Data!.Set(3);
        Records.Vip.Data!.Reference!.SaleRequirement.Update(BehaviourBase.Payer!);
        StaticType.UI.Reaction(Message.RequestPage, page);
        game.Seconds(1);
    }
}
