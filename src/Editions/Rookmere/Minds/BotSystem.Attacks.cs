/*
 * Picks the bots' targets and aims at them. AttackAiCheck wakes every AiAttackDelay seconds and,
 * once the tutorial is done, passes the units to LookAround, which asks Guard, Watch or FindEnemy
 * and then FindCar. Their result is an aim in PController and a goal in the brain, which
 * UpdateFollow turns into steps. Firing and resting follow AttackCooldown, which OnUpdate advances
 * and wraps at Cycle.
 */
using System.Numerics;

namespace Fairground.Rookmere;

// Who shoots at whom. Bots fire by aiming: their bodies do the rest.
public sealed partial class BotSystem
{
    /// <summary>Seconds of fighting, and with the rest after it.</summary>
    const float Engaged = 1.5f, Cycle = 2.2f;

    const float Chest = 1.5f;

    /// <summary>Degrees by which rivals aim beside, either way, up to a rank of the player.</summary>
    public (long Rank, float Degrees)[] AimErrors { get; set; } = [(3, 9), (6, 5), (long.MaxValue, 3)];

    IEnumerator<Wait> AttackAiCheck()
    {
        while (true)
        {
            yield return Wait.Seconds(AiAttackDelay);
            if (isTutorialComplete)
                LookForIdler();
            for (var i = UnitComponent.Items.Count - 1; i >= 0 && isTutorialComplete; i--)
                LookAround(UnitComponent.Items[i]);
        }
    }

    void LookAround(UnitComponent unit)
    {
        if (unit.Ai is not { } brain || IsActor(unit) || (unit.IsCop && GameComponent.Wanted == 0))
            return;
        // AttackCooldown runs from 0 to 2.2, so the rest lasts 0.7 seconds; the default pass of
        // 0.5 seconds is shorter and doesn't skip it. Drivers get no rest.
        if (unit.AttackCooldown > Engaged && !unit.IsInCar)
        {
            // He goes on firing at where his enemy was: that gives the other a moment.
            if (unit.DoFollow && brain.BotTarget == BotTarget.Enemy)
                SetTarget(unit, BotTarget.Run);
            return;
        }
        // SetTarget writes UnitTarget only for Enemy, so after a rest spent on Run a policeman
        // still knows his player and takes him up again.
        if (unit.IsCop && brain.BotTarget != BotTarget.Enemy && brain.UnitTarget is { Lives: > 0, IsAi: false } known
            && IsNear(unit, known, AttackDistance))
            SetTargetUnit(unit, known);
        if (unit is not { IsAi: true, Lives: > 0, IsInCar: false } || brain.BotType == BotType.TotalPassive)
            return;
        var found = unit switch
        {
            { CitWay: { } way } => Guard(unit, brain, way),
            { Gang: { } gang } => Watch(unit, brain, gang),
            _ => FindEnemy(unit, brain),
        };
        // FindCar stands first so that it runs even when a person was found; a car then replaces
        // that aim and goal. The aim is cleared only if both searches fail.
        if (!FindCar(unit, brain) && !found)
            unit.PController?.SetAim(0, 0);
    }

    /// <summary>
    /// Takes the first match in the order of Items, not the nearest. CanHit comes last, so that its
    /// ray is cast only for those who passed the cheaper tests.
    /// </summary>
    bool FindEnemy(UnitComponent unit, AIGangs brain)
    {
        foreach (var other in UnitComponent.Items)
        {
            if (other is not { Lives: > 0, Gang: null } || other == unit || (unit.IsCop && other.IsAi) || !CanHit(unit, other))
                continue;
            AimAt(unit, other, ErrorOf(unit));
            Chase(unit, brain, other, other.Transform);
            return true;
        }
        return false;
    }

    /// <summary>
    /// The driver becomes UnitTarget, but aim and goal are the car itself.
    /// </summary>
    bool FindCar(UnitComponent unit, AIGangs brain)
    {
        foreach (var car in CarComponent.Items)
        {
            if (car.Driver.Alive() is not { } driver || car.Lives <= 0 || (driver.IsCop && unit.IsCop)
                || (unit.CitWay is not null && driver.CitWay == unit.CitWay) || !CanHit(unit, car))
                continue;
            AimAt(unit, car, ErrorOf(unit));
            Chase(unit, brain, driver, car.Transform);
            return true;
        }
        return false;
    }

    /// <summary>Stays at the wreck of his van, until the player has hurt one of them.</summary>
    bool Guard(UnitComponent guard, AIGangs brain, CITWayComponent way)
    {
        // An attacker aims at the player and follows him at any distance, without asking CanHit.
        if (brain.BotType == BotType.CITAttacker)
        {
            if (GameComponent.CurrentUnit is not { } player)
                return false;
            AimAt(guard, player);
            (brain.TargetTransform, brain.BotTarget, guard.DoFollow) = (player.Transform, BotTarget.Enemy, true);
            return true;
        }
        // A guard's goal is set to his post before the search, so he fires at people without
        // chasing them. Without a post it is null, and UpdateFollow takes no step.
        if (brain.BotType != BotType.CITGuard)
            return false;
        (brain.TargetTransform, brain.BotTarget, guard.DoFollow) = (way.Posts.GetValueOrDefault(guard), BotTarget.Run, true);
        foreach (var other in UnitComponent.Items)
        {
            if (other is not { Lives: > 0, CitWay: null, IsCop: false } || !CanHit(guard, other))
                continue;
            AimAt(guard, other);
            return true;
        }
        return false;
    }

    /// <summary>Never lets the player out of his sight.</summary>
    static bool Watch(UnitComponent member, AIGangs brain, GangComponent gang)
    {
        if (GameComponent.CurrentUnit is not { } player)
            return false;
        AimAt(member, player);
        // In Watch, a member 3 metres or more from his post walks back as in Release; nearer, or
        // without a post, he halts and forgets his target.
        switch (gang.State)
        {
            case GangState.Attack:
                Chase(member, brain, player, player.Transform);
                break;
            case GangState.Release:
            case GangState.Watch when gang.Posts.GetValueOrDefault(member) is { } post && !IsNear(member, post, 3):
                (brain.TargetTransform, brain.BotTarget, member.DoFollow) = (gang.Posts.GetValueOrDefault(member), BotTarget.Run, true);
                break;
            default:
                brain.Stop();
                (brain.UnitTarget, brain.TargetTransform, member.DoFollow) = (null, null, false);
                break;
        }
        return true;
    }

    /// <summary>In reach, and no house between them.</summary>
    bool CanHit(UnitComponent unit, Component other)
    {
        if (!IsNear(unit, other, AttackDistance))
            return false;
        var way = other.Transform.Position - unit.Transform.Position;
        // The ray ends at the target's distance, so a house behind him doesn't count.
        return !Physics.Ray(unit.Transform.Position + new Vector3(0, Chest, 0), way, out _, way.Length(), Layers.Building);
    }

    static void Chase(UnitComponent unit, AIGangs brain, UnitComponent target, Transform place) =>
        (brain.UnitTarget, brain.TargetTransform, brain.BotTarget, unit.DoFollow) = (target, place, BotTarget.Enemy, true);

    static void AimAt(UnitComponent unit, Component target, float error = 0)
    {
        var way = target.Transform.Position - unit.Transform.Position;
        // Drawn anew at each call: 9 degrees at 16 metres is up to 2.5 metres beside.
        if (error > 0)
            way = Vector3.Transform(
                way, Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(Chance.Range(-error, error))));
        unit.PController?.SetAim(way.X, way.Z);
    }

    /// <summary>Newcomers meet rivals who are no better.</summary>
    float ErrorOf(UnitComponent unit)
    {
        var rank = RankSystem?.Current?.Level ?? 1;
        // The first entry that isn't below the rank wins, so the table must ascend: rank 5 fails
        // 3, passes 6 and gives 5 degrees.
        foreach (var (last, degrees) in AimErrors)
        {
            if (rank <= last)
                return IsFree(unit) ? degrees : 0;
        }
        return 0;
    }
}
