/*
 * Shows the next stage and its reward, and turns a press on the road into the message that starts
 * a run. Init wires the buttons, and OnStart fills the labels and then listens for changes in
 * levels and purchases. Opening and closing the window switch its input on and off. Between
 * ToBattle and ToHangar it remembers the player's money, so that a victory can show the gain as
 * flying coins.
 */
namespace Fairground.Rovanta;

/// <summary>The road that is driven next, with its number and its fare. A touch begins the run.</summary>
public sealed class WindowMainMenuRovanta : Window
{
    /// <summary>
    /// Compared with a level counted from 0, so the hint is there for levels 0 to 5, shown as
    /// stages 1 to 6.
    /// </summary>
    const long LevelsWithHint = 6;

    /// <summary>What the player had when he drove off.</summary>
    double moneyBefore;

    public List<Button> ButtonControls { get; } = [];

    public DriveArea EventTrigger { get; set; } = null!;

    public Button? ToGarageButton { get; set; }

    public Button? ToSettingsButton { get; set; }

    public Label? Reward { get; set; }

    public Label? Stage { get; set; }

    public FlyingFare? Fare { get; set; }

    /// <summary>How to brake, until the player has done it often enough.</summary>
    public SceneObject? HintForNewcomers { get; set; }

    public SceneObject? ButtonAds { get; set; }

    public ReferenceGetter PurchaseAds { get; set; } = Records.RemoveAds;

    public List<LevelDisabler> Disablers { get; } = [];

    protected override void Init()
    {
        base.Init();
        ToGarageButton?.Opens(Page.Shop);
        ToSettingsButton?.Opens(Page.Settings);
        EventTrigger.Pressed.Add(OnDown);
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (Records.Levels.Data is { } levels)
        {
            // Listening reports only later changes, so the first state is filled in by a direct
            // call.
            Listen(levels.OnChangedCollection, OnUpdateLevels);
            OnUpdateLevels();
        }
        // The store takes its time to confirm a sale.
        if (PurchaseAds.Data is { } purchase)
            Listen(purchase.OnChangedItem, CheckOnAds);
        CheckOnAds();
        UpdateButtonStates(true);
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        // The gain is the difference between two readings: 200 at the start and 350 on return let
        // 150 fly. After any result but a victory nothing flies.
        var money = CommonRecords.Money.Data?.Value ?? 0;
        if (message == Message.ToBattle)
            moneyBefore = money;
        else if (message == Message.ToHangar && parameters.Get<BattleResult>() == BattleResult.Victory)
            Fare?.Fly(money - moneyBefore);
    }

    protected override void ProcessOpen(object?[] parameters)
    {
        UpdateButtonStates(true);
        base.ProcessOpen(parameters);
    }

    protected override void ProcessClose(object?[] parameters)
    {
        UpdateButtonStates(false);
        base.ProcessClose(parameters);
    }

    void OnDown() => StaticType.UI.Reaction(Message.ToBattle);

    void OnUpdateLevels()
    {
        if (Records.Levels.Data is not { } levels)
            return;
        Stage?.Says(() => string.Format("label_stage".Translate(), levels.Current + 1));
        if (Payer is { } payer)
            Reward?.Text = $"{levels.CurrentLevel?.Reference?.Reward.GetAmount(payer)}";
        HintForNewcomers?.Active = levels.Current < LevelsWithHint;
        foreach (var disabler in Disablers)
            disabler.Disable(levels.Current);
    }

    /// <summary>
    /// Hides the offer once the purchase counts 1 or more. Without purchase data the button stays
    /// as it was.
    /// </summary>
    void CheckOnAds()
    {
        if (PurchaseAds.GetData<DataPurchase>() is { } purchase)
            ButtonAds?.Active = purchase.Count < 1;
    }

    /// <summary>
    /// The road's object is switched along with its component, so a closed menu neither catches
    /// touches nor reads the driving keys. The other buttons stay visible and are only disabled.
    /// </summary>
    void UpdateButtonStates(bool state)
    {
        EventTrigger.Enabled = EventTrigger.Object.Active = state;
        foreach (var button in ButtonControls)
            button.Enabled = state;
    }
}
