/*
 * Builds the tournament, reward and rise windows together with the rows of their lists, and draws
 * the medal that the reward window shows. Each template catches the changing parts of its layout
 * through out variables and gives them to a component, which fills them at run time. Board and
 * Rows are the shared steps: Rows makes a list with its spacing, and Board ties such a list to a
 * TransformMapper. The medal's pictures are static, so they are drawn once for the class.
 */
using System.Numerics;
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>The windows of leaderboards and their rows, for games that have no others.</summary>
static class Leaderboards
{
    const string Parts = "UI/Parts/Common";
    const string Items = "UI/Items/ItemType";

    /// <summary>Lists bring the player's row into view on the understanding that ten rows can be seen.</summary>
    const float TenRows = 770;

    /// <summary>
    /// With TenRows it sets the space of both the players' list and the list of the rise. Ten rows
    /// have nine gaps of 10 between them, which leaves at most 680 of the 770, or 68 for each row.
    /// </summary>
    const float ListWidth = 880;

    /// <summary>Left free at the right side of a list, for the mark of its place.</summary>
    const float ListMargin = 28;

    [Template($"{Parts}/Tournament")]
    static SceneObject Tournament()
    {
        var invitation = Column(
            Picture(Icons.Trophy, 240), Text("tournament_invitation"), MainButton("tournament_enter", Icons.Check).As(out Button enter));
        // Takes the tab and the button now; Board adds the list, its rows, its scroll and the
        // waiting text in the next statement. The mapper listens to the button when it is first
        // initialized, so it must have it by then.
        var board = new TransformMapper { EnterTab = invitation, Button = enter };
        var players = Column(invitation, Board(board)).Size(ListWidth, TenRows).Grows();
        var rewards = Rows();
        var card = Card(-1, 0,
            Title("tournament_title"),
            Row(Text("tournament_ends"), Caption("").As(out Label timer)),
            Turning(players, Column(Caption("tournament_rewards"), rewards).Size(560, 360).Grows()),
            CloseButton());
        var window = new WindowTournament { Pages = { Page.Tournament }, Timer = timer, RootRewards = rewards.Child("Rows") };
        // Without this the window wouldn't know the mapper, which is not a component and can't be
        // found in the scene.
        window.Placers.Add(board);
        return new() { window, card };
    }

    [Template($"{Parts}/TournamentReward")]
    static SceneObject Reward()
    {
        // Both pictures fill the same square of 300, with the ribbon added before the face that
        // covers its upper ends. They are kept apart as two images so that the window can colour
        // each by itself.
        var medal = new SceneObject("Medal")
        {
            Picture(medalShadow, 300).As(out Image shadow).Filling(),
            Picture(medalFace, 300).As(out Image main).Filling(),
        }.Size(300, 300);
        var card = Card(760, 0,
            Title("").Named("Tournament").As(out Label tournament),
            medal,
            Caption("", 64).Named("Place").As(out Label place),
            Slot(Picture(null, 96).As(out Image icon), Caption("", 60).As(out Label reward)),
            MainButton("tournament_take", Icons.Check).As(out Button ok));
        return new()
        {
            new WindowTournamentReward
            {
                // The same page that TopRewards asks for at home. Escape is turned off, which
                // leaves the button as the card's own way out.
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

    [Template($"{Parts}/PlaceInformer")]
    static SceneObject Rise()
    {
        var list = Rows().Size(ListWidth, TenRows);
        // Holds the one row that rises. The layout takes its height from that row, so the 0 given
        // below is no limit.
        var holder = new SceneObject("Risen") { new VerticalLayout { SizesWidth = true, SizesHeight = true, FillsWidth = true } };
        holder.Size(ListWidth - ListMargin, 0).At(Spot.Middle, -ListMargin / 2);
        // Makes the risen row a little larger than those it passes: 852 wide becomes about 878,
        // while the layout still counts 852.
        holder.Rect!.LocalScale = new Vector3(1.03f);
        list.Add(holder);
        var card = Card(-1, 0, Title("").Named("Caption").As(out Label caption), list, CloseButton());
        return new()
        {
            new WindowPlaceInformer
            {
                // Parent is the "Rows" child, where the listed players go, while ItemParent is the
                // holder outside it, so the two never share a layout.
                Pages = { Page.CongratulationTop },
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

    [Template($"{Items}/ItemTop")]
    static SceneObject Player()
    {
        var gained = Row(Picture(Icons.Arrow, 36).As(out Image arrow), Caption("", 34).As(out Label delta));
        // Must start hidden: ItemTop turns it on for the player's own row if he has gained at
        // least one place, and doesn't turn it off for others.
        gained.Active = false;
        var reward = Row(Picture(null, 48).As(out Image icon), Caption("", 34).As(out Label amount)).Size(160, 48);
        var row = Slot(
            Caption("", 40).As(out Label place).Size(80, 48),
            Text("", 36).Left().As(out Label nick),
            gained,
            Caption("", 36).As(out Label score),
            reward);
        // Relies on Slot putting a LineLayout on the row; without one this fails as soon as the
        // template is built.
        row.Get<LineLayout>()!.Padding = new Margins(16, 8);
        // Keeps a name on one line, so that a long one can't make its row higher than the rest.
        // ItemTop cuts names to 20 characters as well.
        nick.Wraps = false;
        arrow.Rect.LocalEulerAngles = new Vector3(0, 0, 90);
        arrow.Tint = delta.Tint = Color.Hex(0x2E9E4B);
        // Level and the second and third grounds are left out, which ItemTop allows. No picture is
        // named for the first ground either, so the player's own row only changes its tint.
        return row.With(new ItemTop
        {
            Place = place,
            Nick = nick,
            Score = score,
            Reward = amount,
            RewardIcon = icon,
            RewardPlacer = reward,
            DeltaGO = gained,
            DeltaText = delta,
            Back_1 = row.Get<Box>(),
            PlayerColor1 = Color.Hex(0xFFE27A),
            PlayerTextColor = UiLook.Current.Slot.Text,
        });
    }

    [Template($"{Items}/ItemRewardPlace")]
    static SceneObject Places()
    {
        var row = Slot(Caption("", 44).Left().As(out Label place), Picture(null, 64).As(out Image icon), Caption("", 44).As(out Label reward));
        row.Get<LineLayout>()!.Padding = new Margins(24, 8);
        return row.With(new ItemRewardPlace { Place = place, Reward = reward, RewardIcon = icon, DefaultColor = UiLook.Current.Slot.Text });
    }

    /// <summary>
    /// Completes the mapper it is given and returns the list. As the waiting text is a child of the
    /// list, hiding the list before the player enters hides the text too.
    /// </summary>
    static SceneObject Board(TransformMapper board)
    {
        var list = Rows();
        var waiting = Text("tournament_waiting").At(Spot.Middle);
        list.Add(waiting);
        (board.TopTab, board.Parent, board.Scroll, board.Loading) = (list, list.Child("Rows"), list.Get<ScrollView>(), waiting);
        return list;
    }

    static SceneObject Rows()
    {
        var list = List();
        // The spacing belongs to the "Rows" child, which lays out the rows, not to the list around
        // it.
        list.Child("Rows")!.Get<LineLayout>()!.Spacing = 10;
        return list;
    }

    /// <summary>
    /// Two closed tails that mirror each other about x = 50: 28 answers to 72, 18 to 82 and 34 to
    /// 66. A change to one needs the same change to the other.
    /// </summary>
    static readonly Picture medalShadow = new Sketch()
        .Solid("M28 52L18 92L34 84L44 96L54 60ZM72 52L82 92L66 84L56 96L46 60Z", 0xFFFFFF, shade: 3)
        .ToPicture("medal ribbon");

    static readonly Picture medalFace = new Sketch()
        .Solid(Sketch.Star(50, 42, 40, 34, 14), 0xFFFFFF, shade: 5)
        .Stroke(Sketch.Circle(49, 41, 25), 0x5B2A78, 4, 0.3f)
        .Flat(Sketch.Star(49, 42, 17, 8), 0x5B2A78, 0.3f)
        .Light("M22 34A30 30 0 0 1 36 17")
        .ToPicture("medal");
}
