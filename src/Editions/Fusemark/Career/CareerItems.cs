/*
 * Draws two kinds of small tiles: a bonus with its grade, and a leaderboard place with its cup.
 * Initialize picks the records out of loose parameters by type and draws at once, while OnStart
 * listens to the record, so that later changes run UpdateItem again. Without its data a tile
 * leaves its texts as they are.
 */
namespace Fairground.Fusemark;

/// <summary>A bonus that the player has. It leads to where there is more of it.</summary>
public sealed class ItemEquipmentFusemark : UIBase, IUIItem
{
    /// <summary>Before that he has never been in the shop.</summary>
    const long StepBeforeShop = 32;

    const int OthersTab = 1;

    DataPermanentBonus? bonusData;

    public Image? Icon { get; set; }

    public Button? Button { get; set; }

    public Label? CaptionText { get; set; }

    public Label? DescriptionText { get; set; }

    public UIItemType ItemType => UIItemType.ItemEquipmentIcon;

    public void Initialize(params object?[] parameters)
    {
        // A call without a record keeps the former one and only draws again.
        bonusData = parameters.Get<DataPermanentBonus>() ?? bonusData;
        UpdateItem();
    }

    public static void OnButtonClick() => StaticType.UI.Reaction(Message.SetPage, Page.Shop, OthersTab);

    public void DestroySelf() => Object.Destroy();

    protected override void OnStart()
    {
        if (bonusData is not null)
            Listen(bonusData.OnChangedItem, UpdateItem);
    }

    protected override void OnEnable() => UpdateItem();

    void UpdateItem()
    {
        // Set before the check for a grade, so it is right even without one. The button stays off
        // through step 32, and also without a tutorial record, since a comparison with null is
        // false.
        Button?.Interactable = DataTutorial?.Step > StepBeforeShop;
        if (bonusData?.CurrentGrade is not { } grade)
            return;
        Icon.Show(bonusData.Reference!.Icon);
        // Level 0 shows the bare name and a hint instead of the description; level 3 adds its
        // number to the name.
        CaptionText?.Text = grade.Level == 0 ? grade.Name : $"{grade.Name} {grade.Level}";
        DescriptionText?.Text = grade.Level == 0 ? "career_in_shop".Translate() : grade.Description;
    }
}

/// <summary>A place on the leaderboard that the player has reached once, or will.</summary>
public sealed class ItemAwardFusemark : UIBase, IUIItem
{
    DataQuest? dataQuest;
    ReferenceQuestGrade? grade;

    public Label? Place { get; set; }

    public CanvasGroup? Cup { get; set; }

    public UIItemType ItemType => UIItemType.ItemAwardIcon;

    public void Initialize(params object?[] parameters)
    {
        dataQuest = parameters.Get<DataQuest>() ?? dataQuest;
        grade = parameters.Get<ReferenceQuestGrade>() ?? grade;
        UpdateItem();
    }

    public void DestroySelf() => Object.Destroy();

    protected override void OnStart()
    {
        if (dataQuest is not null)
            Listen(dataQuest.OnChangedItem, UpdateItem);
    }

    void UpdateItem()
    {
        if (dataQuest is null || grade is null)
            return;
        Place?.Text = $"{grade.Amount}";
        // With the quest started at level 2, the cups of grades 0 and 1 are bright, those from 2
        // on faint. In any other state all are bright.
        Cup?.Alpha = dataQuest.Level > grade.Level || dataQuest.State != QuestState.Started ? 1 : 0.3f;
    }
}
