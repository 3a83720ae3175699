/*
 * Builds the three pages that can follow an attempt: the result, the offer to continue and the
 * failure. Each template first makes its labels, buttons and sliders and catches them with out
 * variables, then hands them to a window component in the same scene object. The templates hold
 * only layout and wiring; what a press does is decided in the window classes, which find their
 * parts through these properties.
 */
namespace Fairground.Valdren;

/// <summary>The end of an attempt, good or bad. The world stays in sight.</summary>
static class ResultCards
{
    const string Folder = "UI/Parts/Base/";

    [Template(Folder + "Result")]
    static SceneObject Result()
    {
        var title = Caption("result_title_1", 104).Size(1000, 140).As(out Label caption);
        var coins = Counter(Icons.Coin, 0).Size(330, 116).As(out Label amount);
        // WindowResultValdren writes this text itself, less the coins still in flight, so nothing
        // else may animate the number.
        amount.Get<CountingLabel>()?.Destroy();
        var more = Button("result_x4", Icons.Film).Size(440, 128).As(out Button x4);
        // The label is found by the key the button was made with; the window then fills it with
        // the multiplied amount.
        more.Descendant("result_x4")!.As(out Label x4Amount);
        var words = new SceneObject("Words")
        {
            title.At(Spot.Top, 0, 90), coins.At(Spot.Top, 0, 245),
            MainButton("result_continue", Icons.Play).With(new EnterKey()).Size(560, 160).As(out Button next).At(Spot.Bottom, 0, 30),
            more.At(Spot.Bottom, 0, 230),
        }.Filling();
        return new()
        {
            new WindowResultValdren
            {
                // The coin counter serves twice: as CoinIcon it pulses when gold changes, as
                // CoinsGetPlacer it fades out with the caption. Escape is off, since the reward is
                // given only through the two buttons.
                Pages = { Page.Result },
                EnableEsc = false,
                Words = words.Rect,
                CoinIcon = coins.Rect,
                CoinsGetPlacer = coins.Rect,
                ContinueButton = next,
                GetX4Button = x4,
                CaptionMessage = caption,
                CaptionVariants = ["result_title_1", "result_title_2", "result_title_3"],
                CoinsSpawnedAmount = amount,
                X4EarningAmount = x4Amount,
            },
            Hud(words),
        };
    }

    [Template(Folder + "Continue")]
    static SceneObject Continue()
    {
        var number = Caption("", 170).As(out Label time).Size(220, 190);
        var card = Panel(
            Title("continue_title"),
            number.With(new Button()).As(out Button faster),
            Way(out var progress, out var handle),
            MainButton("continue_ad", Icons.Film).With(new EnterKey()).As(out Button watch),
            Button("continue_menu").As(out Button menu));
        return new()
        {
            new WindowDeathContinueValdren
            {
                // Closing leads to no page by itself, because the countdown asks for Page.Fail
                // right after it closes the window.
                Pages = { Page.BattleContinue },
                PageOnClose = Page.None,
                ShowADSButton = watch,
                ContinueButton = faster,
                ToMainMenuButton = menu,
                TimeText = time,
                ProgressSlider = progress,
                SliderHandle = handle,
            },
            Hud(card.AtLeast(720, 0).At(Spot.Bottom)),
        };
    }

    /// <summary>How far he came, with room for the heads that look over the bar.</summary>
    static SceneObject Way(out Slider progress, out Image hero) =>
        new SceneObject("Way") { HudCards.Way(400, out progress, out hero).At(Spot.Middle) }.Size(520, 130);

    [Template(Folder + "Fail")]
    static SceneObject Fail()
    {
        var card = Panel(
            Title("fail_title"),
            Way(out var progress, out var handle),
            MainButton("fail_again", Icons.Restart).With(new EnterKey()).As(out Button again),
            Button("fail_menu", Icons.Home).As(out Button menu));
        // The with expression copies the panel's look and changes two colours, so other panels
        // keep theirs.
        card.Get<Box>()!.Look = UiLook.Current.Panel.Box! with { Top = Color.Hex(0xEAF2FF), Bottom = Color.Hex(0xC9D8FA) };
        return new()
        {
            new WindowFailValdren
            {
                // Escape is off because both ways out must run the window's handlers, which report
                // the loss and ask for the reload.
                Pages = { Page.Fail },
                EnableEsc = false,
                ToBattle = again,
                ToMainMenu = menu,
                ProgressSlider = progress,
                SliderHandle = handle,
            },
            Hud(card.AtLeast(720, 0).At(Spot.Bottom)),
        };
    }
}
