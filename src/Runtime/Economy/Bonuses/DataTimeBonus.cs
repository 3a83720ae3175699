namespace Fairground.Runtime;

/// <inheritdoc cref="ReferenceTimeBonus"/>
public class DataTimeBonus : Data
{
    Clamper? left;
    Action<bool>? callback;

    /// <summary>The moment in which it ends; 0 for one that the player never had.</summary>
    [Saved("endTS")]
    public double EndTS { get; private set; }

    /// <summary>Seconds that are left of the most that there can be. Below zero once it has ended.</summary>
    public Clamper Left
    {
        get
        {
            left ??= new Clamper(0, 0, Duration.Max);
            left.Current = (float)SecondsLeft;
            return left;
        }
    }

    public override ReferenceTimeBonus? Reference => base.Reference as ReferenceTimeBonus;

    public override float GetBonus(SettingName setting) =>
        SecondsLeft < 0 ? 0 : Reference?.Settings.ValueOf(setting) ?? 0;

    /// <summary>Begins it, or makes it longer.</summary>
    public bool Activate()
    {
        Log.Info($"{ReferenceId} activate!");
        var now = ExtensionsBase.CurrentTime;
        EndTS = Math.Min(Math.Max(EndTS, now) + Duration.Current, now + Duration.Max);
        Send();
        return true;
    }

    /// <summary>
    /// For an advertisement the answer only says whether one is shown; the callback hears whether it was watched.
    /// </summary>
    public bool Buy(IPayer payer, bool ads, Action<bool>? callback)
    {
        this.callback = callback;
        if (ads)
            return Reference?.AdsPrice.Pay(payer, OnPay) ?? false;
        return Reference?.Price.Pay(payer) == true && Activate();
    }

    public void OnPay(bool result)
    {
        if (result)
            Activate();
        callback?.Invoke(result);
    }

    public override bool Reward(IPrice price, IPayer payer, long count) => Activate();

    // A clock that was set back puts the end further away than any purchase can: it makes nobody a gift of days.
    double SecondsLeft
    {
        get
        {
            var now = ExtensionsBase.CurrentTime;
            if (EndTS > now && EndTS > now + Duration.Max)
            {
                EndTS = now + Duration.Max;
                Send();
            }
            return EndTS - now;
        }
    }

    Clamper Duration => Reference?.Settings[SettingName.Duration] ?? Clamper.Zero;
}

/// <inheritdoc cref="ReferenceTimeBonusClass"/>
public sealed class DataTimeBonusClass : DataTimeBonus
{
    public override ReferenceTimeBonusClass? Reference => base.Reference as ReferenceTimeBonusClass;
}

public sealed class DataTimeBonuses() : DataTable<DataTimeBonus>(ReferenceType.TimeBonuses);
