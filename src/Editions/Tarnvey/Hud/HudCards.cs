/*
 * Builds the screen of a match in code: Hud is the root, and each private method under it makes
 * one piece and wires its labels and images into the component that keeps them up to date. Message
 * is a template of its own, for one line of news. Pieces are built before their components,
 * because the out variables that the components need exist only then. Positions are offsets from a
 * Spot, and Stands takes one for upright and one for wide screens.
 */
using System.Numerics;
using static Fairground.Tarnvey.HudParts;

namespace Fairground.Tarnvey;

/// <summary>What lies over the town during a match. The middle stays free.</summary>
static class HudCards
{
    /// <summary>More than any magazine holds that one counts by looking.</summary>
    const int MostBullets = 8;

    /// <summary>
    /// One unit on the screen for each unit of the drawing HudSigns.Glass, which is 1080 by 1080.
    /// Dark reaches up to this square, so both have to change together.
    /// </summary>
    public const float GlassSize = 1080;

    [Template("UI/Parts/Battle/Hud")]
    static SceneObject Hud()
    {
        // The score, the waiting panels and the keys share one CanvasGroup, which BehindTable
        // fades as a whole. News, health and ammunition lie outside it and stay while the table is
        // there.
        return new SceneObject
        {
            new PageEnabler { Pages = { Page.Battle, Page.ExitMenu, Page.ApplyExit }, HideOnStart = false },
            Glass(),
            Hurt(),
            new SceneObject("Aim")
            {
                new RaycastHighlighter(),
                new ShownAlive(),
                Picture(HudSigns.Cross, 110).As(out Image cross).With(new Crosshair { Image = cross }).At(Spot.Middle),
                Strip(Say("aim_ground", 36)).With(new CanvasGroup { Alpha = 0 }).With(new GroundHint()).At(Spot.Middle, 0, -130),
            }.Filling(),
            ThingSigns.All(),
            new SceneObject("Play")
            {
                new CanvasGroup(),
                new BehindTable(),
                Edges(
                    Score().With(new ShownByRules()).At(Spot.Top, 0, -20),
                    Column(Waiting(), Seconds()).Stands(upright: (Spot.Top, 0, 240), wide: (Spot.Top, 0, 130)),
                    Keys().Stands(upright: (Spot.BottomLeft, 0, 815), wide: (Spot.Left, 0, 0))),
            }.Filling(),
            Edges(
                News().Stands(upright: (Spot.TopLeft, 0, 110), wide: (Spot.TopLeft, 0, 0)),
                Health().At(Spot.BottomLeft),
                Ammunition().At(Spot.BottomRight)),
        }.Filling();
    }

    static SceneObject Score()
    {
        var row = Row(
            Plate(Theme.Olive, 126, Say("", 56, out var own)),
            Plate(Theme.Leather, 190, Say("", 50, out var clock)),
            Plate(Theme.Brick, 126, Say("", 56, out var others))).Spaced(8);
        clock.Text = 0.ToTime();
        // Team 0 writes into the left plate and team 1 into the right one, whichever side the
        // player is on.
        var scores = new BattleInfo { Timer = clock, TeamScores = { new() { Team = 0, Text = own }, new() { Team = 1, Text = others } } };
        return row.Named("Score").With(scores);
    }

    static SceneObject News() => Column().Named("News").With(new PanelBattleChat()).Gathered(Spot.TopLeft).Spaced(8);

    [Template("UI/Items/ItemType/ItemBattleChat")]
    static SceneObject Message()
    {
        var row = Strip(
            Say("", 28, out var performer),
            Picture(null, 40).Size(92, 36).As(out Image weapon),
            Picture(HudSigns.Hat, 40).As(out Image head),
            Say("", 28, out var action),
            Say("", 28, out var victim)).Spaced(8);
        return row.With(new ItemBattleChat
        {
            PerformerText = performer,
            ActionText = action,
            VictimText = victim,
            WeaponIcon = weapon,
            HeadShotIcon = head,
            Colors = { Theme.Sides[0].Lighter(0.25f), Theme.Sides[1].Lighter(0.25f) },
        });
    }

    /// <summary>Who is still missing.</summary>
    static SceneObject Waiting()
    {
        // Made ahead of the column, because PanelWaiting needs this strip by itself as its
        // TimerPanel, apart from the count above it.
        var missing = Strip(Say("waiting_missing", 34), Say("", 34, out var left));
        var panel = Column(Strip(Say("waiting_here", 34), Say("", 34, out var count)), missing).Named("Waiting");
        return panel.With(new PanelWaiting { Count = count, Timer = left, TimerPanel = missing });
    }

    /// <summary>The last ones before the curtain falls.</summary>
    static SceneObject Seconds()
    {
        var number = Say("", 118, out var label).With(new Animator { States = Beat });
        label.Tint = Theme.Gold;
        return Column(number, Say("curtain_falls", 40)).Named("Seconds").With(new Countdown { Number = label });
    }

    /// <summary>
    /// The name has to stay "Tick", since Countdown fires it by that name for every timer message.
    /// The number then comes in at one and a half times its size and settles at 1.
    /// </summary>
    static AnimatorStates Beat => new() { new AnimatorState("Tick").Scale(1, 0.35f, from: 1.5f, Ease.OutBack) };

    /// <summary>For beginners, until they walk.</summary>
    static SceneObject Keys()
    {
        // The same group goes onto the rows and into PanelControls, so what the panel does to it
        // acts on all the hints together.
        var group = new CanvasGroup { LetsPointerThrough = true };
        var rows = Column(
            Hint(KeyCap(Key.W, Key.A, Key.S, Key.D), "hint_walk"),
            Hint(KeyCap("Shift"), "hint_run"),
            Hint(KeyCap(Key.C), "hint_kneel"),
            Hint(KeyCap(Key.Space), "hint_jump"),
            Hint(Picture(HudSigns.Mouse(isRight: true), 54), "hint_glass"),
            Hint(Picture(HudSigns.Mouse(isRight: false), 54), "hint_fire"),
            Hint(KeyCap(Key.R), "hint_reload"),
            Hint(KeyCap(Key.Digit1, Key.Digit2), "hint_weapons"),
            Hint(KeyCap(Key.Tab), "hint_table").With(new ShownByRules())).Named("Keys").Gathered(Spot.Left).Spaced(4).Padded(new(24, 14));
        return rows.With(new Box { Look = Theme.Plate, IsSolid = false }).With(group).With(new PanelControls { CanvasGroup = group })
            .With(new ForNewcomers());
    }

    static SceneObject Hint(SceneObject key, string text) => Row(key, Say(text, 32)).Spaced(14);

    static SceneObject Health()
    {
        var bar = new BarGauge
        {
            Value = 1,
            Track = Theme.Plate,
            Fill = new(Color.Hex(0xB9DB4E), Theme.Olive) { Radius = 15, Sheen = 0.3f },
        };
        // Same size and place as the bar, so the figure lies right over it. The 74 on the left
        // leaves room for the heart, and 74 + 330 makes the 404 of the whole.
        var number = Say("", 34, out var percent).Size(330, 52).At(Spot.Left, 74);
        percent.Text = "100%";
        return new SceneObject("Health")
        {
            new PlayerParameter { Setting = SettingName.HP, ValueCurrent = percent, Filler = bar },
            new SceneObject("Bar") { bar }.Size(330, 52).At(Spot.Left, 74),
            number,
            Picture(Icons.Heart, 92).At(Spot.Left),
        }.Size(404, 92);
    }

    static SceneObject Ammunition()
    {
        // Magazine compares the size of a magazine with the number of these pictures: one of 8 is
        // shown in bullets, one of 9 in figures. All are made here once and are only switched and
        // tinted later.
        var bullets = Enumerable.Range(0, MostBullets).Select(_ => Picture(HudSigns.Bullet, 48).Size(34, 52).AtLeast(34, 52)).ToArray();
        var magazine = new Magazine();
        magazine.Bullets.AddRange(bullets.Select(bullet => bullet.Get<Image>()!));
        var row = Strip([.. bullets, Say("", 40, out var loaded), Say("", 40, out var reserve).AtLeast(76, 0)]).Spaced(4);
        reserve.Tint = Theme.Cream;
        magazine.Loaded = loaded;
        var column = Column(Picture(null, 120).Size(300, 100).As(out Image weapon), row).Named("Ammunition");
        magazine.Weapon = weapon;
        // Magazine looks for the PlayerParameter on its own object to pass the reserve on, so both
        // have to sit on this column.
        return column.Gathered(Spot.BottomRight).Spaced(0).With(magazine)
            .With(new PlayerParameter { Setting = SettingName.Cage, ValueMax = reserve });
    }

    static SceneObject Hurt()
    {
        // The alpha of 0 keeps it unseen at first; PanelDamage gets this very image to work on.
        var red = new Image { Picture = HudSigns.Edges, Tint = Color.Hex(0xC2281C, 0) };
        return new SceneObject("Hurt") { red, new PanelDamage { DamageImage = red }, new ShownAlive() }.Filling();
    }

    /// <summary>A round view, and nothing around it.</summary>
    static SceneObject Glass()
    {
        // The sides end 540 - 2 = 538 from the middle, so they reach 2 units under the picture and
        // no gap shows between them. On a screen 1920 wide the left one covers 0 to 422, while the
        // picture begins at 420.
        const float size = GlassSize, overlap = 2;
        var track = new BoxLook(Color.Hex(0x15110F, 0.6f)) { Radius = 6 };
        var wait = new SceneObject("Wait") { new Box { Look = track, IsSolid = false } }.Size(180, 12).At(Spot.Middle, 0, -130);
        // Both anchors are put at the left edge with no width, so the bar starts empty. The slider
        // gets this rectangle as its Fill and sits on the track around it.
        var fill = new SceneObject("Fill") { new Box { Look = new(Theme.Gold) { Radius = 6 }, IsSolid = false } };
        (fill.Rect!.AnchorMin, fill.Rect.AnchorMax, fill.Rect.SizeDelta) = (new(0, 0), new(0, 1), default);
        wait.Add(fill);
        var slider = new Slider { Fill = fill.Rect, Interactable = false };
        return new SceneObject("Glass")
        {
            new PanelCrosshair { TimerImage = slider },
            Dark(new(0, 0), new(0.5f, 1), new(-size / 2 + overlap, 0), default),
            Dark(new(0.5f, 0), new(1, 1), default, new(size / 2 - overlap, 0)),
            Dark(new(0, 0), new(1, 0.5f), new(0, -size / 2 + overlap), default),
            Dark(new(0, 0.5f), new(1, 1), default, new(0, size / 2 - overlap)),
            Picture(HudSigns.Glass, size).At(Spot.Middle),
            wait.With(slider),
        }.Filling();
    }

    /// <summary>Covers one side of the screen up to the glass.</summary>
    static SceneObject Dark(Vector2 from, Vector2 to, Vector2 end, Vector2 start)
    {
        // The colour is that of the rim in HudSigns.Glass, which is opaque before it reaches the
        // picture's edge, so sides and rim run into one. Note the order of the parameters: end
        // becomes OffsetMax and start OffsetMin, and a default leaves that side at its anchor.
        var black = Color.Hex(0x0C0A0C);
        var side = new SceneObject("Dark") { new Plain { Top = black, Bottom = black } }.Filling();
        (side.Rect!.AnchorMin, side.Rect.AnchorMax, side.Rect.OffsetMin, side.Rect.OffsetMax) = (from, to, start, end);
        return side;
    }
}
