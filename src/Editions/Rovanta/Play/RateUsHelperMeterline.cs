namespace Fairground.Rovanta;

/// <summary>Asks for a rating after every fifth level, once the player knows the game well.</summary>
public sealed class RateUsHelperMeterline : RateUsHelperBase
{
    const int LastLevelOfNewcomers = 19;
    const int Every = 5;

    public override void Init(IPayer payer, Dictionary<string, object?> data)
    {
        Log.Told("Init in Meterline");
        if (Records.Levels.Data?.Current is > LastLevelOfNewcomers and var level && level % Every == 0)
            base.Init(payer, data);
    }
}
