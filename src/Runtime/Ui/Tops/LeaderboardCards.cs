/*
 * Builds the tournament window, the window of its reward and the one that shows a player's rise.
 * Each template lays out a card, catches the labels, images and buttons that change later through
 * out variables, and hands them to a window component that stands beside the card. Nothing is
 * filled in here: the texts start empty, and rows are added under the "Rows" child of a list at
 * run time.
 */
using System.Numerics;
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>The windows of leaderboards, for games that have no others.</summary>
static class LeaderboardCards
{
    const string Folder = "UI/Parts/Common";

    /// <summary>Lists bring the player's row into view on the understanding that ten rows can be seen.</summary>
    const float TenRows = 770;

    const float ListWidth = 880;

    /// <summary>Left free at the right side of a list, for the mark of its place.</summary>
    const float ListMargin = 28;

    /// <summary>
    /// The mapper is made before the layout because Board completes it while the column is being
    /// built. Invitation and list share that column: the mapper shows the first until the player
    /// has entered and the second afterwards.
    /// </summary>
    [Template($"{Folder}/Tournament")]
    static SceneObject Tournament()
    {
        var invitation = Column(
            Picture(Icons.Trophy, 240), Text("tournament_invitation"), MainButton("tournament_enter", Icons.Check).As(out Button enter));
        var board = new TransformMapper { EnterTab = invitation, Button = enter };
        var players = Column(invitation, Board(board), NameInvitation.Of(Page.Tournament)).Size(ListWidth, TenRows).Grows();
        var rewards = Rows();
        var card = Card(-1, 0,
            Title("tournament_title"),
            Row(Text("tournament_ends"), Caption("").As(out Label timer)),
            Turning(players, Column(Caption("tournament_rewards"), rewards).Size(560, 520).Grows()),
            CloseButton());
        // Reward rows go into the list's "Rows" child, not into the list itself. The mapper is a
        // plain object and no part of the scene, so the window has to hold it in Placers.
        var window = new WindowTournament { Pages = { Page.Tournament }, Timer = timer, RootRewards = rewards.Child("Rows") };
        window.Placers.Add(board);
        return new() { window, card };
    }

    [Template($"{Folder}/TournamentReward")]
    static SceneObject Reward()
    {
        var card = Card(760, 0,
            Title("").Named("Tournament").As(out Label tournament),
            Medal.Of(out var main, out var shadow),
            Caption("", 64).Named("Place").As(out Label place),
            Slot(Picture(null, 96).As(out Image icon), Caption("", 60).As(out Label reward)),
            MainButton("tournament_take", Icons.Check).With(new EnterKey()).As(out Button ok));
        return new()
        {
            new WindowTournamentReward
            {
                // TopRewards queues this page, with the record of the round, for a place that has
                // a reward.
                Pages = { Page.CongratulationReward },
                EnableEsc = false,
                TournamentText = tournament,
                PlaceText = place,
                RewardText = reward,
                RewardIcon = icon,
                ImageMain = main,
                ImageShadow = shadow,
                MainColors = { Color.Hex(0xFFC531), Color.Hex(0xD5DEF5), Color.Hex(0xEBA469), Color.Hex(0xFFF1DC) },
                ShadowColors = { Color.Hex(0xFF6B5E), Color.Hex(0x4FA3F5), Color.Hex(0x62C46B), Color.Hex(0x9A7BF0) },
                OkButton = ok,
            },
            card,
        };
    }

    [Template($"{Folder}/PlaceInformer")]
    static SceneObject Rise()
    {
        var list = Rows().Size(ListWidth, TenRows);
        var holder = new SceneObject("Risen") { new VerticalLayout { SizesWidth = true, SizesHeight = true, FillsWidth = true } };
        // Centres the holder on the part of the list left of the margin: 880 - 28 = 852 wide,
        // moved 14 to the left. Its height of 0 is only a start, as the layout sizes it to the row
        // inside.
        holder.Size(ListWidth - ListMargin, 0).At(Spot.Middle, -ListMargin / 2);
        holder.Rect!.LocalScale = new Vector3(1.03f);
        // Added to the list beside "Rows", so that the raised row isn't laid out among the others.
        list.Add(holder);
        var card = Card(-1, 0,
            Title("").Named("Place").As(out Label place),
            Text("", 36).Named("Caption").As(out Label caption),
            list,
            CloseButton().With(new EnterKey()));
        return new()
        {
            new WindowPlaceInformer
            {
                Pages = { Page.CongratulationTop },
                PlaceText = place,
                Parent = list.Child("Rows"),
                Scroll = list.Get<ScrollView>(),
                ItemParent = holder,
                MinSpeed = 0.12f,
                LerpSpeed = 0.0012f,
                Caption = caption,
            },
            card,
        };
    }

    /// <summary>
    /// Fills in the rest of the given mapper and returns the list for the layout. The waiting text
    /// lies inside the list, which is the TopTab, so it can be seen only once the player has
    /// entered, and the mapper hides it when there are rows.
    /// </summary>
    static SceneObject Board(TransformMapper board)
    {
        var list = Rows();
        var waiting = Text("tournament_waiting").Filling(ListMargin);
        list.Add(waiting);
        (board.TopTab, board.Parent, board.Scroll, board.Loading) = (list, list.Child("Rows"), list.Get<ScrollView>(), waiting);
        return list;
    }

    static SceneObject Rows() => List().Spaced(10);
}
