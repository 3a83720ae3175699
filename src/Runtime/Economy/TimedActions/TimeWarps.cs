/*
 * Sells time warps: Buy takes the price that the reference names, then hands over to Reward, which
 * pays out the earnings and raises the saved count.
 */
namespace Fairground.Runtime;

/// <summary>Earnings of hours to come, for those who don't want to wait.</summary>
public class ReferenceTimeWarp : Reference
{
    public ReferencePriceResource Price { get; set; } = new();

    public ReferenceRewardEarning Reward { get; set; } = new();

    /// <summary>The key of the text.</summary>
    public string Description { get; set; } = "timeWarps.common.description";
}

public class ReferenceTimeWarps() : ReferenceTable<ReferenceTimeWarp>(ReferenceType.TimeWarps);

/// <inheritdoc cref="ReferenceTimeWarp"/>
public class DataTimeWarp : Data
{
    /// <summary>How many were bought.</summary>
    [Saved("count", Least = 0)]
    public long Count { get; private set; }

    public override ReferenceTimeWarp? Reference => base.Reference as ReferenceTimeWarp;

    public virtual bool Buy(IPayer payer)
    {
        // Without a reference this compares null with true, so it ends like a refused payment:
        // nothing is given or counted.
        if (Reference?.Price.Pay(payer) == true)
            return Reward(null, payer, 1);
        Log.Error($"Can't buy '{ReferenceId}'");
        return false;
    }

    /// <summary>
    /// Charges nothing itself, so the price has to be taken before, as Buy does.
    /// </summary>
    public override bool Reward(IPrice? price, IPayer payer, long count)
    {
        Give(payer);
        Count++;
        Send();
        return true;
    }

    /// <summary>
    /// A subclass can change what is given here, and Reward still counts and sends afterwards.
    /// </summary>
    protected virtual void Give(IPayer payer) => Reference?.Reward.Pay(payer);
}

public class DataTimeWarps() : DataTable<DataTimeWarp>(ReferenceType.TimeWarps);
