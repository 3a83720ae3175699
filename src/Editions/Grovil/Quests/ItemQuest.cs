namespace Fairground.Grovil;

/// <summary>One of the places for quests: what is asked and paid there, or how long it waits for the next one.</summary>
public sealed class ItemQuest : UIBase, IUIItem
{
    int index;
    DataQuestGrovil? quest;

    public Box? Bgr { get; set; }

    public Image? Icon { get; set; }

    public Label? Text { get; set; }

    public Label? Val1 { get; set; }

    public Label? Val2 { get; set; }

    public BarGauge? Bar { get; set; }

    public Label? BarValue { get; set; }

    public Button? ButtonAction { get; set; }

    /// <summary>All that a quest under way has.</summary>
    public SceneObject? Task { get; set; }

    /// <summary>All that is there while the place waits.</summary>
    public SceneObject? NewQuest { get; set; }

    public Label? Time { get; set; }

    public Signal OnQuestCollected { get; } = new();

    public UIItemType ItemType => UIItemType.ItemQuest;

    static DataGrovil Grovil => Records.Grovil;

    /// <summary>Takes the number of its place.</summary>
    public void Initialize(params object?[] parameters)
    {
        index = parameters.Get<int>();
        UpdateUI();
    }

    public void DestroySelf() => Object.Destroy();

    public void Collect()
    {
        if (quest?.Collect(Payer!) != true)
            return;
        OnQuestCollected.Raise();
        UpdateUI();
    }

    /// <summary>The player would rather have another one. For what he has done he is paid all the same.</summary>
    public void Drop()
    {
        Collect();
        quest?.SetState(QuestState.Collected);
        UpdateUI();
    }

    protected override void OnStart() => Repeat(UpdateUI, 1);

    void UpdateUI()
    {
        quest = Grovil.Quests.At(index);
        var isWaiting = quest is null or { State: QuestState.Collected };
        Task?.Active = !isWaiting;
        NewQuest?.Active = isWaiting;
        Time?.Text = Math.Truncate(Math.Max(0, Grovil.Design.QuestTimes[index].Left)).GetTimeString(3, shortening: true);
        var isDone = quest is { State: QuestState.Completed };
        Bgr?.Look = isDone ? QuestCards.Done : UiLook.Current.Slot.Box!;
        ButtonAction?.Interactable = isDone;
        if (!isWaiting)
            ShowTask(quest!);
    }

    void ShowTask(DataQuestGrovil quest)
    {
        var design = (ReferenceQuestResourceRandomized)quest.Reference!;
        var rewards = design.Grades.Records[0].Rewards.Records;
        Val1?.Text = $"{rewards[0].Amount}";
        Val2?.Text = $"{rewards[1].Amount}";
        Icon.Show(design.Icon);
        Text?.Text = string.Format($"{design.Id}.text".Translate(), AmountOf(quest));
        var done = Math.Clamp(quest.Amount - (quest.TargetAmount - (design.Resource.GetData<DataResource>()?.Value ?? 0)), 0, quest.Amount);
        Bar?.Value = (float)(done / quest.Amount);
        BarValue?.Text = design.Id is QuestTable.Gold or QuestTable.Seeds
            ? $"{Math.Floor(done / quest.Amount * 100)}%"
            : $"{done}/{quest.Amount}";
    }

    // What is earned or spent is a number, what is done happens so many times.
    static string AmountOf(DataQuestGrovil quest) => quest.ReferenceId is QuestTable.Gold or QuestTable.Seeds or "quests.goldSpend"
        ? quest.Amount.ToFormatNumberGrovil(4)
        : ExtensionMethods.GetLocatizedInclination((int)quest.Amount, "count", withNumber: true);
}
