namespace Fairground.Rookmere;

/// <summary>The systems that arm people, hurt them and let them die. Who joins an event first hears it first.</summary>
static class ArmSystems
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
    };
}
