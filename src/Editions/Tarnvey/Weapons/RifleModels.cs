/*
 * Builds the meshes of every rifle from its colours, its barrel length and the degrees of its
 * glass. Of joins body, bolt and cage into a single mesh with a thick rim, while BodyOf, BoltOf
 * and CageOf give them one by one with a fine rim. Both ways go through the same Add methods, so a
 * change to a part shows in both. Nothing is kept here: each call builds a new mesh.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Rifles lie along their forward, the grip at the middle, a metre or so long.</summary>
static class RifleModels
{
    /// <summary>Before one's own eyes, and for everybody else.</summary>
    const float FineRim = 0.0035f, Rim = 0.013f;

    static readonly Color brass = Color.Hex(0xE3B04B), lens = Color.Hex(0x8FD8FF);

    /// <summary>Cylinders stand upright until they are laid down.</summary>
    static readonly Vector3 along = new(90, 0, 0);

    /// <summary>
    /// Must follow AddBarrel, as both grow with Length. At a length of 1 the muzzle is at 1.0,
    /// while the thick ring at the barrel's end reaches to 0.98; it thus stays a little ahead of
    /// the steel.
    /// </summary>
    public static Vector3 MuzzleOf(Rifle rifle) => new(0, 0.034f, 0.2f + 0.8f * rifle.Length);

    // Where hands are on it.

    public static readonly Vector3 Grip = new(0.012f, -0.1f, -0.1f), Forend = new(-0.012f, -0.062f, 0.3f);

    /// <summary>Where its moving parts are.</summary>
    public static readonly Vector3 BoltPlace = new(0.05f, 0.03f, -0.06f), CagePlace = new(0, -0.06f, 0.06f);

    /// <summary>As others see it.</summary>
    public static Mesh Of(Rifle rifle)
    {
        // One builder for all three, so that a single mesh comes out; bolt and cage are moved to
        // their places here because nothing moves them later.
        var builder = new MeshBuilder();
        AddBody(builder, rifle);
        AddBolt(builder, rifle, BoltPlace);
        AddCage(builder, rifle, CagePlace);
        return builder.Build().Outlined(Rim);
    }

    // In one's own hands, the parts move by themselves.

    public static Mesh BodyOf(Rifle rifle) => Fine(AddBody, rifle);

    /// <summary>
    /// Built around its own origin, so that it can be moved and turned by itself. To sit as it does
    /// in Of, it has to be put at BoltPlace, and the cage likewise at CagePlace.
    /// </summary>
    public static Mesh BoltOf(Rifle rifle) => Fine((builder, which) => AddBolt(builder, which, default), rifle);

    public static Mesh CageOf(Rifle rifle) => Fine((builder, which) => AddCage(builder, which, default), rifle);

    static Mesh Fine(Action<MeshBuilder, Rifle> add, Rifle rifle)
    {
        var builder = new MeshBuilder();
        add(builder, rifle);
        return builder.Build().Outlined(FineRim);
    }

    static void AddBody(MeshBuilder builder, Rifle rifle)
    {
        AddStock(builder, rifle);
        AddBarrel(builder, rifle);
        AddGlass(builder, rifle);
    }

    /// <summary>
    /// The knob's offset matches the lower end of the bar: half of 0.07, tilted by 62 degrees,
    /// comes to about 0.031 aside and 0.016 down. Whoever changes length or angle must move the
    /// knob too.
    /// </summary>
    static void AddBolt(MeshBuilder builder, Rifle rifle, Vector3 at) => builder
        .Cylinder(rifle.Steel.Lighter(0.3f), 0.009f, 0.07f, at, 0.002f, new(0, 0, 62))
        .Sphere(rifle.Steel.Lighter(0.4f), 0.016f, at + new Vector3(0.033f, -0.016f, 0));

    static void AddCage(MeshBuilder builder, Rifle rifle, Vector3 at) => builder
        .Box(rifle.Steel.Lighter(-0.2f), new(0.036f, 0.07f, 0.09f), at, 0.01f)
        .Box(rifle.Steel.Lighter(-0.32f), new(0.04f, 0.014f, 0.094f), at - new Vector3(0, 0.036f, 0), 0.005f);

    /// <summary>
    /// Only the fore part and its brass band grow with Length; the shoulder end and the grip stay,
    /// so Grip fits every rifle. Forend at 0.3 must stay on the wood, which for a length of 0.85
    /// reaches from about 0.10 to 0.48.
    /// </summary>
    static void AddStock(MeshBuilder builder, Rifle rifle) => builder
        .Box(rifle.Wood, new(0.055f, 0.13f, 0.34f), new(0, -0.045f, -0.3f), 0.026f, new(-7, 0, 0))
        .Box(rifle.Wood.Lighter(-0.3f), new(0.06f, 0.14f, 0.03f), new(0, -0.065f, -0.475f), 0.012f, new(-7, 0, 0))
        .Box(rifle.Wood, new(0.05f, 0.15f, 0.07f), new(0, -0.09f, -0.09f), 0.022f, new(24, 0, 0))
        .Box(rifle.Wood, new(0.062f, 0.066f, 0.44f * rifle.Length), new(0, -0.008f, 0.12f + 0.2f * rifle.Length), 0.026f)
        .Box(brass, new(0.066f, 0.05f, 0.022f), new(0, 0.004f, 0.12f + 0.4f * rifle.Length), 0.008f);

    static void AddBarrel(MeshBuilder builder, Rifle rifle) => builder
        .Box(rifle.Steel, new(0.052f, 0.07f, 0.3f), new(0, 0.026f, 0.02f), 0.016f)
        .Cylinder(rifle.Steel, 0.016f, 0.78f * rifle.Length, new(0, 0.034f, 0.16f + 0.4f * rifle.Length), 0.004f, along)
        .Cylinder(rifle.Steel.Lighter(-0.25f), 0.024f, 0.08f, new(0, 0.034f, 0.16f + 0.78f * rifle.Length), 0.006f, along);

    static void AddGlass(MeshBuilder builder, Rifle rifle)
    {
        var tube = rifle.Steel.Lighter(-0.12f);
        // What shows more of the world is shorter.
        var length = 1.25f - rifle.Glass * 0.04f;
        // The middle of the widening front, which must overlap the tube. With 12 degrees length is
        // 0.77, the tube ends at about 0.136 and the cone begins at about 0.124. Below roughly 2
        // degrees the tube would be too long for that and a gap would open.
        var front = 0.02f + 0.18f * length;
        builder
            .Box(rifle.Steel, new(0.014f, 0.03f, 0.014f), new(0, 0.066f, 0.1f))
            .Box(rifle.Steel, new(0.014f, 0.03f, 0.014f), new(0, 0.066f, -0.06f))
            .Cylinder(tube, 0.021f, 0.3f * length, new(0, 0.1f, 0.02f), 0.004f, along)
            .Cone(tube, 0.021f, 0.032f, 0.07f, new(0, 0.1f, front), 0.002f, along)
            .Cylinder(tube, 0.028f, 0.05f, new(0, 0.1f, 0.02f - 0.16f * length), 0.006f, along)
            .Cylinder(lens, 0.026f, 0.012f, new(0, 0.1f, front + 0.038f), 0, along)
            .Cylinder(brass, 0.013f, 0.03f, new(0, 0.132f, 0.02f), 0.004f);
    }
}
