/*
 * Builds the windows for a new ship, for the offer of a free upgrade and for its result. Each
 * template first builds a card, whose out variables catch the images, labels and buttons, and then
 * returns an object that holds the window and the card. The window is given those same parts, so
 * it can fill what the template leaves empty. ShowEarning stands apart and adds a row with a
 * ship's income.
 */
namespace Fairground.Fusemark;

static class NewShipCards
{
    /// <summary>
    /// Ten cells of 62 and nine gaps of 8 make 692, which stays below the 820 given to the card.
    /// Check this sum before changing either number or the spacing.
    /// </summary>
    const int FleetColumns = 10;
    const float FleetSize = 62;

    /// <summary>Says below the parent what such a ship brings in a second, without any bonus.</summary>
    public static void ShowEarning(this ReferenceUnit unit, Rows<IUIItem> rows, UIItemType type, SceneObject? parent)
    {
        // What one run earns times the speed, so 10 at a speed of 0.5 shows as 5.
        double earning = unit.Settings.ValueOf(SettingName.Earning) * unit.Settings.ValueOf(SettingName.Speed);
        // The list has one entry, the unit itself, so one row is filled. The callback ignores its
        // arguments, as the number is already known.
        rows.Fill(type, parent, [unit], (_, _) => ["fusemark_earns", earning, false, "label_sec"]);
    }

    [Template("UI/Parts/Base/WindowNewResearch")]
    static SceneObject NewResearch()
    {
        // The picture starts as null and the slot holds only its caption; the window gets both the
        // image and the whole slot.
        var next = Slot(Picture(null, 130).As(out Image outline), Text("fusemark_next_ship", 38).Left()).Grows(1, 0);
        var (earning, fleet) = (Row().Named("Earning"), Grid(FleetColumns, FleetSize, FleetSize).Named("Fleet"));
        fleet.Get<GridLayout>()!.Spacing = new(8);
        // Turned off before they are added, so they do not play as soon as the card appears. The
        // window gets the same object to start them.
        var stars = FieldEffects.Stars(40, 700);
        stars.PlaysAtOnce = false;
        var glory = Pieces.Glory(out var ship, 440);
        glory.Add(new SceneObject("Stars") { stars }.At(Spot.Middle));
        // The card has to be built before the window below, since title and name get their values
        // while these arguments are evaluated.
        var card = Card(820, 0,
            Title("fusemark_new_ship").As(out Label title),
            glory,
            Caption("", 60).As(out Label name),
            earning,
            next,
            fleet,
            MainButton("fusemark_great").Named("Close").With(new EnterKey()));
        return new()
        {
            new WindowNewResearchFusemark
            {
                Pages = { Page.NewResearch },
                Type = WindowType.Menu,
                SoundShow = SoundId.LevelDone,
                ImgNewUnitIcon = ship,
                TxtNewUnitName = name,
                Title = title,
                Stars = stars,
                CntCharacterPlacer = earning,
                Fleet = fleet,
                ImgNexUnitHiddenIcon = outline,
                Next = next,
            },
            card,
        };
    }

    [Template("UI/Parts/Base/WindowUnitFreeUpgrade")]
    static SceneObject FreeUpgrade()
    {
        // Ship is called twice, for the old one left of the arrow and the better one right of it.
        // The buttons find their window by type when pressed, so they can be built before it
        // exists.
        var card = Card(880, 0,
            Title("fusemark_upgrade"),
            Row(Ship(out var old, out var oldName), Picture(Icons.Arrow, 90), Ship(out var better, out var betterName)),
            Row(
                Pieces.PayButton("ads", Pieces.Orange, out var ads)
                    .Runs<WindowUnitFreeUpgradeFusemark>(window => window.OnAdsButtonClick()),
                Pieces.PayButton("gems", Pieces.Teal, out var gems)
                    .Runs<WindowUnitFreeUpgradeFusemark>(window => window.OnPriceButtonClick())),
            CloseButton());
        return new()
        {
            new WindowUnitFreeUpgradeFusemark
            {
                Pages = { Page.UnitFreeUpgrade }, OldUnitIcon = old, OldUnitName = oldName, NewUnitIcon = better, NewUnitName = betterName,
                PriceAdsPlacement = ads, PricePlacement = gems,
            },
            card,
        };
    }

    [Template("UI/Parts/Base/WindowUnitFreeUpgradeWow")]
    static SceneObject Upgraded()
    {
        // Left empty here and handed to the window as the place for its content. It is a variable
        // of its own because both the card and the window need it.
        var earning = Row().Named("Earning");
        var card = Card(800, 0,
            Title("fusemark_upgraded"),
            Pieces.Glory(out var ship, 440),
            Caption("", 60).As(out Label name),
            earning,
            MainButton("fusemark_great").Named("Close").With(new EnterKey()));
        return new()
        {
            new WindowUnitFreeUpgradeWowFusemark
            {
                Pages = { Page.UnitFreeUpgradeWow },
                SoundShow = SoundId.LevelDone,
                ImgNewUnitIcon = ship,
                TxtNewUnitName = name,
                CntCharacterPlacer = earning,
            },
            card,
        };
    }

    /// <summary>
    /// One half of the comparison: an empty picture above an empty caption, both handed out for the
    /// window to fill.
    /// </summary>
    static SceneObject Ship(out Image picture, out Label name) =>
        Slot(Column(Picture(null, 240).As(out picture), Caption("", 40).As(out name)));
}
