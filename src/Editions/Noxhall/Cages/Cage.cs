namespace Fairground.Noxhall;

/// <summary>
/// Holds one prisoner, whose life runs out in there. His friends can open it, and the hunter can make that harder for them.
/// Whoever dies in it stays.
/// </summary>
public sealed class Cage : BehaviourBase
{
    /// <summary>The part of a life that a later cage takes: see <see cref="SimpleHPSystem.ChangeLife"/>.</summary>
    const float Cost = 0.33f;

    /// <summary>Successes for one more lock.</summary>
    const int SuccessesEach = 5, MostLocks = 10;

    float normalTime;

    /// <summary>To open it from outside.</summary>
    public InteractiveSimpleProcessor? InteractiveProcessor { get; set; }

    /// <summary>For the hunter's locks; null where there are none.</summary>
    public InteractiveSimpleProcessor? UpgradeProcessor { get; set; }

    public SoundEventsContainerBehaviour? SoundsContainer { get; set; }

    public SceneObject? Opened { get; set; }

    public SceneObject? Closed { get; set; }

    /// <summary>Where one stands after he was freed.</summary>
    public Transform? Exit { get; set; }

    [NotAuthored]
    public SimpleHPSystem? Unit { get => field.Alive(); private set; }

    public bool Free => Unit is null;

    CagesContainer? Container => field ??= Scenes.First<CagesContainer>();

    public void SetUnit(SimpleHPSystem unit, IMoveToCage carry)
    {
        Unit = unit;
        SoundsContainer?.Play("cage_close", Transform, Transform.Position);
        Put(unit, Transform);
        InteractiveProcessor?.Available = true;
        if (UpgradeProcessor is { } upgrade && UpgradeAbility is { } ability)
        {
            upgrade.BaseTime = ability.Settings.ValueOf(SettingName.Duration);
            upgrade.Available = true;
            Lock(unit, 0);
        }
        unit.ChangeLife(carry.CageDamageDamage + Cost);
        unit.CanAutoRespawn = false;
        unit.LifeLeak = unit.Imprisoned = true;
        unit.OnDeathCompleteCallback += OnUnitDied;
        Switch(open: false);
    }

    public void FreeUnit(IActor? actor)
    {
        if (Unit is not { } unit)
            return;
        SoundsContainer?.Play("cage_open", Transform, Transform.Position);
        unit.OnDeathCompleteCallback -= OnUnitDied;
        Unit = null;
        UpgradeProcessor?.Available = false;
        if (InteractiveProcessor is { } work)
            (work.Available, work.BaseTime) = (false, normalTime);
        Switch(open: true);
        Put(unit, Exit ?? Transform);
        unit.Respawn(auto: false);
    }

    /// <summary>He has opened it himself.</summary>
    public void ForceFreeUnit()
    {
        if (Free)
            return;
        FreeUnit(null);
        GetBelow<QuestObject>()?.ForceCompletion(changeAvailable: true);
    }

    public void Switch(bool open)
    {
        Opened?.Active = open;
        Closed?.Active = !open;
    }

    protected override void OnStart()
    {
        Container?.AddCage(this);
        if ((InteractiveProcessor ??= GetBelow<InteractiveSimpleProcessor>()) is { } work)
        {
            normalTime = work.BaseTime;
            work.OnComplete += FreeUnit;
            // He doesn't give up while somebody is at the lock.
            work.OnStartCallback += _ => Unit?.LifeLeak = false;
            work.OnCompleteStop += () => Unit?.LifeLeak = true;
        }
        UpgradeProcessor?.OnResult += Upgrade;
        Switch(open: true);
    }

    protected override void OnDestroy() => Container?.RemoveCage(this);

    void OnUnitDied() => InteractiveProcessor?.Available = false;

    void Upgrade(object?[] parameters)
    {
        if (Unit is not { } unit || InteractiveProcessor is not { } work || UpgradeAbility is not { } ability)
            return;
        var successes = parameters.Int();
        work.BaseTime += ability.Settings.ValueOf(SettingName.DeltaTime) * successes;
        Lock(unit, successes / SuccessesEach);
    }

    // The first hunter who knows how.
    static ReferenceAbility? UpgradeAbility
    {
        get
        {
            foreach (var hunter in GameManager?.GetByTeam(1) ?? [])
            {
                if (hunter.AbilityIsAvailable(AbilityTable.CageUpgrade, out var ability) && ability is not null)
                    return ability;
            }
            return null;
        }
    }

    static void Lock(SimpleHPSystem unit, int level) =>
        unit.GetAbove<IUnitController>()?.SettingsContainer?.GetSetting(SettingName.CageLevel).Set(level, MostLocks);

    static void Put(SimpleHPSystem unit, Transform place) =>
        (unit.GetAbove<IUnitController>()?.Transform ?? unit.Transform).Position = place.Position;
}
