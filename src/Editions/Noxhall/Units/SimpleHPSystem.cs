namespace Fairground.Noxhall;

/// <summary>
/// The life of whatever can be struck. People who go down get up again after a while; in a cage their life runs out.
/// Things just break.
/// </summary>
public sealed partial class SimpleHPSystem : BehaviourBase, IDamageProcessor
{
    /// <summary>Who breaks so many wooden things within this time has done something special.</summary>
    const double SecondsBetweenDoors = 5;

    /// <summary>Gets up again. False for things.</summary>
    public bool IsResp { get; set; } = true;

    /// <summary>Counts the player's blows that leave it standing.</summary>
    public StatValueChanger? StatHit { get; set; }

    /// <summary>Counts how often the player has struck it down.</summary>
    public StatValueChanger? StatDeath { get; set; }

    /// <summary>Counts deaths of those whom the player struck down.</summary>
    public StatValueChanger? StatDeathComplete { get; set; }

    [NotAuthored]
    public bool IsDead { get; private set; }

    [NotAuthored]
    public bool IsDeadComplete { get; private set; }

    [NotAuthored]
    public bool Imprisoned { get; set; }

    [NotAuthored]
    public bool LifeLeak { get; set; }

    [NotAuthored]
    public bool CanAutoRespawn { get; set; }

    [NotAuthored]
    public bool IsMine { get; set; }

    [NotAuthored]
    public int Team { get; set; }

    public bool IsAtFullHealth => HP.Percent >= 1;

    public float CurrentHP => HP.Current;

    public bool HasActor => Unit is not null;

    [NotAuthored]
    public Action? OnDeathCallback { get; set; }

    [NotAuthored]
    public Action<IDamageProcessor>? OnDisableEvent { get; set; }

    [NotAuthored]
    public Action? OnDeathCompleteCallback { get; set; }

    [NotAuthored]
    public Action? OnImprisonedCallback { get; set; }

    [NotAuthored]
    public Action<bool>? OnRespawnCallback { get; set; }

    [NotAuthored]
    public Action<Clamper>? OnChangeHPCallback { get; set; }

    [NotAuthored]
    public Action<float>? OnChangeHPPercentCallback { get; set; }

    [NotAuthored]
    public Action<Clamper>? OnChangeLifeCallback { get; set; }

    ISettingsContainer? Settings => field ??= (Object.Parent ?? Object).GetBelow<ISettingsContainer>(alsoInactive: true);

    IUnitController? Unit => field ??= GetAbove<IUnitController>();

    Clamper HP => Settings?.GetSetting(SettingName.HP) ?? Clamper.Zero;

    Clamper Life => Settings?.GetSetting(SettingName.Life) ?? Clamper.Zero;

    public void ProcessDamage(IDamageActor performer)
    {
        var isWooden = (Object.Parent ?? Object).GetBelow<SimpleCrashSystem>(alsoInactive: true)?.IsWooden == true;
        var hp = HP;
        hp.Current -= BlowOf(performer, isWooden);
        if (hp.Current > hp.Min)
        {
            OnChangeHPCallback?.Invoke(hp);
            OnChangeHPPercentCallback?.Invoke(hp.Percent);
            CountHit(performer);
            return;
        }
        hp.Reset();
        Death(performer);
        if (isWooden && performer.IsMine)
            CountDoor();
    }

    /// <summary>Down without a blow, as when a door is rammed.</summary>
    public void ForceDeath()
    {
        if (IsDead)
            return;
        IsDead = true;
        OnDeathCallback?.Invoke();
    }

    public void SuddenDeath()
    {
        OnDeathCompleteCallback?.Invoke();
        OnComplete?.Invoke(this);
    }

    public void SendHP() => OnChangeHPCallback?.Invoke(HP);

    /// <summary>Follows something else, such as how far a thing is mended.</summary>
    public void ForceHP(float percent)
    {
        HP.SetByPercent(percent);
        IsDead = percent <= 0;
    }

    public void ForceHPDelta(float delta)
    {
        HP.Plus(delta);
        IsDead = HP.Percent <= 0;
    }

    protected override void OnDisable() => OnDisableEvent?.Invoke(this);

    static float BlowOf(IDamageActor performer, bool isWooden)
    {
        const float woodCutter = 100, partOfStrength = 0.8f;
        var strength = performer.Transform.Object.GetAbove<IUnitController>()?.GetSettingValue(SettingName.Strength) ?? 0;
        var damage = performer is { WoodCutter: true } && isWooden
            ? woodCutter
            : performer.SettingsContainer?.GetSetting(SettingName.Damage).RandomValue() ?? 0;
        return strength * partOfStrength + damage;
    }

    void Death(IDamageActor performer)
    {
        if (IsDead)
            return;
        ForceDeath();
        if (!IsResp)
            return;
        if (recovery is not { IsRunning: true })
            recovery = Run(Recover(performer));
        if (!performer.IsMine)
            return;
        TaskDispatcher?.Increment(TaskTable.Knockdowns, 1);
        StatDeath?.Increment(1);
    }

    void CountHit(IDamageActor performer)
    {
        if (performer.IsMine)
        {
            StatHit?.Increment(1);
            // Doors and generators bear no wounds.
            if (IsResp)
                TaskDispatcher?.Increment(TaskTable.Wound, 1);
        }
        else if (IsMine)
        {
            TaskDispatcher?.Increment(TaskTable.GetWounded, 1);
        }
    }

    /// <summary>The player has broken one more.</summary>
    internal static void CountDoor()
    {
        if (Records.LastDoor.Data is not { } last)
            return;
        // The resource is kept, and each start of the game counts from 0 again.
        if (last.Value > 0 && Time.Now - last.Value is >= 0 and <= SecondsBetweenDoors)
            TaskDispatcher?.Increment(TaskTable.Doors, 1);
        last.Set(Time.Now);
    }
}
