using System.Numerics;

namespace Fairground.Fusemark;

/// <summary>The player has reached a new rank: what it brings, and how far it is to the next gems.</summary>
public sealed class WindowLevelUpFusemark : Window
{
    const string Chests = "UI/Icons/Rewards";

    /// <summary>What the rank brings comes one after the other.</summary>
    const float FirstAward = 0.6f, NextAward = 0.2f, AwardSeconds = 0.2f;

    readonly Rows<IUIItem> rewardItems = new();
    List<RewardsInterval>? rewardIntervals;
    IRank? rank;

    public Label? TxtUserLevel { get; set; }

    /// <summary>The best ship flies past.</summary>
    public Image? ShipImage { get; set; }

    /// <summary>Parent of the slots and places that the rank brings.</summary>
    public SceneObject? CntAwardItems { get; set; }

    public Image? ChestCurImage { get; set; }

    // What lies in the chest.

    public Label? Gold { get; set; }

    public Label? Gems { get; set; }

    public BarGauge? ExperienceProgress { get; set; }

    /// <summary>Says for which rank there are gems again.</summary>
    public Label? NextGems { get; set; }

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
        var rewards = rank!.Rewards.Records;
        var hasGold = Tell(Gold, CommonRecords.Gold);
        var hasGems = Tell(Gems, CommonRecords.Gems);
        rewardItems.Fill(
            UIItemType.ItemLevelUpAward, CntAwardItems,
            rewards.Where(static reward => reward.ResourceType is ReferenceType.Slots or ReferenceType.Spawns));
        foreach (var (number, award) in rewardItems.Index())
            Unveil(((Component)award).Transform, FirstAward + number * NextAward);
        ShipImage.Show(Records.Units.Data?.CurrentUnit?.Reference?.GetSprite("slot", "hr"));
        ChestCurImage.Show($"{Chests}/{(hasGold && hasGems ? "box_gg" : hasGems ? "box_gems" : "box_gold")}");

        bool Tell(Label? amount, string resource)
        {
            var sum = rewards.Where(reward => reward.ResourceId == resource).Sum(static reward => reward.Amount);
            amount?.Object.Parent?.Active = sum > 0;
            amount?.Text = $"+{sum.ToFormatNumber()}";
            return sum > 0;
        }
    }

    static void Unveil(Transform award, float delay)
    {
        award.StopAllTweens();
        award.LocalScale = Vector3.Zero;
        TweenExtensions.Tween(
            award, null, TweenParameter.Scale, Vector3.Zero, Vector3.One, AwardSeconds, delay, TweenMode.OneWay, 1, false);
    }

    void UpdateProgress()
    {
        rewardIntervals ??= RewardsInterval.Split(GetRefs<ReferenceRanks>(ReferenceType.Ranks)?.Records ?? []);
        if (RewardsInterval.Find(rewardIntervals, rank!.Level) is not { } interval)
            return;
        ExperienceProgress?.Value = interval.GetFill(rank.Level);
        var next = rewardIntervals.SelectMany(static interval => interval.Levels).FirstOrDefault(level => level > rank.Level);
        NextGems?.Object.Active = next > 0;
        NextGems?.Says(() => string.Format("fusemark_next_gems".Translate(), next));
        foreach (var (i, mark) in Marks.Index())
        {
            var level = interval.Levels.ElementAtOrDefault(i);
            mark.Object.Active = level > 0;
            mark.Text = $"{level}";
            // Below its place on the bar, and never beside it.
            var place = new Vector2(i / Math.Max(1f, interval.Levels.Count - 1), 0.5f);
            (mark.Rect.AnchorMin, mark.Rect.AnchorMax, mark.Rect.Pivot) = (place, place, place);
            mark.Tint = UiLook.Current.Ink.WithAlpha(level <= rank.Level ? 1 : 0.45f);
        }
    }
}
