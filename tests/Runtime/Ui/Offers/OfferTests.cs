/*
 * Checks the offer and reward windows of the gallery, above all that a second click or visit has
 * no second effect. Open shows an exhibit by its name, waits until it is there and only then
 * empties the record and subscribes, so heard holds what came after the opening. Press clicks and
 * waits for the result; a plain Click runs no waiting time, which lets two clicks follow each
 * other as a double click.
 */
using Fairground.Gallery;

namespace Fairground.Runtime.Tests;

public sealed class OfferTests : IDisposable
{
    readonly TestGame game = new();
    readonly List<string> heard = [];

    public OfferTests() => GalleryGame.Enter(game);

    static Page Present => BehaviourBase.UI!.CurrentPage;

    static double Gold => SavedGame.Balance("resources.gold").Value;

    public void Dispose() => game.Dispose();

    void Open(string exhibit)
    {
        GalleryGame.Exhibits.Single(known => known.Name == exhibit).Open();
        game.Seconds(0.5);
        heard.Clear();
        StaticType.UI.AddSubscriber(new Listener("hub", heard));
    }

    void Press(string button)
    {
        game.Click(button);
        game.Seconds(0.3);
    }

    string Text<T>(Func<T, Label?> label) where T : Window => label(Scenes.First<T>()!)!.Text;

    [Fact]
    public void A_sale_counts_down_and_its_last_second_stays()
    {
        Open("VIP");
        // The sale lasts three hours. After two seconds and a jump of four hours it is over, and
        // the text must stay at the last value shown instead of running below zero.
        Assert.Equal("03:00:00", Text<WindowVIP>(window => window.TimeLeftText));
        game.Seconds(2);
        Assert.Equal("02:59:58", Text<WindowVIP>(window => window.TimeLeftText));
        game.Skip(TimeSpan.FromHours(4));
        game.Seconds(3);
        Assert.Equal("02:59:58", Text<WindowVIP>(window => window.TimeLeftText));
        Press("VIP/Buy");
        Assert.Equal((Page.Base, true), (Present, game.Find("Store").IsActive));
    }

    [Fact]
    public void A_visit_to_our_page_is_paid_once()
    {
        // Taken once, before both rounds. The second round expects the same sum, so neither the
        // double click nor the second visit may add another 500.
        var before = Gold;
        foreach (var _ in (int[])[1, 2])
        {
            Open("Social");
            game.Click("social_open");
            Press("social_open");
            Assert.Equal((Page.Base, before + 500), (Present, Gold));
        }
    }

    [Theory]
    [InlineData("VIP", "VIP/Buy")]
    [InlineData("VIP", "VIP/Close")]
    [InlineData("NoAds", "NoAds/Buy")]
    [InlineData("UpdateInfo", "news_ok")]
    public void A_double_click_does_once_what_closes_the_window(string exhibit, string button)
    {
        Open(exhibit);
        game.Click(button);
        Press(button);
        // Exactly one page request may be heard from the two clicks, and a Buy button may write
        // one purchase line, not two.
        Assert.Single(heard, "hub RequestPage");
        Assert.Equal(button.EndsWith("Buy") ? 1 : 0, game.Lines.Count(line => line.Text.StartsWith("Buy Purchase")));
    }

    [Fact]
    public void Levels_are_marked_as_the_player_reaches_them()
    {
        // The gems serve as experience here. No page is called on a new level, which would get in
        // the way of the window under test.
        var ranks = new RankSystem { ExpResourceId = "resources.gems", CallPageOnLevelUp = Page.None };
        game.Add([ranks]);
        game.Frames(1);
        ranks.Reaction(Message.ProfileLoaded);
        // 120 gems mark one row and 450 mark four. The window is closed in between, so the rows
        // are judged anew when it opens.
        foreach (var (gems, levels) in (ReadOnlySpan<(double, int)>)[(120, 1), (450, 4)])
        {
            SavedGame.Balance("resources.gems").Set(gems);
            Open("Level rewards");
            Assert.Equal(levels, Scenes.All<ItemLevelReward>().Count(row => row.Reached!.Active));
            StaticType.UI.Reaction(Message.RequestPage, Page.Base);
            game.Seconds(0.5);
        }
    }

    [Theory]
    [InlineData(0, "ServerClick")]
    [InlineData(1, "LocalClick")]
    public void Of_two_games_the_chosen_one_goes_on(int choice, string answer)
    {
        Open("ServerData");
        // The back key is no answer: the page stays, and the whole list below shows that no
        // message came of it.
        game.Press(Key.Escape);
        Assert.Equal(Page.ServerData, Present);
        game.Find("ServerData").GetAllBelow<Button>()[choice].Click();
        game.Seconds(0.3);
        Assert.Equal([$"hub {answer}", "hub RequestPage", "hub SetPage"], heard);
    }

    [Fact]
    public void A_battle_is_left_only_once()
    {
        Open("Exit");
        Assert.Equal("Leave the battle?", Text<WindowApplyExit>(window => window.CaptionText));
        Press("exit_yes");
        // The whole record is compared: one press gives this message twice and nothing else, so
        // the window asks for no page.
        Assert.Equal(["hub ApplyWindowApply", "hub ApplyWindowApply"], heard);
        Assert.False(Scenes.First<WindowApplyExit>(alsoInactive: true)!.Object.Active);
    }

    [Fact]
    public void Each_call_stays_for_its_whole_time()
    {
        Open("Announcement");
        game.Seconds(2);
        StaticType.UI.Reaction(Message.Annoncement, "news_ok");
        // The first call is 5.3 seconds old here and the second 2.8. The window is still open
        // because the time starts again with the second, and half a second later it is gone.
        game.Seconds(2.8);
        Assert.Equal("Fine", Text<WindowAnnoncement>(window => window.Label));
        Assert.True(game.Find("Announcement").IsActive);
        game.Seconds(0.5);
        Assert.Throws<InvalidOperationException>(() => game.Find("Announcement"));
    }
}
