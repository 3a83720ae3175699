/*
 * Builds the main menu, the score, the offer against ads and the clouds on the way into a stage. A
 * template method makes its parts first, catches buttons, labels and rects through out parameters,
 * and hands them to a window component, which moves and fills them later. Menu() takes the bar and
 * the flying star from StarFlight(), and Clouds() takes its banks from Bank(). Children are listed
 * from back to front, so their order decides what covers what.
 */
using System.Numerics;

namespace Fairground.Valdren;

/// <summary>The tower fills the menu: everything else keeps to the edges.</summary>
static class MenuCards
{
    const string Folder = "UI/Parts/Base/";

    [Template(Folder + "Main")]
    static SceneObject Menu()
    {
        // Unseen at first: the window brings it up, by a fade or, before the first stage is won,
        // at once.
        var alpha = new CanvasGroup { Alpha = 0 };
        var dark = Dim();
        dark.Active = false;
        var hero = Button("").Named("Heroes").Size(168, 168).As(out Button inventory);
        var face = hero.Child("Face")!.Padded(new(0, 0, 0, 12));
        // What the button brought along in its face has to go before the picture of the hero comes
        // in, or both would share the place.
        face.ChildAt(0).SetParent(null);
        face.Add(Picture(null, 136).As(out Image skin));
        var start = MainButton("menu_stage").Named("Start").With(new EnterKey()).Size(520, 168).As(out Button next);
        // Fetched only so that the number beside it can copy its tint and look.
        start.As(out Label word);
        var number = Caption("").Named("Number").As(out Label level);
        (level.Tint, level.Look) = (word.Tint, word.Look);
        start.Child("Face")!.Spaced(14).Add(number);
        var sounds = Tones.Stars;
        var flight = StarFlight(out var star, out var bar, out var amount, out var count, out var over);
        var front = Edges(
            new SceneObject("Gold").Size(260, 88).At(Spot.TopLeft).As(out RectTransform gold),
            IconButton(Icons.Settings).As(out Button settings).At(Spot.TopRight),
            hero.At(Spot.BottomLeft, 0, 10),
            start.At(Spot.Bottom, 0, 10));
        // The dark sheet comes after the tower's areas and the bar but before the front, so it
        // dims those and leaves the start button bright. The two areas meet at -2.7 without
        // overlapping, so a press belongs to one of them.
        return new SceneObject
        {
            new WindowMainMenuHoppelValdren
            {
                // Escape is off here because the window takes that key itself and asks for the
                // exit page. The menu fades for as long as the clouds need to close. Both effect
                // roots are the hero's button, so the shape of the window makes no difference.
                Pages = { Page.Base },
                AlignToScreenSize = true,
                EnableEsc = false,
                HideTime = WindowZShadowLeapwick.ClosingSeconds,
                AlphaCanvas = alpha,
                ResourceItemsPlacer = gold,
                SkinIcon = skin,
                EffectRootLandscape = hero.Rect,
                EffectRootPortrait = hero.Rect,
                NextLevelNumber = level,
                NextGradeParent = over,
                NextGradeAmount = amount,
                NextGradeLabel = count,
                StarPosition = star,
                StarMover = flight.Get<ObjectToObjectMover>(),
                SoundsContainer = sounds,
                SoundSkinShown = Tones.Skin,
                InventoryButton = inventory,
                SettingsButton = settings,
                StartNextStageButton = next,
                BgDark = dark,
            },
            alpha, sounds,
            HomeArea.Make("Tower", new(-2.7f, 0), new(2.7f, 6), isAsHighAsTower: true).Opens(Page.Tower),
            HomeArea.Make("Around the tower", new(-15, 0), new(-2.7f, 3.4f)).Opens(Page.CloakRoom),
            bar, dark, front, flight,
        }.Filling();
    }

    /// <summary>The bar over the tower, and the star that flies there.</summary>
    static SceneObject StarFlight(out RectTransform star, out SceneObject bar, out Slider amount, out Label count, out RectTransform over)
    {
        var fill = new SceneObject("Fill") { new Box { Look = UiLook.Current.Fill, IsSolid = false } };
        // Both anchors lie on the left edge and the size adds nothing, so the fill starts at full
        // height and with no width.
        fill.Rect!.AnchorMin = Vector2.Zero;
        fill.Rect.AnchorMax = Vector2.UnitY;
        fill.Rect.Pivot = Vector2.Zero;
        fill.Rect.SizeDelta = Vector2.Zero;
        amount = new() { Fill = fill.Rect, Interactable = false };
        var track = new SceneObject("Stars")
        {
            amount, new Box { Look = UiLook.Current.Sunken.Box!, IsSolid = false },
            new SceneObject("Way") { fill }.Filling(6),
            Caption("", 42).As(out count).Filling(),
            Picture(Icons.Star, 112).As(out star).At(Spot.Left, -56, 0),
        }.Size(330, 56);
        // Moved 30 to the right to make up for the star that sticks out on the left.
        bar = new SceneObject("Over the tower") { track.At(Spot.Middle, 30, 0) }.Size(0, 0);
        // With both anchors in the lower left corner, the window can write the tower's place on
        // the screen straight into the anchored position.
        over = bar.Rect!;
        (over.AnchorMin, over.AnchorMax) = (Vector2.Zero, Vector2.Zero);
        var flying = Picture(Icons.Star, 150).Named("Star");
        flying.Active = false;
        // It has to start disabled: the window begins a flight only while the mover is off, and
        // does so by enabling it. The star sets off slowly and is fastest at the end. Its target
        // is the star on the bar, which must stay visible throughout.
        var mover = new ObjectToObjectMover
        {
            Enabled = false,
            SpeedCurve = new() { { 0, 0.01f }, { 0.6f, 0.06f }, { 1, 0.35f } },
            MoveObject = new() { SettedObject = flying, EnableObjectOnEnd = false, ReturnPosition = false },
            TargetObject = new()
            {
                SettedObject = star.Object,
                DisableObjectOnStart = false,
                DisableObjectOnEnd = false,
                ReturnPosition = false,
            },
        };
        return new SceneObject("Flight") { mover, flying.At(Spot.Middle) }.Size(0, 0);
    }

    [Template(Folder + "Score")]
    static SceneObject Score()
    {
        var current = Row(Picture(Icons.Star, 52), Caption("", 44).As(out Label now)).At(Spot.TopLeft, 12, 104);
        var best = Row(Picture(Icons.Trophy, 52), Caption("", 44).As(out Label most)).At(Spot.TopLeft, 12, 104);
        return new()
        {
            new WindowMainMenu
            {
                // It stays through both pages, and the window itself chooses which row to show. It
                // gets no slider and no place for gold here, so it leaves those out.
                Pages = { Page.Base, Page.GameMode },
                EnableEsc = false,
                CurPointsPlace = current,
                CurPoints = now,
                BestPointsPlace = best,
                BestPoints = most,
            },
            Hud(current, best),
        };
    }

    [Template("UI/Parts/Common/NoAds")]
    static SceneObject NoAds() => OfferCards.NoAds(Records.RemoveAds);

    /// <summary>Over everything: the way from the menu into a stage leads through clouds.</summary>
    [Template(Folder + "ZShadow")]
    static SceneObject Clouds()
    {
        var (left, right) = (new SceneObject("Left"), new SceneObject("Right"));
        // Each tint gives one bank to either side, and the lightest comes last, in front of the
        // others.
        foreach (var tint in (uint[])[0xF3D3E4, 0xFBE4E8, 0xFFF6F2])
        {
            left.Add(Bank(Color.Hex(tint), side: -1));
            right.Add(Bank(Color.Hex(tint), side: 1));
        }
        return new SceneObject
        {
            new WindowZShadowLeapwick
            {
                Pages = { Page.Cutscene },
                PageOnClose = Page.None,
                OverAnyPage = true,
                EnableEsc = false,
                MinCloudSpeed = 24,
                MaxCloudSpeed = 34,
                CloudsToLeft = [.. left.Children.ToArray().Select(cloud => cloud.Rect!)],
                CloudsToRight = [.. right.Children.ToArray().Select(cloud => cloud.Rect!)],
            },
            new CanvasGroup { LetsPointerThrough = true },
            left.Filling(), right.Filling(),
        }.Filling();
    }

    static readonly Color rose = Color.Hex(0xF3C6DC);

    /// <summary>Covers its half of the largest window, and more than the middle, wherever chance moves it.</summary>
    static SceneObject Bank(Color color, int side)
    {
        // The middle of a bank lies 3200 / 2 - 520 = 1080 to its side, so the left one reaches
        // from -2680 to 520, past the middle. All four are floats, which keeps i / puffs below
        // from being a whole division.
        const float length = 3200, height = 2700, overlap = 520, puffs = 9;
        var bank = new SceneObject("Cloud") { new Plain { Top = color, Bottom = Color.Lerp(color, rose, 0.35f), IsSolid = false } };
        // Without them it would be a wall.
        for (var i = 0; i < 14; i++)
        {
            // Size repeats after 4 and column after 5, so among 14 puffs no pair of them comes
            // twice. The height keeps only the fraction: for i = 3, 1.11 becomes 0.11, which is
            // 1053 off the middle.
            var puff = Picture(Backdrop.Puff, 420 + 60 * (i % 4));
            puff.Get<Image>()!.Tint = Color.Lerp(color, i % 2 == 0 ? rose : Color.White, 0.3f);
            bank.Add(puff.At(Spot.Middle, -side * (length / 2 - 330 - 420 * (i % 5)), height * (i * 0.37f % 1 - 0.5f)));
        }
        // Ten puffs, 300 apart, run along the inner edge from end to end. The smallest is 520
        // wide, so they overlap and hide the straight line.
        for (var i = 0; i <= puffs; i++)
        {
            var puff = Picture(Backdrop.Puff, 520 + 70 * (i % 3));
            puff.Get<Image>()!.Tint = color;
            bank.Add(puff.At(Spot.Middle, -side * length / 2, height * (i / puffs - 0.5f)));
        }
        // The offset stays on the inner object. The outer one starts in the middle without a size,
        // so it can be moved without regard to the bank's own place.
        var place = new SceneObject("Bank") { bank.Size(length, height).At(Spot.Middle, side * (length / 2 - overlap), 0) };
        return place.Size(0, 0).At(Spot.Middle);
    }
}
