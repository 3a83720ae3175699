using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>What cars differ in to the eye: they all drive alike.</summary>
/// <param name="Length">From bumper to bumper.</param>
/// <param name="Back">Where the cabin begins, counted from the middle of the car.</param>
/// <param name="Front">Where it ends.</param>
/// <param name="Roof">How high it is.</param>
/// <param name="Axle">How far the wheels are from the middle.</param>
sealed record CarShape(float Length, float Back, float Front, float Roof, float Axle = 2.35f)
{
    public const float Width = 3.5f;

    public static readonly CarShape Sedan = new(7.6f, -2.5f, 1.5f, 2.85f);
    public static readonly CarShape Hatch = new(6.2f, -2.9f, 1.4f, 3, 1.9f);
    public static readonly CarShape Pickup = new(7.6f, -0.6f, 1.9f, 3);
    public static readonly CarShape Van = new(8, -3.8f, 2.6f, 3.7f);
    public static readonly CarShape Sport = new(7.6f, -2, 1.2f, 2.5f);
    public static readonly CarShape Jeep = new(7.6f, -3, 1.4f, 3.3f);
    public static readonly CarShape Long = new(10, -3.8f, 2.6f, 2.9f, 3.2f);
    public static readonly CarShape Bus = new(9.6f, -4.6f, 4.3f, 4, 3.1f);

    public float Cabin => Front - Back;

    public float Middle => (Back + Front) / 2;

    /// <summary>Of the box that others run into.</summary>
    public Vector3 Size => new(Width - 0.1f, Roof - 0.7f, Length);
}

/// <summary>One thing on the roof, to know a car by from above.</summary>
enum CarTop
{
    None,
    TaxiSign,
    Siren,
    AmbulanceCross,
    IceCream,
    Rack,
    Wing,
    Crown,
    Coin,
}
