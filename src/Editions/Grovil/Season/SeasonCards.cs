/*
 * Builds the windows around the end of a season: the market, the card that leads into the next
 * season, the bonus that is counted up, and the card about seeds. Each builder lays out a card or
 * panel, catches the labels that change through out variables and passes them to a window
 * component, which fills them in. The market and the next season share WindowMarket, told apart by
 * its NextSeason flag, and their main buttons both call CheckToMarket. What is taken and kept
 * comes from SeasonThings.
 */
using System.Numerics;

namespace Fairground.Grovil;

static class SeasonCards
{
    const string Elements = "UI/Icons/Elements";

    /// <summary>On the cart: bed and place in it, the level, where it stands and how it leans.</summary>
    static readonly (int Bed, int Place, int Level, float X, float Y, float Turn)[] load =
    [
        (3, 4, 2, -160, 96, 10), (0, 0, 3, -60, 116, 5), (3, 0, 2, 62, 118, -5), (4, 0, 2, 164, 98, -10),
        (1, 0, 2, -112, 44, 5), (3, 1, 2, 2, 34, 0), (2, 0, 3, 112, 44, -5),
    ];

    /// <summary>Of what stands side by side in a wide window.</summary>
    const float Half = 850;

    [Template("UI/Parts/Base/Market")]
    static SceneObject Market()
    {
        // The lock and the unlocked part below are both put on the card; WindowMarket gets the two
        // as a pair to choose between.
        var locked = Picture(Icons.Lock, 220).Named("Locked");
        var harvest = Column(
            Row(Picture(GardenIcons.Seed, 130), Caption("", 110).As(out Label seeds)),
            Gain(Caption("", 42).As(out Label gain), Text("market_outlook", 36), Caption("", 52).As(out Label outlook)),
            Text("", 38).As(out Label unpicked),
            Text("", 36).As(out Label waiting));
        var things = Column(SeasonThings.Taken(), SeasonThings.Kept().As(out KeptThings kept));
        var unlocked = Turning(harvest.AtMost(Half, -1), things.AtMost(Half, -1)).Named("Unlocked");
        var card = Card(-1, 0,
            Plates.Board("market_title"),
            Text("market_about").AtMost(Half, -1).As(out Label about),
            locked,
            Caption("", 80).As(out Label beds),
            unlocked,
            Text("", 36).As(out Label time),
            MainButton("market_button_toMarket", Icons.Film).With(new EnterKey())
                .Runs<WindowMarket>(static window => window.CheckToMarket())
                .As(out Button button).As(out Image film).As(out Label word).Shows(WindowMarket.FilmToWatch),
            CloseButton());
        (unpicked.Tint, unpicked.Weight) = (Theme.Warning, FontWeight.Bold);
        // Labels built with an empty text say nothing until WindowMarket fills them, so a new one
        // has to be handed over here as well.
        return new()
        {
            new WindowMarket
            {
                Pages = { Page.Market },
                ImagesRectLocked = locked, ImagesRectUnlocked = unlocked,
                Text1 = about, Text2 = beds, Value1 = seeds, Value2 = gain, Value3 = time, ButtonText = word,
                Outlook = outlook, Unpicked = unpicked, Waiting = waiting, Kept = kept, BtnMarket = button, Film = film.Object,
            },
            card,
        };
    }

    /// <summary>
    /// The same WindowMarket as in Market, but with fewer parts: about, beds, time, button and film
    /// stay unset here, so its code has to cope without them. There is no close button and Esc is
    /// off, which leaves the button to the next season as the way on.
    /// </summary>
    [Template("UI/Parts/Base/NextSeason")]
    static SceneObject NextSeason()
    {
        var harvest = Column(
            Row(Picture(GardenIcons.Seed, 140), Caption("", 140).As(out Label seeds)),
            Gain(Caption("", 42).As(out Label outlook), Text("season_forGood", 38)));
        var onwards = Column(
            SeasonThings.Kept().As(out KeptThings kept),
            MainButton("season_next").With(new EnterKey()).Size(600, 150).AtMost(640, 150)
                .Runs<WindowMarket>(static window => window.CheckToMarket()));
        var card = Card(-1, 0,
            Spacer(96),
            Plates.Board("season_title"),
            Text("season_text", 40).AtMost(Half, -1),
            Turning(harvest.AtMost(Half, -1), onwards.AtMost(Half, -1)));
        // The top padding of 384 is the 40 of the other sides and the 344 by which the cart is
        // moved up. Change both numbers together, or the cart loses its room. Frame and Panel are
        // found by name, so they have to match what Card builds.
        var frame = card.Child("Frame")!;
        // The cart stands half above the sheet.
        frame.Get<FitLayout>()!.Padding = new Margins(40, 384, 40, 40);
        frame.Child("Panel")!.Add(Cart().At(Spot.Top, 0, -344));
        return new()
        {
            new WindowMarket
            {
                NextSeason = true, Pages = { Page.NextSeason }, EnableEsc = false,
                Value1 = seeds, Outlook = outlook, Kept = kept,
            },
            card,
        };
    }

    /// <summary>What seeds are good for.</summary>
    static SceneObject Gain(params SceneObject[] lines)
    {
        var slot = Slot(Column(lines));
        slot.Get<Box>()!.Look = SeasonThings.Green;
        return slot;
    }

    /// <summary>
    /// The plants are added first and the cart last, so that the cart covers their lower ends and
    /// they seem to stand in it.
    /// </summary>
    static SceneObject Cart()
    {
        var cart = new SceneObject("Cart").Size(600, 460);
        foreach (var (bed, place, level, x, y, turn) in load)
        {
            // The inner call finds the path of a plant, the outer one that of its level. Bed and
            // place count from 0: the entry (3, 4, 2) is the fifth plant of the fourth bed at
            // level 2.
            var icon = PlantPictures.PathOf(PlantPictures.PathOf(PlantTable.Beds[bed][place]), level);
            var plant = Picture(Resources.Load<Picture>(icon), 165).At(Spot.Middle, x, y);
            plant.Rect!.LocalEulerAngles = new(0, 0, turn);
            cart.Add(plant);
        }
        cart.Add(Picture(Resources.Load<Picture>($"{Elements}/Cart_Empty"), 600).At(Spot.Bottom, 0, -120));
        return cart;
    }

    [Template("UI/Parts/Base/NewSeasonBonus")]
    static SceneObject NewSeasonBonus()
    {
        // The panel grows in 0.3 seconds, and its shrinking waits 3.9 and takes 0.2. If the
        // counting is made longer, that delay has to grow with it. Custom1 and Custom2 move just
        // the number, which they find by the name Percent given to the caption below.
        var view = new QeltView
        {
            Superposition = Superposition.Merge,
            Sets =
            {
                // As long as it takes to count, and a little longer to read.
                new QeltAnimation(UIAnimationEvent.Open)
                    .Scale(1, 0.3f, from: 0, ease: Ease.OutBack).Scale(0, 0.2f, ease: Ease.InBack, delay: 3.9f),
                new QeltAnimation(UIAnimationEvent.Custom1).Scale(1.06f, 0.07f, from: 1, part: "Percent", loops: 2),
                new QeltAnimation(UIAnimationEvent.Custom2).Scale(1.25f, 0.3f, from: 1, ease: Ease.OutQuad, part: "Percent", loops: 2),
            },
        };
        var panel = Panel(
            Text("newSeason_text", 44),
            Caption("", 130).Named("Percent").As(out Label percent)).AtLeast(700, 0).AtMost(960, -1).At(Spot.Middle).With(view);
        // Starts at nothing, as the opening animation does; at full size the panel could flash up
        // before it begins.
        panel.Rect!.LocalScale = new(0, 0, 1);
        return new SceneObject
        {
            new WindowNewSeasonBonus
            {
                Pages = { Page.NextSeasonBonus },
                SoundMarket = Tones.MarketBell,
                SoundScoreUp = Tones.CountUp,
                EnableEsc = false,
                View = view,
                Val = percent,
                AlignToScreenSize = true,
            },
            panel,
        }.Filling();
    }

    [Template("UI/Parts/Base/SeedsInfo")]
    static SceneObject Seeds()
    {
        // Two numbers, one seed's and all seeds' together, both empty until WindowSeedsInfo writes
        // them.
        var card = Card(860, 0,
            Plates.Board("seeds_title"),
            Picture(GardenIcons.Seed, 240),
            Text("seeds_text"),
            Slot(Text("seeds_one").Left(), Caption("", 60).As(out Label one)),
            Slot(Text("seeds_all").Left(), Caption("", 60).As(out Label all)),
            CloseButton());
        return new() { new WindowSeedsInfo { Pages = { Page.SeedsInfo }, Value1 = one, Value2 = all }, card };
    }
}
