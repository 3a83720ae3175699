namespace Fairground.Rookmere;

static class ExpCards
{
    const int Shown = 3;

    /// <summary>Lies in the menu: whenever that opens, it looks whether there is something new.</summary>
    public static SceneObject Of()
    {
        var check = Picture(Icons.Check, 110).At(Spot.BottomRight);
        check.Get<Image>()!.Tint = Color.Hex(0x3DDB6A);
        var screen = new ExpScreen { Check = check };
        var rewards = new SceneObject[Shown];
        for (var i = 0; i < Shown; i++)
        {
            var figure = Picture(null, 300).As(out Image image).Size(240, 330).AtLeast(240, 330);
            screen.Rewards.Add(image);
            if (i == 0)
                figure = new SceneObject("Reached") { figure.Filling(), check }.Size(240, 330).AtLeast(240, 330);
            screen.Places.Add(rewards[i] = Column(figure, Caption("", 44)).Named($"Reward {i}"));
        }
        var bar = Bar(0).As(out Gauge gauge).Size(860, 72).AtLeast(600, 72).AtMost(900, -1);
        bar.Add(Caption("", 44).As(out Label progress).Filling());
        var level = Title("").As(out Label label).Size(700, 130);
        var hint = screen.Hint = Caption("exp_close", 44).Size(900, 64).At(Spot.Bottom, 0, 70);
        var front = new SceneObject("Screen")
        {
            new Canvas { Order = CanvasOrder.Notices + 1 }, new Button(),
            new Plain { Top = Color.Hex(0xFF5DA0), Bottom = Color.Hex(0x6A2BC8), IsSolid = true }, new Specks(),
            Screen(Spacer(), level, Row(rewards).Size(860, 440), Spacer(40), bar, Spacer()), hint,
        }.Filling();
        (screen.Screen, screen.Progress, screen.ProgressText, screen.LevelText) = (front.Get<Button>()!, gauge, progress, label);
        front.Active = false;
        return new SceneObject("Experience") { screen, front }.Filling();
    }
}
