namespace Fairground.Noxhall;

/// <summary>
/// Strikes whoever is in reach, one after the other. The blow lands when the model's animation says so, and at the latest
/// when that ends.
/// </summary>
public sealed class SimpleDamage : BehaviourBase, IDamageActor
{
    /// <summary>Of its first part, in which the others are told of each frame.</summary>
    const float MovementTime = 0.75f;

    readonly List<IDamageProcessor> victims = [];
    IDamageProcessor? victim;
    Routine? attack, movement;
    bool isIdle = true;

    /// <summary>Notices who comes into reach; without one, the first beside this object.</summary>
    public CollidersProcessor? Processor { get; set; }

    /// <summary>Team 0 never strikes.</summary>
    [NotAuthored]
    public int Team { get; set; }

    [NotAuthored]
    public bool IsMine { get; set; }

    [NotAuthored]
    public bool WoodCutter { get; set; }

    [NotAuthored]
    public bool IsPaused { get; set; }

    public bool IsAttacking => attack is { IsRunning: true };

    [NotAuthored]
    public Action<IDamageProcessor>? OnAttackBegin { get; set; }

    [NotAuthored]
    public Action<IDamageProcessor>? OnAttackEnd { get; set; }

    [NotAuthored]
    public Action<IDamageProcessor>? OnAttackProcess { get; set; }

    [NotAuthored]
    public Action<IDamageProcessor>? OnAttackDoDamage { get; set; }

    public ISettingsContainer? SettingsContainer => field ??= Surroundings.GetBelow<ISettingsContainer>();

    SceneObject Surroundings => Object.Parent ?? Object;

    /// <summary>Once the unit has its model.</summary>
    public void Init()
    {
        Processor ??= Surroundings.GetBelow<CollidersProcessor>();
        if (Processor is null)
            return;
        Processor.TriggerEntered.Remove(OnEnter);
        Processor.TriggerLeft.Remove(OnExit);
        Listen(Processor.TriggerEntered, OnEnter);
        Listen(Processor.TriggerLeft, OnExit);
    }

    /// <summary>The animation is over.</summary>
    public void StopAttack()
    {
        isIdle = true;
        Log.Told($"{Name} stop attack!", this);
    }

    /// <summary>The blow lands, once in each attack.</summary>
    public void DoDamage()
    {
        movement?.Stop();
        if (victim is not { } struck)
            return;
        victim = null;
        // Somebody can get away under the blow.
        if (!struck.IsAlive() || struck.Transform is { Object.IsActive: false })
            return;
        struck.ProcessDamage(this);
        OnAttackDoDamage?.Invoke(struck);
    }

    protected override void OnStep()
    {
        if (IsPaused || !isIdle || IsAttacking || victim is not null)
            return;
        foreach (var near in victims)
        {
            if (near.IsDead || (near.HasActor && FarmBuilding.HasWallBetween(Transform.Position, near.Transform!.Position)))
                continue;
            attack = Run(Attack(near));
            return;
        }
    }

    void OnEnter(Collider other)
    {
        if (Team == 0 || other.GetAbove<IDamageProcessor>() is not { } near)
            return;
        // With him beside them nobody gets up.
        near.CanAutoRespawn = false;
        // Who lies there, or sits in a cage, may stand again before he leaves.
        if (victims.Contains(near))
            return;
        victims.Add(near);
        near.OnDisableEvent += Forget;
    }

    void OnExit(Collider other)
    {
        if (other.GetAbove<IDamageProcessor>() is not { } gone)
            return;
        Forget(gone);
        if (gone is { Imprisoned: false, IsDeadComplete: false })
            gone.CanAutoRespawn = true;
    }

    void Forget(IDamageProcessor gone)
    {
        gone.OnDisableEvent -= Forget;
        victims.Remove(gone);
    }

    IEnumerator<Wait> Attack(IDamageProcessor target)
    {
        isIdle = false;
        victim = target;
        OnAttackBegin?.Invoke(target);
        movement = Run(Move(target));
        yield return Wait.Frame;
        while (!isIdle)
            yield return Wait.Frame;
        movement?.Stop();
        OnAttackEnd?.Invoke(target);
        attack = null;
        DoDamage();
    }

    IEnumerator<Wait> Move(IDamageProcessor target)
    {
        for (var left = MovementTime; left > 0; left -= Time.Delta)
        {
            OnAttackProcess?.Invoke(target);
            yield return Wait.Frame;
        }
    }
}
