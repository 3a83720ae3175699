namespace Fairground.Runtime;

/// <summary>
/// Asks for a rating at home, now and then, until the player has given one. When it is time for that is for each game to say.
/// </summary>
public class RateUsHelperBase
{
    /// <summary>The game goes on for a moment before it asks.</summary>
    const float DelaySeconds = 2;

    /// <summary>Set by the window once he has rated.</summary>
    public string RateUsKey { get; set; } = CommonRecords.Rated;

    /// <summary>How long he is left alone after a question.</summary>
    public RequirementTimeResource RefRateUsTime { get; set; } = new();

    /// <param name="data">For the window that asks.</param>
    public virtual void Init(IPayer payer, Dictionary<string, object?> data)
    {
        if (ReferenceType.Bools.GetData<DataBool>(RateUsKey) is not { Value: false } || !RefRateUsTime.Check(payer))
            return;
        Log.Told("Temporary commited switch RateUs with android/ios");
        After(DelaySeconds, () => BehaviourBase.EventsQueue?.AddForHome(priority: 9, Page.RateUs, data));
        RefRateUsTime.Update(payer);
        Preferences.Set("rate_us", 1);
    }

    static void After(float seconds, Action action)
    {
        if (BehaviourBase.TweenEngine is not { } tweens)
        {
            action();
            return;
        }
        var sequence = tweens.CreateSequence(null, 1);
        tweens.AppendInterval(sequence, seconds);
        tweens.OnComplete(sequence, action);
    }
}

/// <summary>Asks in the third session.</summary>
public sealed class RateUsHelperRookmere : RateUsHelperBase
{
    const int Session = 3;

    public string DataWinDailyId { get; set; } = CommonRecords.Sessions;

    public override void Init(IPayer payer, Dictionary<string, object?> data)
    {
        Log.Info("Init in Rookmere");
        if (ReferenceType.Longs.GetData<DataLong>(DataWinDailyId) is { Value: Session })
            base.Init(payer, data);
    }
}
