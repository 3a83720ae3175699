namespace Fairground.Grovil;

/// <inheritdoc cref="ReferenceSilo"/>
public sealed class DataSilo : Data
{
    public override ReferenceSilo? Reference => base.Reference as ReferenceSilo;
}

/// <summary>Fills with what the gardeners pick while the player is away, up to what its level holds.</summary>
public sealed class DataSilos() : DataTable<DataSilo>(ReferenceType.Silos)
{
    /// <summary>Whoever comes back sooner was never away.</summary>
    const double ShortestAbsence = 60;

    const double Minute = 60;

    bool isFilled;

    [Saved("currentLevel", Most = nameof(LastLevel))]
    public long CurrentLevel { get; private set; }

    /// <summary>When the player was last here.</summary>
    [Saved("lastActiveTS", Least = 0)]
    public double LastActiveTS { get; private set; }

    /// <summary>How often the silo has grown.</summary>
    [Saved("currentGrade", Least = 0)]
    public long CurrentGrade { get; private set; }

    [Saved("siloReceived")]
    public bool SiloReceived { get; private set; }

    /// <summary>Gold that waits in it.</summary>
    [Saved("idleProfit", Least = 0)]
    public double IdleProfit { get; private set; }

    /// <summary>It has filled.</summary>
    public Signal OnIdle { get; } = new();

    public Signal OnCollected { get; } = new();

    public Signal OnLevelBought { get; } = new();

    public long LastLevel => (Reference?.Items.Count ?? int.MaxValue) - 1;

    public ReferenceSilo CurrentSilo => ((DataSilo)Items[(int)Math.Min(CurrentLevel, Items.Count - 1)]).Reference!;

    /// <summary>Null at the last level.</summary>
    public ReferenceSilo? NextSilo => (Items.ElementAtOrDefault((int)CurrentLevel + 1) as DataSilo)?.Reference;

    public bool MaxLevel => NextSilo is null;

    public void Receive()
    {
        SiloReceived = true;
        Send();
    }

    public void Collect(double multiply)
    {
        Records.Grovil.AddGold(IdleProfit * multiply);
        Reset();
    }

    /// <summary>Whoever offers it looks at the player's rank.</summary>
    public void Buy(IPayer payer)
    {
        if (NextSilo is { } next && next.Price.Pay(payer))
        {
            if (next.LevelUp)
                CurrentGrade++;
            CurrentLevel++;
            OnLevelBought.Raise();
        }
        Send();
    }

    /// <summary>Empties it.</summary>
    public void Reset()
    {
        IdleProfit = 0;
        isFilled = false;
        SaveTS();
        OnCollected.Raise();
    }

    public override void Init()
    {
        base.Init();
        if (LastActiveTS < 1)
            SaveTS();
        BehaviourBase.Coroutines?.StartStaticCoroutine(this, Watch());
    }

    void SaveTS()
    {
        LastActiveTS = ExtensionsBase.CurrentTime;
        Send();
    }

    // Until the profile is loaded, nobody knows what the beds earn: a slow start must not cost the player his filling.
    IEnumerator<Wait> Watch()
    {
        while (true)
        {
            yield return Wait.Seconds(1);
            if (BehaviourBase.Profile is { IsLoaded: true })
                Fill();
        }
    }

    // What is in it stays, also when the clock was set back since.
    void Fill()
    {
        if (isFilled)
            return;
        var away = Math.Min(ExtensionsBase.CurrentTime - LastActiveTS, CurrentSilo.Period * Minute);
        if (!SiloReceived || away < ShortestAbsence)
            SaveTS();
        else
            IdleProfit = Math.Max(IdleProfit, away * Records.Grovil.Slots.EarningPerSecond);
        if (IdleProfit == 0)
            return;
        isFilled = true;
        Send();
        OnIdle.Raise();
    }
}
