namespace Fairground.Rovanta;

/// <summary>How far the player came. Who was past the middle may go on for a film, as long as a ring lasts.</summary>
public sealed class WindowFailRovanta : Window
{
    const int LeastPercent = 51;

    /// <summary>The way back is shown a moment after the way on.</summary>
    const float TapTextFrom = 0.85f;

    Routine? countdown;
    bool hasLeft;

    public Label CompletedText { get; set; } = null!;

    public Button OkButton { get; set; } = null!;

    public Button ReviveButton { get; set; } = null!;

    public Gauge ReviveProgress { get; set; } = null!;

    public SceneObject ReviveParent { get; set; } = null!;

    public SceneObject TapText { get; set; } = null!;

    /// <summary>In seconds.</summary>
    public float ReviveTime { get; set; } = 5;

    public ReferencePriceAds ReviveAds { get; set; } = new() { Id = "prices.revive", PlacementId = "revive" };

    /// <summary>Who has just seen a film needn't see the next one soon.</summary>
    public ReferenceGetter EndBattleCount { get; set; } = Records.RunsEnded;

    protected override void OnStart()
    {
        base.OnStart();
        OkButton.Clicked.Add(OnOkClick);
        ReviveButton.OnPress(OnReviveClick);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        hasLeft = false;
        var percent = (int)(parameters.Get<float>() * 100);
        countdown?.Stop();
        ReviveParent.Active = percent >= LeastPercent;
        TapText.Active = percent < LeastPercent;
        if (percent >= LeastPercent)
        {
            Animator?.Fire("ReviveButton");
            countdown = Run(OfferRevive(ReviveTime));
            this.ChooseCalmly(can => ReviveButton.Interactable = can);
        }
        CompletedText.Text = $"{percent}%";
        Analytics?.SendEvent("level_fail", new()
        {
            ["level"] = Records.Levels.Data?.CurrentLevel?.ReferenceId,
            ["percent"] = (float)percent,
        });
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (DriveArea.KeyFor(this) is var key and not Key.None)
        {
            // Or it would begin the next run as well.
            Input.Take(key);
            OnOkClick();
        }
    }

    IEnumerator<Wait> OfferRevive(float time)
    {
        for (var left = time; left > 0; left -= Time.Delta)
        {
            ReviveProgress.Value = left / time;
            TapText.Active |= left / time < TapTextFrom;
            yield return Wait.Frame;
        }
        ReviveParent.Active = false;
    }

    void OnReviveClick()
    {
        if (!hasLeft && Payer is { } payer && !ReviveAds.Pay(payer, OnPay))
            StaticType.UI.Reaction(Message.ShowWarning);
    }

    void OnPay(bool result)
    {
        if (!result)
        {
            StaticType.UI.Reaction(Message.ShowWarning);
            return;
        }
        // By now he may be on the next road.
        if (hasLeft)
            return;
        hasLeft = true;
        ReviveParent.Active = false;
        StaticType.UI.Reaction(Message.RequestPage, Page.GameMode, true);
        EndBattleCount.GetData<DataLong>()?.Set(0);
    }

    void OnOkClick()
    {
        if (hasLeft || !TapText.Active)
            return;
        hasLeft = true;
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        StaticType.UI.Reaction(Message.ToHangar, BattleResult.Defeat);
        StaticType.UI.Reaction(Message.RequestADS, BattleResult.Defeat);
    }
}

/// <summary>For games that ask on a page of their own: here the fail page does. No game uses it yet.</summary>
public sealed class WindowReviveRovanta : Window;
