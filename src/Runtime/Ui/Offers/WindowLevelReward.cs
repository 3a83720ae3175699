namespace Fairground.Runtime;

/// <summary>Shows what each level of the player's account brings him.</summary>
public sealed class WindowLevelReward : Window
{
    bool isDrawn;

    /// <summary>Where the rows go.</summary>
    public SceneObject? Root { get; set; }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        if (isDrawn || GetRefs<ReferenceRanks>(ReferenceType.Ranks) is not { } ranks)
            return;
        isDrawn = true;
        DrawItems<ItemLevelReward>(Root, ranks, UIItemType.ItemLevelReward);
    }
}

/// <summary>One level: its number, and the first of its rewards.</summary>
public sealed class ItemLevelReward : UIBase, IUIItem
{
    public Label? Level { get; set; }

    public Image? Icon { get; set; }

    public Label? Amount { get; set; }

    /// <summary>The player has come that far.</summary>
    public SceneObject? Reached { get; set; }

    public UIItemType ItemType => UIItemType.ItemLevelReward;

    public void Initialize(object?[] parameters)
    {
        if (parameters.Get<IRank>() is not { } rank)
            return;
        Level?.Text = $"{rank.Level}";
        Reached?.Active = RankSystem?.Current?.Level >= rank.Level;
        var reward = rank.Rewards.Records.FirstOrDefault();
        Icon?.Picture = reward?.GetSprite();
        Amount?.Text = reward is not null && Payer is { } payer ? reward.GetAmountString(payer) : "";
    }

    public void DestroySelf() => Object.Destroy();
}
