namespace Fairground.Rookmere;

/// <summary>At dusk, after a match: those whom the player will be next wait for him in the street.</summary>
static class ExpCards
{
    const int Shown = 3;

    const float Across = 300, Up = 430;

    static readonly Color dusk = Color.Hex(0xC79BE0);

    /// <summary>What somebody stands on.</summary>
    static readonly Picture shadow = new Sketch(100, 25).Flat(Sketch.Ellipse(50, 12.5f, 48, 11), 0x2A1850, 0.4f).ToPicture("shadow");

    /// <summary>Lies in the menu: whenever that opens, it looks whether there is something new.</summary>
    public static SceneObject Of()
    {
        var check = Picture(Icons.Check, 130).At(Spot.BottomRight);
        check.Get<Image>()!.Tint = Color.Hex(0x3DDB6A);
        var voice = Voices.OfExperience();
        var screen = new ExpScreen { Check = check, SoundSettings = voice };
        var rewards = new SceneObject[Shown];
        for (var i = 0; i < Shown; i++)
        {
            var figure = new SceneObject("Figure")
            {
                Picture(shadow, Across).Size(Across, Across / 4).At(Spot.Bottom, 0, -20),
                Picture(null, Up).As(out Image image).Filling(),
                i == 0 ? check : null,
            }.Size(Across, Up).AtLeast(Across, Up);
            screen.Rewards.Add(image);
            screen.Places.Add(rewards[i] = Column(figure, Caption("", 48)).Named($"Reward {i}").Spaced(14));
            // It swells from the ground upwards, or its label would leave the window.
            rewards[i].Rect!.Pivot = new(0.5f, 0);
        }
        var bar = Bar(0).As(out Gauge gauge).Size(860, 72).AtLeast(600, 72).AtMost(860, -1);
        bar.Add(Caption("", 44).As(out Label progress).Filling());
        var hint = screen.Hint = Caption("exp_close", 44).Size(900, 64);
        var head = Column(
            Caption("", 84).As(out Label level).Size(700, 170), bar, Caption("exp_source", 36).Size(900, 52), hint).Spaced(14);
        var front = new SceneObject("Screen")
        {
            new Canvas { Order = CanvasOrder.Notices + 1 }, new Button(),
            new Plain { Top = Color.Hex(0x6A2BC8), Bottom = Color.Hex(0xFF7FA8), IsSolid = true }, new Specks(),
            new SceneObject("Street") { new StreetView { Tint = dusk } }.Filling(),
            head.Stands(upright: (Spot.Top, 0, 240), wide: (Spot.Top, 0, 24)),
            Row(rewards).Spaced(20).At(Spot.Bottom, 0, 46),
        }.Filling();
        (screen.Screen, screen.LevelText) = (front.Get<Button>()!, Theme.AsLogo(level));
        (screen.Progress, screen.ProgressText) = (gauge, progress);
        front.Active = false;
        return new SceneObject("Experience") { screen, voice, front }.Filling();
    }
}
