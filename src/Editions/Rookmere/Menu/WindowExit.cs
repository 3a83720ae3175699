namespace Fairground.Rookmere;

/// <summary>Asks before a match or the game is left. Developers try here how cars slide and how far the stick reaches.</summary>
public sealed class WindowExit : Window
{
    const string Radius = "joystickRadius.value";

    const float SmallestRadius = 60, FurtherRadius = 80;

    public Button ExitButton { get; set; } = null!;

    public Button CancelButton { get; set; } = null!;

    /// <summary><see cref="Page.None"/> ends the game.</summary>
    public Page GoToPage { get; set; }

    public Page CancelPage { get; set; }

    public Slider? JoystickRadius { get; set; }

    public Label? JoystickRadiusLabel { get; set; }

    protected override void Init()
    {
        base.Init();
        ExitButton.Clicked.Add(OnExit);
        CancelButton.OnPress(Cancel);
        JoystickRadius?.Changed.Add(_ => SetJoystickRadius());
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        ExitButton.Interactable = true;
        JoystickRadius?.Value = Preferences.Get(Radius, 0f);
        SetJoystickRadius();
    }

    /// <summary>The back key stays.</summary>
    public override void Close(float timeout, params object?[] parameters) => Cancel();

    void OnExit()
    {
        ExitButton.Interactable = false;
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
        StaticType.UI.Reaction(Message.GamePhase, GamePhase.Result);
        StaticType.UI.Reaction(Message.RequestPage, GoToPage, true);
    }

    void Cancel() => StaticType.UI.Reaction(Message.RequestPage, CancelPage);

    void SetJoystickRadius()
    {
        if (JoystickRadius is not { } slider)
            return;
        Preferences.Set(Radius, slider.Value);
        var radius = (int)(slider.Value * FurtherRadius + SmallestRadius);
        StaticType.UI.Reaction(Message.JoystickRadius, radius);
        JoystickRadiusLabel?.Text = $"{radius}";
    }
}
