/*
 * Builds what is seen during a match as templates, each under its path: the whole display, the
 * label over a player, the edge arrow and the time bonus. The helpers make the controls and hand
 * them to the components that drive them, so behaviour stays out of here. Hud makes one
 * BattlePanel and passes it through Lesson, Weapon, EnterCar and Thumb, which fill in its
 * properties. This has to be done before the panel starts, because its OnStart reads them.
 */
namespace Fairground.Rookmere;

/// <summary>What lies over the street during a match.</summary>
static class HudCards
{
    const int MostStars = 5;

    [Template("UI/Parts/Battle/Hud")]
    static SceneObject Hud()
    {
        var panel = new BattlePanel();
        // The same array fills the panel's list and the row, so BattlePanel lights the stars in
        // the order in which they stand. A wanted level above 5 still lights five.
        var stars = Enumerable.Range(0, MostStars).Select(_ => Picture(Icons.Star, 64)).ToArray();
        panel.Stars.AddRange(stars.Select(star => star.Get<Image>()!));
        var numbers = Column(Row(Clock(), Living(), Kills()), Column().Named("Bonuses").With(new PanelBonuses()))
            .Named("Numbers").With(new PanelPlayersPellix());
        panel.InfoUI = numbers;
        var warning = Notice("ring_outside", out _).Named("Outside");
        return new SceneObject
        {
            panel,
            new PageEnabler { Pages = { Page.Battle, Page.BattleInfo, Page.ApplyExit }, HideOnStart = false },
            new SceneObject("Labels") { new PanelContextPlayers() }.Filling(),
            GoalArrow.Make(),
            Edges(
                numbers.At(Spot.TopLeft),
                Column(Lesson(panel), warning, Row(stars).Named("Stars")).Named("Notices").With(new RingWarning { Notice = warning })
                    .Stands(upright: (Spot.Top, 0, 112), wide: (Spot.Top, 0, 8)),
                KillFeed.Panel().Stands(upright: (Spot.TopRight, 0, 200), wide: (Spot.TopRight, 152, 0)),
                Weapon(panel).At(Spot.BottomRight),
                EnterCar(panel).At(Spot.Bottom),
                Thumb(panel, isRight: false)?.At(Spot.BottomLeft, 24, 24),
                Thumb(panel, isRight: true)?.At(Spot.BottomRight, -24, 220)),
        }.Filling();
    }

    static bool HasThumbs => Platform.Kind is PlatformKind.Android or PlatformKind.IOS;

    /// <summary>Where there are no keys, the left thumb walks and the right one aims.</summary>
    static SceneObject? Thumb(BattlePanel panel, bool isRight)
    {
        // Hud passes the null on with ?., and the panel's stick properties stay null, which
        // BattlePanel allows for.
        if (!HasThumbs)
            return null;
        if (isRight)
            return panel.JoystickAimHuman = Stick("HorizontalAim", "VerticalAim").Named("Aim");
        return panel.JoystickMovement = Stick("Horizontal", "Vertical").Named("Move");
    }

    /// <summary>What a newcomer is told.</summary>
    static SceneObject Lesson(BattlePanel panel)
    {
        var plate = Notice("", out var words).Named("Lesson");
        panel.TutorialText = words;
        return plate;
    }

    static SceneObject Notice(string key, out Label words)
    {
        var plate = Row(Caption(key, 46).As(out words)).With(new Box { Look = Theme.Plate }).AtLeast(0, 92).Padded(new(48, 12));
        // Hidden until it is needed. The caller gets both the plate and its label, as switching it
        // on is left to others.
        plate.Active = false;
        return plate;
    }

    static SceneObject Clock()
    {
        var pill = Pill(BattleSigns.Clock, out var text);
        text.Text = "02:00";
        // Its digits differ in width, and nothing beside it should move with them.
        text.Object.AtLeast(116, 0);
        return pill.With(new PanelTimer { Timer = text });
    }

    static SceneObject Living() => Pill(Signs.Person, out var text).With(new PanelUnits { UnitsAmountText = text });

    static SceneObject Kills() => Pill(Signs.Skull, out var text).With(new PanelKills { KillsAmountText = text });

    static SceneObject Pill(Picture icon, out Label text) =>
        Row(Picture(icon, 56), Caption("", 40).As(out text)).With(new Box { Look = Theme.Plate }).Padded(new(12, 8, 28, 8)).Spaced(10);

    static SceneObject Weapon(BattlePanel panel)
    {
        var numbers = Column(Caption("", 60).As(out Label loaded), Caption("", 34).As(out Label spare)).Spaced(0);
        // The whole card is the button for the next weapon. The handler is static and captures
        // nothing; its parameter hides the panel of this method.
        var card = Row(Picture(null, 130).As(out Image weapon), numbers).Named("Weapon")
            .With(new Box { Look = BattleLooks.Card }).With(new Button()).Runs<BattlePanel>(static panel => panel.NextWeapon(1));
        card.Add(ReloadIndicatorSystem.Bar());
        (panel.WeaponPanel, panel.WeaponImage, panel.AmmoLabel, panel.ReserveLabel) = (card, weapon, loaded, spare);
        return card.Padded(new(24, 10, 36, 10));
    }

    static SceneObject EnterCar(BattlePanel panel)
    {
        var (get, leave) = (Picture(Signs.Car, 72), Picture(Icons.Close, 56));
        // Begins as on foot; BattlePanel swaps the two pictures when the player gets in or out.
        leave.Active = false;
        var button = Row(Caption("", 48).As(out Label key), get, leave).Named("EnterCar")
            .With(new Box { Look = BattleLooks.Card }).With(new Button()).With(new UIButtonInput { ButtonKey = ButtonKey.Space });
        // With thumbs there is no key to name, and the picture has to do.
        key.Text = HasThumbs ? "" : Input.NameOf(Key.E);
        (panel.EnterCarButton, panel.EnterCarImage, panel.ExitCarImage) = (button, get, leave);
        return button.Padded(new(28, 10));
    }

    [Template("UI/Items/ItemType/ItemContextPlayer")]
    static SceneObject LabelOfPlayer()
    {
        const float width = 134;
        // White lasts only until ItemContextPlayer fills the bar with a colour for the lives left.
        var lives = Bar(BattleLooks.Fill(Color.White), width, 30).Named("Lives").As(out BarGauge health);
        // The number is a child of the bar, so it vanishes with it when the lives are hidden.
        lives.Add(Caption("", 18).As(out Label count).Filling());
        var nameLine = Row(Picture(null, 32).As(out Image rank), Caption("", 28).As(out Label nick)).Spaced(4);
        (nick.Look, nick.IsPlain, count.Look) = (BattleLooks.Inked, true, BattleLooks.Thin);
        var column = Column(
            nameLine,
            Bar(BattleLooks.Armor, width, 12).Named("Armor").As(out BarGauge armor),
            lives,
            Bar(BattleLooks.Fill(Color.White), width, 14).Named("Car").As(out BarGauge car)).Spaced(0);
        // Anchored to the parent's lower left corner and held at its own bottom middle.
        // ItemContextPlayer counts on both when it places labels and stacks them by height.
        column.Rect!.AnchorMin = column.Rect.AnchorMax = default;
        column.Rect.Pivot = new(0.5f, 0);
        return column.With(new ItemContextPlayer
        {
            Nick = nick,
            Count = count,
            HealthBar = health,
            ArmorBar = armor,
            CarHealthBar = car,
            RankIcon = rank,
        });
    }

    /// <summary>
    /// The measures are given as size and as minimum, so that a column around the bar reckons with
    /// them.
    /// </summary>
    static SceneObject Bar(BoxLook fill, float width, float height) =>
        new SceneObject { new BarGauge { Track = BattleLooks.Track, Fill = fill, Glides = false } }
            .Size(width, height).AtLeast(width, height);

    [Template("UI/Items/ItemType/ItemContextPlayerArrow")]
    static SceneObject Arrow()
    {
        var pointer = Pointer(72, out var arrow);
        // Only the image turns, as Rotator is its own rect; the outer object is what EdgeArrow
        // moves.
        return pointer.With(new ItemContextPlayerArrow { DirectionalArrow = arrow, Rotator = arrow.Rect });
    }

    /// <summary>Placed from the lower left corner.</summary>
    public static SceneObject Pointer(float size, out Image arrow)
    {
        var pointer = new SceneObject { Picture(BattleSigns.Pointer, size).As(out arrow).At(Spot.Middle) }.Size(size, size);
        // PointTo in EdgeArrow writes places from 0 up to the parent's size, which fit only these
        // anchors.
        pointer.Rect!.AnchorMin = pointer.Rect.AnchorMax = default;
        return pointer;
    }

    [Template("UI/Items/ItemType/ItemTimeBonus")]
    static SceneObject TimeBonus()
    {
        var pill = Pill(BattleSigns.Clock, out var text);
        // Pill hands out its label but not its picture, so the picture is searched for.
        return pill.With(new ItemTimeBonus { Text = text, Icon = pill.GetBelow<Image>()! });
    }
}
