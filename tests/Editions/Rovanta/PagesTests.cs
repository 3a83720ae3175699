/*
 * Opens the pages of the edition, and three shared windows, in a prepared game, so that PageWalk
 * can check how they fit.
 */
namespace Fairground.Rovanta.Tests;

public sealed class PagesTests
{
    [Fact]
    public void Every_page_fits_into_every_window()
    {
        // Of the shared windows those to which a button leads.
        Page[] shared = [Page.Language, Page.RateUs, Page.NoAds];
        // Union drops duplicates, so a shared window that the edition lists itself is walked only
        // once.
        foreach (var page in PageWalk.PagesOf(new Rovanta()).Union(shared))
            PageWalk.Check($"Rovanta {page}", game => Open(game, page));
    }

    static void Open(TestGame game, Page page)
    {
        game.Play(new Rovanta());
        game.Seconds(2);
        CommonRecords.Money.Data!.Set(612);
        foreach (var model in (string[])["sprout", "shoal", "whisk"])
            Records.Garage.Data!.GetByModel(model)!.SetBought(true);
        Records.Garage.Data!.Current = Records.Garage.Data.GetByModel("shoal");
        // Result and Fail need arguments, and these are read before the run below begins.
        object?[] more = page switch
        {
            Page.Result => [Records.Levels.Data!.CurrentLevel, Scenes.First<LevelRovanta>()],
            Page.Fail => [0.73f],
            _ => [],
        };
        // These three pages belong to a run, so one must be under way when they are requested.
        if (page is Page.Result or Page.Fail or Page.GameMode)
        {
            StaticType.UI.Reaction(Message.ToBattle);
            game.Seconds(1);
        }
        StaticType.UI.Reaction(Message.RequestPage, [page, .. more]);
        game.Seconds(1);
    }
}
