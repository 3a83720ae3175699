using System.Numerics;

namespace Fairground.Grovil;

/// <summary>What the gardeners have picked while the player was away. Once in a while a film doubles it.</summary>
public sealed class WindowIdleResult : WindowGrovil
{
    const float CountingSeconds = 2.5f;

    bool canDouble;
    bool actuateVal = true;
    string resString = "";

    public Label? Val { get; set; }

    public Button? BtnAction { get; set; }

    /// <summary>On the button: says that it shows a film first.</summary>
    public SceneObject? Film { get; set; }

    public Label? ButtonText { get; set; }

    public int SoundScoreUp { get; set; } = -1;

    /// <summary>The amount that is shown. It ticks whenever its text changes.</summary>
    double Percent
    {
        get;
        set
        {
            field = value;
            var text = value.ToFormatNumberGrovil(3);
            if (text == resString)
                return;
            Val?.Text = resString = text;
            Sounds?.Play(SoundScoreUp, Vector3.Zero);
        }
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        actuateVal = true;
        UpdateUI();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (actuateVal)
            Val?.Text = Grovil.CurrentTotalReadyIncome.ToFormatNumberGrovil(3);
    }

    public void Action()
    {
        if (!canDouble)
            Close(-1);
        else if (!Grovil.Design.DailyDoublePrice.Pay(Payer!, OnAdsComplete))
            OnAdsComplete(false);
    }

    void UpdateUI()
    {
        canDouble = Grovil.Design.TimeDailyDouble.Left <= 0;
        // While the film was shown there was no other, and the button rested.
        BtnAction?.Interactable = true;
        BtnAction?.Wear(canDouble ? UiLook.Current.Main : Theme.Yes);
        Film?.Active = canDouble;
        ButtonText?.Key = canDouble ? "idleResult_double" : "idleResult_collect";
    }

    void OnAdsComplete(bool complete)
    {
        if (!complete)
        {
            StaticType.UI.Reaction(Message.RequestPage, Page.AdsError);
            return;
        }
        Grovil.AdsComplete();
        actuateVal = false;
        var ready = Grovil.CurrentTotalReadyIncome;
        Grovil.Design.TimeDailyDouble.Update(Payer!);
        Percent = ready;
        if (TweenEngine is { } engine)
        {
            var counting = engine.To(() => Percent, value => Percent = value, 2 * ready, CountingSeconds);
            engine.SetEase(counting, Ease.OutCubic);
        }
        Grovil.Slots.DailyDoubleIncome();
        UpdateUI();
    }
}
