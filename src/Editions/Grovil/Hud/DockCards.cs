/*
 * Builds two parts of the interface, Dock and Modes, each around one window component. The window
 * is made first, because the card builders store their buttons, labels and animations in its
 * properties while they build. Stands then gives each card one place for an upright screen and one
 * for a wide one. Most cards get their movement from Sliding: Enable brings the card to its place,
 * Disable sends it off the screen. Which card is in or out is decided later by the window, not
 * here.
 */
using System.Numerics;
using static Fairground.Runtime.UIAnimationEvent;

namespace Fairground.Grovil;

/// <summary>The garden's buttons: below it, and to its right on a wide screen.</summary>
static class DockCards
{
    /// <summary>
    /// Neighbouring cards of the dock stand 176 apart, as from 72 to 248, which leaves 24 between
    /// them. A larger side has to fit into that step.
    /// </summary>
    const float Side = 152;

    /// <summary>Where buttons go while plants are added: off the screen.</summary>
    static readonly Vector2 away = new(0, -900), aside = new(400, 0);

    /// <summary>Cards lie over it, but these have the screen for themselves.</summary>
    public static Page[] Without =>
    [
        Page.PreLoading, Page.Loading, Page.LoadingScreen, Page.PrivacyPolicy,
        Page.SunResult, Page.Harvest, Page.NextSeason, Page.NextSeasonBonus,
    ];

    [Template("UI/Parts/Base/Dock")]
    static SceneObject Dock()
    {
        var window = new WindowTopRight { HideOnStart = false, EnableEsc = false, SoundNotification = Tones.Note };
        window.AllBut.AddRange(Without);
        var dock = new SceneObject
        {
            window,
            new Canvas { Order = Places.Order.Hud },
            Square(window.Quests, DockIcons.Quests, "garden_quests").Stands(Spot.Bottom, new(72, 134), Spot.BottomRight, new(276, 134)),
            Square(window.Crops, DockIcons.Book, "garden_plants").Stands(Spot.Bottom, new(248, 134), Spot.BottomRight, new(276, 310)),
            Square(window.Shop, DockIcons.Basket, "garden_shop").Stands(Spot.Bottom, new(424, 134), Spot.BottomRight, new(100, 134)),
            Square(window.Daily, DockIcons.Calendar, "garden_calendar").Stands(Spot.Bottom, new(248, 310), Spot.BottomRight, new(276, 486)),
            Square(window.Chain, GardenIcons.Gift, "garden_gifts").Stands(Spot.Bottom, new(424, 310), Spot.BottomRight, new(100, 310)),
            Square(window.Settings, Icons.Settings, "").Stands(Spot.Top, new(470, 86), Spot.TopRight, new(86, 86)),
        }.Filling();
        // Square sets Notification, so this lookup has to wait until the dock is built. It finds
        // the label with the exclamation mark on the plants card, which gives the window a text it
        // can change.
        window.CropsCount = window.Crops.Notification.Object.GetBelow<Label>()!;
        return dock;
    }

    /// <summary>How it comes and goes, and how it calls.</summary>
    static QeltView Sliding(SceneObject calling, Vector2 away) => new()
    {
        Superposition = Superposition.Merge,
        Sets =
        {
            new QeltAnimation(Enable).Move(Vector2.Zero, 0.3f, ease: Ease.OutBack).Fade(1, 0.1f),
            new QeltAnimation(Disable).Move(away, 0.35f, ease: Ease.InQuad).Fade(0, 0.1f, delay: 0.25f),
            new QeltAnimation(Custom1) { Cyclic = true }
                .Turn(7, 0.4f, part: $"{calling}", ease: Ease.InOutQuad, loops: 4)
                .Turn(0, 2, part: $"{calling}"),
        },
    };

    /// <summary>
    /// Fills the given DockButton with its button, its sliding view and its notification, then
    /// returns the card that shows them. The button must belong to the window of the same dock, or
    /// nothing will drive the card.
    /// </summary>
    static SceneObject Square(DockButton button, Picture icon, string key)
    {
        // An empty key means an icon without words, 96 wide instead of 152. The settings button is
        // made this way, and as it stands at the top it leaves sideways by 400 and not downwards
        // by 900.
        var face = (key.Length > 0 ? Face(icon, key) : IconButton(icon).Put(0, 0, 96, 96)).As(out Button pressed);
        button.Button = pressed;
        button.View = Sliding(face, key.Length > 0 ? away : aside);
        button.Notification = new QeltView
        {
            Superposition = Superposition.Merge,
            Sets =
            {
                new QeltAnimation(Enable).Scale(1, 0.3f, from: 0.3f, ease: Ease.OutBack).Fade(1, 0.1f),
                new QeltAnimation(Disable).Fade(0, 0.15f),
            },
        };
        var mark = Mark("!", 66);
        mark.Add(button.Notification);
        // The mark starts unseen. The Enable set of the notification fades it in, and Disable
        // fades it out again.
        mark.Add(new CanvasGroup { Alpha = 0 });
        face.Add(mark);
        // The view sits on the outer object and moves that, while its Custom1 set turns only the
        // face inside. With both on one object, the face could not be turned as a part of its own.
        return new SceneObject("View") { button.View, face }.Put(0, 0, Side, Side);
    }

    /// <summary>Words have all its width: some languages need it.</summary>
    static SceneObject Face(Picture icon, string key)
    {
        var button = IconButton(icon, key).Put(0, 0, Side, Side);
        // Relies on IconButton to name its inner object Face and to give it a LineLayout. If
        // either changes there, this line fails while the interface is built.
        var line = button.Child("Face")!.Get<LineLayout>()!;
        line.Padding = line.Padding with { Left = 8, Right = 8 };
        return button;
    }

    /// <summary>
    /// The place serves for x and y alike, so the mark sits on the diagonal. With 66 and a size of
    /// 52 it reaches from 40 to 92, which is 16 over the edge of a card whose half side is 76.
    /// </summary>
    static SceneObject Mark(string sign, float place)
    {
        var text = Caption("", 32).As(out Label label).Put(0, 0, 50, 44);
        // The sign is set as text and not as a key, so it is the same in every language.
        label.Text = sign;
        return new SceneObject("News") { new Box { Look = Badge, IsSolid = false }, text }.Put(place, place, 52, 52);
    }

    static BoxLook Badge =>
        new(Color.Hex(0xFF7A6B), Color.Hex(0xEE3B3B)) { Radius = 999, Border = 4, BorderColor = Color.White, Shadow = 8 };

    [Template("UI/Parts/Base/Modes")]
    static SceneObject Modes()
    {
        // Adding plants comes first: the back key leads from there to the garden.
        var window = new WindowBotLeft { HideOnStart = false, Pages = { Page.Plant } };
        window.AllBut.AddRange(Without);
        // Market and Counts share one place on purpose: the window slides the market in for
        // picking and the count in for adding plants. The last number of Mode is its size on a
        // wide screen: 300 by 200 becomes 192 by 128.
        return new SceneObject
        {
            window,
            new Canvas { Order = Places.Order.Hud },
            Grower(window).Stands(Spot.Bottom, new(-424, 330), Spot.BottomRight, new(556, 310)),
            Market(window).Stands(Spot.Bottom, new(-424, 134), Spot.BottomRight, new(644, 134)),
            Counts(window).Stands(Spot.Bottom, new(-424, 134), Spot.BottomRight, new(644, 134)),
            Mode(window).Stands(Spot.Bottom, new(-176, 144), Spot.BottomRight, new(460, 138), 0.64f),
        }.Filling();
    }

    /// <summary>
    /// The question mark has no animation of its own. The window switches it on and off with the
    /// number of opened beds.
    /// </summary>
    static SceneObject Market(WindowBotLeft window)
    {
        var face = Face(DockIcons.Stall, "garden_market").As(out Button button);
        window.BtnMarket = button;
        window.BtnMarketView = Sliding(face, away);
        window.MarketQuestion = Mark("?", 60);
        face.Add(window.MarketQuestion);
        return new SceneObject("View") { window.BtnMarketView, face }.Put(0, 0, Side, Side);
    }

    /// <summary>
    /// Starts 900 below its place and transparent, because the window begins in the mode for
    /// picking, where the count isn't needed. Its view brings it in when plants are added.
    /// </summary>
    static SceneObject Counts(WindowBotLeft window)
    {
        var face = Button("").Named("Count").As(out Button button).As(out Label text).Put(0, 0, 168, Side);
        // Has to agree with the count mode that the window starts with, since the window writes
        // this text only after a press.
        text.Text = "1x";
        (window.PcmModeButton, window.PcmModeButtonText, window.PcmModeButtonView) = (button, text, Sliding(face, away));
        return new SceneObject("View") { window.PcmModeButtonView, new CanvasGroup { Alpha = 0 }, face }.Put(0, away.Y, 168, Side);
    }

    /// <summary>
    /// Starts below the screen and transparent like the count, and comes in with the mode for
    /// adding plants. It has no button, so only its view is handed over.
    /// </summary>
    static SceneObject Grower(WindowBotLeft window)
    {
        var gardener = new SceneObject("Gardener") { new Image { Picture = GardenIcons.Gardener } }.Put(0, 0, 190, 190);
        window.Grower = Sliding(gardener, away);
        return new SceneObject("View") { window.Grower, new CanvasGroup { Alpha = 0 }, gardener }.Put(0, away.Y, 190, 190);
    }

    /// <summary>
    /// The button belongs to the outer object, and the pulse scales only the part called Face. So
    /// the bounce of a press and the cyclic pulse work on different objects and don't disturb each
    /// other.
    /// </summary>
    static SceneObject Mode(WindowBotLeft window)
    {
        window.ModeButton = new Button();
        // Yellow, the sprout and the key garden_add are what the window shows for picking. It sets
        // them only when the mode changes, so the first look must be right from here.
        window.ModeBgr = new Image { Picture = Resources.Load<Picture>($"{YardPictures.Elements}/button_square_yellow") };
        window.ModeSign = new Image { Picture = DockIcons.Sprout };
        window.ModeButtonView = new QeltView
        {
            Superposition = Superposition.Merge,
            Sets = { new QeltAnimation(Open) { Cyclic = true }.Scale(1.06f, 1, part: "Face", ease: Ease.InOutQuad, loops: 2) },
        };
        // The name is the one that the pulse above looks for; both have to be renamed together.
        var face = new SceneObject("Face")
        {
            window.ModeBgr,
            new SceneObject("Sign") { window.ModeSign }.Put(0, 30, 112, 112),
            Caption("garden_add", 42).As(out Label text).Put(0, -48, 276, 60),
        }.Put(0, 0, 300, 200);
        window.ModeText = text;
        return new SceneObject("Mode")
        {
            window.ModeButton,
            window.ModeButtonView,
            new ClickSound { Sound = UiLook.Current.Press },
            face,
        }.Put(0, 0, 300, 200);
    }
}
