namespace Fairground.Grovil;

/// <summary>What all gardeners pick in that time, at once. It waits in the beds.</summary>
public sealed class DataTimeWarpGrovil : DataTimeWarp
{
    protected override void Give(IPayer payer) => Records.Grovil.Slots.TimeWarpIncome(Reference?.Reward.Seconds ?? 0);
}

public sealed class DataTimeWarpsGrovil : DataTimeWarps
{
    protected override DataTimeWarp Make() => new DataTimeWarpGrovil();
}
