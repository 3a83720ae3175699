/*
 * Builds the windows that ask before one leaves the game or a match. Both come from Exit, which
 * first makes the card and then hands its buttons, sliders and labels to a WindowExit, together
 * with the page to go to and the page to come back to.
 */
namespace Fairground.Rookmere;

static class ExitCards
{
    /// <summary>
    /// The empty text means that this card has no warning.
    /// </summary>
    [Template("UI/Parts/Base/Exit")]
    static SceneObject FromGame() => Exit("exit_game", "", Page.None, Page.Base);

    [Template("UI/Parts/Battle/Exit")]
    static SceneObject FromMatch() => Exit("exit_match", "exit_match_text", Page.Base, Page.Battle);

    static SceneObject Exit(string question, string text, Page goTo, Page cancel)
    {
        // Only developers can change these, and only where there are cars.
        var isTrial = DevelopmentInfo.IsForDevelopers && cancel == Page.Battle;
        // Otherwise all three are null: the card gets no sliders, and the ?. calls below leave the
        // window's references null too.
        var (radius, hold, slip) = isTrial ? (Trial("exit_joystick"), Trial("exit_hold"), Trial("exit_slip")) : default;
        var warning = text.Length > 0 ? Text(text) : null;
        var card = Card(900, 0,
            Title(question), warning, radius, hold, slip,
            Row(
                Button("exit_leave").Named("Leave").As(out Button leave),
                MainButton("exit_stay").Named("Stay").With(new EnterKey()).As(out Button stay)));
        return new()
        {
            new WindowExit
            {
                Pages = { Page.ExitMenu },
                GoToPage = goTo,
                CancelPage = cancel,
                PageOnClose = cancel,
                ExitButton = leave,
                CancelButton = stay,
                Warning = warning?.Get<Label>(),
                JoystickRadius = radius?.GetBelow<Slider>(),
                JoystickRadiusLabel = NumberOf(radius),
                DriftExtremum = hold?.GetBelow<Slider>(),
                DriftExtremumLabel = NumberOf(hold),
                DriftAsymptote = slip?.GetBelow<Slider>(),
                DriftAsymptoteLabel = NumberOf(slip),
            },
            new Canvas { Order = CanvasOrder.Questions }, card,
        };
    }

    /// <summary>
    /// NumberOf finds the caption by the name "Number", so the two have to change together.
    /// </summary>
    static SceneObject Trial(string name) => Row(Slider(name).Grows(1, 0), Caption("", 40).Named("Number").Size(100, 60));

    static Label? NumberOf(SceneObject? trial) => trial?.Child("Number")?.Get<Label>();
}
