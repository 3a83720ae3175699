/*
 * Lays out the cards of the silo and of what was earned during an absence, as templates that are
 * found by their path. Each card is built together with its window: the parts that change are
 * caught with As while the card is put together, then handed to the window's properties. Fixed
 * texts are given as keys, and buttons either call the window through Runs or are passed to it.
 */
namespace Fairground.Grovil;

static class SiloCards
{
    [Template("UI/Parts/Base/Silo")]
    static SceneObject Silo()
    {
        // The row stays empty here. It is made ahead because both the card, which shows it, and
        // the window, which gets it as LevelsParent, need the same object.
        var levels = new SceneObject("Levels").Size(840, 150);
        var button = MainButton("", Icons.Gem).Named("Upgrade")
            .As(out Button upgrade).As(out Image currency).As(out Label price);
        // Picture and texts start out blank and are passed to WindowSilo below, so a part that is
        // added here without its property there would stay blank.
        var card = Card(940, 0,
            Plates.Board("silo_title"),
            Row(Picture(null, 430).As(out Image icon), Column(
                Text("", 40).Size(400, 150).As(out Label description),
                Caption("", 56).As(out Label delta))),
            levels,
            Text("", 36).As(out Label status),
            button,
            CloseButton());
        return new()
        {
            new WindowSilo
            {
                Pages = { Page.Silo },
                SoundUpgrade = Tones.Purchase,
                SoundLevelUp = Tones.SiloBounce,
                BtnUpgrade = upgrade, IconPrice = currency, Price = price,
                IconMain = icon, About = description, Delta = delta, Status = status, LevelsParent = levels,
            },
            card,
        };
    }

    [Template("UI/Items/ItemType/ItemSilo")]
    static SceneObject Rung()
    {
        // The check mark is made before the rung because ItemSilo takes it as a property, but it
        // becomes a child only afterwards, once the rung exists.
        var checker = Picture(Icons.Check, 70).At(Spot.Bottom, 0, -20);
        var rung = Picture(null, 150).At(Spot.TopLeft).As(out Image icon).With(new ItemSilo { Icon = icon, Checker = checker });
        // The pivot moves to the middle, half the width and half the height, so the rung is placed
        // and scaled by its centre and not by a corner.
        rung.Rect!.Pivot = new(0.5f, 0.5f);
        rung.Add(checker);
        return rung;
    }

    /// <summary>
    /// The card has to stand before the window, which uses the label that the card declares. The
    /// price of doubling is read through a function, so it comes from the design when it is asked
    /// for. Enter runs the plain collecting, not the doubling that has a price.
    /// </summary>
    [Template("UI/Parts/Base/SiloCollect")]
    static SceneObject Collect() => new()
    {
        Card(820, 0,
            Plates.Board("silo_title"),
            Text("siloCollect_text"),
            Row(Picture(Icons.Coin, 130), Caption("", 110).As(out Label value)),
            MainButton("siloCollect_double", Icons.Film).Runs<WindowSiloCollect>(static window => window.Double())
                .Shows(static () => Records.Grovil.Design.SiloDoublePrice),
            Button("siloCollect_collect").With(new EnterKey()).Runs<WindowSiloCollect>(static window => window.Collect()),
            CloseButton()),
        new WindowSiloCollect { Pages = { Page.SiloCollect }, Val = value },
    };

    /// <summary>
    /// No part of the card is handed to the window, so here the window can come first. The picture
    /// is fixed to number 1 and doesn't follow the grade of the silo.
    /// </summary>
    [Template("UI/Parts/Base/SiloReceive")]
    static SceneObject Receive() => new()
    {
        new WindowSiloReceive { Pages = { Page.SiloReceived } },
        Card(820, 0,
            Plates.Board("siloReceive_title"),
            Picture(Resources.Load<Picture>($"{YardPictures.SiloPath}_1"), 360),
            Text("siloReceive_text"),
            MainButton("siloReceive_take").With(new EnterKey()).Runs<WindowSiloReceive>(static window => window.Action())),
    };

    /// <summary>
    /// Doubling has a price only when the time left of the daily double is 0 or less: with 30 left
    /// the pattern fails and the function gives null, as it does without a design. The window also
    /// gets the button, its film and its label. Enter belongs to the closing button, so it doesn't
    /// double by accident.
    /// </summary>
    [Template("UI/Parts/Base/IdleResult")]
    static SceneObject IdleResult() => new()
    {
        Card(860, 0,
            Plates.Board("idleResult_title"),
            Picture(GardenIcons.Gardener, 240),
            Text("idleResult_text"),
            Row(Picture(Icons.Coin, 130), Caption("", 110).As(out Label value)),
            MainButton("idleResult_double", Icons.Film).Runs<WindowIdleResult>(static window => window.Action())
                .As(out Button action).As(out Image film).As(out Label word)
                .Shows(static () => Records.Grovil.Design is { TimeDailyDouble.Left: <= 0 } design ? design.DailyDoublePrice : null),
            CloseButton().With(new EnterKey())),
        new WindowIdleResult
        {
            Pages = { Page.IdleResult },
            SoundScoreUp = Tones.CountUp,
            Val = value,
            BtnAction = action,
            Film = film.Object,
            ButtonText = word,
        },
    };
}
