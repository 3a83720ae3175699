/*
 * Builds the object trees for the play screen: the touch layer, the bar with gold, progress and
 * weapons, the lesson, coins, bubbles, informers and the list of stages. Each method marked as a
 * template returns a new tree under its path. While a tree is built, As hands out the components
 * of its parts, and these are then set on the panel or item that will fill and move them. Many
 * pictures and captions therefore start empty. Way, Lesson, Face and Informer are building blocks
 * for the templates.
 */
using System.Numerics;

namespace Fairground.Valdren;

/// <summary>All that lies over the play.</summary>
static class HudCards
{
    /// <summary>
    /// Item paths end in the name of a UIItemType member, as in "UI/Items/ItemType/ItemCoin", so
    /// renaming a member renames its template too.
    /// </summary>
    const string Folder = "UI/Parts/Base/", Items = "UI/Items/ItemType/";

    /// <summary>Behind all windows, so that buttons come first.</summary>
    [Template(Folder + "Touch")]
    static SceneObject Touch() => new SceneObject
    {
        new Canvas { Order = -1 },
        new InputControllerValdren(),
        new Plain { Top = Color.Clear, Bottom = Color.Clear, IsSolid = true },
    }.Filling();

    [Template(Folder + "States")]
    static SceneObject States()
    {
        // An empty place of fixed size; PanelStates receives it as the placer for the resource
        // items.
        var gold = new SceneObject("Gold").Size(260, 88).At(Spot.TopLeft).As(out RectTransform goldPlace);
        // FallingSight takes the CanvasGroup from its own object without a check for null, so the
        // two have to be added together. The row is also empty here and goes to PanelStates as the
        // place for the inventory.
        var weapons = Row().Named("Weapons").At(Spot.Bottom, 0, 10).As(out RectTransform weaponPlace)
            .With(new CanvasGroup()).With(new FallingSight());
        var edges = Edges(
            gold,
            Way(400, out var progress, out _).Stands(upright: (Spot.Top, 60, 22), wide: (Spot.TopRight, 230, 22)),
            IconButton(Icons.Settings).As(out Button settings).At(Spot.TopRight),
            weapons,
            Lesson());
        // Kept in a variable because the same group must be both a component of the window and its
        // AlphaWindow.
        var alpha = new CanvasGroup();
        return new SceneObject
        {
            new PanelStates
            {
                Pages = { Page.GameMode },
                AlignToScreenSize = true,
                EnableEsc = false,
                AlphaWindow = alpha,
                SettingsButton = settings,
                ResourceItemsPlacer = goldPlace,
                InventoryPlacer = weaponPlace,
                ProgressSlider = progress,
            },
            alpha,
            edges,
        }.Filling();
    }

    static SceneObject Lesson()
    {
        const float size = 190;
        // The tip of its finger, about which it shrinks.
        var glove = Picture(Things.Glove, size).As(out RectTransform hand).Filling();
        // In parts of the size: 0.3 and 0.95 of 190 put the pivot at 57 and 180.5.
        hand.Pivot = new(0.3f, 0.95f);
        var wave = Picture(ParticlePictures.Ring, 90).As(out Image ring).At(Spot.TopLeft, 12, -36);
        var words = Row(new SceneObject("Hand") { wave, glove }.Size(size, size), Caption("lesson_tap", 100).As(out Label caption));
        // The group lets the pointer through, so that a tap on the lesson itself still reaches the
        // touch layer behind it.
        return new SceneObject("Lesson")
        {
            new PanelLesson { Words = words, Caption = caption, Glove = hand, Wave = ring },
            new CanvasGroup { LetsPointerThrough = true },
            words.At(Spot.Top),
        }.With(new TurningSpot { Upright = Spot.Top, UprightGap = new(0, 400), Wide = Spot.Top, WideGap = new(0, 140), WideSize = 0.8f });
    }

    /// <summary>The hero on his way to the boss.</summary>
    internal static SceneObject Way(float width, out Slider progress, out Image hero)
    {
        const float height = 46, inset = 6;
        var look = UiLook.Current;
        // Anchored to the left edge over the full height, and one bar height wide, so that some of
        // it shows even at the very start.
        var fill = new SceneObject("Fill") { new Box { Look = look.Fill, IsSolid = false } };
        (fill.Rect!.AnchorMin, fill.Rect.AnchorMax, fill.Rect.Pivot) = (Vector2.Zero, Vector2.UnitY, Vector2.Zero);
        fill.Rect.SizeDelta = new(height, 0);
        // Without a picture yet, like the boss below; both images are handed to WayFaces.
        var marker = Picture(null, 92).As(out hero);
        (marker.Rect!.AnchorMin, marker.Rect.AnchorMax, marker.Rect.Pivot) = (new(0, 0.5f), new(0, 0.5f), new(0.2f, 0.4f));
        var way = new SceneObject("Way") { fill, marker }.Filling(inset);
        // The right margin is widened by the 46 that the fill has beyond its anchors. With a width
        // of 400 the track is 342 long, from 6 to 348; a fill stretched over all of it is 388 wide
        // and ends at 394, again 6 from the edge. Filling has to come first, as it sets the even
        // margins changed here.
        way.Rect!.OffsetMax = new(-inset - height, -inset);
        progress = new() { Fill = fill.Rect, Handle = marker.Rect, Haste = 8, Interactable = false };
        var end = Picture(null, 104).As(out Image boss).At(Spot.Right, -52, 8);
        return new SceneObject("Progress")
        {
            progress, new WayFaces { Hero = hero, Boss = boss },
            new Box { Look = look.Sunken.Box!, IsSolid = false },
            end,
            way,
        }.Size(width, height);
    }

    [Template(Items + nameof(UIItemType.ItemWeaponValdren))]
    static SceneObject Weapon()
    {
        var look = UiLook.Current;
        // Used twice, as the look at the start and as EnabledWeapon, so a fresh button already
        // looks ready.
        var ready = Face(look.Paper);
        var level = Caption("", 44).Size(70, 60).At(Spot.BottomRight, 8, 4);
        var button = new SceneObject
        {
            new Button(), new CanvasGroup(), new Box { Look = ready }, new ClickSound { Sound = look.Press },
            Picture(null, 104).As(out Image icon).At(Spot.Middle, 0, 8),
            level,
        }.Size(168, 168);
        // The item is added last because it needs the button's finished components.
        return button.With(new ItemWeaponValdren
        {
            WeaponButton = button.Get<Button>(),
            CanvasGroup = button.Get<CanvasGroup>(),
            Background = button.Get<Box>(),
            EnabledWeapon = ready,
            DisabledWeapon = Face(Color.Hex(0xC9B2DA)),
            SelectedWeapon = Face(Color.Hex(0xFF8A5A)) with { Border = 6, BorderColor = Color.White },
            WeaponIcon = icon,
            WeaponLevelLabel = level.Get<Label>(),
            WeaponLevelPlacer = level,
        });
    }

    /// <summary>
    /// The with expression makes a changed copy, so the look returned by Raised keeps its own
    /// radius.
    /// </summary>
    static BoxLook Face(Color color) => UiLook.Current.Raised(color) with { Radius = 60 };

    [Template(Folder + "Zcoins")]
    static SceneObject Coins() => new SceneObject { new PanelCoins(), new CanvasGroup { LetsPointerThrough = true } }.Filling();

    [Template(Items + nameof(UIItemType.ItemCoin))]
    static SceneObject Coin()
    {
        // Both anchors lie in the parent's lower left corner, because ItemCoin sets its start as a
        // part of the parent's size counted from there: (0.5, 0.5) in a parent of 1000 by 600
        // becomes (500, 300).
        var coin = Picture(Icons.Coin, 72).As(out Image image);
        (coin.Rect!.AnchorMin, coin.Rect.AnchorMax) = (Vector2.Zero, Vector2.Zero);
        // The body's own gravity is off, since ItemCoin pulls the coin down itself in OnStep; with
        // both it would fall too fast.
        return coin.With(new Body { UsesGravity = false }).With(new ItemCoin { CoinImage = image });
    }

    [Template(Folder + "Emotions")]
    static SceneObject Emotions() => new SceneObject { new PanelEmotions(), new CanvasGroup { LetsPointerThrough = true } }.Filling();

    /// <summary>
    /// Drawn once and shared by all picture bubbles. The tip of its tail is at (40, 102), left of
    /// the middle.
    /// </summary>
    static readonly Picture bubble = new Sketch(120, 110, 5)
        .Solid("M60 8Q112 8 112 46Q112 84 66 84L40 102L44 82Q8 78 8 46Q8 8 60 8Z", 0xFFFFFF, 4).ToPicture("bubble");

    [Template(Items + nameof(UIItemType.ItemSpriteEmotion))]
    static SceneObject PictureBubble() => new SceneObject
    {
        new Image { Picture = bubble, KeepsShape = true },
        Picture(null, 72).As(out Image content).At(Spot.Middle, 0, 8),
    }.Size(132, 120).As(out Image ground).With(
        new ItemSpriteEmotion { BubleImage = ground, EmotionImage = content, OffsetPosition = new(40, 190) });

    [Template(Items + nameof(UIItemType.ItemTextEmotion))]
    static SceneObject TextBubble() => new SceneObject
    {
        new Box { Look = UiLook.Current.Panel.Box!, IsSolid = false },
        Text("", 40).As(out Label text).Filling(16),
    }.Size(320, 96).With(new ItemTextEmotion { EmotionTextPlacer = text, OffsetPosition = new(40, 230) });

    [Template(Folder + "Combo")]
    static SceneObject Combo()
    {
        // The number starts empty, and PanelCombo writes it at each refresh.
        var row = Row(Caption("", 100).As(out Label number), Caption("play_combo", 92));
        number.Tint = Color.Hex(0xFFE24A);
        var window = new PanelCombo { Pages = { Page.ComboInfo }, ComboValueText = number, ShowTime = 2 };
        return Informer(window, row, new(0, 300), new(430, 115));
    }

    [Template(Folder + "NewTop")]
    static SceneObject NewTop()
    {
        // The caption goes to the panel as well, which makes it blink by changing its tint.
        var row = Row(Caption("play_new_top", 84).As(out Label caption));
        return Informer(new PanelNewTop { Pages = { Page.NewTop }, CaptionLabel = caption }, row, new(0, 170), new(430, 225));
    }

    [Template(Folder + "NewThing")]
    static SceneObject NewThing()
    {
        // Icon and name are filled by PanelBonusItem from the reward it is shown with.
        var row = Row(Picture(null, 130).As(out Image icon), Caption("", 76).As(out Label name));
        var window = new PanelBonusItem { Pages = { Page.NewThing }, BonusIcon = icon, BonusName = name };
        return Informer(window, row, new(0, 430), new(0, 115));
    }

    // Each has a place of its own: several can come at once.
    static SceneObject Informer(Informer window, SceneObject words, Vector2 place, Vector2 placeInWide)
    {
        (window.PageOnClose, window.EnableEsc) = (Page.None, false);
        (window.Words, window.Place, window.PlaceInWide) = (words, place, placeInWide);
        // Spot.Top is just a first position: the window moves the words to Place or PlaceInWide
        // each time it is shown. The pointer passes through, so that the message does not swallow
        // a tap meant for the hero.
        var hud = Hud(words.At(Spot.Top));
        hud.Get<CanvasGroup>()!.LetsPointerThrough = true;
        return [window, hud];
    }

    [Template(Folder + "Development")]
    static SceneObject Development()
    {
        // The panel gets both the whole list and, separately, the content of its scroll view,
        // where the stages are placed.
        var list = List().Size(560, 900).At(Spot.Left, 0, -60);
        var edges = Edges(IconButton(Icons.Levels).Named("Stages").As(out Button open).At(Spot.TopLeft, 0, 180), list);
        var panel = new PanelDevelopment
        {
            OpenDevPanelButton = open,
            DevContent = list,
            LevelsElementsPlacer = list.Get<ScrollView>()!.Content,
        };
        return new SceneObject { panel, edges }.Filling();
    }

    [Template(Items + nameof(UIItemType.ItemDevLevel))]
    static SceneObject DevLevel() =>
        Button("").Named("Stage").As(out Label name).As(out Button button).With(new ItemDevLevel { LevelName = name, Button = button });
}
