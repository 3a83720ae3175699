using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>What comes of touching: cars run people over and dent each other, people push, break and pick up.</summary>
public sealed class AttackerSystem : SceneSystem
{
    const float PushRadius = 4, RamPush = 5;

    /// <summary>A car that rolls hurts nobody.</summary>
    const float RammingSpeed = 4;

    /// <summary>Of two cars together, from which on both are dented.</summary>
    const float CrashSpeed = 20;

    const float RamDamage = 6, CrashDamage = 3;

    /// <summary>Whom or what a car pushes along it touches in every step: so many seconds are one crash.</summary>
    const float CrashLength = 0.5f;

    public GameConfig? GameConfig { get; set; }

    protected override void Join()
    {
        Hear(Attacker.OnCheckTrigger, CheckTrigger);
        Hear(Attacker.OnCheckCollision, CheckCollision);
        Hear(UnitComponent.OnInit, AddReach);
    }

    // The police and gangs leave everything as it is, and are too many to ask.
    static void AddReach(UnitComponent unit)
    {
        var isHired = unit.IsCop || unit.Gang is not null || unit.CitWay is not null;
        if (isHired || unit.Get<Attacker>() is not { } attacker || unit.GetBelow<AttackerReach>() is not null)
            return;
        SceneObject reach = new("Reach", new(0, 1.2f, 0))
        {
            new SphereCollider { IsTrigger = true, Radius = 1.25f }, new AttackerReach { Attacker = attacker },
        };
        reach.Layer = Layers.Touch;
        unit.Object.Add(reach);
    }

    void CheckCollision(Attacker attacker, Contact contact)
    {
        if (!attacker.SuperForce || attacker.Owner is not { } owner || attacker.GetAbove<Body>() is not { } body)
            return;
        var speed = body.Velocity.Length();
        if (speed >= RammingSpeed && contact.Other.Get<ICrashable>() is { } thing)
            Break(attacker, thing);
        if (contact.Other.Body is not { } other)
            return;
        if (speed >= RammingSpeed)
            Ram(attacker, owner, other, speed * RamDamage * Side(body, contact.Point, ahead: 1, aside: 0.2f, behind: 0));
        var both = speed + other.Velocity.Length();
        if (both < CrashSpeed || body.Get<CarComponent>() is not { } car || other.Get<CarComponent>() is not { } rival)
            return;
        var now = (float)Time.Now;
        if (now - attacker.CrashTime < CrashLength)
            return;
        attacker.CrashTime = now;
        // Cars bear a blow from ahead best.
        CarComponent.OnDamage.Raise(car, owner, both * CrashDamage * Side(body, contact.Point, ahead: 0.25f, aside: 0.5f, behind: 1));
        CarComponent.OnDamage.Raise(rival, owner, both * CrashDamage * Side(other, contact.Point, ahead: 0.25f, aside: 0.5f, behind: 1));
    }

    void Ram(Attacker attacker, UnitComponent owner, Body other, float damage)
    {
        if (other.Get<UnitComponent>() is { } unit)
        {
            other.Strike(attacker.Transform.Position, RamPush, PushRadius);
            if (unit != owner && (damage <= 0 || IsNewRam(unit)))
                UnitComponent.OnDamage.Raise(unit, owner, damage, GameConfig?.CarHitDamageConfig);
        }
        if (other.Get<NPCComponent>() is { } npc)
        {
            other.Strike(attacker.Transform.Position, RamPush, PushRadius);
            NPCComponent.OnDamage.Raise(npc, owner, damage);
        }
    }

    static bool IsNewRam(UnitComponent unit)
    {
        if (Time.Now - unit.RamTime < CrashLength)
            return false;
        unit.RamTime = Time.Now;
        return true;
    }

    /// <summary>Where a car was touched.</summary>
    static float Side(Body car, Vector3 point, float ahead, float aside, float behind)
    {
        var way = (point - car.Transform.Position) with { Y = 0 };
        if (way.LengthSquared() < 0.0001f)
            return ahead;
        // Within 45 degrees of straight ahead, and of straight back.
        var cosine = Vector3.Dot(Vector3.Normalize(way), car.Transform.Forward);
        return cosine > 0.70711f ? ahead : cosine > -0.70711f ? aside : behind;
    }

    void CheckTrigger(Attacker attacker, Collider other)
    {
        if (attacker.IsLeaving || other.IsLeaving)
            return;
        var isPerson = other.Get<UnitComponent>() is not null || other.Get<NPCComponent>() is not null;
        if (isPerson && !attacker.SuperForce && attacker.Owner is not null && other.Get<Body>() is { } body)
            body.Sweep(attacker.Transform.Position, attacker.BumpForceUnit, PushRadius);
        var now = (float)Time.Now;
        if (now - attacker.DelayTime < attacker.Seconds)
            return;
        if (other.Get<ICrashable>() is { } thing)
            Break(attacker, thing);
        else if (other.Get<BonusPellix>() is { } bonus)
            Take(attacker, bonus);
        else if (attacker.Recruiter is not null && other.Get<PlayerPellix>() is not null && other.Object != attacker.Object)
            attacker.DelayTime = now;
    }

    // On one day of the calendar everybody is as strong as a car.
    static void Break(Attacker attacker, ICrashable thing)
    {
        var isStrong = attacker.SuperForce || Records.DayOfForce.Data is { IsActual: true };
        thing.GetDamage(-1, isStrong ? thing.HP : thing.HP / 10, attacker.Transform.Position);
    }

    // The police take nothing, and townspeople belong to no group.
    void Take(Attacker attacker, BonusPellix bonus)
    {
        if (attacker.Recruiter?.Player is { } player && attacker.Owner is { IsCop: false } unit
            && unit.Ai is null or { Main: true } && (!unit.IsInCar || GameConfig?.CarTakeBonus == true))
            bonus.Get(player);
    }
}
