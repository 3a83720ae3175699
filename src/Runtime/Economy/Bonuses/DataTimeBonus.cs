namespace Fairground.Runtime;

/// <inheritdoc cref="ReferenceTimeBonus"/>
public class DataTimeBonus : Data
{
    Clamper? left;

    /// <summary>The moment in which it ends; 0 for one that the player never had.</summary>
    [Saved("endTS")]
    public double EndTS { get; private set; }

    /// <summary>Seconds that were left when somebody last looked: only buying it makes them more.</summary>
    [Saved("left")]
    public double Remaining { get; private set; } = double.MaxValue;

    public bool IsRunning => SecondsLeft > 0;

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

    /// <summary>There is no room for all of another one.</summary>
    public bool IsFull => SecondsLeft + Duration.Current > Duration.Max;

    public override ReferenceTimeBonus? Reference => base.Reference as ReferenceTimeBonus;

    public override float GetBonus(SettingName setting) =>
        SecondsLeft < 0 ? 0 : Reference?.Settings.ValueOf(setting) ?? 0;

    /// <summary>Begins it, or makes it longer.</summary>
    public bool Activate()
    {
        Log.Info($"{ReferenceId} activate!");
        var now = ExtensionsBase.CurrentTime;
        Remaining = Math.Min(Math.Max(SecondsLeft, 0) + Duration.Current, Duration.Max);
        EndTS = now + Remaining;
        Send();
        return true;
    }

    /// <summary>
    /// For an advertisement the answer only says whether one is shown; the callback hears whether it was watched.
    /// </summary>
    public bool Buy(IPayer payer, bool ads, Action<bool>? callback)
    {
        if (ads)
        {
            return Reference?.AdsPrice.Pay(payer, result =>
            {
                OnPay(result);
                callback?.Invoke(result);
            }) ?? false;
        }
        return Reference?.Price.Pay(payer) == true && Activate();
    }

    public void OnPay(bool result)
    {
        if (result)
            Activate();
    }

    public override bool Reward(IPrice price, IPayer payer, long count) => Activate();

    // What this device had left is no limit for the boost of another one.
    public override void Deserealize(Dictionary<string, object?>? data)
    {
        Remaining = double.MaxValue;
        base.Deserealize(data);
    }

    // A clock that was set back gives nothing: the end moves back with it.
    double SecondsLeft
    {
        get
        {
            var now = ExtensionsBase.CurrentTime;
            if (EndTS - now > Math.Min(Remaining, Duration.Max))
                EndTS = now + Math.Min(Remaining, Duration.Max);
            return Remaining = EndTS - now;
        }
    }

    Clamper Duration => Reference?.Settings[SettingName.Duration] ?? Clamper.Zero;
}

/// <summary>What the player has left of a <see cref="ReferenceTimeBonusClass"/>. No game uses it yet.</summary>
public sealed class DataTimeBonusClass : DataTimeBonus
{
    public override ReferenceTimeBonusClass? Reference => base.Reference as ReferenceTimeBonusClass;
}

public sealed class DataTimeBonuses() : DataTable<DataTimeBonus>(ReferenceType.TimeBonuses)
{
    /// <summary>While a boost runs, each save has less left of it.</summary>
    public override bool Changed
    {
        get => base.Changed || Items.Any(bonus => bonus is DataTimeBonus { IsRunning: true });
        set => base.Changed = value;
    }
}
