namespace Fairground.Runtime;

/// <summary>What the player has bought of a product, and what the store says about it.</summary>
public sealed class DataPurchase : Data
{
    /// <summary>How often it was bought; 0 again after a refund.</summary>
    public long Count { get; private set; }

    /// <summary>The code of the currency.</summary>
    public string ISO { get; private set; } = "";

    /// <summary>The price as the player reads it.</summary>
    public string FullPrice { get; private set; } = "";

    /// <summary>The store's own numbers of the sales.</summary>
    public List<string>? Transactions { get; private set; }

    public override ReferencePurchase? Reference => base.Reference as ReferencePurchase;

    public override Dictionary<string, object?> Serialize() => base.Serialize()
        .With("count", Count)
        .With("iso", ISO)
        .With("fullPrice", FullPrice)
        .With("transactions", Transactions);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        Count = data.Extract<long>("count");
        ISO = data.Extract<string>("iso") ?? "";
        FullPrice = data.Extract<string>("fullPrice") ?? "";
        Transactions = data.Extract<List<object?>>("transactions")?.Select(id => $"{id}").ToList();
    }

    protected override void Begin() => FullPrice = $"{Reference?.BaseCost}$";
}

public sealed class DataPurchases() : DataTable<DataPurchase>(ReferenceType.Purchases);
