/*
 * Holds one counter of the player, capped by its design record. Set, Increment, Reward and Reset
 * all change the value, clamp it to MaxValue and then call Send. Loading also compares the saved
 * clear version with the design's, and starts the counter over when they differ.
 */
namespace Fairground.Runtime;

/// <inheritdoc cref="ReferenceLong"/>
public sealed class DataLong : Data
{
    [Saved("value", Least = long.MinValue, Most = nameof(MaxValue))]
    public long Value { get; private set; }

    /// <summary>
    /// A design maximum of 0 or less, such as the default -1, gives long.MaxValue, so Clamp then
    /// changes nothing.
    /// </summary>
    public long MaxValue => Reference is { MaxValue: > 0 } design ? design.MaxValue : long.MaxValue;

    public override double Score { get => Value; set => Value = (long)value; }

    public override double AmountValue => Value;

    public override long PriceDependenceValue => Value;

    public override ReferenceLong? Reference => base.Reference as ReferenceLong;

    public void Set(long value)
    {
        Value = value;
        // Comes before Send, so that what is sent is already capped: with a maximum of 10, Set(15)
        // sends 10.
        Clamp();
        if (DebugEnabled)
            Log.Told("Set value: ".Color("cyan") + Value);
        Send();
    }

    /// <summary>The first real number among the parameters, without its fraction.</summary>
    public override void Set(params object?[] parameters) => Set((long)parameters.Get<double>());

    public void Increment(long delta)
    {
        Value += delta;
        Clamp();
        Send();
    }

    public override bool Reward(IPrice price, IPayer payer, long count)
    {
        Increment((long)price.GetAmount(payer, 1));
        return true;
    }

    public override void Reset(IPayer payer) => Reset();

    /// <summary>Keeps to the highest value. There is no lowest.</summary>
    public void Clamp()
    {
        Value = Math.Min(Value, MaxValue);
        if (DebugEnabled)
            Log.Told("Clamp value: ".Color("cyan") + Value);
    }

    public string GetText() =>
        Reference is { } design ? string.Format(design.Description.Translate(), Value, design.MaxValue) : "";

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("clearVersion", ClearVersion);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        ClearVersion = data.Extract<string>("clearVersion");
        // A design without a clear version never wipes progress. With "1" saved and "2" in the
        // design, the loaded value gives way to the default; once "2" is saved, later loads keep
        // the value.
        if (Reference is not { ClearVersion.Length: > 0 } design || design.ClearVersion == ClearVersion)
            return;
        // Taken over before Reset, so the new version is already in place when Reset calls Send.
        ClearVersion = design.ClearVersion;
        Log.Told($"{ReferenceId} clear in version {ClearVersion}");
        Reset();
    }

    protected override void SetDefaults()
    {
        Value = Reference?.DefaultValue ?? 0;
        // Marks a new record as up to date, so that its first reload doesn't clear it.
        ClearVersion = Reference?.ClearVersion;
    }

    void Reset() => Set(Reference?.DefaultValue ?? 0);
}
