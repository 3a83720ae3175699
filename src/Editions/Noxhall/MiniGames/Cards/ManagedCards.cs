/*
 * Builds the windows for pumping, carrying to a cage and upgrading a cage. Each window names its
 * ActionType and its page, and GameMode as the page to go to on closing; ActionDispatcher requests
 * such a page when the player's own use begins. Pedals, results and arrows are made before the
 * window, because its initializer picks their views, buttons and rects out of them. The same
 * objects are then hung in the panel, so window and screen share them.
 */
using static Fairground.Runtime.UIAnimationEvent;

namespace Fairground.Noxhall;

/// <summary>The plates of the small games that decide a use.</summary>
static class ManagedCards
{
    [Template("UI/Parts/Battle/Pump")]
    static SceneObject Pump()
    {
        // Fifty lines of 13 with gaps of 5 would take 50 * 13 + 49 * 5 = 895, which fits the gauge
        // of 930.
        var lines = Row().Named("Lines").Spaced(5);
        var next = new ItemMiniGameBoat();
        var percent = Caption("", 64).As(out Label chance).Put(235, 128, 240, 80);
        var left = Pedal("Left", "Q", Color.Hex(0x5AA0F0));
        var right = Pedal("Right", "E", Theme.Amber);
        var close = CloseButton().At(Spot.TopRight, 24, 24);
        var window = new WindowMiniGameBoat
        {
            Action = ActionType.Pump,
            Pages = { Page.MiniGameBoat },
            PageOnClose = Page.GameMode,
            ItemsRoot = lines,
            NextItem = next,
            TextChance = chance,
            ViewPanelMain = GameLooks.Panel(),
            ViewFullBar = new QeltView
            {
                Superposition = Superposition.Break,
                Sets = { new QeltAnimation(Select).Turn(1.5f, 0.05f).Turn(-1.5f, 0.06f).Turn(0, 0.05f) },
            },
            ViewButton1 = left.Get<QeltView>()!,
            ViewButton2 = right.Get<QeltView>()!,
            Button1 = left.Get<Button>()!,
            Button2 = right.Get<Button>()!,
            ButtonClose = close.Get<Button>()!,
        };
        // Moves the sign over the pedal to press next: Custom1 to the right one, Custom2 to the
        // left one. The 220 and -220 are the places of the pedals below, and -34 lies in the gap
        // between the gauge, which ends at -16, and the pedals, which begin at -60. Whoever moves
        // one of these has to move the others.
        var pointer = new QeltView
        {
            Superposition = Superposition.Break,
            Sets =
            {
                new QeltAnimation(Custom1).Fade(1, 0.05f).Move(new(220, -34), 0.12f, ease: Ease.OutQuad),
                new QeltAnimation(Custom2).Fade(1, 0.05f).Move(new(-220, -34), 0.12f, ease: Ease.OutQuad),
                new QeltAnimation(Close).Fade(0, 0.15f),
            },
        };
        return new SceneObject
        {
            window,
            new SceneObject("Panel")
            {
                window.ViewPanelMain, new CanvasGroup(), new Box { Look = GameLooks.Plate },
                Caption("game_boat", 44).Put(-120, 128, 560, 64), percent,
                new SceneObject("Gauge")
                {
                    window.ViewFullBar,
                    new Box { Look = new(GameLooks.Deep) { Radius = 18 } },
                    lines.At(Spot.Middle),
                }.Put(0, 38, 930, 108),
                new SceneObject("Next")
                {
                    next, pointer, new CanvasGroup { LetsPointerThrough = true }, new Image { Picture = Down, KeepsShape = true },
                }.Put(-220, -34, 48, 40),
                left.Put(-220, -118, 380, 116), right.Put(220, -118, 380, 116), close,
                // Beside four abilities.
            }.Size(1010, 392).Stands(upright: (Spot.Middle, 0, -220), wide: (Spot.Middle, -190, -220)),
        }.Filling();
    }

    [Template("UI/Parts/Battle/CageDamage")]
    static SceneObject CageDamage()
    {
        var arrow = new SceneObject("Arrow") { new Image { Picture = Icons.Arrow, KeepsShape = true, Tint = Theme.Red } }
            .Put(0, 0, 120, 120);
        // The ring is both the root of the signs and the object that the view turns, so the signs
        // turn with it. Custom1 brings it back to 0 from whatever angle it has.
        var ring = new SceneObject("Signs")
        {
            new QeltView { Superposition = Superposition.Break, Sets = { new QeltAnimation(Custom1).Turn(0, 0.15f, ease: Ease.OutQuad) } },
        }.Put(0, 0);
        // Below the signs: the one to compare with stands in their middle.
        var (result, caption) = Result(y: -300);
        var window = new WindowMiniGameCageDamage
        {
            Action = ActionType.MoveToCage,
            Pages = { Page.MiniGameCageDamage },
            PageOnClose = Page.GameMode,
            ViewPanel = GameLooks.Panel(),
            ViewResult = result.Get<QeltView>()!,
            ViewItems = ring.Get<QeltView>()!,
            ItemsRoot = ring,
            Arrow = arrow.Rect!,
            Caption = caption,
        };
        var panel = new SceneObject("Panel")
        {
            window.ViewPanel, new CanvasGroup(),
            new SceneObject("Disc") { new Box { Look = GameLooks.Disc } }.Put(0, 0, 500, 500), arrow, ring,
            Caption("game_carry", 40).Put(0, 324, 900, 60), Caption("game_carry_for", 30).Put(0, 278, 900, 44),
            // As wide as its words, which have to stay on an upright screen.
        }.Put(0, 0, 900, 500);
        // Panel and result are siblings here, so both are anchored to the corner and can be put on
        // the same point. The words still come out below the disc: they hang 300 lower and are 84
        // high, so they begin at -258, while the disc ends at -250.
        window.Panel = panel.FromCorner();
        result.FromCorner();
        return new SceneObject { window, panel, result }.Filling();
    }

    [Template("UI/Parts/Battle/CageUpgrade")]
    static SceneObject CageUpgrade()
    {
        var left = Pedal("Left", "Q", Color.Hex(0x5AA0F0));
        var right = Pedal("Right", "E", Theme.Amber);
        // Has no size of its own, as it only carries the locks; what is seen of it is decided by
        // the mask around it.
        var strip = new SceneObject("Strip").Put(0, 0);
        var (result, caption) = Result();
        var window = new WindowMiniGameCageUpgrade
        {
            Action = ActionType.CageUpgrade,
            Pages = { Page.MiniGameCageUpgrade },
            PageOnClose = Page.GameMode,
            ViewPanel = GameLooks.Panel(),
            ViewResult = result.Get<QeltView>()!,
            ItemsRoot = strip.Rect!,
            Caption = caption,
            ViewButton1 = left.Get<QeltView>()!,
            ViewButton2 = right.Get<QeltView>()!,
            Button1 = left.Get<Button>()!,
            Button2 = right.Get<Button>()!,
        };
        // High enough for a lock at its largest: 92 * 1.2 is about 110, and the mask cuts at 140.
        var view = new SceneObject("View") { new Mask(), strip }.Put(0, 66, 620, 140);
        // The plate's view and its CanvasGroup sit on Face and not on Panel, so closing the plate
        // doesn't fade the result with it. The window moves Panel, and so both at once.
        var panel = new SceneObject("Panel")
        {
            new SceneObject("Face")
            {
                window.ViewPanel, new CanvasGroup(), new Box { Look = GameLooks.Plate },
                view,
                left.Put(-160, -72, 290, 112),
                right.Put(160, -72, 290, 112),
                Caption("game_lock", 38).Put(0, 190, 900, 60),
            }.Filling(),
            result.Put(0, 270, 220, 84),
        }.Put(0, 0, 680, 320);
        window.Panel = panel.FromCorner();
        return new SceneObject { window, panel }.Filling();
    }

    /// <summary>What has come of it so far, in a few letters.</summary>
    static (SceneObject, Label) Result(float y = 0)
    {
        var text = Caption("", 64).As(out Label caption).Put(0, y, 220, 84);
        // Closing waits half a second before it fades, so the last result can still be read when
        // the plate, which fades in 0.2, is gone.
        var view = new QeltView
        {
            Superposition = Superposition.Break,
            Sets = { new QeltAnimation(Open).Fade(1, 0.1f), new QeltAnimation(Close).Fade(0, 0.3f, delay: 0.5f) },
        };
        // The object is for placing and animating, the label for writing. The y moves only the
        // text inside the object, so it survives a later Put of the object itself.
        return (new SceneObject("Result") { view, new CanvasGroup { LetsPointerThrough = true }, text }.Put(0, 0, 220, 84), caption);
    }

    /// <summary>
    /// Comes without a place or size; the caller has to Put it. Name and key letter are independent
    /// of each other.
    /// </summary>
    static SceneObject Pedal(string name, string key, Color color)
    {
        var text = Caption("", 52).As(out Label label).Put(0, 4, 100, 64);
        // Written straight to the label, because Caption is given text keys such as game_lock, and
        // this is a plain letter.
        label.Text = key;
        return new(name)
        {
            new Button(), new CanvasGroup(), new Box { Look = GameLooks.Key(color) }, text,
            new QeltView { Superposition = Superposition.Break, Sets = { new QeltAnimation(Click).Scale(0.93f, 0.04f).Scale(1, 0.07f) } },
        };
    }

    /// <summary>
    /// A triangle with its tip at the bottom, to point at the pedal beneath it.
    /// </summary>
    static Picture Down { get; } = new Sketch().Solid("M10 20H90L50 84Z", 0xFFFFFF).ToPicture("next");
}
