/*
 * Builds three looping particle effects, each as a scene object that starts inactive. CityCar adds
 * them to a car and keeps them on its CarComponent, CarLivesSystem switches them on as lives fall,
 * and CarWreck puts the fire out again.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>What comes out of the bonnet of a car that was hit: steam, then smoke, then fire.</summary>
static class CarDamage
{
    static readonly Vector3 bonnet = new(0, 2, 2.4f);

    static readonly Mesh puff = MeshShapes.Sphere(0.5f, 8);

    public static SceneObject Steam() => Hidden("Steam", Puffs(rate: 6, size: (0.5f, 0.9f), Color.Hex(0xFFF8EE)));

    public static SceneObject Smoke() => Hidden("Smoke", Puffs(rate: 8, size: (0.9f, 1.6f), Color.Hex(0x6E6A82), Color.Hex(0x4A4762)));

    public static SceneObject Fire() =>
        Hidden("Fire", Puffs(rate: 14, size: (0.6f, 1.3f), Color.Hex(0xFFC531), Color.Hex(0xFF7A3C), Color.Hex(0xF0503C)));

    /// <summary>
    /// The effects add up: a hit that leaves 10 lives switches on all three, since 10 is below 80,
    /// 50 and 15.
    /// </summary>
    static SceneObject Hidden(string name, Particles puffs)
    {
        var effect = new SceneObject(name, bonnet) { puffs };
        effect.Active = false;
        return effect;
    }

    static Particles Puffs(float rate, Between size, params Color[] colors) => new()
    {
        Mesh = puff,
        Rate = rate,
        Loops = true,
        Life = (0.7f, 1.3f),
        Size = size,
        Speed = (2, 4),
        Spread = 20,
        Area = new(1.6f, 0.1f, 0.8f),
        Colors = colors,
        ColorsOverLife = [Color.White],
        SizesOverLife = [0.3f, 1, 0.8f, 0],
    };
}
