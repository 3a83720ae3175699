using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// Decides what everybody does whom no player steers. Each has his own rhythm in which he thinks anew; between two thoughts he
/// goes where he wanted to, and shoots at whom he meets.
/// </summary>
public sealed partial class BotSystem : SceneSystem
{
    /// <summary>Who is after the player at less than this doesn't look for somebody nearer.</summary>
    const float Loyalty = 25;

    /// <summary>Slower cars can be boarded; and only so many seconds after leaving one.</summary>
    const float BoardingSpeed = 4, BoardingPause = 5;

    /// <summary>Who is so near to a place has been there. Cars would circle around it.</summary>
    const float There = 3, ThereByCar = 10;

    /// <summary>With so few left, nobody hides any more.</summary>
    const int Few = 4;

    bool isTutorialComplete;
    Routine? leaveCheck, attackCheck;

    /// <summary>A script leads everybody: nobody changes his mind by himself.</summary>
    public bool Cinema { get; set; }

    /// <summary>Metres at which one is shot at.</summary>
    public float AttackDistance { get; set; } = 16;

    /// <summary>Seconds in which a driver has to get on.</summary>
    public float AiLeaveDelay { get; set; } = 2;

    public float AiAttackDelay { get; set; } = 0.5f;

    public float AiChangeBehaviorDelay { get; set; } = 1.5f;

    protected override void Join()
    {
        Hear(UnitComponent.OnCarAvailableAdd, OnCarAvailableAdd);
        Hear(CarComponent.OnLeave, OnCarLeave);
        UnitComponent.OnAddEvent += OnAddUnit;
        UnitComponent.OnRemoveEvent += OnRemoveUnit;
        Hear(UnitComponent.OnDeath, OnUnitDeath);
        Hear(UnitComponent.OnDamage, OnUnitDamage);
        NPCComponent.OnAddEvent += OnAddNPC;
        NPCComponent.OnRemoveEvent += OnRemoveNPC;
        Hear(GameComponent.OnGameStart, OnGameStart);
        leaveCheck = Run(LeaveCarAiCheck());
        attackCheck = Run(AttackAiCheck());
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        UnitComponent.OnAddEvent -= OnAddUnit;
        UnitComponent.OnRemoveEvent -= OnRemoveUnit;
        NPCComponent.OnAddEvent -= OnAddNPC;
        NPCComponent.OnRemoveEvent -= OnRemoveNPC;
        leaveCheck?.Stop();
        attackCheck?.Stop();
        foreach (var unit in UnitComponent.Items)
            unit.BehaviorChangeRoutine?.Stop();
        foreach (var walker in NPCComponent.Items)
            walker.BehaviorChangeRoutine?.Stop();
    }

    /// <summary>Gives a bot a new goal, and finds where that is.</summary>
    public void SetTarget(UnitComponent unit, BotTarget target)
    {
        if (!unit.IsAi || Cinema || IsActor(unit) || unit.Ai is not { } brain)
            return;
        var isSeeking = unit == seeker && GameComponent.CurrentUnit is { Lives: > 0 };
        if (isSeeking)
            target = BotTarget.Enemy;
        brain.ClearActions();
        var (last, isSameWish) = (brain.TargetTransform, brain.BotTarget == target);
        brain.BotTarget = target;
        if (target == BotTarget.Enemy)
            brain.UnitTarget = isSeeking ? GameComponent.CurrentUnit
                : IsAfterPlayer(unit, brain.UnitTarget) ? brain.UnitTarget
                : NavigationSystem.GetEnemy(unit);
        if (target is BotTarget.Enemy or BotTarget.NPC)
            brain.NpcTarget = NavigationSystem.GetNeutral(unit, unit.Transform.Position);
        brain.TargetTransform = target switch
        {
            BotTarget.Enemy when brain.UnitTarget is { } foe => foe.Transform,
            BotTarget.Enemy or BotTarget.NPC when brain.NpcTarget is { } walker => walker.Transform,
            _ => NavigationSystem.GetPoint(target, unit.Transform.Position),
        };
        // Who turned round at every thought would get nowhere.
        if (isSameWish && IsRunPoint(brain.TargetTransform) && IsRunPoint(last) && !IsNear(unit, last!, unit.IsInCar ? ThereByCar : There))
            brain.TargetTransform = last;
        unit.DoFollow = true;
    }

    /// <summary>Turns one against another, whatever he was about.</summary>
    public static void SetTargetUnit(UnitComponent killer, UnitComponent target)
    {
        if (killer.Ai is not { } brain)
            return;
        AimAt(killer, target);
        (brain.TargetTransform, brain.BotTarget, killer.DoFollow) = (target.Transform, BotTarget.Enemy, true);
    }

    /// <summary>Drops everything, and looks about in panic.</summary>
    public static void Stop(UnitComponent unit)
    {
        if (!unit.IsAi || unit.Ai is not { } brain)
            return;
        brain.ClearActions();
        brain.AddAction(AIStatus.Panic, AI.Actions.CreateSearch(enemy: true, 0.01f, brain));
    }

    static bool IsRunPoint(Transform? place) => place?.Object.Get<NavigationComponent>() is { Blocked: false };

    static bool IsAfterPlayer(UnitComponent unit, UnitComponent? target) =>
        target is { Lives: > 0, IsAi: false } && IsNear(unit, target, Loyalty);

    static bool IsNear(Component one, Component other, float distance) =>
        Vector3.DistanceSquared(one.Transform.Position, other.Transform.Position) < distance * distance;

    /// <summary>Does what stands in his part, whatever he meets.</summary>
    static bool IsActor(UnitComponent unit) => unit.PController is { IsActor: true };

    /// <summary>Belongs to nobody but himself: no policeman, gangster or guard.</summary>
    static bool IsFree(UnitComponent unit) => unit is { IsCop: false, Gang: null, CitWay: null };

    /// <summary>Some have got their character already, while the last ones were still being built.</summary>
    void OnGameStart()
    {
        isTutorialComplete = TutorialSystem.IsComplete();
        foreach (var unit in UnitComponent.Items)
        {
            if (unit.Ai is { BotType: BotType.TotalPassive })
                InitAI(unit);
        }
    }

    void OnCarAvailableAdd(UnitComponent unit, CarComponent car)
    {
        if (isTutorialComplete && unit is { IsAi: true, IsInCar: false, Lives: > 0 } && IsFree(unit) && !car.Driver.IsAlive()
            && (car.VehicleRovanta?.GetSpeed() ?? 0) < BoardingSpeed && Time.Now - unit.LeaveCarTime > BoardingPause)
            unit.PController?.EnterCar();
    }

    static void OnCarLeave(CarComponent car, UnitComponent unit)
    {
        if (!unit.IsAi)
            return;
        unit.LeaveCarTime = (float)Time.Now;
        unit.Ai?.BotType = BotType.AggressiveWalker;
    }

    void OnUnitDamage(UnitComponent target, UnitComponent? killer, float amount, DamageConfig? kind)
    {
        if (target.IsCop && killer is not null && killer != target && IsNear(target, killer, AttackDistance))
            SetTargetUnit(target, killer);
    }

    void OnUnitDeath(UnitComponent dead, UnitComponent? killer, DamageConfig? kind)
    {
        var left = 0;
        foreach (var unit in UnitComponent.Items)
        {
            if (unit.Lives > 0 && IsFree(unit))
                left++;
            if (unit is { Gang: null, CitWay: null } && unit.Ai?.UnitTarget == dead)
                SetTarget(unit, BotTarget.Enemy);
        }
        if (left > Few)
            return;
        foreach (var unit in UnitComponent.Items)
        {
            if (unit is { IsAi: true, Lives: > 0 } && IsFree(unit) && unit.Ai is { } brain)
                brain.BotType = Rouse(brain.BotType);
        }
    }

    static BotType Rouse(BotType type) => type switch
    {
        BotType.PassiveWalker => BotType.AggressiveWalker,
        BotType.PassiveDriver => BotType.AggressiveDriver,
        _ => type,
    };

    /// <summary>Who doesn't get on in his car gets out.</summary>
    IEnumerator<Wait> LeaveCarAiCheck()
    {
        while (!Cinema)
        {
            for (var i = UnitComponent.Items.Count - 1; i >= 0; i--)
            {
                var unit = UnitComponent.Items[i];
                if (!unit.IsAi || !unit.IsInCar || !IsFree(unit))
                    continue;
                var at = unit.Transform.Position;
                if (Vector3.DistanceSquared(at, unit.LastPosition) < 1)
                    unit.PController?.EnterCar();
                unit.LastPosition = at;
            }
            yield return Wait.Seconds(AiLeaveDelay);
        }
    }
}
