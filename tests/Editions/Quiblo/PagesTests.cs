namespace Fairground.Quiblo.Tests;

public sealed class PagesTests
{
    [Fact]
    public void Every_page_fits_into_every_window()
    {
        // Of the shared windows those to which a button leads.
        Page[] shared = [Page.Language, Page.RateUs];
        foreach (var page in PageWalk.PagesOf(new Quiblo()).Union(shared))
            PageWalk.Check($"Quiblo {page}", game => Open(game, page));
    }

    static void Open(TestGame game, Page page)
    {
        game.Play(new Quiblo());
        game.Seconds(1);
        // One of the tallest levels: what fits over it fits over all.
        Records.Levels.Data!.Current = 57;
        StaticType.UI.Reaction(Message.RequestPage, Page.Levels);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        game.Seconds(1);
        // The last level has the longest words.
        if (page == Page.Result)
            Records.Levels.Data.Current = Levels.All.Count;
        StaticType.UI.Reaction(Message.RequestPage, page);
        game.Seconds(1);
    }
}
