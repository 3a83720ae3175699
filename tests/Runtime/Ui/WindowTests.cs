/*
 * Covers when a window is visible and how it closes: by page, by Close with or without a delay, by
 * Escape and by the button on its card. Show, Request, Hub, Game and Heard come from HubTest; Show
 * adds a behaviour to the running hub, Request asks for a page, and Heard gives the messages since
 * it was last read. Tests therefore discard Heard when only later messages matter. Timed cases
 * advance the game by fractions of a second, so their results depend on the lengths of delays and
 * fades.
 */
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime.Tests;

public sealed class WindowTests : HubTest
{
    static bool IsShown(Window window) => window.Object.Active;

    /// <summary>
    /// A window without pages belongs to Page.Base, and neither window shows until a page is set.
    /// Moving from Shop to Boost stays within one window, so it is neither closed nor opened again.
    /// The closing message names Shop, the first of its pages, though Boost was the last one shown.
    /// </summary>
    [Fact]
    public void Is_there_while_the_page_is_one_of_its_own()
    {
        var shop = Show(new WindowBase { Pages = { Page.Shop, Page.Boost }, Type = WindowType.Menu });
        var usual = Show(new WindowBase());
        Assert.Equal((false, false), (IsShown(shop), IsShown(usual)));
        (Page, bool, bool, string)[] steps =
        [
            (Page.Shop, true, false, "RequestPage Shop, SetPage Shop, WindowOpened Menu"),
            (Page.Boost, true, false, "RequestPage Boost, SetPage Boost"),
            (Page.Base, false, true, "RequestPage Base, SetPage Base, WindowClosed Menu Shop"),
        ];
        foreach (var (page, isShop, isUsual, heard) in steps)
        {
            Request(page);
            Assert.Equal((page, isShop, isUsual, heard), (page, IsShown(shop), IsShown(usual), Heard));
        }
    }

    /// <summary>
    /// The page named in the request, Main, goes before PageOnClose, but only for that one opening:
    /// the next request names none, and Levels is used. The second argument of Close travels along
    /// in the messages.
    /// </summary>
    [Fact]
    public void Closing_leads_back_to_the_page_that_the_request_named_or_to_the_usual_one()
    {
        var shop = Show(new WindowBase { Pages = { Page.Shop }, PageOnClose = Page.Levels });
        Request(Page.Shop, Page.Main);
        shop.Close(0, true);
        Assert.EndsWith("RequestPage Main True, SetPage Main True", Heard);
        Request(Page.Shop);
        shop.Close(0);
        Assert.EndsWith("RequestPage Levels False, SetPage Levels False", Heard);
    }

    [Fact]
    public void Without_a_page_to_go_to_it_only_hides()
    {
        var note = Show(new WindowBase { Pages = { Page.Shop }, PageOnClose = Page.None });
        Request(Page.Shop);
        _ = Heard;
        // With Page.None there is nothing to request, so the hub stays on Shop and hears nothing,
        // although the window is hidden as soon as Close returns.
        note.Close(-1);
        Assert.Equal((false, "", Page.Shop), (IsShown(note), Heard, Hub.CurrentPage));
    }

    /// <summary>
    /// Each Close(1) replaces the one that was waiting. The last is called at 0.9 seconds, so
    /// nothing may happen by 1.8, though the earlier ones would be due by then; at 2.0 it has run
    /// out.
    /// </summary>
    [Fact]
    public void A_delayed_closing_gives_way_to_a_later_one()
    {
        var shop = Show(new WindowBase { Pages = { Page.Shop } });
        shop.Close(1);
        Request(Page.Shop);
        _ = Heard;
        shop.Close(1);
        Game.Seconds(0.9);
        shop.Close(1);
        Game.Seconds(0.9);
        Assert.Equal("", Heard);
        Game.Seconds(0.2);
        Assert.Equal("RequestPage Base False, SetPage Base False", Heard);
    }

    /// <summary>
    /// Escape leaves the page alone if the window forbids it, has nowhere to go or would also be
    /// shown on the page it leads to. Otherwise it works from any of the window's pages.
    /// </summary>
    [Theory]
    [InlineData("a window", Page.Shop, Page.Base)]
    [InlineData("one that stays", Page.Shop, Page.Shop)]
    [InlineData("one that leads nowhere", Page.Shop, Page.Shop)]
    [InlineData("one on its second page", Page.Boost, Page.Base)]
    [InlineData("one that belongs to the next page too", Page.Boost, Page.Boost)]
    public void Escape_closes(string what, Page from, Page to)
    {
        var window = Show(new WindowBase
        {
            Pages = { Page.Shop, Page.Boost },
            EnableEsc = what != "one that stays",
            PageOnClose = what == "one that leads nowhere" ? Page.None : Page.Base,
        });
        if (what == "one that belongs to the next page too")
            window.Pages.Add(Page.Base);
        Request(from);
        Game.Press(Key.Escape);
        Assert.Equal(to, Hub.CurrentPage);
    }

    /// <summary>
    /// One press must serve one window only: the settings window appears because of the first press
    /// and must not react to that same press.
    /// </summary>
    [Fact]
    public void Escape_goes_back_one_page_at_a_time()
    {
        Show(new WindowBase { Pages = { Page.Language }, PageOnClose = Page.Settings });
        Show(new WindowBase { Pages = { Page.Settings } });
        Request(Page.Language);
        Game.Press(Key.Escape);
        Assert.Equal(Page.Settings, Hub.CurrentPage);
        Game.Press(Key.Escape);
        Assert.Equal(Page.Base, Hub.CurrentPage);
    }

    [Fact]
    public void Escape_closes_the_store_and_not_the_window_below_it()
    {
        Show(new WindowBase { Pages = { Page.Shop } });
        Request(Page.Shop);
        // Null tells "not answered yet" from the refusal, false, that Escape has to bring about.
        bool? isBought = null;
        StoreCard.Open(new StoreProduct("gems", default, "Gems", null, 1, "USD"), answer => isBought = answer);
        Game.Seconds(0.5);
        Game.Press(Key.Escape);
        Game.Seconds(0.5);
        Assert.Equal((false, Page.Shop), (isBought, Hub.CurrentPage));
    }

    [Fact]
    public void A_card_moves_its_window_and_closes_it()
    {
        var shop = Show(new WindowBase { Pages = { Page.Shop } }, Card(640, 420, Title("shop"), CloseButton()));
        Assert.False(IsShown(shop));
        Request(Page.Shop);
        Game.Seconds(0.1);
        var group = shop.GetBelow<CanvasGroup>()!;
        // A tenth of a second in, the card must be halfway through its fade; after 0.3 seconds
        // both alpha and scale have to be exactly 1.
        Assert.InRange(group.Alpha, 0.1f, 0.99f);
        Game.Seconds(0.2);
        Assert.Equal((1, 1), (group.Alpha, shop.Object.Descendant("Panel")!.Transform.WorldScale.X));
        Game.Click("WindowBase/Close");
        // The page changes at once, but the window stays active until its card has faded out.
        Assert.Equal((Page.Base, true), (Hub.CurrentPage, IsShown(shop)));
        Game.Seconds(0.3);
        Assert.False(IsShown(shop));
        // Three requests without a frame between them: the closing that the middle one starts must
        // not hide the window that the last one has opened again.
        Request(Page.Shop);
        Request(Page.Base);
        Request(Page.Shop);
        Game.Seconds(1);
        Assert.Equal((true, 1), (IsShown(shop), group.Alpha));
    }

    /// <summary>
    /// The window is added inactive, and the press wakes it within the same frame. If the alpha
    /// were not already 0 then, the card would flash up at full strength before fading in.
    /// </summary>
    [Theory]
    [InlineData("a card")]
    [InlineData("a hud")]
    [InlineData("an announcement")]
    public void What_a_press_opens_for_the_first_time_is_not_seen_before_it_fades_in(string what)
    {
        var window = what switch
        {
            "a card" => Shop(Card(640, 420, Title("shop"))),
            "a hud" => Shop(Hud(Title("shop"))),
            _ => BattleCards.Announcement(),
        };
        Hub.Object.Add(window);
        Hub.Object.Add(Button("go").Size(300, 120).As(out Button button));
        // Both handlers run in every case: the page request opens the two shops, and the message
        // opens the announcement.
        button.OnPress(static () => Request(Page.Shop));
        button.OnPress(static () => StaticType.UI.Reaction(Message.Annoncement, "shop"));
        Game.Frames(1);
        Game.Click("go");
        var group = window.GetBelow<CanvasGroup>()!;
        Assert.Equal((true, 0), (window.Active, group.Alpha));
        Game.Seconds(0.5);
        Assert.Equal(1, group.Alpha);

        static SceneObject Shop(SceneObject front) => new() { new WindowBase { Pages = { Page.Shop } }, front };
    }

    [Fact]
    public void Some_things_follow_messages_and_pages_without_being_windows()
    {
        var switcher = Show(new DelPageSwitcher());
        var enabler = Show(new PageEnabler { Pages = { Page.Shop } });
        Request(Page.Base);
        Request(Page.Shop);
        Assert.Equal((true, true), (IsShown(switcher), enabler.Object.Active));
        StaticType.UI.Reaction(Message.ToGameMode);
        // The message hides both, even though no other page was requested.
        Assert.Equal((false, false), (IsShown(switcher), enabler.Object.Active));
    }
}
