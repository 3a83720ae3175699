namespace Fairground.Rookmere;

/// <summary>The systems that arm people, hurt them and let them die. Who joins an event first hears it first.</summary>
static class WeaponSystems
{
    public static SceneObject All => new("Arms")
    {
        // People have their things before their lives are counted.
        new UnitCustomizeSystem { GameConfig = Numbers.Game },
        new UnitLivesSystem(),
        new UnitShotSystem(),
        new BulletSystem(),
        new UnitHitSystem(),
        new WeaponCooldownSystem(),
        new WeaponReloadSystem(),
        // As far as a street is wide.
        new GrenadeThrowSystem { ForwardForce = 16 },
        new ExplosionSystem(),
        new SceneObject("Grenades") { new GrenadeExplosionSystem(), GrenadeEffects, Voices.OfThrown() },
        new FriendOrFoeSystem(),
        new AttackerSystem { GameConfig = Numbers.Game },
        new WaterSystem { GameConfig = Numbers.Game },
        new WadingSystem(),
        new BonusSpawnSystem { GameConfig = Numbers.Game },
        new BattleRoyalSystem { GameConfig = Numbers.Game },
        new FloodSystem(),
        RingView.Make(),
        new SceneObject("Aim") { new UnitTargetingSystem { DotTemplate = WeaponTemplates.Dot } },
    };

    static EffectSettings GrenadeEffects => new()
    {
        Settings =
        {
            new() { Target = EffectTarget.Destroy, Id = StreetEffects.Blast },
            new() { Target = EffectTarget.Shot, Id = StreetEffects.Fire },
        },
    };
}
