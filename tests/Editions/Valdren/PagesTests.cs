/*
 * Opens the edition's pages one after another and has PageWalk.Check look at each, with Open as
 * the way to get there. Open fills the records, reloads the UI, enters a battle unless the page is
 * asked for from home, and then requests the page; three pages go through PopUp instead.
 */
namespace Fairground.Valdren.Tests;

public sealed class PagesTests
{
    [Fact]
    public void Every_page_fits_into_every_window()
    {
        // All but the clouds of the way home: they are wider than any window.
        foreach (var page in PageWalk.PagesOf(new Valdren()).Except([Page.Cutscene]))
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
        // Sent only after the records are written, so that what is reloaded starts from these
        // values.
        StaticType.UI.Reaction(Message.Reload);
        game.Seconds(3);
        if (page == Page.Base)
            return;
        // These are requested from home; for the rest the battle is entered first.
        if (page is not (Page.Inventory or Page.CloakRoom or Page.Tower or Page.Roulette or Page.SkinOffer or Page.Settings))
            StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(2);
        // No wait follows a pop-up, or it could be gone before the check.
        if (page is Page.ComboInfo or Page.NewTop or Page.NewThing)
        {
            PopUp(page);
            return;
        }
        StaticType.UI.Reaction(Message.RequestPage, page, Page.Base);
        game.Seconds(1.5);
    }

    // Over the play, and only for a moment.
    static void PopUp(Page page)
    {
        var reward = new ReferencePriceResource { Icon = "UI/Icons/Weapons/magicstick", TextRight = "weapon.magicstick.name" };
        if (page == Page.ComboInfo)
            StaticType.UI.Reaction(Message.InformerShow, page, 12);
        else if (page == Page.NewTop)
            StaticType.UI.Reaction(Message.InformerShow, page);
        else
            StaticType.UI.Reaction(Message.InformerShow, page, reward);
    }
}
