namespace Fairground.Runtime;

/// <summary>How far the player has come with something that takes time: it runs, runs out and is then completed.</summary>
public class DataTimeComplete : Data
{
    bool notificated;

    /// <summary>It runs.</summary>
    [Saved("inProcess")]
    public bool InProcess { get; private set; }

    /// <summary>It has run out, and the result waits for the player.</summary>
    [Saved("isTimeOut")]
    public bool IsTimeOut { get; private set; }

    [Saved("isCompleted")]
    public bool IsCompleted { get; private set; }

    /// <summary>How often it was sped up since it began.</summary>
    [Saved("speedUpCount", Least = 0)]
    public long SpeedUpCount { get; private set; }

    /// <summary>The player was told of the result.</summary>
    public bool Notificated
    {
        get => notificated;
        set
        {
            notificated = value;
            Send();
        }
    }

    public override ReferenceTimeComplete? Reference => base.Reference as ReferenceTimeComplete;

    public bool DownTimeAvailable => SpeedUpCount < Reference?.SpeedUpCount;

    public double SpeedUpTime => Reference?.SpeedUpTime ?? 0;

    /// <summary>One more step ends it, so that an advertisement is enough.</summary>
    public bool CompleteByAds => Reference is not { } design || design.Timer.Left <= design.SpeedUpTime;

    /// <summary>Pays for it and begins. What runs already, or has a result that waits, isn't paid for again.</summary>
    public virtual bool TryStartAction(IPayer payer)
    {
        var accountLevel = BehaviourBase.RankSystem?.Current?.Level ?? -1;
        if (InProcess || IsTimeOut || Reference is not { } design || !design.Price.Pay(payer))
            return false;
        BehaviourBase.Analytics?.SendEvent("soft_currency", new()
        {
            ["category"] = "start_lootbox_open",
            ["value"] = (int)design.Price.Amount,
            ["account_level"] = accountLevel,
        });
        design.Timer.Update(payer);
        ActivateProcess();
        return true;
    }

    public void ActivateProcess()
    {
        InProcess = true;
        Send();
    }

    /// <summary>Takes one step off the time, if there is one left.</summary>
    public bool DownTime()
    {
        if (!DownTimeAvailable)
            return false;
        SpeedUpCount++;
        Reference?.DownTime();
        Send();
        return true;
    }

    public bool FullDownTime()
    {
        Reference?.FullDownTime();
        return true;
    }

    /// <summary>Whoever shows it asks once a second.</summary>
    public bool TimeOutCheck()
    {
        if (!InProcess || !HasRunOut)
            return false;
        OnTimeOut();
        return true;
    }

    public void TimeOutAtOnce()
    {
        FullDownTime();
        OnTimeOut();
    }

    public virtual void OnTimeOut()
    {
        InProcess = false;
        IsTimeOut = true;
        Send();
    }

    /// <summary>The player has taken the result.</summary>
    public virtual void OnActionComplete()
    {
        SpeedUpCount = 0;
        IsCompleted = true;
        Notificated = false;
    }

    /// <summary>Ready to begin again.</summary>
    public virtual void Reset()
    {
        Log.Info("Reset: ".Color("cyan"));
        InProcess = IsTimeOut = IsCompleted = false;
        Send();
    }

    public void TestReset()
    {
        SpeedUpCount = 0;
        InProcess = IsCompleted = false;
        Send();
    }

    public override bool CheckPay(IPrice? price, IPayer payer, long count) => price?.Check(payer) ?? false;

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("notificated", notificated);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        notificated = data.Extract<bool>("notificated");
        if (InProcess && !IsCompleted && HasRunOut)
            OnRunOutWhileClosed();
    }

    /// <summary>The time has passed while the game was closed.</summary>
    protected virtual void OnRunOutWhileClosed() => OnActionComplete();

    bool HasRunOut => Reference is not { } design || design.Timer.Check(BehaviourBase.Payer!);
}
