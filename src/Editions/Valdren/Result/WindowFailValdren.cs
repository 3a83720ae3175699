namespace Fairground.Valdren;

/// <summary>The attempt is over: home, or at once into the next one.</summary>
public sealed class WindowFailValdren : Window
{
    const int VibrationMilliseconds = 100;

    public Button? ToMainMenu { get; set; }

    public Button? ToBattle { get; set; }

    public Slider? ProgressSlider { get; set; }

    public Image? SliderHandle { get; set; }

    protected override void Init()
    {
        base.Init();
        ToMainMenu?.OnPress(GoOn);
        ToBattle?.OnPress(() =>
        {
            GoOn();
            StaticType.UI.Reaction(Message.ToBattle);
        });
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        this.ChooseCalmly(LetChoose);
        // Before the first win there is no tower yet to go to.
        ToMainMenu?.Object.Active = Records.Stages.Data?.CurrentStage > 0;
        ProgressSlider?.Value = GameController?.StageProgress ?? 0;
        SliderHandle.Show(PlayerData?.ValdrenDeathSprite);
    }

    void LetChoose(bool can)
    {
        ToMainMenu?.Interactable = can;
        ToBattle?.Interactable = can;
    }

    void GoOn()
    {
        LetChoose(false);
        VibrationSystem?.Vibrate(VibrationMilliseconds);
        // Of the attempt that is over: the next one begins with the reload.
        LevelFinish.SendLoss();
        StaticType.UI.Reaction(Message.Reload);
        Time.Scale = 1;
        if (GameController is { } controller)
            controller.DeathCounter++;
        GameControllerValdren.Pause();
    }
}
