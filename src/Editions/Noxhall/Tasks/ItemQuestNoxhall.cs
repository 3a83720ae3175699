/*
 * Shows one task as a row and passes on the clicks on its two buttons. Initialize takes the slot
 * index and the task, then UpdateUI reads everything afresh from the task, its design and the
 * resource it counts. Taking the reward happens here, through Collect, and redraws the row at
 * once. Skipping only sends a message, which TaskDispatcher answers with a film and perhaps
 * another task. An index of Display hides both buttons.
 */
namespace Fairground.Noxhall;

/// <summary>A task of the day: what it asks for, how far it is, and what it brings.</summary>
public sealed class ItemQuestNoxhall : ItemNoxhall
{
    /// <summary>Only shows a task: nothing can be taken here.</summary>
    public const int Display = -1;

    static readonly string[] numerals = ["I", "II", "III"];

    DataQuestWithDifficulties? quest;
    /// <summary>
    /// The state at the last drawing. It is null before the first one, so a task already collected
    /// when the row appears plays no animation.
    /// </summary>
    QuestState? prevState;
    int index;

    public Image Icon { get; set; } = null!;

    public BarGauge Bar { get; set; } = null!;

    public SceneObject IconComplete { get; set; } = null!;

    public SceneObject RewardBgr { get; set; } = null!;

    public Image RewardIcon { get; set; } = null!;

    public Label RewardAmount { get; set; } = null!;

    public Label Value { get; set; } = null!;

    public Label Difficulty { get; set; } = null!;

    public Label Text { get; set; } = null!;

    public Button ButtonReward { get; set; } = null!;

    public Button ButtonSkip { get; set; } = null!;

    public override UIItemType ItemType => UIItemType.ItemQuest;

    public override void Initialize(params object?[] parameters)
    {
        (index, quest) = (parameters.Get<int>(), parameters.Get<DataQuestWithDifficulties>());
        // Display is -1, which would be no index for the view, so it counts as 0 there.
        View?.Index = Math.Max(0, index);
        UpdateUI();
    }

    public void UpdateUI()
    {
        if (quest is not { Reference: { } design } || Payer is not { } payer)
            return;
        Icon.Picture = design.GetSprite();
        Text.Text = TextOf(quest);
        Difficulty.Text = numerals[Math.Clamp((int)quest.Difficulty, 0, 2)];
        // What is still missing from the counter. With an amount of 5 and 2 missing the bar stands
        // at (5 - 2) / 5 = 0.6. An amount of zero leaves it empty instead of dividing by zero.
        var left = quest.TargetAmount - (design.Resource.GetData<DataResource>()?.Value ?? 0);
        Bar.Value = quest.Amount > 0 ? (float)((quest.Amount - left) / quest.Amount) : 0;
        Value.Text = $"{Math.Max(0, quest.CurrentProgress):0}/{quest.TargetDelta:0}";
        ButtonReward.Object.Active = quest.State == QuestState.Completed && index != Display;
        ButtonSkip.Object.Active = quest is { State: QuestState.Started, ReplaceAvailable: true } && index != Display;
        IconComplete.Active = quest.State == QuestState.Collected;
        RewardBgr.Active = quest.State != QuestState.Collected;
        if (design.TryGetDifficulty(quest.Difficulty, out var band))
            (RewardIcon.Picture, RewardAmount.Text) = (band.Reward.GetSprite(), band.Reward.GetAmountString(payer));
        // Only the step from completed to collected, seen by this very row, is celebrated. The old
        // state must therefore be compared before it is overwritten below.
        if (prevState == QuestState.Completed && quest.State == QuestState.Collected)
            View?.PlayAnimation(UIAnimationEvent.Select);
        prevState = quest.State;
    }

    public override void DestroySelf() => Object.Destroy();

    protected override void OnStart()
    {
        ButtonReward.Clicked.Add(OnGetRewardClick);
        ButtonSkip.Clicked.Add(OnSkipClick);
    }

    /// <summary>It may name how many, and after that "times" as it reads behind the number.</summary>
    static string TextOf(DataQuestWithDifficulties quest) => string.Format(
        quest.ReferenceId.Translate(),
        quest.Amount.ToFormatNumberGrovil(4),
        ExtensionMethods.GetLocatizedInclination((int)quest.Amount, "count"));

    void OnGetRewardClick()
    {
        // The grade is fetched before Collect runs, so the reward reported further down is the one
        // that stood there when the button was pressed. If Collect answers false, there is neither
        // sound nor report.
        if (index == Display || quest?.CurrentGrade is not { } grade || Payer is not { } payer || !quest.Collect(payer))
            return;
        Sounds?.Play(SoundId.Reward);
        var reward = grade.Reward;
        // Rewards for which no currency is found are still paid, but not reported.
        if (ItemSocialNetwork.CurrencyOf(reward) is { } currency)
        {
            Analytics?.SendEvent(currency, new()
            {
                ["category"] = "quest_reward",
                ["item_id"] = grade.Id.Length > 0 ? grade.Id : "defaultGrade",
                ["value"] = (int)reward.GetAmount(payer),
                ["account_level"] = RankSystem?.Current?.Level ?? -1,
            });
        }
        UpdateUI();
    }

    void OnSkipClick()
    {
        // Its place among today's is that of its slot.
        StaticType.UI.Reaction(Message.QuestSkip, quest, (int)(quest?.Slot ?? index));
        View?.PlayAnimation(UIAnimationEvent.Custom1);
    }
}
