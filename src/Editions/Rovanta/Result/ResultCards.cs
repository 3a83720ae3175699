/*
 * Builds the UI trees for the result page and the fail page. Each template makes its labels and
 * buttons first, because the same objects go to two places: the window component, which fills them
 * and switches them on and off, and the Hud, which places them. Captions with an empty key get
 * their text from the window once the page is shown.
 */
namespace Fairground.Rovanta;

/// <summary>Both ends of a run. The road stays in sight.</summary>
static class ResultCards
{
    [Template("UI/Parts/Base/Result")]
    static SceneObject Result()
    {
        var fare = Line("result_fare", out var reward);
        // The whole row goes to the window as BonusParent, so a run without a bonus hides the
        // words and coin along with the number.
        var closeCalls = Line("result_bonus", out var bonus);
        // Shares its row with the garage button, but the window shows just one of the two for each
        // result.
        var x2 = Button("result_double", Icons.Film).As(out Button x2Button);
        var garage = Button("menu_garage", Icons.Cart).As(out Button garageButton);
        var ok = MainButton("result_next").With(new EnterKey()).As(out Button okButton);
        var words = Caption("result_title", 120).In(Theme.Gold).As(out Label arrived);
        var title = Column(words, Caption("", 56).As(out Label stage)).Spaced(0);
        var bill = Panel(fare, closeCalls, Row(x2, garage, ok).AtLeast(660, 128)).AtLeast(760, 0);
        return new()
        {
            new WindowResultRovanta
            {
                Pages = { Page.Result },
                Title = arrived,
                LevelText = stage,
                RewardText = reward,
                BonusText = bonus,
                BonusParent = closeCalls,
                OkButton = okButton,
                X2Button = x2Button,
                ButtonToGarage = garageButton,
                EnableEsc = false,
            },
            // In a wide window one stands above the other; in an upright one the vehicle is between them.
            Hud(
                Column(title, Room(BillHeight)).Stands(upright: (Spot.Top, 0, 260), wide: (Spot.Right, 0, 0)),
                Column(Room(TitleHeight), bill).Stands(upright: Spot.Bottom, wide: Spot.Right)),
        };
    }

    /// <summary>
    /// In a wide window both columns stand at the same spot, so each leaves room for the other: 220
    /// + 480 = 700 for both. Change these along with the real heights of title and bill, or the two
    /// overlap.
    /// </summary>
    const float TitleHeight = 220;
    const float BillHeight = 480;

    static SceneObject Room(float height) => new SceneObject("Room").Size(760, height);

    static SceneObject Line(string key, out Label amount) =>
        Row(
            Text(key, 44).Left(),
            Picture(Icons.Coin, 64),
            Caption("", 64).As(out amount).Right().Grows(0, 0).Size(150, 80).AtLeast(150, 80)).AtLeast(660, 80);

    [Template("UI/Parts/Base/Fail")]
    static SceneObject Fail()
    {
        // Presses count only while TapText is active. With an offer of 5 seconds that begins once
        // less than 0.85 of the ring is left, after about 0.75 seconds.
        var anywhere = new SceneObject("Anywhere") { new Button(), new Plain { Top = Color.Clear, Bottom = Color.Clear, IsSolid = true } }
            .Filling().As(out Button back);
        // Ring and button share one parent, so the window withdraws both at once when the time
        // runs out.
        var offer = Column(
            Ring(1, Picture(Icons.Heart, 120), 230).As(out Gauge ring),
            MainButton("fail_go_on", Icons.Film).Size(420, 128).As(out Button revive)).Named("Offer");
        var again = Caption("fail_again", 48);
        return new()
        {
            new WindowFailRovanta
            {
                Pages = { Page.Fail },
                CompletedText = Percent(out var percent),
                OkButton = back,
                ReviveButton = revive,
                ReviveProgress = ring,
                ReviveParent = offer,
                TapText = again,
                EnableEsc = false,
            },
            anywhere,
            Hud(
                // Below the progress of the run, or before the wrecks.
                Column(Room(130), percent, again).Spaced(0).Stands(upright: (Spot.Top, 0, 220), wide: (Spot.Bottom, 0, 20)),
                offer.Stands(upright: (Spot.Bottom, 0, 60), wide: (Spot.Right, 0, 0))),
        };
    }

    /// <summary>
    /// Returns the label for the window's initialiser and hands out its object for the Hud, which
    /// is built after it.
    /// </summary>
    static Label Percent(out SceneObject text)
    {
        text = Caption("", 230).As(out Label label);
        return label;
    }
}
