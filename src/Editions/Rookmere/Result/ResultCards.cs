/*
 * Builds what is seen when a match ends or the player falls: the result with its list of players,
 * the page after his death, and two short notices over the street. Each template first makes its
 * labels and buttons, catching them with As, and then returns an object that holds both the window
 * and the panel they stand in. The windows reach their parts only through the properties set here.
 * Rating makes the rows of the result list, and Fit gives a list its height.
 */
namespace Fairground.Rookmere;

/// <summary>How matches end. One still sees the street.</summary>
static class ResultCards
{
    [Template("UI/Parts/Battle/Result")]
    static SceneObject Result()
    {
        // As is called twice on the same button: once for the button itself and once for its
        // label, which the window gets as SingleAmount.
        var single = Button("result_collect", Icons.Coin).With(new EnterKey()).As(out Button collect).As(out Label amount);
        var list = List();
        // The rows belong in the scroll view's content, not in the list itself; the same object is
        // given to the window as PlayersTopPlacer.
        list.Get<ScrollView>()!.Content!.Object.Spaced(12);
        var panel = Panel(
            Caption("result_place_1", 72).As(out Label title),
            Row(Text("result_for_place", 38), Picture(Icons.Star, 48), Caption("", 44).As(out Label points)).Spaced(14),
            list,
            Row(single, MainButton("result_double", Icons.Film).With(new EnterKey()).As(out Button twice))).AtLeast(900, 0);
        return new()
        {
            new WindowResult
            {
                Pages = { Page.Result },
                Title = title,
                SingleAmount = amount,
                ButtonSingleReward = collect,
                ButtonDoubleReward = twice,
                WinSound = SoundId.LevelDone,
                LoseSound = SoundId.Defeat,
                PlacePoints = points,
                List = list,
                PlayersTopPlacer = list.Get<ScrollView>()!.Content!.Object,
            },
            Hud(panel.Stands(upright: Spot.Bottom, wide: Spot.Right),
                SpecialOfferCards.ChestButton().Stands(upright: (Spot.TopLeft, 0, 0), wide: (Spot.BottomLeft, 0, 0))),
        };
    }

    /// <summary>As high as so many rows are, or as the window lets it be.</summary>
    public static void Fit(SceneObject list, int rows)
    {
        // Every row counts 72 and the edge 12: 3 rows make 228, while 8 would make 588 and are
        // held at 580, so the rest has to be scrolled to.
        var height = MathF.Min(rows * 72 + 12, 580);
        // The least height is never more than the height itself: 228 for 3 rows, 400 for 8.
        list.Size(840, height).AtLeast(600, MathF.Min(height, 400));
    }

    [Template("UI/Items/ItemType/ItemTopRating")]
    static SceneObject Rating()
    {
        // The place and the numbers have the same figures in Size and AtLeast, so the columns of
        // all rows stand under one another. The nickname has no such lower bound, which leaves it
        // as the text that can give way on a narrow screen.
        var row = Slot(
            Caption("", 40).As(out Label place).Size(64, 48).AtLeast(64, 48),
            Picture(BattleSigns.Dot, 40).As(out Image team),
            Text("", 38).Left().Size(220, 48).As(out Label nick),
            Picture(Signs.Skull, 44),
            Caption("", 38).Size(44, 48).AtLeast(44, 48).As(out Label kills),
            Picture(Icons.Star, 44),
            Caption("", 38).Size(60, 48).AtLeast(60, 48).As(out Label points),
            Picture(Icons.Coin, 44),
            Caption("", 38).Size(90, 48).AtLeast(90, 48).As(out Label money)).Padded(new(20, 6));
        (nick.IsPlain, nick.Weight, nick.Wraps) = (true, FontWeight.Bold, false);
        // Taken from the finished row, because OwnLook below is a copy of its look with other
        // colours and a border. Whatever else Slot sets stays the same in the player's own row.
        var box = row.Get<Box>()!;
        return row.With(new ItemTopRating
        {
            PositionTopText = place,
            TeamColor = team,
            NicknameText = nick,
            KillsAmountText = kills,
            RewardAmountText = points,
            MoneyAmountText = money,
            Back = box,
            OwnLook = box.Look with { Top = Color.Hex(0xFFC2DE), Bottom = Color.Hex(0xFFD9EA), Border = 4, BorderColor = Theme.Pink },
        });
    }

    [Template("UI/Parts/Battle/Death")]
    static SceneObject Death()
    {
        // Reads from left to right as who killed, by what sign, and whom. The sign is caught as an
        // Image, so the window can put another picture in place of the skull.
        var names = Row(
            Caption("", 44).As(out Label killer),
            Picture(Signs.Skull, 72).As(out Image kind),
            Caption("", 44).As(out Label own));
        (killer.IsPlain, own.IsPlain) = (true, true);
        // The coins end up in MoneyAmountText and the star's points in RewardAmountText, as in the
        // rows of the result list.
        var earned = Column(
            Earning("result_for_match", Icons.Coin, out var money), Earning("result_for_place", Icons.Star, out var experience)).Spaced(4);
        var hint = Text("result_money_hint", 34).Size(660, 90);
        var panel = Panel(
            Caption("label_you_killed", 64),
            names,
            Text("", 44).As(out Label place),
            earned,
            hint,
            Row(
                Button("result_ok").With(new EnterKey()).As(out Button ok),
                MainButton("result_revive", Icons.Film).With(new EnterKey()).As(out Button revive))).AtLeast(760, 0);
        return new()
        {
            new WindowOwnKilled
            {
                // This page answers to Page.Respawn, not to a page named after death.
                Pages = { Page.Respawn },
                SoundShow = SoundId.Defeat,
                TopPositionText = place,
                KillerNickNameText = killer,
                OwnNickNameText = own,
                DeathIcon = kind,
                RewardAmountText = experience,
                MoneyAmountText = money,
                MoneyHint = hint,
                OkButton = ok,
                ReviveButton = revive,
            },
            Hud(panel.Stands(upright: Spot.Bottom, wide: Spot.Right)),
        };
    }

    /// <summary>
    /// Both lines use the same fixed widths, with the text set right and the amount left, so their
    /// signs stand exactly under each other.
    /// </summary>
    static SceneObject Earning(string what, Picture sign, out Label amount) =>
        Row(Text(what, 36).Right().Size(480, 56), Picture(sign, 56), Caption("", 48).Left().Size(150, 56).As(out amount));

    [Template("UI/Parts/Battle/TimeInformer")]
    static SceneObject Notice()
    {
        // Mind the page names of the two notices: this one, with WindowTimeInformer, answers to
        // Page.BattleInfo, while Page.TimeInformer opens the WindowInformer of KillNotice.
        var text = Caption("", 80).As(out Label label);
        label.Look = BattleLooks.Inked;
        return new()
        {
            new WindowTimeInformer { Pages = { Page.BattleInfo }, InformerText = label, PageOnClose = Page.None, EnableEsc = false },
            Hud(text.At(Spot.Top, 0, 260)),
        };
    }

    [Template("UI/Parts/Battle/Informer")]
    static SceneObject KillNotice()
    {
        // Two lines with a sign between them, all empty or preset until the window fills them. It
        // stands at 220 from the top and the other notice at 260, so the two would overlap if
        // shown together.
        var lines = Column(
            Caption("", 64).As(out Label top),
            Picture(Signs.Skull, 80).As(out Image icon),
            Caption("", 64).As(out Label bottom));
        (top.Look, bottom.Look) = (BattleLooks.Inked, BattleLooks.Inked);
        (top.IsPlain, bottom.IsPlain) = (true, true);
        return new()
        {
            new WindowInformer
            {
                // Closing leads to no other page and Escape is switched off, as in the other
                // notice, so the match goes on beneath it.
                Pages = { Page.TimeInformer },
                InformerTopText = top,
                InformerBottomText = bottom,
                InformerIcon = icon.Object,
                PageOnClose = Page.None,
                EnableEsc = false,
            },
            Hud(lines.At(Spot.Top, 0, 220)),
        };
    }
}
