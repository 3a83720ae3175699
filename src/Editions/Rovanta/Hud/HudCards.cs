/*
 * Builds the display that lies over the road, along with the animation that shows and hides its
 * parts. Panel lays out the pieces and hands the labels, the bar and the popup to a
 * PanelMainRovanta, which writes the values while the player drives and fires the states by name.
 * The states in turn find their parts by object name, so "Run", "Speed", "Metres", "Plate" and
 * "Near miss" have to match in both places.
 */
namespace Fairground.Rovanta;

static class HudCards
{
    [Template("UI/Parts/Base/PanelMain")]
    static SceneObject Panel()
    {
        var look = UiLook.Current;
        var progress = Row(
            Badge().As(out Label now),
            Bar(0).Size(620, 48).AtLeast(300, 48).As(out BarGauge slider),
            Badge().As(out Label next));
        slider.Fill = look.Fill with { Top = look.Accent.Lighter(0.25f), Bottom = look.Accent };
        var metres = Column(Caption("", 42).As(out Label points), Caption("road_unhurt", 22)).Spaced(0).Filling(2);
        // The width holds only until the panel starts and FitPlate sets 150 + 30 for each digit:
        // 180 for one digit, 300 for the five of 10000 metres, as wide as "Metres" around it. The
        // height stays.
        var plate = new SceneObject("Plate") { new Box { Look = look.Sunken.Box! }, metres }.Size(160, 92);
        // Has a group of its own, so that "Finish" can fade it while the rest of "Run" stays.
        var speed = Column(Caption("", 120).As(out Label kmh), Caption("road_speed", 40)).Named("Speed").With(new CanvasGroup()).Spaced(0);
        var worth = Caption("", 92).As(out Label value);
        value.Tint = look.Accent.Lighter(0.2f);
        var words = Column(Caption("", 52).As(out Label caption), worth).Spaced(0).At(Spot.Middle);
        var popup = new SceneObject("Near miss") { new CanvasGroup { Alpha = 0 }, words }.Size(10, 10);
        // Both anchors lie at zero because the panel places the popup by a share of its parent's
        // size: halfway across a width of 1000 is 500.
        popup.Rect!.AnchorMin = popup.Rect.AnchorMax = default;
        // In an upright window the plate lies above the progress.
        // It is there unseen as well, over the buttons of the garage.
        var unhurt = new SceneObject("Metres") { new CanvasGroup { LetsPointerThrough = true }, plate.At(Spot.Middle) }
            .Size(300, 84).AtLeast(300, 84);
        var run = new SceneObject("Run")
        {
            new CanvasGroup { Alpha = 0, LetsPointerThrough = true },
            Edges(
                Turning(unhurt, progress).At(Spot.Top),
                speed.At(Spot.BottomRight, 10, 0)),
        }.Filling();
        var animator = new Animator { States = States, IsUnscaled = true };
        return new()
        {
            new PanelMainRovanta
            {
                HideOnStart = false,
                AlignToScreenSize = true,
                EnableEsc = false,
                Animator = animator,
                SliderLevel = slider, CurrentLevel = now, NextLevel = next, Speed = kmh, Points = points,
                NearMissValue = value, NearMissCaption = caption, NearMissParent = popup.Rect, NearMissGroup = popup.Get<CanvasGroup>(),
                Scores = Records.Metres,
                AnimatePointsIntervals =
                [
                    new(10, true), new(100, true), new(500, false), new(1000, true), new(2500, false), new(5000, false), new(10000, true),
                ],
                BackPoints = plate.Rect, StartWidth = 150, WidthDelta = 30,
            },
            animator,
            run,
            popup,
        };
    }

    static SceneObject Badge()
    {
        var look = UiLook.Current;
        return new SceneObject("Badge")
        {
            new Box { Look = look.Raised(look.Accent) with { Radius = 99, Lip = 8 } },
            Caption("", 44).Filling(6),
        }.Size(92, 92).AtLeast(92, 92);
    }

    /// <summary>
    /// "Finish" and "Crash" each hide one part within "Run", so "Start" has to bring back both as
    /// well as "Run" itself. In "PointsUp" the delay equals the time of growing, so the plate
    /// shrinks only once it is at its largest.
    /// </summary>
    static AnimatorStates States => new()
    {
        new AnimatorState("Open").Fade(0, 0.2f, part: "Run"),
        new AnimatorState("Start").Fade(1, 0.3f, part: "Run").Fade(1, 0.3f, part: "Speed").Fade(1, 0.3f, part: "Metres"),
        new AnimatorState("Finish").Fade(0, 0.3f, part: "Speed"),
        new AnimatorState("Crash").Fade(0, 0.3f, part: "Metres"),
        new AnimatorState("PointsUp")
            .InLayer(1)
            .Scale(1.25f, 0.12f, part: "Plate")
            .Scale(1, 0.25f, ease: Ease.OutBack, delay: 0.12f, part: "Plate"),
        new AnimatorState("Vote").InLayer(2)
            .Scale(1, 0.25f, from: 0.4f, Ease.OutBack, part: "Near miss/Column")
            .Runs<PanelMainRovanta>(panel => panel.AnimationNearMissStart(), at: 0),
        new AnimatorState("BreakVote").InLayer(2)
            .Scale(0.6f, 0.15f, part: "Near miss/Column")
            .Runs<PanelMainRovanta>(panel => panel.AnimationNearMissStop()),
    };
}
