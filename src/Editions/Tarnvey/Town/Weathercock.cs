/*
 * Makes a weathercock that draws a new heading at random intervals and eases towards it. OnUpdate
 * does both: once turnsAt has passed it picks the next time and heading, and in each frame it
 * closes part of the gap between yaw and wanted.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Turns with the gusts on the highest roof, and squeaks.</summary>
public sealed class Weathercock : BehaviourBase
{
    const float Haste = 1.6f;

    /// <summary>
    /// Seconds between two gusts.
    /// </summary>
    static readonly (float From, float To) rest = (7, 19);

    double turnsAt;
    /// <summary>
    /// Both in degrees. Headings stay within 80 either way, so the plain difference is the way to
    /// turn and needs no wrapping.
    /// </summary>
    float yaw, wanted;

    public static SceneObject Make(Vector3 at) => new("Weathercock", at) { new MeshDrawer { Mesh = Build() }, new Weathercock() };

    static Mesh Build()
    {
        var (iron, comb) = (TownColors.Iron, Color.Hex(0xC9564B));
        return new MeshBuilder()
            .Box(iron, new(0.06f, 1.5f, 0.06f), new(0, -0.6f, 0))
            .Box(iron, new(0.04f, 0.05f, 1.5f), new(0, 0.15f, 0))
            .Add(MeshShapes.Cone(0.14f, 0.01f, 0.3f, 0, 4), iron, new(0, 0.15f, 0.85f), new(90, 0, 0))
            .Box(iron, new(0.05f, 0.42f, 0.5f), new(0, 0.42f, 0.05f), 0, new(-18, 0, 0))
            .Box(iron, new(0.05f, 0.45f, 0.22f), new(0, 0.68f, 0.28f))
            .Box(iron, new(0.05f, 0.6f, 0.26f), new(0, 0.62f, -0.32f), 0, new(-34, 0, 0))
            .Box(comb, new(0.06f, 0.16f, 0.24f), new(0, 0.97f, 0.28f))
            .Box(TownColors.Brass, new(0.06f, 0.08f, 0.16f), new(0, 0.74f, 0.46f))
            .Build();
    }

    protected override void OnUpdate()
    {
        if (Time.Now >= turnsAt)
        {
            // The first time it only wakes up.
            if (turnsAt > 0)
                Sounds?.Play(Tones.Squeak, Transform.Position);
            turnsAt = Time.Now + Chance.Range(rest.From, rest.To);
            wanted = Chance.Range(-80f, 80f);
        }
        // Easing only creeps up on its goal, so the last half degree is left out and the transform
        // rests.
        if (MathF.Abs(wanted - yaw) < 0.5f)
            return;
        // A share of what is left: 3.2 percent in a frame of 0.02 seconds. The limit of 1 keeps a
        // long frame from overshooting.
        yaw += (wanted - yaw) * MathF.Min(1, Haste * Time.Delta);
        Transform.LocalEulerAngles = new(0, yaw, 0);
    }
}
