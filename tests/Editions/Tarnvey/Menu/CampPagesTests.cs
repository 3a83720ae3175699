/*
 * Opens every page of the edition except those of a match, one test case each, and hands the steps
 * that lead there to PageWalk.Check.
 */
namespace Fairground.Tarnvey.Tests;

public sealed class CampPagesTests
{
    static readonly Page[] ofMatches = [Page.Battle, Page.Inventory, Page.ExitMenu, Page.GameRules];

    public static TheoryData<Page> All => [.. PageWalk.PagesOf(new Tarnvey()).Except(ofMatches)];

    [Theory, MemberData(nameof(All))]
    public void Every_page_between_matches_fits_into_every_window(Page page) => PageWalk.Check($"Tarnvey {page}", game =>
    {
        game.Play(new Tarnvey());
        game.Seconds(2);
        if (page == Page.Login)
            return;
        // A long name and seven-digit experience fill the labels; the message makes the page show
        // them.
        CommonRecords.Login.Data!.Set("Bartholomew");
        StaticType.Profile.Instance<Profile>()!.Expa = 1_002_000;
        StaticType.UI.Reaction(Message.UpdateProfileInfo);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        game.Seconds(1);
        if (page == Page.Settings)
            StaticType.UI.Reaction(Message.ToSettings);
        else if (page != Page.Base)
            StaticType.UI.Reaction(Message.RequestPage, page);
        game.Seconds(2);
    });
}
