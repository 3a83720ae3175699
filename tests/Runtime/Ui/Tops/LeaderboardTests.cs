/*
 * Follows the tournament of the gallery game from entering it to the list of players, the prize
 * for a finished round and the animated climb to a new place. GalleryGame.Race plays the server:
 * Answer delivers a list, and Open shows a page with a given state. The class subscribes itself to
 * the UI messages so that it can count what was sent. Player indexes given to Race start at 0,
 * whereas the places shown on screen start at 1.
 */
using System.Numerics;
using Fairground.Gallery;

namespace Fairground.Runtime.Tests;

public sealed class LeaderboardTests : IDisposable, ISubscriber
{
    readonly TestGame game = new();
    readonly List<Message> heard = [];

    public LeaderboardTests()
    {
        GalleryGame.Enter(game);
        StaticType.UI.AddSubscriber(this);
    }

    string ISubscriber.Description { get; set; } = "";

    public void Dispose() => game.Dispose();

    void ISubscriber.Reaction(Message message, params object?[] parameters) => heard.Add(message);

    static DataTop Top => GalleryGame.Race.Top;

    static double Gems => ReferenceType.Resources.GetData<DataResource>("resources.gems")!.Value;

    List<ItemTop> Rows => game.Find("Tournament").GetAllBelow<ItemTop>();

    /// <summary>
    /// The scroll position runs from 1 at the top of the list to 0 at its end.
    /// </summary>
    float Height => game.Find("Tournament/List").Get<ScrollView>()!.Position.Y;

    void Open(Page page, params object?[] data)
    {
        // Page.Base goes along as the second parameter, the page to return to, and further data
        // follows it.
        StaticType.UI.Reaction(Message.RequestPage, [page, Page.Base, .. data]);
        game.Seconds(0.5);
    }

    [Fact]
    public void Who_takes_part_is_listed_as_soon_as_the_server_answers()
    {
        // Going in, out and in again shows that a visit alone does not enter the player; only the
        // button does.
        Open(Page.Tournament);
        Open(Page.Base);
        Open(Page.Tournament);
        Assert.False(Top.Entered);
        game.Click("Tournament/tournament_enter");
        Assert.True(Top.Entered);
        Assert.Single(heard, Message.TournamentEnter);
        // Whatever else changes the record.
        Top.Send();
        // Until the server answers there is nothing to list, and a change of the record must not
        // fill the list early.
        Assert.Empty(Rows);
        Assert.True(game.Find("tournament_waiting").IsActive);
        GalleryGame.Race.Answer(players: 10, me: 2);
        game.Frames(2);
        // me: 2 is the third row, since the index starts at 0.
        Assert.Equal(["1", "2", "3"], Rows.Take(3).Select(row => row.Place!.Text));
        Assert.Equal(("You", "250"), (Rows[2].Nick!.Text, Rows[2].Reward!.Text));
        // A name is no markup, and who has none gets one.
        Assert.Equal((true, "<b>Finn</b>", "Player_7"), (Rows[3].Nick!.IsPlain, Rows[3].Nick!.Text, Rows[7].Nick!.Text));
        GalleryGame.Race.Answer(players: 3, me: 2);
        // A later answer with 3 players leaves the 10 rows that are already shown.
        Assert.Equal(10, Rows.Count);
    }

    /// <summary>
    /// With 40 players the rows between the ends follow (35 - me) / 40: index 10 gives 25 / 40 =
    /// 0.625 and index 29 gives 6 / 40 = 0.15. Index 0 rests at the very top, and index 30 goes
    /// right to the end instead of 0.125.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(10, 0.625f)]
    [InlineData(29, 0.15f)]
    [InlineData(30, 0)]
    public void The_players_own_row_is_brought_into_view(int me, float height)
    {
        GalleryGame.Race.Open(Page.Tournament, entered: true, players: 40, me);
        game.Seconds(0.5);
        Assert.Equal(height, Height, 0.001f);
    }

    [Fact]
    public void Scrolling_200_players_allocates_nothing_and_keeps_the_time()
    {
        GalleryGame.Race.Open(Page.Tournament, entered: true, players: 200, me: 5);
        game.Seconds(1.2);
        var list = game.Find("Tournament/List").Get<ScrollView>()!;
        void Scroll()
        {
            for (var i = 0; i < 20; i++)
            {
                list.Position = new Vector2(0, 0.9f - 0.02f * i);
                game.Frames(1);
            }
        }
        // The first round lets whatever is created only once come into being, so that the measured
        // round shows the steady cost of scrolling.
        Scroll();
        Assert.Equal(0, Garbage.Of(Scroll));
    }

    /// <summary>
    /// The place counts from 1 here. 51 lies just past the last prize group, 11-50, and -1 means
    /// that there is no place to reward; neither pays, and the window gives way to Page.Base by
    /// itself.
    /// </summary>
    [Theory]
    [InlineData(2, 500)]
    [InlineData(7, 100)]
    [InlineData(51, 0)]
    [InlineData(-1, 0)]
    public void A_finished_round_pays_once(long place, double gems)
    {
        var before = Gems;
        (Top.RewardPlace, Top.LastPlace, Top.Show) = (place, 9, true);
        Open(Page.CongratulationReward, Top);
        if (gems > 0)
        {
            Assert.Equal(place == 2 ? "2nd place" : $"{place}th place", game.Find("TournamentReward/Place").Get<Label>()!.Text);
            game.Click("tournament_take");
            // The second click comes before any time passes and must not pay again.
            game.Click("tournament_take");
            game.Seconds(0.5);
            Assert.Equal((-1, 0, false), (Top.RewardPlace, Top.LastPlace, Top.Show));
        }
        Assert.Equal((before + gems, Page.Base), (Gems, BehaviourBase.UI!.CurrentPage));
        // Find throws for what is not on screen, which proves that the window is gone.
        Assert.Throws<InvalidOperationException>(() => game.Find("TournamentReward"));
    }

    /// <summary>
    /// The list holds the 12 players and one more row for each place gained, up to 30: 12 + 9 = 21,
    /// but 45 gives 12 + 30 = 42.
    /// </summary>
    [Theory]
    [InlineData(0, 12)]
    [InlineData(9, 21)]
    [InlineData(45, 42)]
    public void Who_has_risen_passes_others_on_his_way_to_his_place(long gained, int rows)
    {
        GalleryGame.Race.Open(Page.CongratulationTop, entered: true, players: 12, me: 4, gained);
        game.Seconds(0.3);
        var all = game.Find("PlaceInformer").GetAllBelow<ItemTop>();
        var me = all.Single(row => row.DataMember!.IsMe);
        Assert.Equal(rows, all.Count);
        // Shortly after the opening he is still on his way, below his final fifth place but no
        // lower than where he began.
        Assert.InRange(int.Parse(me.Place!.Text), 6, 12 + (int)gained);
        game.Seconds(12);
        Assert.Equal(("5", 4), (me.Place.Text, me.Object.SiblingIndex));
        // LastPlace keeps the index, 4, and not the shown place, 5.
        Assert.Equal(4, Top.LastPlace);
        Open(Page.Base);
        // Opened again without a gain, the list must be back to the 12 players, with no rows left
        // over from the climb.
        Open(Page.CongratulationTop, Top, 0L);
        Assert.Equal(12, game.Find("PlaceInformer").GetAllBelow<ItemTop>().Count);
        game.Press(Key.Enter);
        game.Seconds(0.5);
        Assert.Equal(Page.Base, BehaviourBase.UI!.CurrentPage);
    }

    [Fact]
    public void Who_has_risen_to_the_first_place_sees_himself_there()
    {
        GalleryGame.Race.Open(Page.CongratulationTop, entered: true, players: 33, me: 0, 32L);
        game.Seconds(15);
        var list = game.Find("PlaceInformer").GetBelow<ScrollView>()!;
        var me = list.Object.GetAllBelow<ItemTop>().Single(static row => row.DataMember!.IsMe);
        // At the first place there is nobody above him, so the list has to end exactly at its top.
        Assert.Equal(("1", 0, 1), (me.Place!.Text, me.Object.SiblingIndex, list.Position.Y));
    }

    [Fact]
    public void The_prizes_are_listed_once_and_the_time_runs_down()
    {
        GalleryGame.Race.Open(Page.Tournament, entered: false, players: 0, me: 0);
        game.Seconds(0.5);
        Assert.Equal(
            ["1", "2", "3", "4-10", "11-50"], game.Find("Tournament").GetAllBelow<ItemRewardPlace>().Select(row => row.Place!.Text));
        Open(Page.Base);
        // 62 seconds less the 0.5 in Open and the 5 below leave about 56.5, so the label may read
        // 56 or 57.
        Top.End = ExtensionsBase.CurrentTime + 62;
        Open(Page.Tournament);
        game.Seconds(5);
        // Five rows again, not ten: the second visit must not add the prizes once more.
        Assert.Equal(5, game.Find("Tournament").GetAllBelow<ItemRewardPlace>().Count);
        Assert.Contains(game.Find("Tournament").GetAllBelow<Label>(), label => label.Text is "0m 56s" or "0m 57s");
    }
}
