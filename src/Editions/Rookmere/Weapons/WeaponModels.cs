/*
 * Builds the weapon meshes from simple solids, once, when the class is first used. Each is put
 * together by a Toy, built and then outlined, and the one mesh is shared by whoever shows that
 * weapon. WeaponKind ties them to their numbers and gives the distance from hand to muzzle, which
 * has to be kept in step with the barrels here.
 */
namespace Fairground.Rookmere;

/// <summary>
/// Weapons, one clear colour each, the same in the hand, on the ground and on the panels. They lie along the arm, with
/// their muzzles down: a raised arm points them forward.
/// </summary>
static class WeaponModels
{
    /// <summary>
    /// One width for all, so that the outlines match.
    /// </summary>
    const float Rim = 0.045f;
    const uint Bright = 0xDDE3F2, Orange = 0xF08A24, Green = 0x3E8C6A, Blue = 0x3A78D0, Bottle = 0x4FB0A0;

    /// <summary>
    /// Negative Y leads away from the hand. The blade spans -0.125 to -0.975 and the handle 0.19 to
    /// -0.15, so they overlap and leave no gap.
    /// </summary>
    public static readonly Mesh Knife = new Toy()
        .Box(Bright, new(0.08f, 0.85f, 0.22f), new(0, -0.55f, 0.04f), 0.03f)
        .Box(Toy.Wood, new(0.16f, 0.34f, 0.2f), new(0, 0.02f, 0.04f), 0.06f)
        .Build().Outlined(Rim);

    /// <summary>
    /// The barrel ends at -0.34 - 0.4 = -0.74, just short of the Length of 0.8 in WeaponKind.
    /// </summary>
    public static readonly Mesh Pistol = new Toy()
        .Box(Toy.Steel, new(0.2f, 0.8f, 0.26f), new(0, -0.34f, 0.12f), 0.05f)
        .Box(Toy.Wood, new(0.18f, 0.22f, 0.42f), new(0, -0.02f, -0.08f), 0.06f)
        .Build().Outlined(Rim);

    /// <summary>
    /// The tube ends at -0.65 - 0.75 = -1.4, against a Length of 1.45. The stock goes the other
    /// way, to positive Y.
    /// </summary>
    public static readonly Mesh Shotgun = new Toy()
        .Tube(Toy.Dark, 0.13f, 1.5f, new(0, -0.65f, 0.16f), sides: 8)
        .Box(0xE8475B, new(0.28f, 0.5f, 0.3f), new(0, -0.72f, 0.02f), 0.08f)
        .Box(Toy.Wood, new(0.22f, 0.7f, 0.32f), new(0, 0.34f, 0.04f), 0.1f)
        .Build().Outlined(Rim);

    /// <summary>
    /// The tube runs from -1 to -1.5 and starts inside the body, which ends at -1.05.
    /// </summary>
    public static readonly Mesh AK = new Toy()
        .Box(Toy.Dark, new(0.2f, 1.3f, 0.26f), new(0, -0.4f, 0.14f), 0.05f)
        .Box(Orange, new(0.22f, 0.5f, 0.3f), new(0, -0.74f, 0.1f), 0.06f)
        .Box(Orange, new(0.2f, 0.62f, 0.32f), new(0, 0.42f, 0.06f), 0.08f)
        .Box(Toy.Dark, new(0.16f, 0.26f, 0.66f), new(0, -0.28f, -0.2f), 0.06f, new(24, 0, 0))
        .Tube(Toy.Steel, 0.06f, 0.5f, new(0, -1.25f, 0.16f), sides: 6)
        .Build().Outlined(Rim);

    /// <summary>
    /// Its muzzle is at -1.45; like the AK it keeps the default Length of 1.6.
    /// </summary>
    public static readonly Mesh M4 = new Toy()
        .Box(Green, new(0.22f, 1.2f, 0.28f), new(0, -0.4f, 0.14f), 0.05f)
        .Box(Toy.Dark, new(0.14f, 0.5f, 0.18f), new(0, -0.3f, 0.4f), 0.05f)
        .Box(Toy.Dark, new(0.16f, 0.2f, 0.5f), new(0, -0.34f, -0.16f), 0.04f)
        .Box(Green, new(0.18f, 0.5f, 0.3f), new(0, 0.42f, 0.06f), 0.06f)
        .Tube(Toy.Dark, 0.07f, 0.5f, new(0, -1.2f, 0.16f), sides: 6)
        .Build().Outlined(Rim);

    /// <summary>
    /// The longest barrel, down to -2.15, is why WeaponKind gives it a Length of 2.2.
    /// </summary>
    public static readonly Mesh Sniper = new Toy()
        .Box(Blue, new(0.2f, 1.1f, 0.28f), new(0, -0.2f, 0.1f), 0.06f)
        .Tube(Toy.Dark, 0.07f, 1.5f, new(0, -1.4f, 0.14f), sides: 6)
        .Tube(Bright, 0.12f, 0.6f, new(0, -0.3f, 0.4f), sides: 8)
        .Box(Blue, new(0.18f, 0.6f, 0.34f), new(0, 0.56f, 0.02f), 0.08f)
        .Build().Outlined(Rim);

    /// <summary>Of guards, gangs and special forces.</summary>
    public static readonly Mesh Rifle = new Toy()
        .Box(Toy.Dark, new(0.2f, 1.3f, 0.28f), new(0, -0.45f, 0.12f), 0.05f)
        .Box(Toy.Steel, new(0.2f, 0.6f, 0.32f), new(0, 0.36f, 0.06f), 0.08f)
        .Box(Toy.Steel, new(0.14f, 0.2f, 0.5f), new(0, -0.35f, -0.15f), 0.04f)
        .Tube(Toy.Dark, 0.06f, 0.6f, new(0, -1.35f, 0.16f), sides: 6)
        .Build().Outlined(Rim);

    public static readonly Mesh Grenade = new Toy()
        .Ball(0x5FA84A, 0.3f, new(0, -0.2f, 0.05f), new(1, 1.15f, 1))
        .Box(Bright, new(0.12f, 0.2f, 0.34f), new(0, 0.16f, 0.1f), 0.04f)
        .Build().Outlined(Rim);

    /// <summary>
    /// Bottle, neck and flame each reach into the next, from 0.13 down to -0.88, with the mouth
    /// where a gun has its muzzle.
    /// </summary>
    public static readonly Mesh FireBomb = new Toy()
        .Tube(Bottle, 0.2f, 0.5f, new(0, -0.12f, 0.05f), 0.08f)
        .Tube(Bottle, 0.09f, 0.3f, new(0, -0.46f, 0.05f), sides: 8)
        .Ball(0xFF8A1E, 0.18f, new(0, -0.7f, 0.05f), sides: 8)
        .Build().Outlined(Rim);
}
