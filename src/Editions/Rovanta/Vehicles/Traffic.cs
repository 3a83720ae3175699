/*
 * Models the bus, the van and the train on Coachwork, and the money bag as an object of its own.
 * The three vehicles pass Build a fixed colour, where those for sale leave it white. The bag is
 * not part of the van: it only matches it through Roof and z = -0.75, the middle of the van's box,
 * so moving that box means moving the bag.
 */
using static Fairground.Rovanta.Coachwork;

namespace Fairground.Rovanta;

/// <summary>What is on the road and not for sale.</summary>
static class Traffic
{
    const uint TrainRed = 0xF0503C;

    /// <summary>Of the van.</summary>
    const float Roof = 2.4f;

    /// <summary>
    /// The six painted posts are 2.06 wide and the glass 2.3 * 0.86 = 1.98, so they stand out and
    /// divide it into windows.
    /// </summary>
    [Template("Prefabs/Vehicles/bus")]
    static SceneObject Bus() => new Coachwork(2.3f, 8.6f, 1.3f, wheel: 0.5f, round: 0.3f)
        .Cabin(0, 8.1f, 1.15f)
        .Times(6, (bus, i) => bus.Box(Paint, new(2.06f, 1, 0.16f), new(0, 2.1f, -3.3f + i * 1.3f), 0.04f))
        .Box(Paint, new(1.95f, 0.3f, 7.9f), new(0, 2.76f, 0), 0.12f)
        .Box(Chrome, new(1.2f, 0.25f, 1.4f), new(0, 3, -1.5f), 0.1f)
        .Box(Cream, new(2.36f, 0.22f, 8.64f), new(0, 1, 0), 0.08f)
        .Build(0x3AA7F0);

    /// <summary>Carries money. Its bag lies on the roof, for whoever passes close by.</summary>
    [Template("Prefabs/Vehicles/van")]
    static SceneObject Van() => new Coachwork(2.05f, 4.7f, 1)
        .Cabin(1.1f, 1.6f, 0.8f)
        .Box(Paint, new(2, 1.5f, 3), new(0, 1.7f, -0.75f), 0.2f)
        .Box(Color.Hex(0x39C48E), new(2.08f, 0.3f, 3.05f), new(0, 1.6f, -0.75f), 0.08f)
        .Build(Paints.White);

    /// <summary>An engine and three wagons.</summary>
    [Template("Prefabs/Vehicles/train")]
    static SceneObject Train()
    {
        // One long body carries all four boxes. Its length is their sum with the gaps: 4 * 7.9 + 3
        // * 0.6 = 33.4.
        var train = new Coachwork(2.7f, 33.4f, 0.7f, round: 0.1f);
        return train.Times(4, (all, i) =>
        {
            // Gives 12.7, 4.2, -4.3 and -12.8 from front to back. The step of 8.5 leaves 0.6
            // between boxes of 7.9; changing it also means changing the body's length and the
            // front window's place.
            var at = 12.7f - i * 8.5f;
            all.Box(Paint, new(2.7f, 2.5f, 7.9f), new(0, 1.9f, at), 0.35f)
                .Box(Glass, new(2.76f, 0.85f, 6.6f), new(0, 2.35f, at), 0.1f)
                .Box(Cream, new(2.8f, 0.25f, 7.95f), new(0, 1.35f, at), 0.05f)
                .Box(Chrome, new(2.2f, 0.25f, 7), new(0, 3.2f, at), 0.1f);
        })
            .Box(Glass, new(2.2f, 1, 0.3f), new(0, 2.5f, 16.6f), 0.1f)
            .Build(TrainRed);
    }

    /// <summary>The bag on the roof of a van. Whoever passes close behind it catches it.</summary>
    [Template("Prefabs/Money")]
    static SceneObject Money() => new()
    {
        new RewardTrigger { Reward = new(CommonRecords.Money, 10), EffectOnGet = RoadEffects.Coins },
        new SphereCollider { IsTrigger = true, Radius = 4.2f },
        new SceneObject("Bag", new(0, Roof, -0.75f))
        {
            new MeshBuilder()
                .Sphere(Gold, 0.5f, new(0, 0.45f, 0), new(1.1f, 1, 1))
                .Cone(Gold, 0.14f, 0.3f, 0.3f, new(0, 1.03f, 0))
                .Cylinder(Wood, 0.2f, 0.1f, new(0, 0.89f, 0))
                .Build().Outlined(0.035f),
        },
    };
}
