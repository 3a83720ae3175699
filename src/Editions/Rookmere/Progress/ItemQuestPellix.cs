/*
 * Shows a quest as a row with its text, its progress and one item for each grade, and lets the
 * player collect what he has earned. Initialize ties the row to a quest and listens for its
 * changes; each change runs UpdateInfo, which redraws the row and its grade items. Those keep the
 * quest and the grade they were first given, so they can be refreshed without parameters.
 */
namespace Fairground.Rookmere;

/// <summary>A quest with its grades. When one is reached, a press takes its reward.</summary>
public sealed class ItemQuestPellix : UIBase, IUIItem
{
    DataQuest? dataQuest;
    List<ItemQuestGradePellix?>? grades;

    public Label Text { get; set; } = null!;

    public Label Condition { get; set; } = null!;

    public Gauge ProgressSlider { get; set; } = null!;

    public SceneObject RewardsRoot { get; set; } = null!;

    public Button Collect { get; set; } = null!;

    public UIItemType ItemType => UIItemType.ItemQuest;

    protected override void OnStart() => Collect.OnPress(OnCollect);

    public void Initialize(params object?[] parameters)
    {
        // Only the first quest is taken, so the listener is added once. Later calls just redraw,
        // whatever quest they bring.
        if (dataQuest is null && parameters.Get<DataQuest>() is { } quest)
        {
            dataQuest = quest;
            Listen(quest.OnChangedItem, UpdateInfo);
        }
        UpdateInfo();
    }

    public void DestroySelf() => Object.Destroy();

    void UpdateInfo()
    {
        if (dataQuest is not { Reference: { } design })
            return;
        Text.Text = design.Name.Translate();
        // A quest without a current grade counts as over too, so the target of 0 set below is not
        // shown as an amount.
        var isOver = dataQuest.State == QuestState.Collected || dataQuest.CurrentGrade is null;
        var target = dataQuest.CurrentGrade?.Amount ?? 0;
        Condition.Text = isOver ? "label_completed".Translate() : $"{dataQuest.Amount.ToFormatNumber()}/{target.ToFormatNumber()}";
        // Over, or with a target of 0, the bar is full; this also keeps the division away from
        // zero.
        ProgressSlider.Value = isOver || target <= 0 ? 1 : (float)(dataQuest.Amount / target);
        // What is done needs no bar: its reward waits there.
        Collect.Object.Active = dataQuest.State == QuestState.Completed;
        ProgressSlider.Object.Active = !Collect.Object.Active;
        // The items are made once, with the quest passed along for them to pick out by its type.
        // Afterwards they only refresh.
        if (grades is null)
            grades = DrawItems<ItemQuestGradePellix>(RewardsRoot, design.Grades, UIItemType.ItemRewardQuest, dataQuest);
        else
            grades.ForEach(static grade => grade?.Initialize());
    }

    void OnCollect()
    {
        // The sound is heard only when there is a payer and the quest reports that it was
        // collected.
        if (Payer is { } payer && dataQuest?.Collect(payer) == true)
            Sounds?.Play(SoundId.Reward, Transform.Position);
    }
}

/// <summary>One grade of a quest, with what it brings.</summary>
public sealed class ItemQuestGradePellix : UIBase, IUIItem
{
    DataQuest? dataQuest;
    ReferenceQuestGrade? grade;
    ItemPriceView? price;

    public Image Image { get; set; } = null!;

    public SceneObject RewardPlace { get; set; } = null!;

    public Box Back { get; set; } = null!;

    public SceneObject ImageApply { get; set; } = null!;

    public CanvasGroup ImageDark { get; set; } = null!;

    /// <summary>Rewards of these tables are shown as a whole picture.</summary>
    public List<ReferenceType> FullImageType { get; } = [ReferenceType.Units, ReferenceType.Effects];

    public UIItemType ItemType => UIItemType.ItemRewardQuest;

    public void Initialize(params object?[] parameters)
    {
        dataQuest ??= parameters.Get<DataQuest>();
        grade ??= parameters.Get<ReferenceQuestGrade>();
        if (dataQuest is null || grade is null)
            return;
        ShowReward(grade.Reward);
        // With the quest at level 1, a grade of level 0 is ticked, one of level 1 is bright
        // without a tick, and one of level 2 is dimmed to 0.6. Once the quest is collected they
        // are all ticked.
        ImageApply.Active = dataQuest.State == QuestState.Collected || grade.Level < dataQuest.Level;
        ImageDark.Alpha = grade.Level > dataQuest.Level ? 0.6f : 1;
    }

    public void DestroySelf() => Object.Destroy();

    void ShowReward(ReferenceRewardUniversal reward)
    {
        var isWhole = FullImageType.Contains(reward.ResourceType);
        Back.Look = ColorSet.Of(reward).Look;
        Image.Object.Active = isWhole;
        RewardPlace.Active = !isWhole;
        // The picture is set at each call, but the price view is created only once, or each
        // refresh would add another to RewardPlace.
        if (isWhole)
            Image.Show(reward.GetSprite());
        else
            price ??= UIItemType.ItemPriceQuestView.Create<ItemPriceView>(RewardPlace, reward);
    }
}
