/*
 * Builds the windows of four small games as trees of scene objects, each from a method marked with
 * its template path. Such a method makes the window component first, hangs the same views, buttons
 * and gauges in a panel, gives the window that panel's rect, and returns a root that holds both.
 * The window therefore works on the very objects that are on the screen, and a part swapped in one
 * place has to be swapped in the other. The numbers and memory games share the layout of Plate,
 * while the two round ones lay out their own disc.
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>The plates of the small games that are played against the clock.</summary>
static class GameCards
{
    const float RingSize = 236;

    /// <summary>
    /// The button is made inside the tree, so it has to be fetched with Get once the panel stands.
    /// </summary>
    [Template("UI/Parts/Battle/Ring")]
    static SceneObject Ring()
    {
        var window = new WindowMiniGameInspiration
        {
            Pages = { Page.MiniGameInspiration },
            ViewPanel = GameLooks.Panel(),
            Red1 = Hand(GameLooks.Chalk),
            Red4 = Hand(GameLooks.Chalk.WithAlpha(0.35f)),
            Green1 = Hand(GameLooks.Green),
        };
        var word = Caption("game_ready", 34).As(out Label label).Put(0, 0, 140, 60);
        window.Word = label;
        var panel = new SceneObject("Panel")
        {
            window.ViewPanel, new CanvasGroup(), new Button(), new Box { Look = GameLooks.Disc },
            new SceneObject("Dial")
            {
                new RingGauge { Track = GameLooks.Blue, Fill = GameLooks.Blue },
                new SceneObject("Before") { window.Red4 }.Filling(),
                new SceneObject("Hand") { window.Red1 }.Filling(),
                new SceneObject("Arc") { window.Green1 }.Filling(),
            }.Put(0, 0, RingSize - 16, RingSize - 16),
            word,
        }.Put(0, 0, RingSize, RingSize);
        (window.Button, window.Panel) = (panel.Get<Button>()!, panel.FromCorner());
        return new SceneObject { window, panel }.Filling();
    }

    [Template("UI/Parts/Battle/Numbers")]
    static SceneObject Numbers()
    {
        // Plate leaves 540 by 186 for the cells here (600 - 2 * 30, and 300 - 30 - 84): one row of
        // three fuses, which takes 3 * 168 + 2 * 10 = 524.
        var window = new WindowMiniGameNumbers
        {
            Pages = { Page.MiniGameNumbers },
            ViewPanel = GameLooks.Panel(),
            ItemsRoot = Cells(GameItems.Fuse),
        };
        var panel = Plate(window.ViewPanel, "game_numbers", window.ItemsRoot, 300);
        window.Panel = panel.Rect!;
        return new SceneObject { window, panel }.Filling();
    }

    [Template("UI/Parts/Battle/Memory")]
    static SceneObject Memory()
    {
        // The plate leaves 540 by 446 for the cells. Three bolts and their gaps take 404 either
        // way; a fourth would need 542 and no longer fit.
        var window = new WindowMiniGameCage
        {
            Pages = { Page.MiniGameCage },
            ViewPanel = GameLooks.Panel(),
            ItemsRoot = Cells(GameItems.Bolt),
            ProgressShow = Time(GameLooks.Chalk),
            ProgressAction = Time(Theme.Amber),
        };
        var panel = Plate(window.ViewPanel, "game_memory", window.ItemsRoot, 560);
        window.Panel = panel.Rect!;
        window.Blocker = new SceneObject("Blocker") { new Box { Look = new(Color.Clear) } }.Filling();
        panel.Add(window.Blocker);
        // Both bars lie in the same place, so only the first is active at the start.
        panel.Add(Below(window.ProgressShow, isThere: true));
        panel.Add(Below(window.ProgressAction, isThere: false));
        return new SceneObject { window, panel }.Filling();
    }

    [Template("UI/Parts/Battle/Pursuit")]
    static SceneObject Pursuit()
    {
        var window = new WindowMiniGamePursuit { Pages = { Page.MiniGamePursuit }, ViewPanel = GameLooks.Panel(), Button = new Button() };
        var panel = new SceneObject("Panel")
        {
            window.ViewPanel, new CanvasGroup(), window.Button, new Box { Look = GameLooks.Disc with { BorderColor = Theme.Red } },
            Caption("game_pursuit", 44).Put(0, 0, 190, 70),
        }.Put(0, 0, 210, 210);
        window.Panel = panel.FromCorner();
        return new SceneObject { window, panel }.Filling();
    }

    /// <summary>Its place is counted from the lower left corner, as points of the world are.</summary>
    public static RectTransform FromCorner(this SceneObject panel)
    {
        (panel.Rect!.AnchorMin, panel.Rect.AnchorMax) = (Vector2.Zero, Vector2.Zero);
        return panel.Rect;
    }

    /// <summary>
    /// The track is clear so that hands can lie over one another with the blue ring still visible
    /// beneath.
    /// </summary>
    static RingGauge Hand(Color color) => new() { Track = Color.Clear, Fill = color, Glides = false };

    static GridLayout Cells(float size) => new() { CellSize = new(size), Spacing = new(10) };

    static Image Time(Color color) => new() { Picture = Strip, Tint = color, FillDirection = FillDirection.Right, FillAmount = 0 };

    static SceneObject Below(Image time, bool isThere)
    {
        var bar = new SceneObject("Time") { time };
        // With the anchors set below to both ends of the lower edge, -80 means 80 narrower than
        // the plate: 520 of 600.
        bar.Put(0, 0, -80, 14);
        (bar.Rect!.AnchorMin, bar.Rect.AnchorMax, bar.Rect.AnchoredPosition) = (Vector2.Zero, Vector2.UnitX, new(0, 24));
        bar.Active = isThere;
        return bar;
    }

    static SceneObject Plate(QeltView view, string key, GridLayout cells, float height)
    {
        var items = new SceneObject("Items") { cells }.Filling(30);
        // More is cut off at the top than the 30 of the other sides, to keep the cells clear of
        // the title.
        items.Rect!.OffsetMax = new(-30, -84);
        var title = Caption(key, 40).Put(0, 0, -40, 60);
        (title.Rect!.AnchorMin, title.Rect.AnchorMax, title.Rect.AnchoredPosition) = (Vector2.UnitY, Vector2.One, new(0, -44));
        return new SceneObject("Panel") { view, new CanvasGroup(), new Box { Look = GameLooks.Plate }, title, items }
            .Put(0, 0, 600, height);
    }

    /// <summary>
    /// White, so that the tint given in Time alone decides the colour; both bars share this one
    /// picture.
    /// </summary>
    static Picture Strip { get; } = new Sketch(400, 14).Flat(Sketch.Box(0, 0, 400, 14, 7), 0xFFFFFF).ToPicture("strip");
}
