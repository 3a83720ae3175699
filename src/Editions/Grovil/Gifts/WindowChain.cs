/*
 * Runs the window of the chain, whose button either pays for the next ad or, once the wait is
 * over, collects the gifts. Counter, timer and ready flag lie in DataGrovil, and UpdateUI draws
 * the window from them, so it has to follow each change. OnUpdate has the timer checked, and
 * Message.ChainRewardReady brings the answer back. After six steps the chosen plant is copied into
 * the sixth gift before Collect hands it over.
 */
namespace Fairground.Grovil;

/// <summary>
/// Each film adds a gift and some hours to wait; then all of them come at once. Who has watched all six chooses a plant.
/// </summary>
public sealed class WindowChain : WindowGrovil
{
    /// <summary>
    /// Places 0 to 4 and the plant at GiftTable.ChainPlant, 5, so this has to stay one more than
    /// that.
    /// </summary>
    const int Steps = 6;

    /// <summary>More notes than that nobody reads.</summary>
    const int Announced = 3;

    readonly Rows<ItemChain> items = new();
    int rewardSelected = -1;
    int shownSeconds;

    public SceneObject? ItemsParent { get; set; }

    public SceneObject? ItemsParentChoose { get; set; }

    /// <summary>The plants to choose from.</summary>
    public List<ItemChain> ItemsChoose { get; } = [];

    public List<Toggle> Toggles { get; } = [];

    public ToggleGroup? ToggleGroup { get; set; }

    public Button? ButtonAction { get; set; }

    /// <summary>Where a film is to be watched first.</summary>
    public Image? ButtonIcon { get; set; }

    public Label? TextButton { get; set; }

    public Label? Title { get; set; }

    public Label? Text { get; set; }

    public SceneObject? Clock { get; set; }

    public Label? TimeValue { get; set; }

    DataRewardCounter Chain => Grovil.Chain;

    bool IsReady => Grovil.ChainAdsRewardReady;

    bool HasToChoose => IsReady && Chain.Counter == Steps;

    ReferenceRewardUniversal Gift(int place) => Chain.Reference!.Rewards.Records[place];

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var (option, toggle) in Toggles.Index())
            toggle.Changed.Add(isOn => Choosed(option, isOn));
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.ChainRewardReady && Object.IsActive)
            UpdateUI();
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        Unchoose();
        UpdateUI();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        Grovil.ChainAdsCheck();
        var left = (int)Grovil.Design.TimeChainAds.Left;
        Clock?.Active = left > 0;
        // The text is made anew only when the second has changed.
        if (left <= 0 || left == shownSeconds)
            return;
        shownSeconds = left;
        TimeValue?.Text = left.GetTimeString(3, shortening: true);
    }

    public void Act()
    {
        if (IsReady)
            Collect();
        else
            Chain.Reference!.ADSPrice.Pay(Payer!, OnAdsComplete);
    }

    void OnAdsComplete(bool complete)
    {
        if (!complete)
        {
            StaticType.UI.Reaction(Message.RequestPage, Page.AdsError);
            return;
        }
        Grovil.AdsComplete();
        Grovil.ChainStep();
        UpdateUI();
    }

    void Collect()
    {
        var steps = (int)Chain.Counter;
        for (var step = 0; step < steps; step++)
        {
            // After 6 steps places 3, 4 and 5 are announced; after 2 the bound is -1, so both are.
            if (step >= steps - Announced)
                Gift(step).Announce(Payer!);
            Gift(step).Give(Payer!);
        }
        StaticType.UI.Reaction(Message.RemakeChain);
        Unchoose();
        UpdateUI();
    }

    void Choosed(int option, bool isOn)
    {
        if (!isOn)
            return;
        rewardSelected = option;
        // From the first choice on the group no longer allows none, so rewardSelected keeps
        // matching a toggle that is on.
        ToggleGroup!.AllowsNone = false;
        // Collect gives what stands at ChainPlant, so the choice works by overwriting the id
        // there: option 1 copies place 7 to place 5.
        Gift(GiftTable.ChainPlant).ResourceId = Gift(GiftTable.ChainPlant + 1 + option).ResourceId;
        UpdateUI();
    }

    void Unchoose()
    {
        // None has to be allowed again before the toggles go off. Choosed ignores a toggle going
        // off, so rewardSelected is cleared here.
        ToggleGroup!.AllowsNone = true;
        Toggles.ForEach(static toggle => toggle.IsOn = false);
        rewardSelected = -1;
    }

    void UpdateUI()
    {
        var steps = (int)Chain.Counter;
        ButtonAction?.Object.Active = IsReady || steps < Steps;
        // Only a full chain waits for a choice; with fewer steps the plant isn't among the gifts.
        ButtonAction?.Interactable = steps < Steps || rewardSelected >= 0;
        ButtonIcon?.Object.Active = !IsReady;
        ButtonAction?.Get<EnterKey>()?.Enabled = IsReady;
        TextButton?.Key = IsReady ? "chain_button_reward" : "chain_button_next";
        Title?.Key = IsReady ? "chain_title_reward" : "chain_title";
        Text?.Key = HasToChoose ? "chain_choose" : IsReady ? "chain_ready" : steps == Steps ? "chain_wait" : "chain_text";
        ItemsParentChoose?.Active = HasToChoose;
        foreach (var (option, item) in ItemsChoose.Index())
            item.Initialize(Gift(GiftTable.ChainPlant + 1 + option), 0, 0);
        // When ready, only earned gifts are listed, and the plant is left to the row of choices: 6
        // steps show 5 gifts, 2 steps show 2. Before that all six stand here, marked as owned
        // where place < steps.
        var gifts = Chain.Reference!.Rewards.Records.Take(IsReady ? Math.Min(GiftTable.ChainPlant, steps) : Steps);
        items.Fill(UIItemType.ItemChain, ItemsParent, gifts, (gift, place) => [gift, steps, place]);
    }
}
