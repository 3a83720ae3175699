namespace Fairground.Rovanta;

public sealed class WindowSettingsRovanta : Window
{
    const long LongVibration = 300;
    const long ShortVibration = 50;

    public Label? Version { get; set; }

    public SceneObject? AdsButton { get; set; }

    public SceneObject? RateUsButton { get; set; }

    public Button? RestorePurchaseButton { get; set; }

    public Button? SplashCloseButton { get; set; }

    public ReferenceGetter AdsPurchaseData { get; set; } = Records.RemoveAds;

    public ReferenceGetter RateUsBoolData { get; set; } = CommonRecords.Rated;

    public ReferenceGetter SoundBool { get; set; } = CommonRecords.Sounds;

    public ReferenceGetter HapticBool { get; set; } = Records.Vibration;

    protected override void OnStart()
    {
        base.OnStart();
        Follow(AdsPurchaseData, UpdateADSButtonState);
        Follow(RateUsBoolData, UpdateRateUsButtonState);
        Follow(SoundBool, AnimationSound);
        Follow(HapticBool, AnimationHaptic);
        RestorePurchaseButton?.OnPress(OnRestorePurchase);
        SplashCloseButton?.Clicked.Add(() => Close(0));
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        Version?.Text = $"v{DevelopmentInfo?.Version}";
        UpdateADSButtonState();
        UpdateRateUsButtonState();
    }

    void Follow(ReferenceGetter getter, Action change)
    {
        if (getter.Data is { } data)
            Listen(data.OnChangedItem, change);
    }

    void UpdateADSButtonState() => AdsButton?.Active = AdsPurchaseData.GetData<DataPurchase>()?.Count < 1;

    void UpdateRateUsButtonState() => RateUsButton?.Active = RateUsBoolData.GetData<DataBool>()?.Value == false;

    void OnRestorePurchase()
    {
        StaticType.UI.Reaction(Message.RestoreTransactions);
        Animator?.Fire("RestorePurchase");
    }

    void AnimationSound() => Show("Sound", SoundBool);

    void AnimationHaptic()
    {
        Show("Haptic", HapticBool);
        VibrationSystem?.Vibrate(HapticBool.GetData<DataBool>()?.Value == true ? LongVibration : ShortVibration);
    }

    void Show(string name, ReferenceGetter record)
    {
        Animator?.Set($"{name}State", record.GetData<DataBool>()?.Value == true);
        Animator?.Fire(name);
    }
}
