namespace Fairground.Runtime;

/// <summary>
/// Something that takes time, also while the game is closed: an upgrade, the opening of a box. The timer is that of
/// <see cref="PriceTime"/>, which ends it at once.
/// </summary>
public class ReferenceTimeComplete : Reference
{
    const long Minute = 60;

    /// <summary>What it takes to begin.</summary>
    [Saved("price")]
    public ReferencePriceResource Price { get; set; } = new();

    [Saved("priceTime")]
    public ReferencePriceTime PriceTime { get; set; } = new();

    /// <summary>How often it can be sped up.</summary>
    [Saved("speedUpCount")]
    public long SpeedUpCount { get; set; } = 1;

    /// <summary>The part of the whole time that one such step takes off.</summary>
    [Saved("speedUpPercentage")]
    public double SpeedUpPercentage { get; set; } = 0.1f;

    /// <summary>The least that it takes off, in seconds.</summary>
    [Saved("minSpeedUpTime")]
    public double MinSpeedUpTime { get; set; } = 1200;

    /// <summary>Seconds that one step takes off.</summary>
    public double SpeedUpTime => Math.Max(SpeedUpPercentage * Timer.Seconds, MinSpeedUpTime);

    public RequirementTimeResource Timer => PriceTime.Requirement;

    public void DownTime() => Timer.DataResource?.Increment(-SpeedUpTime);

    public void FullDownTime() => Timer.DataResource?.Increment(-Timer.Left);

    public override Dictionary<string, object?> Serialize() => base.Serialize()
        .With("minPrice", PriceTime.MinAmount)
        .With("maxPrice", PriceTime.MaxAmount)
        .With("time", Timer.Seconds / Minute);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is null)
            return;
        PriceTime.ResourceId = CommonRecords.HardCurrency;
        PriceTime.MinAmount = data.Extract<double>("minPrice");
        PriceTime.MaxAmount = data.Extract<double>("maxPrice");
        PriceTime.Seconds = data.Extract<long>("time") * Minute;
        if (Price.ResourceId.Length == 0)
            Price.ResourceId = CommonRecords.SoftCurrency;
        if (Price.Category.Length == 0)
            Price.Category = "shop_others";
    }
}
