using System.Numerics;
using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>What all things in a picture have in common, in the order in which the shaders read it.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly struct SceneNumbers(in View view, Daylight light, in SunView sun, Background back)
{
    /// <summary>The camera's place, and the size of the shadow map's pixels by how soft the edges of shadows are.</summary>
    readonly Vector4 eye = new(view.Eye, sun.Size / SunMap.Size / sun.Softness);

    /// <summary>Towards the sun, and how dark its shadows are.</summary>
    readonly Vector4 toSun = new(-Vector3.Normalize(light.Direction), light.ShadowStrength);

    readonly Vector4 sunlight = light.Sun.ToVector() * light.SunStrength;
    readonly Vector4 sky = light.Sky.ToVector();
    readonly Vector4 equator = light.Equator.ToVector();
    readonly Vector4 ground = light.Ground.ToVector();
    readonly Vector4 bottom = back.Bottom.ToVector();
    readonly Vector4 top = back.Top.ToVector();

    /// <summary>Where fog starts; one by its depth; one by the window's height.</summary>
    readonly Vector4 fog = new(light.FogStart, 1 / (light.FogEnd - light.FogStart), 1 / Display.Size.Y, 0);

    /// <summary>
    /// Where smooth things mirror a bright cloud: so that it lies on slopes to the upper left, however one looks at them.
    /// </summary>
    readonly Vector4 cloud = new(CloudFor(view.Rotation), 0);

    /// <summary>The shadow map's axes in the world, each with how soft edges are: across the map, and in its depth.</summary>
    readonly Vector4 shadowRight = new(Vector3.Transform(Vector3.UnitX, sun.Rotation), sun.Softness / sun.Size);
    readonly Vector4 shadowUp = new(Vector3.Transform(Vector3.UnitY, sun.Rotation), sun.Softness / sun.Depth);

    static Vector3 CloudFor(Quaternion rotation)
    {
        var forward = Vector3.Transform(Vector3.UnitZ, rotation);
        var left = Vector3.Transform(-Vector3.UnitX, rotation);
        return Vector3.Reflect(forward, Vector3.Normalize(Vector3.UnitY + left * 0.3f - forward with { Y = 0 } * 0.1f));
    }
}
