using System.Numerics;

namespace Fairground.Rookmere;

// How they get there: a fifth of them takes a step at each turn.
public sealed partial class BotSystem
{
    /// <summary>Ways lead around cars, but who wants one goes up to it.</summary>
    const float AtTheDoor = 9;

    Turns turns = new(5);

    protected override void OnUpdate()
    {
        turns.Next();
        for (var i = UnitComponent.Items.Count - 1; i >= 0; i--)
        {
            var unit = UnitComponent.Items[i];
            unit.AttackCooldown += Time.Delta;
            if (unit.AttackCooldown > Cycle)
                unit.AttackCooldown = 0;
            if (unit.DoFollow && turns.Has(i))
                UpdateFollow(unit);
        }
        for (var i = NPCComponent.Items.Count - 1; i >= 0; i--)
        {
            var walker = NPCComponent.Items[i];
            if (walker.DoFollow && turns.Has(i))
                walker.DoFollow = walker.Ai is { TargetTransform: { } place } brain && !Follow(brain, place.Position, 1);
        }
    }

    void UpdateFollow(UnitComponent unit)
    {
        if (unit.DoFollowByWay && unit.FollowWaypoints.Count > 0)
            CheckWaypoint(unit);
        else if (unit.Ai is not { TargetTransform: { } target } brain)
            return;
        else if (brain.BotTarget == BotTarget.Car && !unit.IsInCar && IsNear(unit, target, AtTheDoor))
            brain.Head(target.Position);
        else
            Follow(brain, target.Position, GetFollowRange(unit, brain.BotTarget));
    }

    void CheckWaypoint(UnitComponent unit)
    {
        var way = FlatWay(unit, unit.FollowWaypoints[0]);
        if (way.LengthSquared() < 1)
        {
            unit.FollowWaypoints.RemoveAt(0);
            if (unit.FollowWaypoints.Count == 0)
            {
                SetTarget(unit, BotTarget.Run);
                unit.DoFollowByWay = false;
                return;
            }
            way = FlatWay(unit, unit.FollowWaypoints[0]);
        }
        if (way != Vector3.Zero)
            way = Vector3.Normalize(way);
        unit.PController?.SetAxis(way.X, way.Z);
    }

    static Vector3 FlatWay(UnitComponent unit, Vector3 point) => (point - unit.Transform.Position) with { Y = 0 };

    /// <summary>True when the bot stands: there, or where no way leads on.</summary>
    static bool Follow(AIGangs brain, Vector3 point, float attackDistanceSq)
    {
        if (brain.FlatDistanceSquared(point) >= attackDistanceSq)
            return !brain.Steer(point);
        brain.Stop();
        return true;
    }

    /// <summary>The square of how near he goes: with a gun one keeps away from others, and the police more so.</summary>
    static float GetFollowRange(UnitComponent unit, BotTarget target)
    {
        const float place = 1.5f, hands = 6.25f, gun = 12.25f, police = 20.25f;
        if (target != BotTarget.Enemy)
            return place;
        var hasGun = IsArmed(unit) && !unit.IsInCar;
        return unit.IsCop ? hasGun ? police : gun : hasGun ? gun : hands;
    }
}
