namespace Fairground.Runtime;

/// <summary>
/// Something that takes time, also while the game is closed: an upgrade, the opening of a box. The timer is that of
/// <see cref="PriceTime"/>, which ends it at once.
/// </summary>
public class ReferenceTimeComplete : Reference
{
    const long Minute = 60;

    /// <summary>What it takes to begin.</summary>
    public ReferencePriceResource Price { get; set; } = new();

    public ReferencePriceTime PriceTime { get; set; } = new();

    /// <summary>How often it can be sped up.</summary>
    public long SpeedUpCount { get; set; } = 1;

    /// <summary>The part of the whole time that one such step takes off.</summary>
    public double SpeedUpPercentage { get; set; } = 0.1f;

    /// <summary>The least that it takes off, in seconds.</summary>
    public double MinSpeedUpTime { get; set; } = 1200;

    /// <summary>Seconds that one step takes off.</summary>
    public double SpeedUpTime => Math.Max(SpeedUpPercentage * Timer.Seconds, MinSpeedUpTime);

    public RequirementTimeResource Timer => PriceTime.Requirement;

    public void DownTime() => Timer.DataResource?.Increment(-SpeedUpTime);

    public void FullDownTime() => Timer.DataResource?.Increment(-Timer.Left);

    public override Dictionary<string, object?> Serialize() => base.Serialize()
        .With("priceTime", PriceTime.Serialize())
        .With("speedUpCount", SpeedUpCount)
        .With("speedUpPercentage", SpeedUpPercentage)
        .With("minSpeedUpTime", MinSpeedUpTime)
        .With("minPrice", PriceTime.MinAmount)
        .With("maxPrice", PriceTime.MaxAmount)
        .With("time", Timer.Seconds / Minute)
        .With("price", Price.Serialize());

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is null)
            return;
        SpeedUpCount = data.Extract<long>("speedUpCount");
        SpeedUpPercentage = data.Extract<double>("speedUpPercentage");
        MinSpeedUpTime = data.Extract<double>("minSpeedUpTime");
        PriceTime.Deserealize(data.Extract<Dictionary<string, object?>>("priceTime"));
        PriceTime.ResourceId = "resources.hard";
        PriceTime.MinAmount = data.Extract<double>("minPrice");
        PriceTime.MaxAmount = data.Extract<double>("maxPrice");
        PriceTime.Seconds = data.Extract<long>("time") * Minute;
        Price.Deserealize(data.Extract<Dictionary<string, object?>>("price"));
        if (Price.ResourceId.Length == 0)
            Price.ResourceId = "resources.soft";
        if (Price.Category.Length == 0)
            Price.Category = "shop_others";
    }
}
