namespace Fairground.Runtime;

/// <summary>How a store sells a product.</summary>
public enum ProductType
{
    /// <summary>Can be bought again and again.</summary>
    Consumable = 0,

    /// <summary>Is bought once and kept.</summary>
    NonConsumable = 1,

    /// <summary>Is owned as long as it is paid for.</summary>
    Subscription = 2,
}

/// <summary>A product that is sold for real money. Its id is that of the store's product.</summary>
public sealed class ReferencePurchase : Reference
{
    /// <summary>What the shop's row says about the bonus.</summary>
    [Saved("bonus")]
    public string Bonus { get; set; } = "";

    /// <summary>What the shop's row is marked with.</summary>
    [Saved("hot")]
    public string Hot { get; set; } = "";

    /// <summary>Given with each purchase, and by a subscription again after each period.</summary>
    [Saved("rewards")]
    public ReferenceRewardsUniversal Rewards { get; } = [];

    /// <summary>In dollars, while the store has told no price.</summary>
    [Saved("baseCost")]
    public float BaseCost { get; set; } = 0.99f;

    public BonusPlace Place { get; set; }

    /// <summary>What lasts, for the shop to list.</summary>
    public ReferenceRewardsUniversal PermanentBonuses { get; } = [];

    /// <summary>Bonuses for as long as the product is owned.</summary>
    public Settings Settings { get; set; } = new();

    /// <summary>The key of the price's text, with a place for the price.</summary>
    public string CostLabel { get; set; } = "{0}";

    public RequirementTimeResource SaleRequirement { get; set; } = new();

    public ReferenceRewardSlot? RewardSlot { get; set; }

    public ReferenceRewardSpawn? RewardSpawn { get; set; }

    /// <summary>How long a subscriber waits for the next rewards.</summary>
    public RequirementTimeResource PeriodicRequirement { get; set; } = new();

    public ProductType ProductType { get; set; }

    /// <summary>Its owner sees no advertisements but those that he chooses to watch.</summary>
    public bool RemovesAds { get; set; }

    public override DataPurchase? Data => base.Data as DataPurchase;

    internal void Grant(IPayer payer)
    {
        Rewards.Pay(payer);
        RewardSlot?.Pay(payer);
        RewardSpawn?.Pay(payer);
    }

    /// <summary>Places can be taken back. Money may have been spent.</summary>
    internal void Revoke(IPayer payer)
    {
        RewardSlot?.Return(payer);
        RewardSpawn?.Return(payer);
    }
}

public sealed class ReferencePurchases() : ReferenceTable<ReferencePurchase>(ReferenceType.Purchases);
