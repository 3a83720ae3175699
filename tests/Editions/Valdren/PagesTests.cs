namespace Fairground.Valdren.Tests;

public sealed class PagesTests
{
    [Fact]
    public void Every_page_fits_into_every_window()
    {
        foreach (var page in PageWalk.PagesOf(new Valdren()).Except([Page.ComboInfo, Page.NewTop, Page.NewThing, Page.Cutscene]))
            PageWalk.Check($"Valdren {page}", game => Open(game, page));
    }

    static void Open(TestGame game, Page page)
    {
        game.Play(new Valdren());
        game.Seconds(1);
        // Far enough for everything to be there.
        Records.Stages.Data!.CurrentStage = 5;
        Records.Tower.Data!.Level = 4;
        Records.Stars.Data!.Set(4);
        CommonRecords.Gold.Data!.Set(340);
        StaticType.UI.Reaction(Message.Reload);
        game.Seconds(3);
        if (page == Page.Base)
            return;
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(1);
        StaticType.UI.Reaction(Message.RequestPage, page, Page.Base);
        game.Seconds(1.5);
    }
}
