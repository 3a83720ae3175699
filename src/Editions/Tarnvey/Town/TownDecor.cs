using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>What nobody needs and everybody would miss.</summary>
static class TownDecor
{
    const int Clouds = 9;

    public static SceneObject Make()
    {
        var decor = new SceneObject("Decor");
        foreach (var x in new[] { -33, -16.4f, 16.4f, 33 })
            decor.Add(Bunting.Make(x, width: 9.6f));
        for (var i = 0; i < Clouds; i++)
            decor.Add(Cloud(new(i, 1)));
        return decor;
    }

    static SceneObject Cloud(TownSquare number)
    {
        var (sin, cos) = MathF.SinCos((number.Column + number.Dice(1)) * MathF.Tau / Clouds);
        var cloud = new MeshBuilder();
        for (var i = 0; i < 5; i++)
        {
            var radius = 7 + 6 * number.Dice(10 + i) - MathF.Abs(i - 2) * 1.5f;
            cloud.Add(MeshShapes.Sphere(radius, 14), Color.White, new((i - 2) * 9, 3 * number.Dice(20 + i), 0), default, new(1.3f, 0.5f, 0.8f));
        }
        var at = new Vector3(sin * 250, 60 + 50 * number.Dice(2), cos * 250);
        return new("Cloud", at, yaw: float.RadiansToDegrees(MathF.Atan2(sin, cos))) { new MeshDrawer { Mesh = cloud.Build(), Material = white, CastsShadow = false } };
    }

    static readonly Material white = new() { Glow = 0.6f };
}
