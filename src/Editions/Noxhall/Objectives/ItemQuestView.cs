/*
 * Binds one row of the interface to an objective and redraws it whenever the objective changes or
 * completes. UpdateItem swaps the objective and its subscriptions, UpdateFields redraws counters,
 * bulbs and the ready state, and ShowReady adds the extra-time bar. Colours depend on the side the
 * player is on. Release drops the subscriptions and runs on each way out, so a row that is leaving
 * no longer reacts.
 */
using System.Globalization;

namespace Fairground.Noxhall;

/// <summary>Shows one objective: what is to be done, how much of it is left, and when it is done.</summary>
public sealed class ItemQuestView : UIBase, IUIItem
{
    const float LeaveTime = 0.5f;

    static readonly Color unlit = Color.Hex(0x46548A);

    IQuest? quest;
    Routine? extraTime;

    /// <summary>In the colour of the player's side.</summary>
    public List<Image> SideImages { get; } = [];

    public Image? ReadyColorIndicator { get; set; }

    public Image? QuestIcon { get; set; }

    public Label? Title { get; set; }

    /// <summary>How much is left.</summary>
    public Label? Value { get; set; }

    /// <summary>Where things are counted: one for each, lit when it is done. Those that are too many are hidden.</summary>
    public List<Image> Bulbs { get; } = [];

    public Image ReadyIcon { get; set; } = null!;

    public Button? Button { get; set; }

    /// <summary>Hidden when it is done.</summary>
    public List<SceneObject> ReadyDisablers { get; } = [];

    public Image? Fill { get; set; }

    public Image? FillBgr { get; set; }

    public QeltView? ViewMain { get; set; }

    public QeltView? ViewPanel { get; set; }

    public int ID { get => 0; set { } }

    public UIItemType ItemType => UIItemType.ItemQuestView;

    /// <summary>The objective shown.</summary>
    public IQuest? Quest => quest;

    // A match without participants of its own still has the player's unit.
    static bool IsSurvivor => (GameManager?.Me?.Team ?? GameManager?.Current?.Team ?? 0) == 0;

    public void Initialize(object?[] parameters)
    {
        UpdateItem(parameters.Get<IQuest>(), parameters.Int());
        ViewPanel?.PlayAnimation(UIAnimationEvent.Open);
    }

    public void UpdateItem(IQuest? newQuest, int index)
    {
        // A negative index leaves the views' places as they are.
        if (index >= 0 && ViewMain is not null)
            ViewMain.Index = (ViewPanel ?? ViewMain).Index = index;
        // Must come before the field is changed, since it unsubscribes from the objective still
        // held there. Showing the same objective again therefore doesn't subscribe twice.
        Release();
        quest = newQuest;
        if (quest is null)
            return;
        QuestIcon.Show(quest.Icon);
        // An objective with a single step shows its icon; with more steps the bulbs stand for it.
        QuestIcon?.Object.Active = quest.AmountToComplete <= 1;
        Title?.ShowKey($"{quest.ID}.title");
        UpdateFields();
        quest.OnChange += OnChange;
        quest.OnComplete += OnChange;
        var side = Scheme(IsSurvivor ? "Survivor" : "Maniak", Theme.Amber);
        SideImages.ForEach(image => image.Tint = side);
    }

    public void UpdateFields()
    {
        if (quest is null)
            return;
        // Who let somebody get away sees what he has achieved all the same.
        var isReady = quest is { LeftToComplete: < 1, MissedCount: 0 };
        ReadyDisablers.ForEach(thing => thing.Active = !isReady);
        ReadyIcon.Object.Active = isReady;
        Value?.Text = quest.LeftToComplete.ToString(CultureInfo.InvariantCulture);
        LightBulbs(quest);
        if (isReady)
            ShowReady(quest);
        else
            SetReadyColorIndicator(Scheme("Neutral", ReadyColorIndicator?.Tint ?? Color.White));
    }

    public void SetReadyColorIndicator(Color color) => ReadyColorIndicator?.Tint = color;

    public void OnClickButton() { }

    public void DestroySelf()
    {
        // Released at once, so that changes during the wait before destruction don't redraw the
        // row.
        Release();
        if (Object.IsActive)
            Run(Leave());
        else
            Object.Destroy();
    }

    protected override void OnStart()
    {
        if (Button is not null)
            Listen(Button.Clicked, OnClickButton);
    }

    /// <summary>A list that was hidden begins anew.</summary>
    protected override void OnDisable()
    {
        // This may follow DestroySelf, which has already released; removing a handler that is no
        // longer there does nothing.
        Release();
        Object.Destroy();
    }

    void ShowReady(IQuest done)
    {
        ReadyIcon.Show(done.IconReady);
        if (done.ExtraTime > 0)
        {
            // Each change of a finished objective comes through here again. The old routine is
            // stopped so that two don't write to the same bar, and the bar starts over.
            extraTime?.Stop();
            extraTime = Run(ExtraTimeRoutine(done.ExtraTime));
        }
        // What the survivors finish is good news for them and bad news for the other side, hence
        // the two colours.
        SetReadyColorIndicator(IsSurvivor ? Scheme("Positive", Theme.Red) : Scheme("Negative", Theme.Red));
    }

    void LightBulbs(IQuest counted)
    {
        for (var i = 0; i < Bulbs.Count; i++)
        {
            // Missed steps take bulbs away from the end. With 5 to complete, 2 left and 1 missed,
            // four bulbs show: the first two are lit, as 5 - 2 - 1 = 2, and the other two are
            // dark.
            Bulbs[i].Object.Active = counted.AmountToComplete > 1 && i < counted.AmountToComplete - counted.MissedCount;
            Bulbs[i].Show(counted.Icon);
            Bulbs[i].Tint = i < counted.AmountToComplete - counted.LeftToComplete - counted.MissedCount ? Color.White : unlit;
        }
    }

    void OnChange(IQuest changed)
    {
        // Compared by ID, so an event for another objective leaves the row alone.
        if (changed.ID != quest?.ID)
            return;
        UpdateFields();
        ViewPanel?.PlayAnimation(UIAnimationEvent.Click);
    }

    IEnumerator<Wait> ExtraTimeRoutine(float time)
    {
        FillBgr?.FillAmount = 1;
        for (var left = time; left > 0;)
        {
            // Lowered before the bar is set, so the last step reaches the full bar. Of 4 seconds
            // with 1 left, the bar stands at 0.75.
            left -= Time.Delta;
            Fill?.FillAmount = 1 - left / time;
            yield return Wait.Frame;
        }
    }

    IEnumerator<Wait> Leave()
    {
        yield return Wait.Seconds(LeaveTime);
        Object.Destroy();
    }

    /// <summary>
    /// Keeps the objective itself, so Quest still answers afterwards and calling this again is
    /// harmless.
    /// </summary>
    void Release()
    {
        quest?.OnChange -= OnChange;
        quest?.OnComplete -= OnChange;
    }

    /// <summary>
    /// Gives the usual colour when there is no interface to ask.
    /// </summary>
    static Color Scheme(string id, Color usual) => UI?.GetSchemeColor(id, usual) ?? usual;
}
