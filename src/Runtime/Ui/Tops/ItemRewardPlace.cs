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
}
