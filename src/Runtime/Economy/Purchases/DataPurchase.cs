namespace Fairground.Runtime;

/// <summary>What the player has bought of a product, and what the store says about it.</summary>
public sealed class DataPurchase : Data
{
    /// <summary>A sale comes back after that many of its own durations.</summary>
    const int PeriodsBetweenSales = 7;

    /// <summary>How often it was bought; 0 again after a refund.</summary>
    [Saved("count", Least = 0)]
    public long Count { get; private set; }

    /// <summary>The code of the currency.</summary>
    [Saved("iso")]
    public string ISO { get; private set; } = "";

    /// <summary>The price as the player reads it. It is kept, for the store takes its time to answer.</summary>
    [Saved("fullPrice")]
    public string FullPrice
    {
        get => Price.Length == 0 ? field
            : Reference is { CostLabel.Length: > 0 } design ? string.Format(design.CostLabel.Translate(), Price)
            : Price;
        private set;
    } = "";

    public string Price { get; private set; } = "";

    public decimal LocalizedPrice { get; private set; }

    /// <summary>The store's own numbers of the sales.</summary>
    public List<string>? Transactions { get; private set; }

    public override ReferencePurchase? Reference => base.Reference as ReferencePurchase;

    /// <summary>Asks the store. The product is given when the sale is confirmed.</summary>
    public void Buy()
    {
        Log.Told($"Buy Purchase: {ReferenceId}");
        if (StaticType.InAppListener.Instance<IInAppListener>() is { } store)
            store.BuyPurchase(ReferenceId);
        else
            Log.Error($"Nobody sells '{ReferenceId}': this game has no store.");
    }

    /// <summary>
    /// The sale is confirmed. Stores repeat themselves until they are sure to be heard, and do so again when purchases
    /// are restored: a sale that is known gives nothing more.
    /// </summary>
    public void Final(IPayer payer, string? transactionId)
    {
        if (!transactionId.IsNullOrEmpty() && Transactions?.Contains(transactionId) == true)
            return;
        Log.Told($"Purchase: {ReferenceId} final!");
        Count++;
        Reference?.Grant(payer);
        Reference?.PeriodicRequirement.Update(payer);
        if (!transactionId.IsNullOrEmpty())
            (Transactions ??= []).Add(transactionId);
        Send();
    }

    /// <summary>After a refund, or when a subscription has ended.</summary>
    public void Return(IPayer payer)
    {
        Count = 0;
        Reference?.Revoke(payer);
        Send();
    }

    /// <summary>Takes over what the store says.</summary>
    public void SetInfo(IInAppItem? item)
    {
        if (item is null)
            return;
        Price = item.Price;
        LocalizedPrice = item.LocalizedPrice;
        ISO = item.ISO;
        Send();
    }

    /// <summary>What a subscriber gets for another period; null while the present one lasts, or when there are none.</summary>
    public ReferenceRewardsUniversal? GetPeriodic(IPayer payer)
    {
        if (Reference is not { PeriodicRequirement.DataResource: not null } design || !design.PeriodicRequirement.Check(payer))
            return null;
        design.Rewards.Pay(payer);
        design.PeriodicRequirement.Update(payer);
        return design.Rewards;
    }

    /// <summary>Seconds until the sale ends, below zero afterwards. Long after that there is a new one.</summary>
    public double SaleLeftTime(IPayer payer)
    {
        if (Reference?.SaleRequirement is not { } sale)
            return -1;
        if (sale.DataResource is not null && MathF.Abs((float)sale.Left) > PeriodsBetweenSales * sale.Seconds)
            sale.Update(payer);
        return sale.Left;
    }

    public override float GetBonus(SettingName setting) => Count < 1 ? 0 : Reference?.Settings.ValueOf(setting) ?? 0;

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("transactions", Transactions);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        Transactions = data.Extract<List<object?>>("transactions")?.Select(id => $"{id}").ToList();
    }

    protected override void SetDefaults() => FullPrice = $"{Reference?.BaseCost}$";
}

public sealed class DataPurchases() : DataTable<DataPurchase>(ReferenceType.Purchases)
{
    internal bool RemoveAds => Items.Any(static item => item is DataPurchase { Count: > 0, Reference.RemovesAds: true });
}
