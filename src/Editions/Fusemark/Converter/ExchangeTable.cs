namespace Fairground.Fusemark;

static class ExchangeTable
{
    /// <summary>Always the same, while ships earn more and more: so the first stardust is dear, and later it's the upgrades.</summary>
    public static ReferenceActions Table => new()
    {
        [Records.Exchange] = new()
        {
            Price = new ReferencePriceResource(CommonRecords.Gold, BonusTable.GoldForOne) { Category = "exchange" },
            Reward = new(CommonRecords.Premium, 1),
        },
    };
}
