/*
 * Builds the playing screen, the dragged picture and the notice line as trees of objects, and
 * connects the panels that run them. Harbour puts the main screen together from the helpers below;
 * these hand out the labels, images and behaviours that a panel needs through out parameters. What
 * happens later is up to the panels: here they only get their references and their first state.
 * Dragged and Line are templates of their own, each with its own Canvas and order.
 */
using System.Numerics;

namespace Fairground.Fusemark;

/// <summary>
/// The screen on which the game is played: what the player has, the track with its ships, the slots, and three buttons. In
/// a wide window the slots stand beside the track.
/// </summary>
static class HudCards
{
    /// <summary>
    /// Shared by both sides and the buying button, so that the row keeps one height.
    /// </summary>
    const float ButtonHeight = 200;

    /// <summary>
    /// Used for the gold counter and for the buying button, which must appear together.
    /// </summary>
    const long StepBeforeGold = 1;

    /// <summary>Around the bin that a ship is about to fall into.</summary>
    static readonly BoxLook aim = new(Color.White.WithAlpha(0)) { Radius = 52, Border = 12, BorderColor = Color.Hex(0xFF5A5F) };

    /// <summary>Gold that comes in.</summary>
    static readonly Color income = Color.Hex(0xFFE07A);

    [Template("UI/Parts/Base/Harbour")]
    static SceneObject Harbour()
    {
        // Track and gold are made before the tree because each panel needs a reference to the
        // other: PanelGold multiplies the income by the track's K.
        var track = TrackCards.Track().As(out PanelTrack panelTrack);
        var gold = Gold(out var icon);
        var panelGold = gold.Get<PanelGold>()!;
        (panelTrack.PanelGold, panelGold.PanelTrack) = (panelGold, panelTrack);
        // The row starts empty; PanelPlayer gets it as ResourcesRoot and creates its counters in
        // it.
        var resources = Row().Named("Resources").Spaced(16);
        var boosts = Row().Named("Boosts").Spaced(10).With(new PanelBoosts());
        var bubble = DescriptionBubble.Of(Pieces.Bubble);
        // Made here and not inside Buttons, because PanelMain needs the same three objects to
        // switch them.
        var (bin, ribbon, blocker) = (Bin(out var trash), Ribbon(), Blocker());
        return new SceneObject
        {
            new Canvas { Order = FieldOrder.Ground },
            new PanelMain
            {
                GoldIcon = icon, Trash = trash, FastBuyRibbon = ribbon, ButtonsBlocker = blocker, Bubble = bubble.Get<DescriptionBubble>(),
            },
            Background(),
            Screen(
                Counters(LevelUpCards.Rank(), gold, Column(resources, boosts).Spaced(2).Gathered(Spot.Left))
                    .With(new PanelPlayer { ResourcesRoot = resources }).AtLeast(-1, 132),
                Turning(
                    Row(Column(NextUnit().With(new ShownAfterStep { Step = 2 }), track).Grows(), SideButtons.All()).Grows(),
                    Column(Slots(), Buttons(bin, ribbon, blocker)).Grows())),
            bubble,
        }.Filling();
    }

    // The gold's income hangs below the line.
    static SceneObject Counters(params SceneObject[] parts) => Row(parts).Gathered(Spot.Top);

    static SceneObject Gold(out Image icon)
    {
        // The icon goes out to Harbour, whose PanelMain registers it as the place of the gold.
        var counter = Counter(Icons.Coin, 0).As(out icon).As(out CountingLabel value).Size(330, 88).AtLeast(310, 88);
        var delta = Caption("", 34).As(out Label perSecond).Size(330, 36);
        perSecond.Tint = income;
        // ValueTransform is the number's own rectangle, so only the number pulses and not the
        // whole counter.
        return Column(counter, delta).Spaced(0).Named("Gold")
            .With(new PanelGold { Value = value, Delta = perSecond, ValueTransform = value.Object.Rect })
            .With(new ShownAfterStep { Step = StepBeforeGold });
    }

    static SceneObject NextUnit()
    {
        // Both pictures start without a sprite; PanelNextUnit sets them when it learns of the best
        // ship.
        var current = Picture(null, 108).As(out Image best);
        current.Add(SlotCards.Level(out var level, 30));
        var next = Picture(null, 108).As(out Image riddle);
        next.Add(Caption("", 50).As(out Label question).Size(50, 60).At(Spot.Middle, -16, 16));
        // Set as plain text, since Caption is given keys elsewhere in this class.
        question.Text = "?";
        next.Add(SlotCards.Level(out var following, 30));
        var bar = Bar(0).As(out BarGauge gauge);
        bar.Add(Caption("", 32).As(out Label percent).Filling());
        var row = Row(current, bar, next).With(new Box { Look = UiLook.Current.Raised(Color.Hex(0x6A56D0)) with { Radius = 60 } });
        return row.Padded(new(28, 4, 28, 18)).Named("NextUnit").Size(600, 130).Grows(1, 0).With(new PanelNextUnit
        {
            CurrentUnit = best,
            NextUnit = riddle,
            CurLevel = level,
            NextLevel = following,
            Riddle = question.Object,
            Gauge = gauge,
            Percent = percent,
        });
    }

    static SceneObject Slots()
    {
        var rows = Column().Named("Rows").Grows().Spaced(14).As(out VerticalLayout layout);
        // The column is to fill the panel, and a fitter that follows the content would work
        // against Grows. The line relies on Column bringing a ContentFitter along.
        rows.Get<ContentFitter>()!.Enabled = false;
        var panel = Panel(rows).Named("Slots").With(new PanelSlots { VerticalLayoutGroup = layout });
        // The lip at the panel's lower edge is added to the bottom padding, so that the space
        // looks equal all round: with a lip of 12 it would be 40 instead of 28.
        return panel.Padded(new(28, 28, 28, 28 + UiLook.Current.Panel.Box!.Lip)).Size(700, 640).AtLeast(500, 420).Grows();
    }

    /// <summary>
    /// The order of the children decides what covers what: the blocker comes after the shop and
    /// buying buttons but before the side that holds the bin, which therefore stays within reach.
    /// </summary>
    static SceneObject Buttons(SceneObject bin, SceneObject ribbon, SceneObject blocker) => Row(
        Side(IconButton(Icons.Cart, "fusemark_shop").Named("ButtonShop").Opens(Page.Shop)),
        FastBuy(ribbon),
        blocker,
        Side(IconButton(Things.Bolt, "fusemark_boost").Named("ButtonBoost").Opens(Page.SpeedBoost), bin));

    /// <summary>Keeps its place while there is no button yet, so that the one in the middle stays there.</summary>
    static SceneObject Side(SceneObject button, SceneObject? over = null) =>
        new SceneObject("Side") { button.Filling().With(new ShownAfterStep { Step = 18 }), over }.Size(250, ButtonHeight);

    /// <summary>Over the buttons and under the bin.</summary>
    static SceneObject Blocker()
    {
        var look = new BoxLook(UiLook.Current.Deep.WithAlpha(0.6f)) { Radius = 48 };
        // Solid, so that it catches the presses meant for the buttons beneath.
        var sheet = new SceneObject("Blocker") { new Box { Look = look, IsSolid = true } }.Filling(-8);
        // PanelMain.TeachBin shows it for as long as the lesson lasts.
        sheet.Active = false;
        return sheet;
    }

    /// <summary>The button that it hangs on doesn't sell that ship, so it says who does.</summary>
    static SceneObject Ribbon()
    {
        // Not solid, so that a press on the ribbon still reaches the button under it.
        var ribbon = Row(Caption("fusemark_free_ship", 30)).Named("Ribbon").Padded(new(22, 4, 22, 12))
            .With(new Box { Look = UiLook.Current.Raised(Pieces.Orange), IsSolid = false }).At(Spot.Top, 0, -44);
        // PanelMain looks once a second whether some ship costs an advertisement, and shows or
        // hides it accordingly.
        ribbon.Active = false;
        return ribbon;
    }

    static SceneObject FastBuy(SceneObject ribbon)
    {
        var ship = Picture(null, 150).As(out Image icon);
        ship.Add(SlotCards.Level(out var level));
        var price = Row(Picture(null, 60).As(out Image currency), Caption("", 44).As(out Label amount)).Spaced(8);
        var button = MainButton("fusemark_buy").Named("ButtonFastBuy");
        // This relies on how MainButton is built: a child named Face whose first child is the
        // word. A change there breaks the lines below.
        var face = button.Child("Face")!;
        var word = face.ChildAt(0);
        // The word is taken off the face first, so that it can go into the column above the price,
        // beside the ship.
        word.SetParent(null);
        face.Add(ship);
        face.Add(Column(word, price));
        face.Add(new SceneObject("TutorialArrow").At(Spot.Middle));
        // Hung on the button and not on the face, so it stays out of the face's layout yet is
        // hidden together with the button.
        button.Add(ribbon);
        button.Add(new ButtonFastBuyUnitFusemark { IconUnit = icon, Level = level, Price = amount, PriceIcon = currency });
        // A price means something only beside the gold that pays it.
        return new SceneObject("Buying") { button.Filling().With(new ShownAfterStep { Step = StepBeforeGold }) }
            .Size(450, ButtonHeight).AtLeast(360, ButtonHeight);
    }

    /// <summary>
    /// Two objects lie inside each other: the outer place grows and shrinks, the inner button is
    /// enlarged when aimed at and during the lesson. With a single one, the two scales would
    /// overwrite each other.
    /// </summary>
    static SceneObject Bin(out ButtonRemoveUnitFusemark trash)
    {
        var outline = new SceneObject("Outline") { new Box { Look = aim, IsSolid = false } }.Filling(-14);
        var button = IconButton(Things.Bin).Named("ButtonRemoveUnit").Filling();
        var place = new SceneObject("Bin") { button }.Filling();
        trash = new() { ScalingEffectPlace = place.Rect, OutlineEffect = outline };
        button.Add(trash);
        // Added to the button, so that the outline grows with it.
        button.Add(outline);
        return place;
    }

    [Template("UI/Parts/Base/Dragged")]
    static SceneObject Dragged()
    {
        // Both anchors sit in the same corner, so the picture keeps its size and its position is
        // counted from there.
        var icon = Picture(null, 170).As(out Image image);
        (icon.Rect!.AnchorMin, icon.Rect.AnchorMax) = (Vector2.Zero, Vector2.Zero);
        // Only the icon is switched off; PanelDrag sits on the outer object and stays active.
        icon.Active = false;
        return new SceneObject
        {
            new Canvas { Order = FieldOrder.Dragged },
            new PanelDrag { DragRect = icon.Rect, Icon = image },
            icon,
        }.Filling();
    }

    [Template("UI/Parts/Base/Caption")]
    static SceneObject Line()
    {
        var panel = Panel(Text("", 44).As(out Label text)).Size(700, 150).Stands(upright: (Spot.Top, 0, 330), wide: (Spot.Top, 0, 160));
        // The button belongs to the panel itself, so a press on the line closes it.
        var close = new Button();
        panel.Add(close);
        // PanelSimpleShow sits outside the panel that it hides, so it remains active and can hear
        // the next message.
        return new SceneObject
        {
            new Canvas { Order = CanvasOrder.Notices },
            new PanelSimpleShow { Panel = panel, Caption = text, ButtonClose = close },
            panel,
        }.Filling();
    }
}
