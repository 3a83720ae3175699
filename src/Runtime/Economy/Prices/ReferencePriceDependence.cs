namespace Fairground.Runtime;

/// <summary>The base of prices that grow with a count of the payer's, such as the units that he has bought.</summary>
public class ReferencePriceDependence : ReferencePriceResource
{
    [Saved("dependenceReferenceType")]
    public ReferenceType DependenceReferenceType { get; set; } = ReferenceType.Units;

    [Saved("dependenceReferenceId")]
    public string DependenceReferenceId { get; set; } = "units.ship001";

    protected long GetDependence(IPayer payer) => payer.GetDependence(DependenceReferenceType, DependenceReferenceId);
}

/// <summary>Each one costs <see cref="Q"/> times the one before.</summary>
public sealed class ReferencePriceGeometryProgression : ReferencePriceDependence
{
    [Saved("q")]
    public double Q { get; set; }

    public override string PriceType => "price.resource.geometryProgression";

    public override long GetMaximumCount(IPayer payer) => GetData(payer)?.GetMaximumCount(this, payer) ?? 0;

    public override bool Check(IPayer payer, long count = 1) => GetData(payer)?.CheckPay(this, payer, count) ?? false;

    public override double GetAmount(IPayer payer, long count = 1)
    {
        count = Math.Max(0, count);
        var times = Q == 1 ? count : (Math.Pow(Q, count) - 1) / (Q - 1);
        var sum = base.GetAmount(payer, count) * Math.Pow(Q, GetDependence(payer)) * times;
        // What costs nothing does so however many there are.
        return double.IsNaN(sum) ? 0 : sum.Round(Round);
    }
}

/// <summary>Each one costs what the list says; all further ones cost the last. No game uses it yet.</summary>
public sealed class ReferencePriceTable : ReferencePriceDependence
{
    public long[] Amounts { get; set; } = [];

    public override double GetAmount(IPayer payer, long count = 1) =>
        Amounts.Length == 0 ? 0 : Amounts[Math.Clamp(GetDependence(payer), 0, Amounts.Length - 1)];
}

/// <summary>Each count has a price of its own; all higher ones have the last. No game uses it yet.</summary>
public sealed class ReferencePriceTableUniversal : ReferencePriceDependence
{
    public ReferencePriceResource[] Prices { get; set; } = [];

    public override double GetAmount(IPayer payer, long count = 1) => GetPrice(count)?.GetAmount(payer) ?? 0;

    /// <summary>Asks for what is charged.</summary>
    public override bool Check(IPayer payer, long count = 1) => GetData(payer)?.CheckPay(this, payer, count) ?? false;

    public ReferencePriceResource? GetPrice(long index) =>
        Prices.Length == 0 ? null : Prices[Math.Clamp(index, 0, Prices.Length - 1)];
}
