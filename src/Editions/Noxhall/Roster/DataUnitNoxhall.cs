namespace Fairground.Noxhall;

/// <summary>How far the player has come with a character. The next level takes time, also while the game is closed.</summary>
public sealed class DataUnitNoxhall : DataSelectableObject
{
    bool notificated;

    /// <summary>Counted from 0: the place of the present grade.</summary>
    [Saved("level", Most = nameof(LastLevel))]
    public long Level { get; set; }

    /// <summary>He is on his way to the next level.</summary>
    [Saved("levelUpProcess")]
    public bool LevelUpProcess { get; set; }

    /// <summary>How often that way was shortened by a film.</summary>
    [Saved("speedUpCount", Least = 0)]
    public long SpeedUpCount { get; set; }

    /// <summary>The player has looked at him since his last level.</summary>
    public bool Notificated
    {
        get => notificated;
        set
        {
            notificated = value;
            Send();
        }
    }

    public DataAbilitiesBindingsBase Abilities { get; } = new();

    public override ReferenceUnitNoxhall? Reference => base.Reference as ReferenceUnitNoxhall;

    public long LastLevel => (Reference?.Grades.Records.Count ?? int.MaxValue) - 1;

    public ReferenceUnitGradeNoxhall? CurrentGrade => GetGrade(Level);

    /// <summary>At the last level the present one again.</summary>
    public ReferenceUnitGradeNoxhall? NextGrade => GetGrade(Level + 1);

    public bool HasNextGrade => CurrentGrade != NextGrade;

    public Settings? Settings => CurrentGrade?.Settings;

    /// <summary>Seconds that one film takes off.</summary>
    public double SpeedUpTime => NextGrade?.SpeedUpTime ?? 0;

    public bool DownTimeAvailable => SpeedUpCount < NextGrade?.SpeedUpCount;

    /// <summary>One more film ends it.</summary>
    public bool CompleteByAds => NextGrade is { } next && next.Timer.Left < next.SpeedUpTime;

    public bool Available(IPayer payer) => Reference?.Requirement.Check(payer) == true;

    /// <summary>The player could make him better, and hasn't looked at him since.</summary>
    public bool IsReadyToGrow(IPayer payer) => !Notificated && !LevelUpProcess && HasNextGrade && Available(payer)
        && NextGrade is { } next && next.Price.Check(payer) && next.PriceCards.Check(payer);

    public ReferenceUnitGradeNoxhall? GetGrade(long level) => Reference?.GetGrade(level);

    public DataAbilityBindingBase? GetAbilityBinding(string abilityID) =>
        Abilities.Items.OfType<DataAbilityBindingBase>().FirstOrDefault(binding => binding.Reference?.Ability.ReferenceId == abilityID);

    /// <summary>Pays for the next level and begins it.</summary>
    public bool LevelUp(IPayer payer)
    {
        var accountLevel = BehaviourBase.RankSystem?.Current?.Level ?? -1;
        if (LevelUpProcess || !HasNextGrade || NextGrade is not { } next || !next.Price.Pay(payer))
            return false;
        var name = Reference?.Name ?? "";
        BehaviourBase.Analytics?.SendEvent("soft_currency", new()
        {
            ["category"] = "fighter_upgrade",
            ["item_id"] = $"fighter_upgrade/{name}/{next.Level}",
            ["value"] = (int)next.Price.Amount,
            ["account_level"] = accountLevel,
        });
        next.Timer.Update(payer);
        LevelUpProcess = true;
        Send();
        TellUpgrade("start", "start");
        return true;
    }

    /// <summary>For analysts: how the way to a level has ended.</summary>
    public void TellFinish(string reason) => TellUpgrade("finish", reason);

    public bool InstantUpgrade(IPayer payer)
    {
        if (!LevelUp(payer))
            return false;
        OnGradeUp();
        return true;
    }

    /// <summary>He has reached the next level.</summary>
    public void OnGradeUp()
    {
        BehaviourBase.TaskDispatcher?.Increment(TaskTable.Upgrade, 1);
        notificated = LevelUpProcess = false;
        Level++;
        SpeedUpCount = 0;
        Send();
    }

    /// <summary>Whoever shows the way to the next level asks once a second.</summary>
    public bool GradeUpCheck()
    {
        if (!LevelUpProcess || !HasArrived)
            return false;
        OnGradeUp();
        return true;
    }

    /// <summary>A film was watched for him.</summary>
    public bool DownTime()
    {
        if (!DownTimeAvailable)
            return false;
        SpeedUpCount++;
        NextGrade?.DownTime();
        Send();
        return true;
    }

    public void LevelUpInProcess()
    {
        Log.Info("LevelUpProcess ".Color("green"));
        LevelUpProcess = true;
        Send();
    }

    public override bool CheckPay(IPrice? price, IPayer payer, long count) => price?.Check(payer) ?? false;

    public override Dictionary<string, object?> Serialize() => base.Serialize()
        .With("notificated", notificated)
        .With("abilities", Abilities.Serialize());

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        notificated = data.Extract<bool>("notificated");
        if (Reference is not { } design)
            return;
        Abilities.Reference = design.Abilities;
        Abilities.Load("abilities", data);
        if (LevelUpProcess && HasArrived)
            OnGradeUp();
    }

    protected override void SetDefaults()
    {
        base.SetDefaults();
        Abilities.Reference = Reference?.Abilities;
        Abilities.Init();
    }

    void TellUpgrade(string type, string reason) => BehaviourBase.Analytics?.SendEvent("fighter_upgrade", new()
    {
        ["role"] = Reference?.Team == 0 ? "survivor" : "maniac",
        ["fighter_name"] = Reference?.Name ?? "",
        ["fighter_level"] = Level,
        ["type"] = type,
        ["reason"] = reason,
        ["account_level"] = BehaviourBase.RankSystem?.Current?.Level ?? -1,
    });

    bool HasArrived => NextGrade?.Timer.Check(BehaviourBase.Payer!) != false;
}
