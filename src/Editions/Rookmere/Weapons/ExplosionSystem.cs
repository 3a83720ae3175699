/*
 * Turns the enabling of an ExplosionComponent into a blast and, if it has a burning time, a fire.
 * Enabling starts Grow, which widens the trigger frame by frame; contacts raised meanwhile reach
 * ExplosionTrigger, which works out the damage from the current radius and passes it to Hurt. Grow
 * then disables the component and starts Burn, which runs on its own and looks through the lists
 * of units, cars and people instead of using the trigger. Hited is shared by these steps and must
 * be empty when a blast starts.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Lets blasts grow, hurt and burn.</summary>
public sealed class ExplosionSystem : SceneSystem
{
    const float GrowingTime = 0.2f;

    /// <summary>So near, nobody gets off lightly.</summary>
    const float DeadlyRadius = 3;

    const float SecondsBetweenBurns = 0.5f;

    protected override void Join()
    {
        Hear(ExplosionComponent.OnEn, ExplosionEnable);
        Hear(ExplosionComponent.OnBlastContact, ExplosionTrigger);
    }

    void ExplosionEnable(ExplosionComponent explosion)
    {
        explosion.Hited.Clear();
        Run(Grow(explosion));
    }

    IEnumerator<Wait> Grow(ExplosionComponent explosion)
    {
        // Growth stops early if the component no longer runs. OutQuad is fast at first, so the
        // near ones are reached almost at once.
        for (var time = 0f; time < GrowingTime && explosion.IsRunning; time += Time.Delta)
        {
            explosion.Collider?.Radius = explosion.Radius * Easing.At(Ease.OutQuad, time / GrowingTime);
            yield return Wait.Frame;
        }
        // The last bit of the way counts as well.
        explosion.Collider.Alive()?.Radius = explosion.Radius;
        // Two steps pass at full radius, so that contacts at that size can still be raised before
        // the ball shrinks to nothing.
        yield return Wait.Step;
        yield return Wait.Step;
        if (explosion.IsLeaving)
            yield break;
        explosion.Collider?.Radius = 0;
        explosion.Enabled = false;
        // The owner goes along as an argument because the field is cleared right after.
        if (explosion.BurningTime > 0)
            Run(Burn(explosion, explosion.Owner));
        // In the pool it remembers nobody: with him it would keep his whole town in memory.
        explosion.Owner = null;
        explosion.Hited.Clear();
    }

    // By a ball's radius one knows how far away somebody is whom it has just reached.
    void ExplosionTrigger(ExplosionComponent explosion, Collider other)
    {
        if (other.Body is { } body && !explosion.Hited.Contains(body) && explosion.Collider is { Radius: > 0 } ball)
        {
            explosion.Hited.Add(body);
            // Full damage up to a radius of 3, then less in a straight line. With Damage 100 and
            // Radius 8, contact at 3 gives 100 and at 8 gives 100 * (1 - 5/8) = 37.5.
            var amount = explosion.Damage * (1 - MathF.Max(0, ball.Radius - DeadlyRadius) / explosion.Radius);
            if (amount > 0)
                Hurt(explosion, body, amount);
        }
        // Breakable things take their whole HP at any distance, and need no Body for it.
        if (other.Get<ICrashable>() is { } thing)
            thing.GetDamage(-1, thing.HP, explosion.Transform.Position);
    }

    static void Hurt(ExplosionComponent explosion, Body body, float amount)
    {
        var (owner, center) = (explosion.Owner.Alive(), explosion.Transform.Position);
        if (body.Get<UnitComponent>() is { } unit && (unit != owner || explosion.SelfDamage))
        {
            UnitComponent.OnDamage.Raise(unit, owner, amount, explosion.DamageConfig);
            body.Sweep(center, explosion.Force, explosion.Radius);
        }
        // A driver who could be hurt is put in Hited, so that this blast does not hit him
        // separately afterwards. The car is pushed with a tenth of the force.
        if (body.Get<CarComponent>() is { } car)
        {
            // Whoever sits in it is safe from all but its end.
            if (car.Driver.Alive() is { } driver && (driver != owner || explosion.SelfDamage) && driver.Get<Body>() is { } inside)
                explosion.Hited.Add(inside);
            CarComponent.OnDamage.Raise(car, owner, amount);
            body.Sweep(center, explosion.Force / 10, explosion.Radius);
        }
        if (body.Get<NPCComponent>() is { } npc)
        {
            NPCComponent.OnDamage.Raise(npc, owner, amount);
            body.Sweep(center, explosion.Force, explosion.Radius);
        }
    }

    // The fire goes on when the blast's object has long been used for another one: all that it needs is kept here.
    static IEnumerator<Wait> Burn(ExplosionComponent explosion, UnitComponent? owner)
    {
        var (center, kind) = (explosion.Transform.Position, explosion.DamageConfig);
        var (reach, amount) = (explosion.Radius * explosion.Radius, explosion.BurningDamage * SecondsBetweenBurns);
        // Half-second burns, one second short of BurningTime: 5 seconds give 8 burns, and 18
        // damage a second makes 9 in each. At 1 second or less there are none.
        var burns = 2 * explosion.BurningTime - 2;
        for (var burn = 0; burn < burns; burn++)
        {
            // Damage may shorten the list during the walk, so the index is clamped: at 5 with 3
            // left, it goes on at 2.
            var units = UnitComponent.Items;
            for (var i = units.Count - 1; i >= 0; i = Math.Min(i, units.Count) - 1)
            {
                if (units[i].Lives > 0 && !UnitLivesSystem.HasWon(units[i]) && IsNear(units[i], center, reach))
                    UnitComponent.OnDamage.Raise(units[i], owner.Alive(), amount, kind);
            }
            var cars = CarComponent.Items;
            for (var i = cars.Count - 1; i >= 0; i = Math.Min(i, cars.Count) - 1)
            {
                if (cars[i].Lives > 0 && IsNear(cars[i], center, reach))
                    CarComponent.OnDamage.Raise(cars[i], owner.Alive(), amount);
            }
            var people = NPCComponent.Items;
            for (var i = people.Count - 1; i >= 0; i = Math.Min(i, people.Count) - 1)
            {
                if (people[i].Lives > 0 && IsNear(people[i], center, reach))
                    NPCComponent.OnDamage.Raise(people[i], owner.Alive(), amount);
            }
            yield return Wait.Seconds(SecondsBetweenBurns);
        }
    }

    /// <summary>
    /// Here reach is the radius squared, which saves a root.
    /// </summary>
    static bool IsNear(Component thing, Vector3 center, float reach) => Vector3.DistanceSquared(thing.Transform.Position, center) < reach;
}
