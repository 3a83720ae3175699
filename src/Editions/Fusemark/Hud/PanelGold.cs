namespace Fairground.Fusemark;

/// <summary>The player's gold, and what the track brings in a second.</summary>
public sealed class PanelGold : UIBase, IResourceCounter
{
    /// <summary>Bonuses that change what the track brings.</summary>
    static readonly SettingName[] settingNames = [SettingName.Speed, SettingName.Earning];

    const float PulseSize = 1.14f;
    const float PulseSeconds = 0.08f;

    double lastTimeUpdateEarning;
    double withheld;
    bool earningsChanged;
    (bool, bool) boosts;

    public CountingLabel? Value { get; set; }

    public Label? Delta { get; set; }

    /// <summary>Pulses when there is more gold, or less.</summary>
    public RectTransform? ValueTransform { get; set; }

    public SceneObject? VipButton { get; set; }

    public PanelTrack? PanelTrack { get; set; }

    /// <summary>The least time between two refreshes, in seconds.</summary>
    public float Step { get; set; } = 0.1f;

    public void Withhold(double amount)
    {
        withheld += amount;
        OnGoldChanged();
    }

    /// <summary>Nobody can read a number that changes more often than each step.</summary>
    public void UpdateEarnings() => earningsChanged = true;

    protected override void OnStart()
    {
        Value?.Format = static value => value.ToFormatNumber();
        if (CommonRecords.Gold.Data is not { } gold || Records.Slots.Data is not { } slots)
            return;
        foreach (var setting in settingNames)
        {
            if (SummaryInfo?.GetSummary(setting) is not { } summary)
                continue;
            summary.OnChanged += UpdateEarnings;
            WhenDestroyed(() => summary.OnChanged -= UpdateEarnings);
        }
        Listen(slots.OnChangedCollection, UpdateEarnings);
        UpdateEarnings();
        Listen(gold.OnChangedItem, OnGoldChanged);
        Value?.Show(gold.Value);
        if (Records.Vip.Data is not { } vip)
            return;
        Listen(vip.OnChangedItem, OnUpdateVip);
        OnUpdateVip();
    }

    protected override void OnUpdate()
    {
        // They end without a word.
        var running = (Records.SpeedBoost.Data is { IsRunning: true }, Records.EarningBoost.Data is { IsRunning: true });
        if (running != boosts)
            (boosts, earningsChanged) = (running, true);
        if (!earningsChanged || Time.Now - lastTimeUpdateEarning < Step)
            return;
        (earningsChanged, lastTimeUpdateEarning) = (false, Time.Now);
        ShowEarnings(Records.Slots.Data!.EarningInSecond * (PanelTrack?.K ?? 1));
    }

    // By itself: what the text remembers would be made anew in every frame.
    void ShowEarnings(double perSecond) => Delta?.Says(() => $"+{perSecond.ToFormatNumber()}/{"label_sec".Translate()}");

    void OnGoldChanged()
    {
        // As a game ends, the player's riches can be gone before what is on its way to them.
        if (CommonRecords.Gold.Data is not { } gold)
            return;
        // Who is quick has spent some of it before he has seen it.
        Value?.Value = Math.Max(0, gold.Value - withheld);
        ValueTransform?.TweenScale(null, PulseSize, PulseSeconds, TweenMode.PingPong, 1, false);
    }

    void OnUpdateVip() => VipButton?.Active = Records.Vip.Data!.Count < 1;
}
