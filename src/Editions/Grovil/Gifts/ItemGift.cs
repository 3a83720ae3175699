namespace Fairground.Grovil;

/// <summary>A gift on one of the two ladders.</summary>
public abstract class ItemGift : UIBase, IUIItem
{
    const int Hour = 3600;

    public Image? Icon { get; set; }

    public Label? Text { get; set; }

    public Box? Frame { get; set; }

    /// <summary>The player has it already.</summary>
    public SceneObject? Owned { get; set; }

    public abstract UIItemType ItemType { get; }

    /// <summary>Takes the gift, how far the player is on the ladder, and where the gift stands there.</summary>
    public virtual void Initialize(params object?[] parameters)
    {
        if (parameters.Get<ReferenceRewardUniversal>() is not { } reward)
            return;
        var isGreat = reward.ResourceId.Contains("plant") || reward.ResourceId == Records.PermanentProfits;
        Frame?.Look = isGreat ? GiftCards.Golden : UiLook.Current.Slot.Box!;
        Icon.Show(reward.Icon);
        Text?.Text = AmountOf(reward);
        Owned?.Active = parameters.Get<int>(1) < parameters.Get<int>();
    }

    public void DestroySelf() => Object.Destroy();

    /// <summary>Whole plants and what lasts for good aren't counted.</summary>
    static string AmountOf(ReferenceRewardUniversal reward)
    {
        if (reward.ResourceId == Records.PermanentProfits)
            return $"{Records.PermanentProfits.Data!.NextTimes}X";
        if (reward.Resource.GetData<Data>() is DataTimeWarp warp)
            return $"{(int)(warp.Reference!.Reward.Seconds / Hour)}{"label_hours".Translate()}";
        return $"{reward.Amount}{(reward.RewardType == RRUType.Multiplication ? "X" : "")}";
    }
}

public sealed class ItemChain : ItemGift
{
    public override UIItemType ItemType => UIItemType.ItemChain;
}

/// <summary>A day of the calendar.</summary>
public sealed class ItemDaily : ItemGift
{
    /// <summary>It comes next, but not yet.</summary>
    public SceneObject? Tomorrow { get; set; }

    public override UIItemType ItemType => UIItemType.ItemDailyBonus;

    public override void Initialize(params object?[] parameters)
    {
        base.Initialize(parameters);
        var (isNext, isDue) = (parameters.Get<int>(1) == parameters.Get<int>(), Records.Daily.Data!.IsDue);
        Tomorrow?.Active = isNext && !isDue;
        if (isNext && isDue)
            Frame?.Look = QuestCards.Done;
    }
}
