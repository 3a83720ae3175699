using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>A striped flag at the end of the stand, in which the wind never rests.</summary>
static class WindFlag
{
    /// <summary>Folds run along the cloth, as fast as its frequency says.</summary>
    static readonly Look flutter = new("flutter", """
        float fold = sin(place.x * 7.0 + place.y * 2.0 - time * 4.0 * numbers.x);
        color.rgb *= 0.84 + 0.16 * fold;
        normal = normalize(normal + vec3(0.5 * fold, 0, 0));
        """, "_Freq");

    static readonly Mesh pole = new MeshBuilder()
        .Cylinder(TownColors.Wood, 0.05f, 4, new(0, 2, 0), 0.01f)
        .Sphere(Color.Hex(0xE3B04B), 0.1f, new(0, 4.05f, 0))
        .Build();

    public static SceneObject Make(Vector3 at)
    {
        var cloth = new MeshBuilder();
        for (var i = 0; i < 5; i++)
            cloth.Box(i % 2 == 0 ? TownColors.Flag(0) : TownColors.Cloth, new(1.3f, 0.17f, 0.03f), new(0.68f, 3.72f - i * 0.17f, 0), 0.01f);
        var drawer = new MeshDrawer { Mesh = cloth.Build(), Material = new() { Look = flutter } };
        return new("Flag", at, yaw: 24)
        {
            pole,
            new SceneObject("Cloth") { drawer, new ShaderVector4Controller { W = 1.6f, Renderers = { drawer } } },
        };
    }
}
