/*
 * Decides when a thrown projectile goes off and plays the effects that do the harm. A new
 * projectile gets its clock set through OnAddEvent; OnUpdate then advances it and checks for units
 * nearby, while a touch comes in through OnCollideUnit. These ways all end in Explode, which
 * destroys the projectile, raises OnExplode and hands owner and damage to the effects found on
 * this system's own object.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Lets what was thrown go off: after a moment, at a touch, or when somebody is near.</summary>
public sealed class GrenadeExplosionSystem : SceneSystem
{
    readonly List<IEffectSettings> effects = [];
    ISoundSettings? soundSettings;

    /// <summary>Seconds that everything thrown has.</summary>
    public float ExplosionTotalTime { get; set; } = 1;

    public float AutoExplodeDistance { get; set; } = 2;

    protected override void Join() => Hear(GrenadeProjectileComponent.OnCollideUnit, OnGrenadeCollideUnit);

    /// <summary>
    /// OnAddEvent is static, so it must be left again in OnDisable; otherwise a disabled system
    /// would still be called, and one enabled again would be called twice.
    /// </summary>
    protected override void OnEnable()
    {
        base.OnEnable();
        GrenadeProjectileComponent.OnAddEvent += OnGrenadeProjectileCreated;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        GrenadeProjectileComponent.OnAddEvent -= OnGrenadeProjectileCreated;
    }

    protected override void OnStart()
    {
        foreach (var component in Object.Components)
        {
            if (component is IEffectSettings settings)
                effects.Add(settings);
        }
        soundSettings = Get<ISoundSettings>();
    }

    protected override void OnUpdate()
    {
        var flying = GrenadeProjectileComponent.Items;
        // Backwards, because Explode destroys the current one and its removal must not make the
        // walk skip another.
        for (var i = flying.Count - 1; i >= 0; i--)
        {
            flying[i].ExplosionTime += Time.Delta;
            if (flying[i].ExplosionTime > flying[i].ExplosionTotalTime || IsNearAnybody(flying[i]))
                Explode(flying[i]);
        }
    }

    void OnGrenadeProjectileCreated(GrenadeProjectileComponent projectile) =>
        (projectile.ExplosionTime, projectile.ExplosionTotalTime) = (0, ExplosionTotalTime);

    void OnGrenadeCollideUnit(GrenadeProjectileComponent projectile, UnitComponent unit)
    {
        if (unit != projectile.Owner)
            Explode(projectile);
    }

    /// <summary>
    /// The model's place counts where there is one, else the unit's. Distances are compared
    /// squared, so 2 means less than 4; the thrower does not set it off.
    /// </summary>
    bool IsNearAnybody(GrenadeProjectileComponent projectile)
    {
        var place = projectile.Transform.Position;
        foreach (var unit in UnitComponent.Items)
        {
            var body = unit.ModelNode.Alive() ?? unit.Transform;
            if (unit != projectile.Owner
                && Vector3.DistanceSquared(body.Position, place) < AutoExplodeDistance * AutoExplodeDistance)
                return true;
        }
        return false;
    }

    /// <summary>
    /// The projectile is still read after Destroy, for its place, owner and damage, so the object
    /// has to outlast this call.
    /// </summary>
    void Explode(GrenadeProjectileComponent projectile)
    {
        // It is told at once that it is gone, so that a second touch in this frame does nothing.
        if (projectile.IsLeaving)
            return;
        projectile.Object.Destroy();
        GrenadeProjectileComponent.OnExplode.Raise(projectile);
        PlayEffects(projectile);
    }

    void PlayEffects(GrenadeProjectileComponent projectile)
    {
        var (place, occasion) = (projectile.Transform, projectile.Molotov ? EffectTarget.Shot : EffectTarget.Destroy);
        // Self-damage is left at its default of false, which spares the thrower.
        foreach (var settings in effects)
            settings.Play(occasion, place.Position, place.Rotation)
                .Explode(projectile.Owner.Alive(), projectile.Damage, projectile.DamageConfig);
        soundSettings?.Play(occasion, place.Position);
    }
}
