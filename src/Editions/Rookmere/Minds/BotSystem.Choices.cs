/*
 * Gives each bot a character and turns it, again and again, into a goal. OnAddUnit and OnAddNPC
 * start one routine for each newcomer and keep it on him, so that removal or OnDisable can stop
 * it. BehaviorChange calls InitAI while the type is None, asks Choose for a wish and hands it to
 * SetTarget; walkers only stroll or stand.
 */
namespace Fairground.Rookmere;

// What each one is like, and what he therefore wants.
public sealed partial class BotSystem
{
    /// <summary>Below this part of his lives an aggressive one looks for medicine too.</summary>
    const float Wounded = 0.2f;

    /// <summary>Gives somebody his character.</summary>
    public void InitAI(UnitComponent unit)
    {
        if (unit.Ai is not { } brain)
            return;
        // The order matters: policemen get their type even before the tutorial is done, everybody
        // else TotalPassive, which OnGameStart later has drawn again.
        brain.BotType = unit switch
        {
            { IsCop: true } => BotType.AggressiveWalker,
            _ when !isTutorialComplete => BotType.TotalPassive,
            { Gang: not null } => BotType.PassiveWatching,
            _ => DrawType(),
        };
    }

    internal static BotType DrawType()
    {
        // Each test draws afresh, so the shares multiply: 5% insane, 19% drivers in equal halves,
        // 60.8% aggressive and 15.2% passive walkers.
        if (Chance.Value < 0.05f)
            return BotType.Insane;
        if (Chance.Value < 0.2f)
            return Chance.Value < 0.5f ? BotType.AggressiveDriver : BotType.PassiveDriver;
        return Chance.Value < 0.8f ? BotType.AggressiveWalker : BotType.PassiveWalker;
    }

    void OnAddUnit(UnitComponent unit) => unit.BehaviorChangeRoutine = Run(BehaviorChange(unit));

    static void OnRemoveUnit(UnitComponent unit) => unit.BehaviorChangeRoutine?.Stop();

    void OnAddNPC(NPCComponent walker)
    {
        walker.Transform.EulerAngles = new(0, Chance.Range(0f, 360f), 0);
        walker.BehaviorChangeRoutine = Run(NpcBehaviorChange(walker));
    }

    static void OnRemoveNPC(NPCComponent walker) => walker.BehaviorChangeRoutine?.Stop();

    IEnumerator<Wait> BehaviorChange(UnitComponent unit)
    {
        while (unit.IsAlive())
        {
            if (unit.Ai is { BotType: BotType.None })
                InitAI(unit);
            if (isTutorialComplete && unit is { IsAi: true, CitWay: null } && Choose(unit) is { } target)
                SetTarget(unit, target);
            // By default 0.45 to 2.85 seconds, drawn each time, so bots don't think in step.
            yield return Wait.Seconds(AiChangeBehaviorDelay * Chance.Range(0.3f, 1.9f));
        }
    }

    /// <summary>Null when he goes on as before.</summary>
    static BotTarget? Choose(UnitComponent unit)
    {
        if (unit.IsCop)
            return Patrol(unit);
        var type = unit.Ai?.BotType ?? BotType.None;
        if (type == BotType.TotalPassive)
            return BotTarget.Run;
        if (unit.IsInCar)
            return type == BotType.AggressiveDriver ? BotTarget.Enemy : BotTarget.Run;
        // The first match wins, so a gun comes before healing. Armed, with 50 of 100 lives and no
        // armor, a passive walker wants Heal, an aggressive one Armor. PassiveWatching gives null,
        // which leaves gang members to Watch.
        return type switch
        {
            BotType.Insane => BotTarget.Enemy,
            BotType.PassiveWalker or BotType.AggressiveWalker when !IsArmed(unit) => BotTarget.Gun,
            BotType.PassiveWalker when unit.Lives < unit.MaxLives => BotTarget.Heal,
            BotType.PassiveWalker => unit.Armor < unit.MaxArmor ? BotTarget.Armor : BotTarget.Run,
            BotType.AggressiveWalker when unit.Lives < Wounded * unit.MaxLives => BotTarget.Heal,
            BotType.AggressiveWalker => unit.Armor <= 0 ? BotTarget.Armor : BotTarget.Enemy,
            BotType.PassiveDriver or BotType.AggressiveDriver => BotTarget.Car,
            _ => null,
        };
    }

    /// <summary>While nobody is wanted a policeman forgets whom he fired at, and mostly stands about.</summary>
    static BotTarget? Patrol(UnitComponent cop)
    {
        if (GameComponent.Wanted > 0)
            return BotTarget.Enemy;
        // LookAround skips policemen while Wanted is 0, so the aim has to be cleared here.
        cop.PController?.SetAim(0, 0);
        if (Chance.Value < 0.1f)
            return BotTarget.Run;
        cop.Ai?.Stop();
        cop.DoFollow = false;
        return null;
    }

    /// <summary>With more than a knife.</summary>
    static bool IsArmed(UnitComponent unit) => unit.Weapon()?.Item?.ItemConfig is not (null or MeleeWeaponConfig);

    IEnumerator<Wait> NpcBehaviorChange(NPCComponent walker)
    {
        // Drawn once for each walker, by default 4.5 to 8.85 seconds, and kept for his whole life.
        var pause = Wait.Seconds(AiChangeBehaviorDelay * Chance.Range(3, 5.9f));
        while (true)
        {
            yield return pause;
            if (walker.Ai is not { } brain)
                continue;
            brain.ClearActions();
            walker.DoFollow = Chance.Value < 0.4f;
            if (walker.DoFollow)
                (brain.BotTarget, brain.TargetTransform) = (BotTarget.Run, NavigationSystem.GetRunPoint(walker.Transform.Position));
            else
                brain.Stop();
        }
    }
}
