namespace Fairground.Fusemark;

/// <summary>The player has reached a new rank: what it brings, and how far it is to the next gems.</summary>
public sealed class WindowLevelUpFusemark : Window
{
    const string Chests = "UI/Icons/Rewards";

    readonly List<IUIItem> rewardItems = [];
    List<RewardsInterval>? rewardIntervals;
    IRank? rank;

    public Label? TxtUserLevel { get; set; }

    /// <summary>Parent of the slots and places that the rank brings.</summary>
    public SceneObject? CntAwardItems { get; set; }

    public Image? ChestCurImage { get; set; }

    public BarGauge? ExperienceProgress { get; set; }

    /// <summary>The four marks of the bar, from its start on.</summary>
    public List<Label> Marks { get; } = [];

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        Leave();
        rank = parameters.Get<IRank>() ?? rank;
        if (rank is null)
            return;
        rank.OnUpdate += UpdateProgress;
        TxtUserLevel?.Text = $"{rank.Level}";
        UpdateProgress();
        UpdateRewards();
    }

    /// <summary>Now the rewards fly to their counters.</summary>
    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        Leave();
        StaticType.UI.Reaction(Message.LevelUpReward);
    }

    protected override void OnDestroy() => Leave();

    void Leave()
    {
        if (rank is not null)
            rank.OnUpdate -= UpdateProgress;
    }

    void UpdateRewards()
    {
        foreach (var item in rewardItems)
            item.DestroySelf();
        rewardItems.Clear();
        var (hasGold, hasGems) = (false, false);
        foreach (var reward in rank!.Rewards.Records)
        {
            hasGold |= reward.ResourceId.Contains("gold");
            hasGems |= reward.ResourceId.Contains("gems");
            if (reward.ResourceType is ReferenceType.Slots or ReferenceType.Spawns)
                rewardItems.Add(UIItemType.ItemLevelUpAward.Create(CntAwardItems, reward)!);
        }
        ChestCurImage.Show($"{Chests}/{(hasGold && hasGems ? "box_gg" : hasGems ? "box_gems" : "box_gold")}");
    }

    void UpdateProgress()
    {
        rewardIntervals ??= RewardsInterval.Split(GetRefs<ReferenceRanks>(ReferenceType.Ranks)?.Records ?? []);
        if (RewardsInterval.Find(rewardIntervals, rank!.Level) is not { } interval)
            return;
        ExperienceProgress?.Value = interval.GetFill(rank.Level);
        foreach (var (i, mark) in Marks.Index())
        {
            var level = interval.Levels.ElementAtOrDefault(i);
            mark.Object.Active = level > 0;
            mark.Text = $"{level}";
        }
    }
}
