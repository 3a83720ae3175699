/*
 * Builds the backdrop of a country as one object with the hills, ground, clouds and, at the coast,
 * the sea as its children, and the sound of the country's air on itself. The meshes are laid out
 * around the origin, with yaw 0 along positive Z. After each frame's updates the object takes the
 * camera's place but not its rotation, so everything keeps its direction in the world and comes no
 * nearer. The dice have a fixed seed, so a country looks the same each time.
 */
using System.Numerics;

namespace Fairground.Rovanta;

/// <summary>
/// What stands so far away that one never gets there: two rows of hills, clouds, and the ground or the sea below them.
/// It goes along with whoever drives.
/// </summary>
sealed class FarAway : BehaviourBase
{
    const float Nearer = 240;
    const float Farther = 330;

    /// <summary>To both sides of where the road leads, in degrees.</summary>
    const int Width = 110;

    /// <summary>By the sea there are no hills from here on to the right.</summary>
    const int Shore = 6;

    public static SceneObject Of(long country, Material material)
    {
        var isCoast = country == Countries.Coast;
        var group = Resources.Load<SoundMixer>("Sounds/Mixer")?.Group("SFX");
        // The country is used as an index, so Airs.All needs an entry for each, in the same order.
        // Without a mixer the group is null.
        var air = new SoundSource { Clip = Airs.All[(int)country], Loops = true, PlaysOnEnable = true, Group = group };
        var far = new SceneObject("Far away") { new FarAway(), air };
        far.Add(Part("Hills", Hills(country, isCoast ? Shore : Width), material));
        // The box reaches 550 to each side, beyond the farther hills at 330. Its top is at -1.05 +
        // 0.1 = -0.95, below the road's own ground near zero.
        far.Add(Part("Ground",
            new Pen().Box(isCoast ? Hue.Water : Hue.Ground, new(1100, 0.2f, 1100), new(0, -1.05f, 0)).Build(),
            material));
        // Clouds need a material of their own: a glow set on the shared one would light up the
        // hills and the ground too.
        far.Add(Part("Clouds", Clouds(), new Material { Texture = material.Texture, Glow = 0.75f }));
        if (isCoast)
            far.Add(Part("Sea", Sea(), material));
        return far;
    }

    /// <summary>
    /// Runs late so that a camera moved in this frame's updates is followed without lag. Y stays 0,
    /// or the horizon would rise and sink with the camera.
    /// </summary>
    protected override void OnLateUpdate()
    {
        if (MainCamera?.Camera is { } camera)
            Transform.Position = camera.Transform.Position with { Y = 0 };
    }

    static SceneObject Part(string name, Mesh mesh, Material material) =>
        new(name) { new MeshDrawer { Mesh = mesh, Material = material, CastsShadow = false } };

    /// <summary>
    /// Yaw runs from -110 up to but not including the end. With the end at 6, the farther row stops
    /// at -2 and the nearer one at 2, each plus up to 4 degrees of chance.
    /// </summary>
    static Mesh Hills(long country, int end)
    {
        var (pen, dice) = (new Pen(), new Random(5));
        foreach (var (distance, size, step) in ((float, float, int)[])[(Farther, 33, 9), (Nearer, 19, 7)])
        {
            for (var yaw = -Width; yaw < end; yaw += step)
            {
                var at = Towards(yaw + 4 * dice.NextSingle()) * distance;
                Hill(pen, country, at, size * (0.7f + 0.6f * dice.NextSingle()), yaw, distance == Farther);
            }
        }
        return pen.Build();
    }

    /// <summary>
    /// Size is a measure for the whole shape, from 0.7 to 1.3 times that of its row: 23.1 to 42.9
    /// in the farther one.
    /// </summary>
    static void Hill(Pen pen, long country, Vector3 at, float size, float yaw, bool isFar)
    {
        if (country == Countries.Desert)
        {
            pen.Cone(
                isFar ? Hue.HillFar : Hue.Hill, size * 1.1f, size * 0.85f, size * 0.62f, at + new Vector3(0, size * 0.28f, 0), 1.5f,
                new(0, yaw, 0), 9)
                .Cone(
                    isFar ? Hue.HillFar : Hue.Rock, size * 0.8f, size * 0.72f, size * 0.3f, at + new Vector3(0, size * 0.66f, 0), 1,
                    sides: 9);
        }
        else if (country == Countries.Alps && isFar)
        {
            // Both cones share their turn and their 7 sides, so that the facets of the snow line
            // up with the mountain's. The cap ends at 1.26 sizes, just above the summit at 1.25,
            // and so covers it.
            pen.Cone(Hue.HillFar, size * 1.5f, 2, size * 1.5f, at + new Vector3(0, size * 0.5f, 0), 1, new(0, yaw * 3, 0), 7)
                .Cone(Hue.Cream, size * 0.58f, 1.9f, size * 0.57f, at + new Vector3(0, size * 0.975f, 0), 1, new(0, yaw * 3, 0), 7);
        }
        else
        {
            pen.Ball(isFar ? Hue.HillFar : Hue.Hill, size, at - new Vector3(0, size * 0.25f, 0), new(1.7f, 0.95f, 1));
        }
    }

    /// <summary>Each of four puffs.</summary>
    static Mesh Clouds()
    {
        var (pen, dice) = (new Pen(), new Random(5));
        for (var i = 0; i < 15; i++)
        {
            var outward = Towards(-100 + i * 14 + 6 * dice.NextSingle());
            var (height, size) = (38 + 55 * dice.NextSingle(), 7 + 7 * dice.NextSingle());
            // At right angles to the line of sight, so the puffs stand side by side. For a size of
            // 10 they are at -15.75, -5.25, 5.25 and 15.75.
            var aside = new Vector3(outward.Z, 0, -outward.X) * size * 1.05f;
            for (var puff = 0; puff < 4; puff++)
            {
                var at = outward * (Farther - 10) + aside * (puff - 1.5f) + new Vector3(0, height + (puff == 1 ? size * 0.3f : 0), 0);
                pen.Ball(Hue.Cloud, size * (puff is 1 or 2 ? 1 : 0.66f), at, new(1.2f, 0.62f, 1), sides: 8);
            }
        }
        return pen.Build();
    }

    /// <summary>Two islands, a lighthouse and boats.</summary>
    static Mesh Sea()
    {
        var islands = new Pen()
            .Ball(Hue.HillFar, 30, Towards(38) * 330 - new Vector3(0, 14, 0), new(2, 0.8f, 1))
            .Ball(Hue.Hill, 16, Towards(45) * 300 - new Vector3(0, 8, 0), new(2, 0.9f, 1))
            .Build();
        // Lighthouse and boats are lowered because the water's surface is at -0.95, not at 0.
        var sea = new MeshBuilder().Add(islands, Color.White, default)
            .Add(CoastModels.Lighthouse, Color.White, Towards(24) * 150 - new Vector3(0, 1.5f, 0), scale: new(1.6f));
        // Adding the same 70 degrees to each yaw shows every boat from the same angle.
        foreach (var (yaw, distance) in ((float, float)[])[(16, 120), (33, 170), (56, 110), (72, 150)])
            sea.Add(CoastModels.Sailboat, Color.White, Towards(yaw) * distance - new Vector3(0, 1, 0), new(0, yaw + 70, 0), new(1.6f));
        return sea.Build();
    }

    /// <summary>
    /// A level direction of length 1: yaw 0 is positive Z and 90 is positive X, so positive angles
    /// lie to the right.
    /// </summary>
    static Vector3 Towards(float yaw)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(yaw));
        return new Vector3(sin, 0, cos);
    }
}
