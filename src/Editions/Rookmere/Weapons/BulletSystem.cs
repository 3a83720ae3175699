using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Lets bullets hurt what they hit, and takes back those that have flown far enough.</summary>
public sealed class BulletSystem : SceneSystem
{
    const float Push = 50, PushRadius = 5;

    /// <summary>Nobody and nothing is thrown about by a hit, but townspeople.</summary>
    public bool NoForce { get; set; }

    protected override void Join() => Hear(BulletProjectileComponent.OnBulletCollision, OnBulletCollision);

    protected override void OnUpdate()
    {
        var bullets = BulletProjectileComponent.Items;
        for (var i = bullets.Count - 1; i >= 0; i--)
        {
            var bullet = bullets[i];
            bullet.LifeTime -= Time.Delta;
            if (bullet.LifeTime <= 0)
                TakeBack(bullet);
        }
    }

    // A bullet can touch two things in one step. It was taken back at the first.
    void OnBulletCollision(BulletProjectileComponent bullet, Contact contact)
    {
        if (!bullet.IsRunning)
            return;
        if (bullet.WeaponSource.Alive()?.WeaponConfig is { } config)
        {
            if (bullet.UnitSource.Alive() is { } shooter && contact.Other.Body is { } body)
                Hurt(bullet, shooter, config, body);
            contact.Other.Object.Get<ICrashable>()?.GetDamage(-1, config.Damage * 0.25f, contact.Other.Transform.Position);
        }
        TakeBack(bullet);
    }

    void Hurt(BulletProjectileComponent bullet, UnitComponent shooter, WeaponConfig config, Body body)
    {
        var from = bullet.Transform.Position - bullet.Transform.Forward + Vector3.UnitY;
        if (body.Get<CarComponent>() is { } car)
            CarComponent.OnDamage.Raise(car, shooter, config.CarDamage);
        if (body.Get<UnitComponent>() is { } unit && unit != shooter)
        {
            UnitComponent.OnDamage.Raise(unit, shooter, config.Damage, config.DamageConfig);
            Effects?.Play(
                GameManager?.GetEffect(shooter.PController?.Team ?? 0) ?? -1, bullet.Transform.Position, bullet.Transform.Rotation);
            if (config.DamageConfig is { ExplostionForce: > 0 and var force } && !NoForce)
                body.Strike(from, force, PushRadius);
        }
        if (body.Get<NPCComponent>() is { } npc)
        {
            NPCComponent.OnDamage.Raise(npc, shooter, config.Damage);
            body.Strike(from, Push, PushRadius);
        }
        if (body.Object.Layer == Layers.Loose && !NoForce)
            body.Strike(from, Push, PushRadius);
    }

    // In the pool it remembers nobody: with him it would keep his whole town in memory.
    static void TakeBack(BulletProjectileComponent bullet)
    {
        if (bullet.UnitSource?.Get<Collider>() is { } shooter)
            bullet.Get<Collider>()?.Ignore(shooter, false);
        (bullet.WeaponSource, bullet.UnitSource) = (null, null);
        Pool?.PutIntoPool(bullet.Name, bullet);
    }
}
