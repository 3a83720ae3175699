/*
 * Builds the scene objects of the match's interface. Hud puts the whole page together from the
 * small builders below it, and the other templates each build one item that is created while the
 * match runs, such as the hints of HintPanel and the buffs of BuffRows. The builders lay out the
 * parts first and then hand the same objects to a behaviour, which moves, fills or hides them
 * later. Looks and pictures are shared, and variants are made as copies using with.
 */
namespace Fairground.Noxhall;

/// <summary>What lies over the farm during a match. The corners belong to objectives, the menu and abilities.</summary>
static class HudCards
{
    /// <summary>
    /// An objective gets this many picture slots in advance, since Objective builds them before it
    /// is known what they will show.
    /// </summary>
    const int MostBulbs = 5;

    const float ContextSize = 132, BulbSize = 66;

    static readonly BoxLook plate = new(Color.Hex(0x2A3868, 0.86f), Color.Hex(0x1A2448, 0.9f))
    {
        Radius = 30,
        Border = 3,
        BorderColor = Color.Hex(0x5A74B8, 0.7f),
        Shadow = 14,
    };

    /// <summary>
    /// One look for many labels: a change here reaches the pills, the life bar, the objectives and
    /// the context buttons.
    /// </summary>
    static readonly TextLook outlined = new() { Outline = 4, OutlineColor = Theme.Night, ShadowDrop = 3, ShadowColor = Theme.Night };

    /// <summary>The night closes in from all sides.</summary>
    static readonly Picture edges = new("edges",
        "<svg viewBox='0 0 192 108'><defs><radialGradient id='a' cx='.5' cy='.5' r='.72'>"
        + "<stop offset='.55' stop-color='#fff' stop-opacity='0'/><stop offset='1' stop-color='#fff'/></radialGradient></defs>"
        + "<rect width='192' height='108' fill='url(#a)'/></svg>");

    /// <summary>Down, to be turned and tinted.</summary>
    static readonly Picture pointer = new Sketch(line: 7).Solid("M50 94L82 12L50 32L18 12Z", 0xFFFFFF).ToPicture("pointer down");

    [Template("UI/Parts/Battle/Hud")]
    static SceneObject Hud()
    {
        // These and the objectives are made ahead because each is needed twice: once at its place
        // in the tree, and once in MatchRows, which must get the very same objects. Both fill
        // their parent, so positions inside them are measured over the whole area.
        SceneObject world = new SceneObject("Marks").Filling(), things = new SceneObject("Things").Filling();
        var objectives = Column().Named("Objectives");
        // The order of children matters, as later ones are drawn over earlier ones: the dark edges
        // and the fear lie at the bottom, then the marks, then what is near, then the fixed
        // corners, and the story on top.
        return new SceneObject
        {
            new PageEnabler
            {
                Pages =
                {
                    Page.Battle, Page.StartBattle, Page.ExitMenu, Page.GameMode, Page.MiniGameCage, Page.MiniGameInspiration,
                    Page.MiniGameNumbers, Page.MiniGameCageDamage, Page.MiniGamePursuit, Page.MiniGameBoat, Page.MiniGameCageUpgrade,
                    Page.EscapeChance,
                },
                HideOnStart = false,
            },
            // The small games lie over the buttons of their things.
            new Canvas { Order = CanvasOrder.Windows - 1 },
            new SceneObject("Dark") { new Image { Picture = edges, Tint = Color.Hex(0x050A1C, 0.62f) } }.Filling(),
            Fear(),
            world,
            new SceneObject("Near")
            {
                // The wheel lies over them, and is too small to hide them.
                new PageEnabler { AllBut = { Page.MiniGameCageDamage }, HideOnStart = false },
                Way(), WayToBoat(), things, new SceneObject("Hints") { new HintPanel() }.Filling(),
            }.Filling(),
            Edges(
                objectives.At(Spot.TopLeft),
                // Above the ring on which marks stand.
                Column(News(), Notice()).Spaced(10).Stands(upright: (Spot.Top, 0, 300), wide: (Spot.Top, 90, 0)),
                Menu().At(Spot.TopRight),
                Column().Named("Buffs").With(new BuffRows()).At(Spot.TopRight, 0, 120),
                // Above the buttons of abilities, where there is no room beside them.
                Life().Stands(upright: (Spot.Bottom, 0, 190), wide: (Spot.Bottom, 0, 0)),
                Thumb()?.At(Spot.BottomLeft, 24, 24)),
            Story(),
            new MatchRows { World = world, Things = things, Objectives = objectives },
        }.Filling();
    }

    static SceneObject Fear()
    {
        // Uses the same picture as the dark edges, but starts with a clear tint, so nothing is
        // seen until HeartEdges colours it.
        var red = new Image { Picture = edges, Tint = Color.Clear };
        return new SceneObject("Fear") { red, new HeartEdges { Edges = red } }.Filling();
    }

    static SceneObject Way()
    {
        // The arrow points down and sits 230 below the middle. The rotator has no size and stands
        // in the middle, so turning it carries the arrow round a circle of 230, pointing outwards
        // all the way.
        var arrow = Picture(pointer, 64).As(out Image image).At(Spot.Middle, 0, -230);
        image.Tint = Theme.Amber;
        var rotator = new SceneObject("Rotator") { arrow }.Size(0, 0).At(Spot.Middle);
        return new SceneObject("Way") { new WayPointer { Rotator = rotator.Rect! }, rotator }.Filling();
    }

    static SceneObject WayToBoat()
    {
        // Sits 70 above the arm's own point. With the arm at 400 below the middle, the sign is at
        // 330, on the inner side of the arrow. BoatPointer turns it upright again after each move.
        var sign = new SceneObject("Sign") { Picture(null, 84).As(out Image boat).At(Spot.Middle) }.Size(84, 84).At(Spot.Middle, 0, 70);
        // The word must be a key of the drawings in ActionSigns, or there is no picture for the
        // path.
        boat.Show(ActionSigns.IconOf("castOff"));
        // The arm is a step of its own between rotator and arrow, because BoatPointer needs both:
        // turning the rotator shows the way to a boat out of sight, and moving the arm puts arrow
        // and sign at a boat in sight.
        var arm = new SceneObject("Arm") { sign, Picture(pointer, 44).At(Spot.Middle) }.Size(0, 0).At(Spot.Middle);
        var rotator = new SceneObject("Rotator") { arm }.Size(0, 0).At(Spot.Middle);
        return new SceneObject("Way to boat")
        {
            new BoatPointer { Rotator = rotator.Rect!, Arm = arm.Rect!, Sign = sign.Rect! }, rotator,
        }.Filling();
    }

    static SceneObject Menu()
    {
        var lines = Picture(Icons.Menu, 64).As(out Image image);
        image.Tint = Color.White;
        return new SceneObject("Menu") { new Button(), new Box { Look = plate with { Radius = 34 } }, lines.At(Spot.Middle) }
            .Size(96, 96).LeadsTo(Page.ExitMenu);
    }

    static SceneObject Notice()
    {
        var pill = Pill(30, out var words);
        // PanelHint sits on the column and not on the pill, because it switches the pill off and
        // would go with it. One label serves as both Label and LabelSize, since the pill grows
        // with its own words.
        return Column(pill).Named("Notice").With(new PanelHint { Label = words, LabelSize = words, Plate = pill });
    }

    static SceneObject News()
    {
        var pill = Pill(38, out var words);
        return Column(pill).Named("News").With(new PanelInformer { Label = words, Plate = pill });
    }

    static SceneObject Life()
    {
        // The fill's corners are rounder by 3 less than the track's, so that it follows the
        // track's shape from inside.
        var bar = new BarGauge { Track = new(GameLooks.Deep) { Radius = 14 }, Fill = new(Theme.Red) { Radius = 11 } };
        var face = Column(Caption("prisoner_life", 30).As(out Label words), new SceneObject("Left") { bar }.Size(420, 30).AtLeast(420, 30))
            .With(new Box { Look = plate }).Padded(new(28, 14));
        words.Look = outlined;
        face.Active = false;
        // The face starts hidden, so LifeLeft has to sit on the column around it to be at work and
        // bring it out.
        return Column(face).Named("Life").With(new LifeLeft { Face = face, Bar = bar });
    }

    static SceneObject Story()
    {
        // Both start empty. NightStory gets them along with the title and the sum, which have no
        // words yet either.
        SceneObject people = Row().Named("People"), deeds = Column().Named("Deeds").Spaced(4);
        var amount = Caption("", 40).As(out Label sum);
        var pay = Row(Caption("match.story.pay", 36).Left().Grows(1, 0), Picture(Icons.Coin, 48), amount).Size(560, 60);
        var next = Caption("match.story.next", 30).As(out Label invitation);
        invitation.Tint = Theme.Amber;
        var face = Column(Caption("", 54).As(out Label title), people, deeds, pay, next)
            .With(new Box { Look = GameLooks.Plate }).Padded(new(48, 32)).At(Spot.Middle);
        return new SceneObject("Story")
        {
            new NightStory { Plate = face, Title = title, People = people, Deeds = deeds, Pay = sum }, face,
        }.Filling();
    }

    /// <summary>
    /// Everything follows from the size of the text: at 30 the pill is at least 60 high, with
    /// paddings of 42 and 9. The radius of 99 is more than half that height, which makes the ends
    /// round. The label goes out to the caller, who hands it to a behaviour.
    /// </summary>
    static SceneObject Pill(float size, out Label words)
    {
        var pill = Row(Caption("", size).As(out words)).With(new Box { Look = plate with { Radius = 99 } }).AtLeast(0, 2 * size);
        words.Look = outlined;
        return pill.Padded(new(1.4f * size, 0.3f * size));
    }

    /// <summary>Where there are no keys.</summary>
    static SceneObject? Thumb() => Platform.Kind is PlatformKind.Android or PlatformKind.IOS ? Stick("Horizontal", "Vertical") : null;

    [Template("UI/Items/ItemType/ItemQuestView")]
    static SceneObject Objective()
    {
        var view = new ItemQuestView();
        var bulbs = Enumerable.Range(0, MostBulbs).Select(_ => Picture(null, BulbSize)).ToArray();
        view.Bulbs.AddRange(bulbs.Select(bulb => bulb.Get<Image>()!));
        // Icon and bulbs share one row, so that they can give way to the ready sign as a whole.
        // Six pictures of 66 make 396, which fits the least width of 470 before gaps and padding.
        var open = Row([Picture(null, BulbSize).As(out Image icon), .. bulbs]);
        var face = Column(Caption("", 30).Left().As(out Label title), Row(open, Picture(null, BulbSize).As(out Image ready), Spacer()))
            .Named("Face").Spaced(4).Padded(new(28, 12));
        (view.Title, view.QuestIcon, view.ReadyIcon) = (title, icon, ready);
        // Takes the row and not its single pictures, so bulbs added later to the row are covered
        // too.
        view.ReadyDisablers.Add(open);
        (title.Look, title.Tint) = (outlined, Color.Hex(0xC8D8FF));
        // Opening fades in from nothing while growing from 0.9 with a small overshoot. A click
        // starts at 1.08 and settles back to 1, so both end at full size.
        var fade = new QeltView
        {
            Sets =
            {
                new QeltAnimation(UIAnimationEvent.Open).Fade(1, 0.2f, from: 0).Scale(1, 0.3f, from: 0.9f, ease: Ease.OutBack),
                new QeltAnimation(UIAnimationEvent.Click).Scale(1, 0.3f, from: 1.08f),
            },
        };
        view.ViewPanel = fade;
        return face.With(new Box { Look = plate }).With(new CanvasGroup()).With(fade).With(view).AtLeast(470, 134);
    }

    /// <summary>Stands to the right of its thing.</summary>
    [Template("UI/Items/ItemType/ItemContext")]
    static SceneObject ContextButton()
    {
        // The discs fill the button and lie over each other in this order, with the icon on top.
        // Moving Fill before Ring would hide the progress behind its track.
        var button = new SceneObject("Button")
        {
            new Button(),
            Disc("Back", out var back),
            Disc("Ring", out var track),
            Disc("Fill", out var fill),
            Disc("Game", out var game),
            Picture(null, 70).As(out Image icon).At(Spot.Middle),
        }.Size(ContextSize, ContextSize).At(Spot.Middle, ItemContextNoxhall.Aside, 148);
        (track.Picture, track.Tint) = (Icons.Ring, Color.Hex(0x4A5C94));
        (fill.FillDirection, fill.FillAmount) = (FillDirection.Clockwise, 0);
        (game.Picture, game.FillDirection, game.Object.Active) = (Icons.Ring, FillDirection.Clockwise, false);
        // Lies 50 below the button's lower edge, outside its square, so long words don't change
        // the size of the button.
        button.Add(Row(Caption("", 32).As(out Label deed), Caption("", 32).As(out Label words)).Spaced(10).At(Spot.Bottom, 0, -50));
        deed.Look = words.Look = outlined;
        var group = new CanvasGroup();
        var row = new SceneObject { group, button }.Size(0, 0);
        // With both anchors at zero the position counts from the corner of the area, and without a
        // size the row is just a point. The button's offset is then measured from the thing
        // itself.
        row.Rect!.AnchorMin = row.Rect.AnchorMax = default;
        return row.With(new ItemContextNoxhall
        {
            Alpha = group,
            ActivateButton = button.Get<Button>()!,
            BgImage = back,
            FillingImage = fill,
            MiniGameCircle = game,
            Icon = icon,
            Deed = deed,
            Caption = words,
            CaptionSize = words,
        });
    }

    [Template("UI/Items/ItemType/ItemAlert")]
    static SceneObject Alert()
    {
        const float ring = ItemAlert.Ring;
        // Both hang on the rotator at the distance ItemAlert.Ring, the arrow 76 further out than
        // the button. One turn of the rotator moves them together.
        var arrow = Picture(pointer, 72).As(out Image directional).At(Spot.Middle, 0, -ring - 76);
        var button = new SceneObject("Button")
        {
            new Button(), new Box { Look = plate with { Radius = 99 } }, Picture(Icons.Attention, 64).As(out Image icon).At(Spot.Middle),
        }.Size(96, 96).At(Spot.Middle, 0, -ring);
        var rotator = new SceneObject("Rotator") { arrow, button }.Size(0, 0).At(Spot.Middle);
        var group = new CanvasGroup();
        var row = new SceneObject { group, rotator }.Size(0, 0);
        row.Rect!.AnchorMin = row.Rect.AnchorMax = default;
        return row.With(new ItemAlert
        {
            Alpha = group,
            Rotator = rotator.Rect!,
            DirectionalArrow = directional,
            AlertIcon = icon,
            Button = button.Get<Button>()!,
        });
    }

    [Template("UI/Items/ItemType/ItemHintInfo")]
    static SceneObject Hint()
    {
        var pill = Pill(28, out var words);
        // ItemHintInfo.Follow counts from the corner of the area, so the anchors must be zero. A
        // pill 200 wide in an area of 1000 is held between 116 and 884; anchored in the middle,
        // those numbers would push it off to the right.
        pill.Rect!.AnchorMin = pill.Rect.AnchorMax = default;
        return pill.With(new ItemHintInfo { Caption = words, CaptionSize = words });
    }

    [Template("UI/Items/ItemType/ItemBuffInfo")]
    static SceneObject Buff()
    {
        var buff = new SceneObject
        {
            Disc("Back", out var back),
            Disc("Fill", out var fill),
            Picture(null, 56).As(out Image icon).At(Spot.Middle),
        }.Size(96, 96).AtLeast(96, 96);
        // The ring runs clockwise and goes to the item as FillBG, while the disc below it stays
        // whole as the background.
        fill.FillDirection = FillDirection.Clockwise;
        (fill.Picture, fill.Tint) = (Icons.Ring, Theme.Amber);
        return buff.With(new ItemBuffInfo { Icon = icon, ImageBG = back, FillBG = fill });
    }

    /// <summary>
    /// Gives a bare image that fills its parent, without picture or tint. The caller sets these
    /// through the out parameter, or leaves them to the behaviour that gets the image.
    /// </summary>
    static SceneObject Disc(string name, out Image image)
    {
        image = new Image();
        return new SceneObject(name) { image }.Filling();
    }
}
