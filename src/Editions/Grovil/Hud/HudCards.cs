/*
 * Builds the counters for level, gold, gems, seeds and plants around one WindowResources. The
 * window is made first, and each builder stores its labels, buttons and flight targets in it, so
 * that the window can later fill them and let things fly there. Stands wraps each finished counter
 * in an object that holds its places for upright and wide screens. The pulses find their counters
 * by name, so the names given in the builders matter.
 */
using System.Numerics;
using static Fairground.Runtime.UIAnimationEvent;

namespace Fairground.Grovil;

/// <summary>The counters: above the garden, and to its left on a wide screen.</summary>
static class HudCards
{
    [Template("UI/Parts/Base/Hud")]
    static SceneObject Hud()
    {
        var window = new WindowResources
        {
            Permanent = true,
            HideOnStart = false,
            EnableEsc = false,
            SoundMAC = SoundId.Coin,
            SoundEAC = Tones.Experience,
            View = new QeltView { Superposition = Superposition.Merge, Sets = { Pulse(Custom1, "Gold"), Pulse(Custom2, "Level") } },
        };
        // The view is added next to the window, above all the counters, since its pulses look for
        // the parts Gold and Level below it.
        return new SceneObject
        {
            window,
            window.View,
            new Canvas { Order = Places.Order.Hud },
            Level(window).Stands(Spot.Top, new(-426, 92), Spot.TopLeft, new(112, 104)),
            Gold(window).Stands(Spot.Top, new(-116, 86), Spot.TopLeft, new(392, 80), 0.9f),
            Gems(window).Stands(Spot.Top, new(262, 86), Spot.TopLeft, new(342, 222), 0.9f),
            Seeds(window).Stands(Spot.Top, new(184, 184), Spot.TopLeft, new(130, 314)),
            Plants(window).Stands(Spot.Top, new(388, 184), Spot.TopLeft, new(344, 314)),
        }.Filling();
    }

    /// <summary>
    /// The place goes on a wrapper and not on the thing itself, so the thing keeps the offset and
    /// size its builder gave it. The size for wide screens stays 1 unless it is given.
    /// </summary>
    public static SceneObject Stands(
        this SceneObject thing, Spot upright, Vector2 uprightGap, Spot wide, Vector2 wideGap, float wideSize = 1) =>
        new SceneObject("Place")
        {
            new TurningSpot { Upright = upright, UprightGap = uprightGap, Wide = wide, WideGap = wideGap, WideSize = wideSize },
            thing,
        }.Put(0, 0);

    /// <summary>
    /// Starting from 1 each time keeps the size in bounds when coins land shortly after each other:
    /// a new pulse doesn't grow from a counter that is already enlarged.
    /// </summary>
    static QeltAnimation Pulse(UIAnimationEvent @event, string part) =>
        new QeltAnimation(@event).Scale(1.1f, 0.18f, from: 1, ease: Ease.OutQuad, part: part, loops: 2);

    static SceneObject Level(WindowResources window)
    {
        window.LevelBar = new RingGauge { Track = Color.Hex(0x1F4A4F), Fill = Color.Hex(0xFFC531) };
        window.StatButton = new Button();
        var face = new BoxLook(Color.Hex(0x8B7BFF), Color.Hex(0x5E4CE0))
        {
            Radius = 999,
            Sheen = 0.35f,
            Border = 4,
            BorderColor = Color.White,
        };
        // Stars fly to the zero point of this object, which is the middle of the level badge. It
        // lies beside Level and not in it, so that the pulse of Level doesn't scale stars still in
        // flight.
        var stars = new SceneObject("Stars").Put(0, 0);
        window.ExpAnimationParent = stars.Rect!;
        var level = new SceneObject("Level")
        {
            window.LevelBar,
            window.StatButton,
            new ClickSound { Sound = UiLook.Current.Press },
            new SceneObject("Face") { new Box { Look = face } }.Put(0, 0, 100, 100),
            Caption("", 52).As(out Label number).Put(0, 0, 96, 80),
        }.Put(0, 0, 144, 144);
        window.LevelValue = number;
        return new SceneObject("Level and stars") { stars, level }.Put(0, 0);
    }

    static SceneObject Gold(WindowResources window)
    {
        window.GoldIcon = new Image { Picture = Icons.Coin };
        // Coins land on the icon, as both have their place at zero here. Keep other things out of
        // this object: the window clears away all its children but the icon some seconds after a
        // silo is emptied.
        var coins = new SceneObject("Coins") { window.GoldIcon.Put(0, 0, 112) }.Put(-168, 0);
        window.GoldAnimationParent = coins.Rect!;
        // The whole object of the label is kept, not just its text, because the window hides it
        // until the tutorial is far enough.
        window.IPSRect = Caption("", 34).As(out Label perSecond).Put(0, -78, 360, 50);
        perSecond.Tint = Color.Hex(0xFFF3B8);
        var counter = Counter("Gold", 380, 96, 30, out var number);
        (window.GoldValue, window.IpsValue) = (number, perSecond);
        return new SceneObject("Gold and coins") { counter, coins, window.IPSRect }.Put(0, 0);
    }

    static SceneObject Gems(WindowResources window)
    {
        window.GemsHelp = new SceneObject("More")
        {
            new Box { Look = UiLook.Current.Raised(UiLook.Current.Accent) with { Radius = 20, Lip = 6, Shadow = 0 }, IsSolid = false },
            Picture(Icons.Plus, 40).Put(0, 3, 40, 40),
        }.Put(106, 0, 56, 56);
        var counter = Counter("Gems", 284, 84, 2, out var number);
        window.GemsValue = number;
        // The button has an object of its own that covers counter and plus sign: 300 wide, against
        // 284 for the counter. Switching it off therefore stops the touch but leaves the number of
        // gems in sight.
        return new SceneObject("Gems and more")
        {
            counter, Icon(Icons.Gem, -122, 96), window.GemsHelp,
            Over(window.GemsButton = new Button(), 300, 96),
        }.Put(0, 0);
    }

    static SceneObject Seeds(WindowResources window)
    {
        window.SeedTemplate = new Image { Picture = GardenIcons.Seed };
        var seed = window.SeedTemplate.Put(0, 0, 44);
        // Only a pattern for copies, so it stays hidden. Each copy is switched on by the window
        // when it is spawned.
        seed.Active = false;
        window.SeedsHelp = Question(74);
        var seeds = Small(GardenIcons.Seed, window.SeedsButton = new Button(), window.SeedsHelp, out var number);
        seeds.Add(seed);
        window.SeedsValue = number;
        return seeds;
    }

    static SceneObject Plants(WindowResources window)
    {
        window.PlantsHelp = Question(74);
        var plants = Small(DockIcons.Book, window.PlantsButton = new Button(), window.PlantsHelp, out var number);
        window.PlantsValue = number;
        return plants;
    }

    /// <summary>
    /// The button sits on the outermost object, so switching that object off hides the whole
    /// counter, unlike with gems. Along its width of 184 the icon ends at -43, the number reaches
    /// from about -41 to 57, and the question mark begins at 59, so a wider number would run into
    /// its neighbours.
    /// </summary>
    static SceneObject Small(Picture icon, Button button, SceneObject help, out Label number)
    {
        var counter = Counter("Number", 184, 62, 8, out number);
        return new SceneObject($"{icon}")
        {
            button, new ClickSound { Sound = UiLook.Current.Press },
            counter,
            Icon(icon, -76, 66),
            help,
        }.Put(0, 0, 190, 96);
    }

    /// <summary>
    /// Text size and width follow from the height. For gold, 380 by 96, the text is about 52 high
    /// and 380 - 134.4 = 245.6 wide; the rest leaves room for the icon and the round ends.
    /// </summary>
    static SceneObject Counter(string name, float width, float height, float textPlace, out Label number) => new SceneObject(name)
    {
        new Box { Look = Plates.Counter },
        Caption("", height * 0.54f).As(out number).Put(textPlace, 0, width - height * 1.4f, height),
    }.Put(0, 0, width, height);

    static SceneObject Icon(Picture picture, float x, float size) =>
        new SceneObject($"{picture}") { new Image { Picture = picture, KeepsShape = true } }.Put(x, 2, size, size);

    static SceneObject Question(float x) => Picture(Icons.Question, 30).Put(x, 0, 30, 30);

    // Takes the finger for the whole counter.
    static SceneObject Over(Button button, float width, float height) => new SceneObject("Button")
    {
        button,
        new ClickSound { Sound = UiLook.Current.Press },
        new Plain { Top = Color.Clear, Bottom = Color.Clear, IsSolid = true },
    }.Put(0, 0, width, height);
}
