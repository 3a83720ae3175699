/*
 * Builds the tournament page: two leaderboards behind tabs, and beside them the time that is left
 * and the list of rewards. Board makes an empty list and adds a placer for it to the list it is
 * given, which is how a window learns where each leaderboard belongs. The event window has a
 * Placers list of the same type.
 */
namespace Fairground.Rookmere;

/// <summary>Who has won and beaten most this week, and what the best places earn.</summary>
static class TournamentCards
{
    const float ListWidth = 800, ListHeight = 600;

    [Template("UI/Parts/Common/Tournament")]
    static SceneObject Tournament()
    {
        var window = new WindowTournament { Pages = { Page.Tournament } };
        // Each call also adds to window.Placers, so the wins come first there.
        var (wins, rivals) = (Board(window, TopTable.Wins), Board(window, TopTable.Kills));
        var boards = new SceneObject("Boards") { wins.Filling(), rivals.Filling() }.Size(ListWidth, ListHeight).AtLeast(600, 420);
        var rewards = List().Size(420, 320).Grows(0, 0);
        var ends = Row(Text("tournament_ends", 36), Caption("", 40).As(out Label timer));
        (window.RootRewards, window.Timer) = (rewards.Child("Rows"), timer);
        var card = Card(-1, 0,
            Title("tournament_title"),
            Turning(
                Column(
                    Tabs(Tab(TopTable.Wins, wins), Tab(TopTable.Kills, rivals)),
                    boards,
                    NameInvitation.Of(Page.Tournament, Signs.Person)).Size(ListWidth, ListHeight + 130),
                Column(Picture(Icons.Trophy, 180), ends, Caption("tournament_rewards", 40), rewards)),
            CloseButton());
        return new() { window, card };
    }

    /// <summary>One leaderboard, for any window that has a place for it.</summary>
    public static SceneObject Board(List<TransformMapper> placers, string top)
    {
        // The waiting text is both a child of the list and the placer's Loading, so whoever fills
        // the list can reach it.
        var list = List().Spaced(10);
        var waiting = Text("tournament_waiting").Filling(40);
        list.Add(waiting);
        placers.Add(new() { RefId = top, Parent = list.Child("Rows"), Scroll = list.Get<ScrollView>(), Loading = waiting });
        return list;
    }

    static SceneObject Board(WindowTournament window, string top) => Board(window.Placers, top).Named(top);
}
