/*
 * Adds to the base settings window the animations of the sound and vibration switches and a
 * vibration that answers the second. On start it listens to both records, and each change sets a
 * state on the animator and fires a trigger. Most properties only pass on to the base under
 * another name.
 */
namespace Fairground.Rovanta;

/// <summary>The player's hand feels whether he has switched vibration on or off.</summary>
public sealed class WindowSettingsRovanta : WindowSettingsBase
{
    const long LongVibration = 300;
    const long ShortVibration = 50;

    public Label? Version { get => VersionText; set => VersionText = value; }

    public Button? AdsButton { get => RemoveADSButton; set => RemoveADSButton = value; }

    public Button? SplashCloseButton { get; set; }

    public ReferenceGetter AdsPurchaseData { get; set; } = Records.RemoveAds;

    public ReferenceGetter RateUsBoolData { get => RateUsData; set => RateUsData = value; }

    public ReferenceGetter SoundBool { get; set; } = CommonRecords.Sounds;

    public ReferenceGetter HapticBool { get; set; } = Records.Vibration;

    /// <summary>
    /// True at a count of 0, false from 1 on, and false too when there is no purchase data, since
    /// null &lt; 1 is false.
    /// </summary>
    protected override bool SeesAds => AdsPurchaseData.GetData<DataPurchase>()?.Count < 1;

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.RestoreTransactions)
            Animator?.Fire("RestorePurchase");
    }

    protected override void OnStart()
    {
        base.OnStart();
        Follow(SoundBool, () => Show("Sound", SoundBool));
        Follow(HapticBool, AnimationHaptic);
        SplashCloseButton?.Clicked.Add(() => Close(0));
    }

    /// <summary>
    /// Without data there is nothing to listen to, and the switch is not animated.
    /// </summary>
    void Follow(ReferenceGetter getter, Action change)
    {
        if (getter.Data is { } data)
            Listen(data.OnChangedItem, change);
    }

    /// <summary>
    /// Runs after the change, so it reads the new value: on gives the long vibration, off or
    /// missing the short one.
    /// </summary>
    void AnimationHaptic()
    {
        Show("Haptic", HapticBool);
        VibrationSystem?.Vibrate(HapticBool.GetData<DataBool>()?.Value == true ? LongVibration : ShortVibration);
    }

    void Show(string name, ReferenceGetter record)
    {
        // The state is set before the trigger fires, so that the animation starts with the new
        // value. "Sound" uses the parameters SoundState and Sound.
        Animator?.Set($"{name}State", record.GetData<DataBool>()?.Value == true);
        Animator?.Fire(name);
    }

    [Template("UI/Parts/Base/Settings")]
    static SceneObject Card() => SettingsCards.Of(
        new WindowSettingsRovanta(),
        SoundSwitch(), MusicSwitch(), VibrationSwitch(Records.Vibration),
        LanguageButton(), NoAdsButton(), RestoreButton(), RateButton(), VersionLine());
}
