namespace Fairground.Grovil;

/// <summary>Three quests, and the rainbow that nine of them bring.</summary>
public sealed class WindowQuestsGrovil : WindowGrovil
{
    const int Places = 3;
    const int QuestsForRainbow = 9;

    readonly Rows<ItemQuest> items = new();

    public SceneObject? ItemsParent { get; set; }

    /// <summary>One for each collected quest.</summary>
    public List<Image> Checkers { get; } = [];

    public Label? RainbowTitle { get; set; }

    public Label? RainbowText { get; set; }

    public Button? RainbowButton { get; set; }

    static DataLong Count => Records.RainbowQuests.Data!;

    static DataTimeBonus Rainbow => Records.Rainbow.Data!;

    protected override void OnStart()
    {
        base.OnStart();
        Repeat(Update1s, 1);
        Listen(Count.OnChangedItem, UpdateRainbowItems);
        Listen(Rainbow.OnChangedItem, UpdateTimer);
        UpdateRainbowItems();
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        var isFirstTime = items.Count == 0;
        items.Fill(UIItemType.ItemQuest, ItemsParent, Enumerable.Range(0, Places));
        if (isFirstTime)
            items.ForEach(static item => item.OnQuestCollected.Add(OnQuestCollected));
        UpdateTimer();
    }

    /// <summary>The quests are used up only when the rainbow comes.</summary>
    public void ClaimRainbow()
    {
        if (Count.Value >= QuestsForRainbow && Rainbow.Buy(Payer!, ads: false, null))
            Count.Set(0L);
    }

    static void OnQuestCollected()
    {
        if (Count.Value < QuestsForRainbow)
            Count.Set(Count.Value + 1);
    }

    void UpdateRainbowItems()
    {
        foreach (var (place, checker) in Checkers.Index())
            checker.Tint = Color.White.WithAlpha(place < Count.Value ? 1 : 0.15f);
        RainbowButton?.Interactable = Count.Value >= QuestsForRainbow;
    }

    void UpdateTimer()
    {
        var left = Math.Truncate(Rainbow.Left.Current);
        RainbowText?.Key = left > 0 ? "quests_rainbow_active" : "quests_rainbow_text";
        RainbowTitle?.Text = left > 0 ? left.GetTimeString(4, shortening: true) : "quests_rainbow_title".Translate();
    }

    void Update1s()
    {
        Grovil.QuestsCheck(Payer!);
        UpdateTimer();
    }
}
