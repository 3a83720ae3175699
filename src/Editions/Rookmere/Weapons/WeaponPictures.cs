/*
 * Makes the pictures for weapons and causes of death, each offered under a resource path. Weapon
 * pictures are taken from the same meshes that WeaponKind gives for the hand, so a new weapon gets
 * its icon without a drawing. The fist and the death signs are drawn as vector sketches, in which
 * later shapes cover earlier ones.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Arms on the panels and in the bag, as they look in the hand, and the signs of the ways to die.</summary>
static class WeaponPictures
{
    const uint Red = 0xFF5A5F, Blue = 0x4FBDF5, Orange = 0xFF8A1E;

    /// <summary>
    /// Supplies the ids that Arm is asked for, one for each entry in Weapons.All.
    /// </summary>
    static IEnumerable<string> Names => Weapons.All.Select(weapon => weapon.ItemId);

    [Resource("UI/Icons/Arms/*", Names = nameof(Names))]
    static Picture Arm(string id)
    {
        // Must come first: hands have no WeaponKind, and Of would throw for them.
        if (id == Weapons.Hands.ItemId)
            return Fist;
        // From the side, with the muzzle to the right and a little up.
        SceneObject arm = new() { WeaponKind.Of(id).Look }, shown = new() { arm };
        (arm.Transform.LocalEulerAngles, shown.Transform.LocalEulerAngles) = (new(-90, 90, 0), new(0, 0, 18));
        // The model is turned inside a parent that is tilted by 18 degrees, so the tilt stays in
        // the plane of the picture.
        return new Picture($"arm {id}", () => shown, new Vector2(160, 120), Vector3.Zero);
    }

    /// <summary>
    /// Drawn once and kept, unlike the death signs, which are sketched at each call.
    /// </summary>
    static Picture Fist { get; } = new Sketch()
        .Solid("M22 40Q22 26 34 28Q38 18 50 24Q60 18 66 28Q80 26 80 42V62Q80 82 56 82H46Q22 82 22 60Z", 0xF2B98A)
        .Stroke("M37 30V46M51 27V46M65 30V46", 0x2A2150, 4)
        .ToPicture("fist");

    [Resource(Deaths.Blast)]
    static Picture Blast() => new Sketch()
        .Solid(Sketch.Star(50, 50, 44, 24), Orange)
        .Flat(Sketch.Star(50, 50, 24, 12), 0xFFF3B0)
        .ToPicture("death by a blast");

    [Resource(Deaths.Car)]
    static Picture Car() => new Sketch()
        .Solid("M8 52Q8 46 16 44L26 26Q28 22 34 22H64Q70 22 73 26L82 44Q92 46 92 54V68Q92 72 88 72H12Q8 72 8 68Z", Red)
        .Flat("M34 30H48V44H27ZM54 30H66L73 44H54Z", 0xD6F2FF)
        .Solid(Sketch.Circle(28, 72, 11), 0x4A5272, shade: 3)
        .Solid(Sketch.Circle(72, 72, 11), 0x4A5272, shade: 3)
        .ToPicture("death by a car");

    [Resource(Deaths.Water)]
    static Picture Water() => new Sketch()
        .Solid("M50 8Q82 46 82 64A32 30 0 0 1 18 64Q18 46 50 8Z", Blue)
        .Light("M30 62Q32 48 42 36")
        .ToPicture("death by water");

    /// <summary>
    /// The same circle twice: red 12 wide over dark 24 wide leaves a dark rim of 6 on either side.
    /// </summary>
    [Resource(Deaths.Ring)]
    static Picture Ring() => new Sketch()
        .Stroke(Sketch.Circle(50, 50, 34), 0x2A2150, 24)
        .Stroke(Sketch.Circle(50, 50, 34), Red, 12)
        .Solid(Sketch.Circle(50, 50, 9), Red, shade: 3)
        .ToPicture("death by the ring");
}
