/*
 * Handles the question of leaving and, where the sliders were given, the trial of stick and drift
 * values. Init wires the buttons and sliders, AfterShow puts the saved values back and stops time
 * for a match, and AfterHide lets time run again. Leaving goes from OnExit through a tween to
 * Exit; staying and closing both go through Cancel. Each slider has a setter that saves its value,
 * applies it and writes its number.
 */
namespace Fairground.Rookmere;

/// <summary>Asks before a match or the game is left. Developers try here how cars slide and how far the stick reaches.</summary>
public sealed class WindowExit : Window
{
    const string Radius = "joystickRadius.value", Extremum = "driftExtremum.value", Asymptote = "driftAsymptote.value";

    /// <summary>
    /// The radius for a slider at 0, and what a slider at 1 adds to it: 0 gives 60, 0.5 gives 100,
    /// 1 gives 140.
    /// </summary>
    const float SmallestRadius = 60, FurtherRadius = 80;

    public Button ExitButton { get; set; } = null!;

    public Button CancelButton { get; set; } = null!;

    /// <summary>What leaving costs.</summary>
    public Label? Warning { get; set; }

    /// <summary><see cref="Page.None"/> ends the game.</summary>
    public Page GoToPage { get; set; }

    public Page CancelPage { get; set; }

    public Slider? JoystickRadius { get; set; }

    public Label? JoystickRadiusLabel { get; set; }

    /// <summary>How firmly cars keep to their way.</summary>
    public Slider? DriftExtremum { get; set; }

    public Label? DriftExtremumLabel { get; set; }

    /// <summary>How firmly they do once they slide.</summary>
    public Slider? DriftAsymptote { get; set; }

    public Label? DriftAsymptoteLabel { get; set; }

    protected override void Init()
    {
        base.Init();
        ExitButton.Clicked.Add(OnExit);
        CancelButton.OnPress(Cancel);
        JoystickRadius?.Changed.Add(_ => SetJoystickRadius());
        DriftExtremum?.Changed.Add(_ => SetDriftExtremum());
        DriftAsymptote?.Changed.Add(_ => SetDriftAsymptote());
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        // OnExit switched it off, and the same window may be shown again.
        ExitButton.Interactable = true;
        if (!TutorialSystem.IsComplete())
            Warning?.ShowKey("exit_lesson_text");
        RestoreDebugs();
        Rest(true);
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        Rest(false);
    }

    /// <summary>The back key stays.</summary>
    public override void Close(float timeout, params object?[] parameters) => Cancel();

    // Nobody shoots at him while he reads.
    void Rest(bool isAsked)
    {
        // Only a match is stopped; over the base menu the time scale is left alone. Hiding sets it
        // to 1, whatever it was before.
        if (CancelPage == Page.Battle)
            Time.Scale = isAsked ? 0 : 1;
    }

    void OnExit()
    {
        // A second press during the tween would reset the record and start leaving again.
        ExitButton.Interactable = false;
        // Only walking out of a match resets this record, and only if there is a payer to do it
        // for.
        if (GoToPage == Page.Base && CancelPage == Page.Battle && Payer is { } payer)
            Records.BattlesContinuous.Data?.Reset(payer);
        ExitButton.Transform.TweenScale(Exit);
    }

    void Exit()
    {
        if (GoToPage == Page.None)
        {
            Game.Quit();
            return;
        }
        // The phase is reported before the page is asked for, so whoever hears the request already
        // has the result phase behind him.
        StaticType.UI.Reaction(Message.GamePhase, GamePhase.Result);
        StaticType.UI.Reaction(Message.RequestPage, GoToPage, true);
    }

    void Cancel() => StaticType.UI.Reaction(Message.RequestPage, CancelPage);

    void RestoreDebugs()
    {
        // Where nothing is saved yet, the radius slider starts at 0 and the other two at 1, which
        // shows as 60, 1.0 and 2.0. The setters are called afterwards by hand, so applying the
        // values doesn't depend on Changed being raised.
        JoystickRadius?.Value = Preferences.Get(Radius, 0f);
        DriftExtremum?.Value = Preferences.Get(Extremum, 1f);
        DriftAsymptote?.Value = Preferences.Get(Asymptote, 1f);
        SetDriftExtremum();
        SetDriftAsymptote();
        SetJoystickRadius();
    }

    void SetDriftExtremum()
    {
        // Without a slider nothing is saved or applied, so an ordinary question leaves the stored
        // values and the wheels as they are.
        if (DriftExtremum is not { } slider)
            return;
        Preferences.Set(Extremum, slider.Value);
        Scenes.All<Wheel>().ForEach(wheel => wheel.SideHold = slider.Value);
        DriftExtremumLabel?.Text = $"{slider.Value:F1}";
    }

    void SetDriftAsymptote()
    {
        if (DriftAsymptote is not { } slider)
            return;
        Preferences.Set(Asymptote, slider.Value);
        // The wheel gets twice the slider's value, and so does the label, but the saved number is
        // the slider's own, so that RestoreDebugs can put it straight back. A slider at 0.5 saves
        // 0.5 and shows 1.0.
        Scenes.All<Wheel>().ForEach(wheel => wheel.SideSlip = 2 * slider.Value);
        DriftAsymptoteLabel?.Text = $"{2 * slider.Value:F1}";
    }

    void SetJoystickRadius()
    {
        if (JoystickRadius is not { } slider)
            return;
        Preferences.Set(Radius, slider.Value);
        // The cast drops the fraction: 0.33 gives 86.4 and so 86.
        var radius = (int)(slider.Value * FurtherRadius + SmallestRadius);
        StaticType.UI.Reaction(Message.JoystickRadius, radius);
        JoystickRadiusLabel?.Text = $"{radius}";
    }
}
