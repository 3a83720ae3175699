/*
 * Keeps one row of a quest list in step with its quest. Initialize takes the quest and draws it,
 * OnStart listens for its changes, and both lead to UpdateItem, which redraws the row from the
 * current grade. OnClaimClick collects the reward and opens the congratulation, but draws nothing
 * in the row itself.
 */
namespace Fairground.Fusemark;

/// <summary>A quest: how far the player has come, and what waits for him.</summary>
public sealed class ItemQuestFusemark : UIBase, IUIItem
{
    DataQuest? quest;
    ItemPriceView? reward;

    public Label? TxtDescription { get; set; }

    public Label? TxtProgress { get; set; }

    public BarGauge? SliderProgress { get; set; }

    public SceneObject? RewardPricePlacer { get; set; }

    public SceneObject? BtnClaim { get; set; }

    public int SoundClaim { get; set; } = SoundId.Reward;

    public UIItemType ItemType => UIItemType.ItemQuestView;

    public void Initialize(params object?[] parameters)
    {
        quest = parameters.Get<DataQuest>() ?? quest;
        UpdateItem();
    }

    public void OnClaimClick()
    {
        // The reward is read before Collect, because afterwards CurrentGrade need no longer be the
        // grade that was paid.
        if (Payer is not { } payer || quest?.CurrentGrade?.Reward is not { } price || !quest.Collect(payer))
            return;
        Sounds?.Play(SoundClaim);
        StaticType.UI.Reaction(Message.SetPage, Page.CongratulatePrice, Page.Quests, price);
    }

    public void DestroySelf() => Object.Destroy();

    protected override void OnStart()
    {
        // The quest must have come through Initialize by now, or the row listens to nothing.
        if (quest is not null)
            Listen(quest.OnChangedItem, UpdateItem);
    }

    void UpdateItem()
    {
        // One whose last grade an update has taken away has nothing to show.
        var grade = quest?.CurrentGrade;
        Object.Active = grade is not null && quest!.State != QuestState.Collected;
        if (grade is null || quest is not { Reference: { } design })
            return;
        var isComplete = quest.State == QuestState.Completed;
        TxtDescription?.Says(() => design.Name.Translate());
        // Of places the lower one is the better.
        var (done, whole) = design.LowerBetter ? (grade.Amount, quest.Amount) : (quest.Amount, grade.Amount);
        // An ordinary count stops at its target: 130 merges of 120 read 120/120. A place shows
        // where the player is and where he must get to, such as 300 → 250.
        TxtProgress?.Text = design.LowerBetter ? $"{quest.Amount} → {grade.Amount}" : $"{Math.Min(done, whole)}/{whole}";
        // For that place the bar is 250/300, about 0.83 full, and it fills as the place falls
        // towards 250. A whole of zero leaves it empty instead of dividing by zero.
        SliderProgress?.Value = whole > 0 ? (float)Math.Clamp(done / whole, 0, 1) : 0;
        SliderProgress?.Object.Active = !isComplete;
        BtnClaim?.Active = isComplete;
        UIItemType.ItemPriceQuestView.Show(ref reward, RewardPricePlacer, grade.Reward, OptionsFor(design));
    }

    static List<PriceViewOption> OptionsFor(ReferenceQuest design) => design is ReferenceQuestRating ? [PriceViewOption.HideRight] : [];
}
