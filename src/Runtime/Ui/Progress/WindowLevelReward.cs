namespace Fairground.Runtime;

/// <summary>Shows what each level of the player's account brings him.</summary>
public sealed class WindowLevelReward : Window;

/// <summary>One level: its number, and the first of its rewards.</summary>
public sealed class ItemLevelReward : UIBase, IUIItem
{
    IRank? rank;

    public Label? Level { get; set; }

    public Image? Icon { get; set; }

    public Label? Amount { get; set; }

    /// <summary>The player has come that far.</summary>
    public SceneObject? Reached { get; set; }

    public UIItemType ItemType => UIItemType.ItemLevelReward;

    public void Initialize(object?[] parameters)
    {
        rank = parameters.Get<IRank>() ?? rank;
        UpdateInfo();
    }

    public void UpdateInfo()
    {
        if (rank is null)
            return;
        Level?.Text = $"{rank.Level}";
        Reached?.Active = RankSystem?.Current?.Level >= rank.Level;
        var reward = rank.Rewards.Records.FirstOrDefault();
        Icon?.Picture = reward?.GetSprite();
        Amount?.Text = reward is not null && Payer is { } payer ? reward.GetAmountString(payer) : "";
    }

    public void DestroySelf() => Object.Destroy();
}
