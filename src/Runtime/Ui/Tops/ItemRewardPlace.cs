namespace Fairground.Runtime;

/// <summary>What some places earn.</summary>
public sealed class ItemRewardPlace : UIBase, IUIItem
{
    ReferenceRewardPlace? referenceReward;

    public Label? Place { get; set; }

    public Label? Reward { get; set; }

    /// <summary>What the reward is.</summary>
    public Image? RewardIcon { get; set; }

    public Color DefaultColor { get; set; } = Color.White;

    public int ID { get; set; }

    public UIItemType ItemType => UIItemType.ItemRewardPlace;

    public void Initialize(params object?[] parameters)
    {
        referenceReward = parameters.Get<ReferenceRewardPlace>();
        if (referenceReward is not { } reward || Payer is not { } payer)
            return;
        Place?.Text = reward.MaxPlace == 0 || reward.MaxPlace == reward.Place ? $"{reward.Place}" : $"{reward.Place}-{reward.MaxPlace}";
        Place?.Tint = DefaultColor;
        Reward?.Text = reward.GetAmountString(payer);
        RewardIcon?.Picture = reward.GetSprite();
    }

    public void DestroySelf() => Object.Destroy();

    /// <summary>A row for each reward of a leaderboard that has a place in the list.</summary>
    /// <param name="id">Of the rewards; empty for none.</param>
    public static void Fill(Rows<ItemRewardPlace> rows, SceneObject? parent, string id)
    {
        if (id.Length == 0 || Payer is not { } payer || ReferenceType.RewardsPlace.GetRef<ReferenceRewardPlaceContainer>(id) is not { } all)
            return;
        var listed = all.Rewards.Records.Where(reward => reward.Order != -1 && reward.GetAmount(payer) != 0);
        rows.Fill(UIItemType.ItemRewardPlace, parent, listed);
    }
}
