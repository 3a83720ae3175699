/*
 * Builds the two cards in which a TownWindow shows its town: Tasks around a WindowTown, Ranking
 * around a WindowMap. Each makes its window first and then the rows, which enter themselves into a
 * list of that window. Beside puts the rows into a panel with the name and the bar, and adds the
 * signs of the towns. What changes with the town is written later by UpdateUI, through the parts
 * that are assigned to the window here.
 */
namespace Fairground.Rookmere;

/// <summary>What lies beside the table with the towns.</summary>
static class TownCards
{
    /// <summary>
    /// WindowTown fills only the rows it has, so a sixth task would gain progress but not be seen.
    /// Of the nine gangsters one is the player; the other eight get their names from the nicks.
    /// </summary>
    const int MostTasks = 5, Gangsters = 9;

    /// <summary>
    /// A town draws eight different names, so the list must hold at least as many. WindowMap.LookOf
    /// turns the index of a name into a face: in another order, known gangsters would get other
    /// faces.
    /// </summary>
    static readonly string[] nicks =
    [
        "Slick", "Mallow", "Big Toe", "Radish", "Twitch", "Uncle Fog", "Biscuit", "Lady Lint", "Knuckle", "Marbles", "Soup", "Old Hinge",
        "Pepper", "The Comma", "Muffin", "Snoop", "Tin Ear", "Velvet", "Gravel", "Pudding", "Zip", "Doc Moth", "Anchovy", "Half Past",
    ];

    [Template("UI/Parts/Base/Town")]
    static SceneObject Tasks()
    {
        var window = new WindowTown { Pages = { Page.GlobalMap }, GameConfig = Numbers.Game };
        var captured = Caption("town_captured", 40).Grows(0, 0).Named("Captured");
        var counting = Text("", 30).As(out Label counts).Left().Size(250, 84).AtLeast(200, 0).Grows(1, 0).Named("Counting");
        // ToArray makes each row just once, and TaskRow enters it into window.Tasks in the order
        // in which the rows are stacked.
        var rows = Enumerable.Range(0, MostTasks).Select(_ => TaskRow(window)).ToArray();
        var turning = Row(
            MenuCards.LeftArrow().As(out Button previous),
            captured,
            counting,
            IconButton(Icons.Trophy).Named("Ranking").Tells(Message.ToTownMap),
            IconButton(Icons.Arrow).Named("Right").As(out Button next)).Spaced(14);
        (window.CapturedInfo, window.CountingInfo, window.PrevTown, window.NextTown) = (captured, counts, previous, next);
        return new() { window, Beside(window, [.. rows, Spacer(), turning]) };
    }

    [Template("UI/Parts/Base/Map")]
    static SceneObject Ranking()
    {
        var window = new WindowMap { Pages = { Page.TownMap }, PageOnClose = Page.GlobalMap, GameConfig = Numbers.Game };
        window.Nicks.AddRange(nicks);
        var rows = Enumerable.Range(0, Gangsters).Select(number => GangsterRow(window, number)).ToArray();
        return new() { window, Beside(window, rows) };
    }

    // In an upright window the table is above it.
    static SceneObject Beside(TownWindow window, SceneObject[] rows)
    {
        var bar = Bar(0).As(out BarGauge progress);
        bar.Add(Caption("", 32).Filling().As(out Label percent));
        var panel = Panel([Title("").As(out Label name), bar, .. rows, CloseButton()]).AtLeast(760, 0).Size(800, 860).Spaced(14);
        (window.TownName, window.Progress, window.ProgressCount) = (name, progress, percent);
        return Hud(
        [
            .. Enumerable.Range(0, Towns.All.Count).Select(Sign),
            panel.Stands(upright: (Spot.Bottom, 0, 0), wide: (Spot.Right, 20, 0)),
        ]);
    }

    static SceneObject Sign(int number)
    {
        var sign = Caption("", 46).As(out Label name).Size(420, 64).At(Spot.BottomLeft);
        // The position is that of the bottom middle, so the name stands above the point which
        // TownSign reckons from the bottom left corner.
        sign.Rect!.Pivot = new(0.5f, 0);
        return sign.Named($"Sign {number}").With(new TownSign { GameConfig = Numbers.Game, Number = number, Label = name });
    }

    static SceneObject TaskRow(WindowTown window)
    {
        var check = Picture(Icons.Check, 52);
        check.Get<Image>()!.Tint = Color.Hex(0x3DB85A);
        var row = Slot(
            Picture(Icons.Coin, 60).As(out Image icon),
            Caption("", 34).Left().As(out Label words),
            Caption("", 34).Right().As(out Label progress).Grows(0, 0).AtLeast(150, 52),
            check);
        row.Padded(new(20, 8));
        var task = new TaskComponent { Sprite = icon, Desc = words, Progress = progress, Check = check };
        window.Tasks.Add(task);
        return row.With(task);
    }

    static SceneObject GangsterRow(WindowMap window, int number)
    {
        var row = Slot(
            Caption("", 34).As(out Label place).Grows(0, 0).AtLeast(50, 44),
            Picture(null, 50).As(out Image face),
            Caption("", 32).Left().As(out Label name),
            Picture(Icons.Star, 36),
            Caption("", 32).As(out Label progress).Grows(0, 0).AtLeast(40, 44)).As(out Box ground).Padded(new(20, 0));
        // The place belongs to the row: number 0 is place 1 for good. WindowMap changes only who
        // stands there, and takes the first row for the highest.
        place.Text = $"{number + 1}";
        // Anybody can call himself anything.
        name.IsPlain = true;
        var item = new MenuGangsterItem { Bg = ground, Face = face, PlayerName = name, Progress = progress };
        window.GangstersList.Add(item);
        return row.With(item);
    }
}
