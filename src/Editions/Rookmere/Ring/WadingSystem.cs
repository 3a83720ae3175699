/*
 * Plays ripples and a water sound at intervals for living units on foot who stand deep enough, and
 * a splash for whoever the water kills.
 */
namespace Fairground.Rookmere;

/// <summary>Lets it be seen and heard that somebody stands in water, before it is too late and when it is.</summary>
public sealed class WadingSystem : SceneSystem
{
    const float SecondsBetweenSplashes = 0.35f;

    float wait;

    protected override void Join() => Hear(UnitComponent.OnDeath, OnUnitDeath);

    protected override void OnUpdate()
    {
        // One countdown serves all units, so they ripple in the same frame.
        if ((wait -= Time.Delta) > 0)
            return;
        wait = SecondsBetweenSplashes;
        foreach (var unit in UnitComponent.Items)
        {
            // With a WadingDepth of 1, a unit at a height of -0.6 makes ripples and one at -0.4
            // does not.
            if (unit is not { Lives: > 0, IsInCar: false } || unit.Transform.Position.Y > -BlockBuilder.WadingDepth / 2)
                continue;
            Effects?.Play(StreetEffects.Ripple, unit.Transform.Position with { Y = 0 }, System.Numerics.Quaternion.Identity);
            unit.SoundSettings?.Play(EffectTarget.WaterHit, unit.Transform.Position);
        }
    }

    static void OnUnitDeath(UnitComponent dead, UnitComponent? killer, DamageConfig? kind)
    {
        if (kind?.DamageType == DamageType.Water)
            Effects?.Play(StreetEffects.Splash, dead.Transform.Position with { Y = 0 }, System.Numerics.Quaternion.Identity);
    }
}
