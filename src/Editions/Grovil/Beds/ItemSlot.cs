namespace Fairground.Grovil;

/// <summary>
/// One bed as the player sees and touches it. A touch picks what is ripe, adds plants, leads to the choice of a plant or
/// sends one to the market, as the garden's mode wants it.
/// </summary>
public sealed partial class ItemSlot : UIBase, IUIItem, ISubscriber, IItemSlot, IPointerDown, IPointerUp, IPointerEnter, IPointerExit
{
    const double ClickPause = 0.1;
    const double HarvestPause = 0.24;

    /// <summary>So often the label of the count tells what a touch would add, and it does so for the last second.</summary>
    const double CountCycle = 4, CountShown = 3;

    /// <summary>In shorter intervals a bar would only flicker.</summary>
    const double ShortestBar = 0.3;

    /// <summary>An empty bar and one that has just begun can be told apart.</summary>
    const float FirstFill = 0.1f;

    static readonly Color tooDear = new(0.6f, 0.6f, 0.6f, 1);

    readonly Clamper holdModeValue = new(0, 0.5f, 0.5f);
    DataSlotGrovil dataSlot = null!;
    GardenMode mode = GardenMode.Income;
    PlantCountMode pcmMode = PlantCountMode.PCM_1;
    long pcmValue = 1;
    double pcmMaxTime;
    double currentIntervalBetweenClicks;
    bool holdMode;
    bool harvestMode;
    bool milestoneSound;

    public Label IncomeLabel { get; set; } = null!;

    public Label CountLabel { get; set; } = null!;

    /// <summary>How many plants there are, while the bed is picked.</summary>
    public Label PlantsLabel { get; set; } = null!;

    public Label PriceLabel { get; set; } = null!;

    public Label StartPriceLabel { get; set; } = null!;

    public BarGauge IncomeProgressBar { get; set; } = null!;

    public SceneObject IncomeProgressBarBgr { get; set; } = null!;

    /// <summary>How far it is to the next count that makes the bed better.</summary>
    public BarGauge Bar { get; set; } = null!;

    public Image Ground { get; set; } = null!;

    /// <summary>The ground while more plants are added.</summary>
    public Image Bright { get; set; } = null!;

    public Image PlantIcon { get; set; } = null!;

    // What is seen of a bed that is picked, of one that gets more plants and of an empty one.

    public SceneObject NormalGO { get; set; } = null!;

    public SceneObject PlantGO { get; set; } = null!;

    public SceneObject EmptyGO { get; set; } = null!;

    // Grey while the player can't pay.

    public Element PlantGOBgr { get; set; } = null!;

    public Element PlantGOPriceBgr { get; set; } = null!;

    public Element PlantGOIcon { get; set; } = null!;

    public SlotAnimations Animations { get; set; } = null!;

    public int SoundCartHarvest { get; set; } = -1;

    public int SoundMilestone { get; set; } = -1;

    public int SoundAddPlants { get; set; } = -1;

    public int SoundFirstPlant { get; set; } = -1;

    /// <summary>Seconds until a bed that is held repeats the touch for the first time, and the shortest pause later.</summary>
    public float HoldModeMax { get; set; } = 0.5f;

    /// <inheritdoc cref="HoldModeMax"/>
    public float HoldModeMin { get; set; } = 0.1f;

    /// <summary>How much of the way to the shortest pause each repeat goes.</summary>
    public float HoldModeSpeed { get; set; } = 0.6f;

    /// <summary>Seconds between two touches that count.</summary>
    public double IntervalBetweenClicks { get; set; } = ClickPause;

    public string Description { get; set; } = "";

    public UIItemType ItemType => UIItemType.ItemSlot;

    public DataPlant? DataPlant => dataSlot.DataPlant;

    static DataGrovil Grovil => Records.Grovil;

    public void Initialize(params object?[] parameters)
    {
        this.Hear(StaticType.UI);
        dataSlot = parameters.Get<DataSlotGrovil>()!;
        Listen(dataSlot.OnStateChange, ToggleVisualState);
        Listen(dataSlot.OnPlantAdded, OnPlantAdded);
        Listen(dataSlot.OnSeedsAdded, OnSeedsAdded);
        Listen(dataSlot.OnIncomeIncreased, OnIncomeIncreased);
        Listen(dataSlot.OnLocalIntervalModChanged, Shake);
        Listen(dataSlot.OnLocalProfitsModChanged, Shake);
        Listen(dataSlot.OnClear, OnClear);
        Listen(Grovil.Gold.OnChangedItem, UpdatePCMValue);
        if (Records.Sun.Data is { } sun)
            Listen(sun.OnChangedItem, ToggleProperState);
        ToggleProperState();
        if (DataPlant is not { } plant)
            return;
        ShowProgress();
        plant.OnLevelUp.Follow(OnLevelUp);
        if (dataSlot.IncomeReady > 0)
            LaunchIconAnimation();
        OnSeedsAdded();
        PlantImages();
    }

    public void DestroySelf() => Object.Destroy();

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ToHarvest)
            SetHarvest(true);
        else if (message == Message.NextSeason)
            SetHarvest(false);
    }

    protected override void OnEnable()
    {
        if (dataSlot is not { IsFilled: true })
            return;
        dataSlot.UpdateIncome();
        UpdateUI();
    }

    protected override void OnUpdate()
    {
        currentIntervalBetweenClicks += Time.Delta;
        if (!dataSlot.IsFilled)
            return;
        if (pcmMode == PlantCountMode.PCM_Max)
            ShowAddition();
        dataSlot.UpdateIncome();
        if (dataSlot.IncomeInterval > ShortestBar)
            ShowProgress();
        else
            IncomeProgressBarBgr.Active = false;
        GrowPlants();
        if (holdMode)
            Repeat();
    }

    void ShowAddition()
    {
        var wasShown = pcmMaxTime > CountShown;
        pcmMaxTime += Time.Delta;
        if (pcmMaxTime > CountCycle)
            pcmMaxTime = 0;
        if (pcmMaxTime > CountShown != wasShown)
            UpdateUI();
    }

    void ShowProgress()
    {
        var percent = (float)dataSlot.IncomeProgressPercent;
        IncomeProgressBar.Value = percent == 0 ? 0 : FirstFill + (1 - FirstFill) * percent;
        IncomeProgressBarBgr.Active = percent != 0;
    }

    // How the bed looks.

    public void ChangeMode(GardenMode mode)
    {
        this.mode = mode;
        if (pcmMode == PlantCountMode.PCM_Max)
            UpdatePCMValue();
        dataSlot.ChangeMode(mode);
        ToggleProperState();
        if (EmptyGO.Active)
            ToggleVisualState();
    }

    public void ChangePCMMode(PlantCountMode mode)
    {
        pcmMode = mode;
        if (!dataSlot.IsFilled)
            return;
        pcmMaxTime = 0;
        UpdatePCMValue();
    }

    void ToggleProperState() => dataSlot.ToggleProperState(Payer!, pcmValue);

    void UpdatePCMValue()
    {
        pcmValue = pcmMode switch
        {
            PlantCountMode.PCM_1 => 1,
            PlantCountMode.PCM_10 => 10 - dataSlot.SeedsCount % 10,
            _ => MostPlants(),
        };
        ToggleProperState();
        UpdateUI();
    }

    // Up to the next count that makes the bed better, or as many as can be paid.
    long MostPlants()
    {
        var wanted = dataSlot.GetClosestModCount() is (_, > 0 and var next) ? next - dataSlot.SeedsCount : pcmValue;
        return Math.Max(1, dataSlot.CurrentPrice.Check(Payer!, wanted) ? wanted : dataSlot.CurrentPrice.GetMaximumCount(Payer!));
    }

    void UpdateUI()
    {
        CountLabel.Text = pcmMaxTime is > CountShown and < CountCycle ? $"+{pcmValue}" : $"{dataSlot.SeedsCount}";
        PlantsLabel.Text = $"{dataSlot.SeedsCount}";
        PriceLabel.Text = Short(dataSlot.AddSeedsPrice(Payer!, pcmValue));
        IncomeLabel.Text = dataSlot.IncomeReady == 0 ? "" : Short(dataSlot.IncomeReady);
    }

    static string Short(double number) => number.ToFormatNumberGrovil(3);

    void OnSeedsAdded()
    {
        var (previous, next) = dataSlot.GetClosestModCount();
        Bar.Value = next == 0 ? 1 : (dataSlot.SeedsCount - previous) / (float)(next - previous);
        UpdateUI();
    }

    void ToggleVisualState()
    {
        var state = dataSlot.State;
        if (state != SlotState.None)
        {
            EmptyGO.Active = state is SlotState.Disabled or SlotState.Enabled && !harvestMode;
            PlantGO.Active = state is SlotState.PlantOn or SlotState.PlantOff;
            NormalGO.Active = state is SlotState.Normal;
        }
        if (EmptyGO.Active)
            ShowStartPrice();
        else if (PlantGO.Active)
            ShowPrice(state == SlotState.PlantOn);
        ToggleGroundSprite();
    }

    void ShowPrice(bool canPay)
    {
        CountLabel.Tint = CountLabel.Tint.WithAlpha(canPay ? 1 : 0.3f);
        // It is what the player waits for.
        PriceLabel.Tint = PriceLabel.Tint.WithAlpha(canPay ? 1 : 0.85f);
        PlantGOPriceBgr.Tint = PlantGOIcon.Tint = PlantGOBgr.Tint = canPay ? Color.White : tooDear;
        PriceLabel.Text = Short(dataSlot.AddSeedsPrice(Payer!, pcmValue));
    }
}
