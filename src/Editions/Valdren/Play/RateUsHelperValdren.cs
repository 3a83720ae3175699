namespace Fairground.Valdren;

/// <summary>Asks for a rating after every so many won stages.</summary>
public sealed class RateUsHelperValdren : RateUsHelperBase
{
    const int Days = 3;

    public RateUsHelperValdren() => RefRateUsTime = new(Records.RateUsTime, Days * 86400);

    /// <summary>0 never asks.</summary>
    public long TargetValue { get; set; } = 7;

    public override void Init(IPayer payer, Dictionary<string, object?> data)
    {
        if (TargetValue != 0 && BehaviourBase.GameController is { WinBattleCount: > 0 and var won } && won % TargetValue == 0)
            base.Init(payer, data);
    }
}
