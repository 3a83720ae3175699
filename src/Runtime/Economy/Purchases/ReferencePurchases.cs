namespace Fairground.Runtime;

/// <summary>A product that is sold for real money. Its id is that of the store's product.</summary>
public sealed class ReferencePurchase : Reference
{
    /// <summary>What the shop's row says about the bonus.</summary>
    public string Bonus { get; set; } = "";

    /// <summary>What the shop's row is marked with.</summary>
    public string Hot { get; set; } = "";

    /// <summary>In dollars, while the store has told no price.</summary>
    public float BaseCost { get; set; } = 0.99f;

    public override Dictionary<string, object?> Serialize() =>
        base.Serialize().With("bonus", Bonus).With("hot", Hot).With("baseCost", (double)BaseCost);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is null)
            return;
        Bonus = data.Extract<string>("bonus") ?? "";
        Hot = data.Extract<string>("hot") ?? "";
        BaseCost = (float)data.Extract<double>("baseCost");
    }
}

public sealed class ReferencePurchases() : ReferenceTable<ReferencePurchase>(ReferenceType.Purchases)
{
    public override IReference CreateItem(Dictionary<string, object?>? data) => new ReferencePurchase().From(data);
}
