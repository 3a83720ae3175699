/*
 * Makes the two templates for thrown weapons, alike but for Stick, which tells ThrowingWeapon to
 * stay in the enemy it hits. WeaponTable picks one by its path.
 */
namespace Fairground.Valdren;

/// <summary>The two ways in which weapons fly.</summary>
static class ThrownWeapons
{
    public const string Flying = "Prefabs/Weapons/flying", Sticking = "Prefabs/Weapons/sticking";

    [Template(Flying)]
    static SceneObject Fly() => Make(sticks: false);

    [Template(Sticking)]
    static SceneObject FlyAndStick() => Make(sticks: true);

    static SceneObject Make(bool sticks)
    {
        // Handed over as Tracer too, so that ThrowingWeapon can switch it off once it sticks.
        var trail = new SceneObject("Trail")
        {
            new Trail { Seconds = 0.08f },
            new LineDrawer { StartWidth = 0, EndWidth = 0.6f, StartColor = glow.WithAlpha(0), EndColor = glow, Order = 2 },
        };
        return new SceneObject
        {
            new ThrowingWeapon { Stick = sticks, Tracer = trail },
            new Body { UsesGravity = false, AngularDrag = 0, CanSleep = false, IsSmooth = true },
            new BoxCollider { IsTrigger = true, Size = new(2 * Battle.WeaponRadius) },
            new SceneObject("Picture") { new SpriteDrawer { Height = 1.1f, Order = 8 } },
            trail,
        }.Tagged(Tags.THROWING_WEAPON_TAG);
    }

    static readonly Color glow = Color.Hex(0xFFF8D0, 0.9f);
}
