namespace Fairground.Valdren;

/// <summary>The wheel of fortune: a light runs around heroes that the player hasn't got, and stays with one of them.</summary>
public sealed class WindowFortuneValdren : Window
{
    const float FirstSpeed = 4, LastSpeed = 0.7f, FullSeconds = 3, BlinkSeconds = 1;

    /// <summary>The player looks at what he has won before anything else happens.</summary>
    const float ButtonsAfter = 2.5f;

    int curentSector;
    Routine? roll, blink;

    /// <summary>Stays in the light until the next roll.</summary>
    DataUnitValdren? winner;

    public Button? StartFortune { get; set; }

    public Button? CloseButton { get; set; }

    /// <summary>Those that are on are lit.</summary>
    public List<Toggle> SectorToggles { get; init; } = [];

    public List<Image> SectorIcons { get; init; } = [];

    public Label? Title { get; set; }

    /// <summary>In the middle of the wheel.</summary>
    public SceneObject? PricePlace { get; set; }

    public Label? RollCostText { get; set; }

    /// <summary>Takes that place while the player looks at whom he has won.</summary>
    public QeltView? Welcome { get; set; }

    public Image? Newcomer { get; set; }

    /// <summary>Says how much gold is missing for the next roll.</summary>
    public SceneObject? RollInInfoPlace { get; set; }

    public Label? RollInAmountText { get; set; }

    public ReferenceGetter Roulette { get; init; } = Records.Roulette;

    public ReferenceGetter Gold { get; init; } = CommonRecords.Gold;

    /// <summary>In sectors a second.</summary>
    public float MaxRotationSpeed { get; set; } = 20;

    public float Acceleration { get; set; } = 1;

    ReferenceLootBox? Wheel => Roulette.GetData<DataLootBox>()?.Reference;

    IPrice[] Rewards => Wheel?.Rewards.Rewards ?? [];

    bool IsRolling => roll is { IsRunning: true };

    protected override void Init()
    {
        base.Init();
        StartFortune?.OnPress(OnStartRotation);
        CloseButton?.OnPress(() => StaticType.UI.Reaction(Message.RequestPage, PageOnClose));
    }

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var data in new[] { Roulette.Data, Gold.Data }.OfType<Data>())
            Listen(data.OnChangedItem, RefreshWhenSeen);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        LetPress(true);
        winner = null;
        Welcome?.Object.Active = false;
        FillRoulettePage(anew: true);
        UpdateInfo();
    }

    // Whoever leaves in the middle has paid nothing yet, and may begin anew.
    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        roll?.Stop();
        roll = null;
        LetPress(true);
    }

    void RefreshWhenSeen()
    {
        if (Object.IsActive)
            UpdateInfo();
    }

    /// <param name="anew">All faces change, not only those of heroes that he has got by now.</param>
    void FillRoulettePage(bool anew)
    {
        var missing = MissingHeroes;
        var places = Wheel?.Rewards.Records.ToList() ?? [];
        if (!anew)
            places.RemoveAll(reward => missing.Exists(hero => hero.ReferenceId == reward.ResourceId));
        var left = missing.FindAll(hero => anew || !Array.Exists(Rewards, reward => reward.ResourceId == hero.ReferenceId));
        foreach (var reward in places)
        {
            // When few are missing, they come more than once: nobody pays for a hero that he has.
            if ((left.GetAtRandom(remove: true) ?? missing.RandomElement()) is { } hero)
                reward.ResourceId = hero.ReferenceId;
        }
    }

    static List<DataUnitValdren> MissingHeroes =>
        Records.Heroes.Data?.Items.OfType<DataUnitValdren>().Where(hero => !hero.Bought).ToList() ?? [];

    void UpdateInfo()
    {
        foreach (var (index, reward) in Rewards.Index())
        {
            SectorIcons[index].Show(reward.Icon);
            SectorToggles[index].Interactable = false;
        }
        RestartWaiter();
        if (Wheel?.Price is not { } price || Payer is not { } payer)
            return;
        var canPay = price.Check(payer);
        RollCostText?.Text = $"{price.GetAmount(payer)}";
        var isAnybodyLeft = MissingHeroes.Count > 0;
        if (winner?.Reference is { } hero)
            Title?.Says(() => $"{hero.Name.Translate()}!");
        else
            Title?.Key = isAnybodyLeft ? "wheel_title" : "wheel_all";
        // Under the newcomer a sum that is missing would look like his price.
        var isWelcoming = Welcome is { Object.Active: true };
        PricePlace?.Active = isAnybodyLeft && !isWelcoming;
        StartFortune?.Object.Active = canPay && isAnybodyLeft;
        RollInInfoPlace?.Active = !canPay && isAnybodyLeft && !isWelcoming;
        RollInAmountText?.Text = $"{price.GetAmount(payer) - Gold.Data?.AmountValue}";
    }

    // Neighbours blink in turn.
    void RestartWaiter()
    {
        blink?.Stop();
        if (IsRolling || winner is not null || SectorToggles.Count == 0)
            return;
        var isLit = SectorToggles[0].IsOn;
        foreach (var (index, toggle) in SectorToggles.Index())
            toggle.IsOn = index % 2 == 0 ? !isLit : isLit;
        if (Object.IsActive)
            blink = Run(BlinkLater());
    }

    IEnumerator<Wait> BlinkLater()
    {
        yield return Wait.Seconds(BlinkSeconds);
        RestartWaiter();
    }

    void OnStartRotation()
    {
        if (IsRolling || MissingHeroes.Count == 0 || DoubleClick.IsSecond())
            return;
        // Who rolls again finds only heroes that he hasn't got.
        FillRoulettePage(anew: false);
        if (Wheel?.Rewards.GetOne() is not { } reward)
            return;
        winner = null;
        UpdateInfo();
        LetPress(false);
        foreach (var toggle in SectorToggles)
            toggle.IsOn = false;
        roll = Run(Roll(reward, Array.IndexOf(Rewards, reward)));
    }

    void LetPress(bool can)
    {
        StartFortune?.Interactable = can;
        CloseButton?.Interactable = can;
    }

    void NextSector()
    {
        SectorToggles[curentSector].IsOn = false;
        curentSector = (curentSector + 1) % SectorToggles.Count;
        SectorToggles[curentSector].IsOn = true;
        Sounds?.Play(SoundId.SliderTick, default);
    }

    // Faster, at full speed for a while, and slower again until it stands at what was drawn.
    IEnumerator<Wait> Roll(IPrice reward, int sector)
    {
        for (var speed = FirstSpeed; speed < MaxRotationSpeed; speed += 2 * Acceleration)
        {
            yield return Wait.Seconds(1 / speed);
            NextSector();
        }
        var before = (sector + SectorToggles.Count - 1) % SectorToggles.Count;
        var since = Time.Now;
        while (Time.Now - since < FullSeconds || curentSector != before)
        {
            yield return Wait.Seconds(1 / MaxRotationSpeed);
            NextSector();
        }
        for (var speed = MaxRotationSpeed; speed > 1 || curentSector != sector;)
        {
            yield return Wait.Seconds(1 / speed);
            NextSector();
            speed = speed > 1 ? speed - Acceleration : LastSpeed;
        }
        if (Payer is { } payer && Wheel?.Price.Pay(payer) == true)
            reward.Pay(payer);
        Sounds?.Play(SoundId.Reward, default);
        roll = null;
        winner = Records.Heroes.Data?.Items.OfType<DataUnitValdren>().FirstOrDefault(hero => hero.ReferenceId == reward.ResourceId);
        Newcomer.Show(reward.Icon);
        Welcome?.Object.Active = true;
        Welcome?.PlayAnimation(UIAnimationEvent.Open);
        UpdateInfo();
        yield return Wait.Seconds(ButtonsAfter);
        Welcome?.Object.Active = false;
        winner = MissingHeroes.Count > 0 ? winner : null;
        UpdateInfo();
        LetPress(true);
    }
}
