using System.Numerics;
using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>What all things in a picture have in common, in the order in which the shaders read it.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly struct SceneNumbers(in View view, Daylight light, float shadowStrength, in SunView sun, Background? back)
{
    readonly Vector4 eye = new(view.Eye, 0);

    /// <summary>Towards the sun, and how dark its shadows are.</summary>
    readonly Vector4 toSun = new(-Vector3.Normalize(light.Direction), shadowStrength);

    readonly Vector4 sunlight = light.Sun.ToVector() * light.SunStrength;
    readonly Vector4 sky = light.Sky.ToVector();
    readonly Vector4 equator = light.Equator.ToVector();
    readonly Vector4 ground = light.Ground.ToVector();
    readonly Vector4 bottom = back?.Bottom.ToVector() ?? default;
    readonly Vector4 top = back?.Top.ToVector() ?? default;

    /// <summary>
    /// How thick fog is anywhere: it grows along the line of sight, as a plane's distance does. Without a background there
    /// is nothing to fade into.
    /// </summary>
    readonly Vector4 fog = back is null ? default : FogOf(view, light);

    /// <summary>
    /// The slope on which smooth things mirror a bright cloud: to the upper left, from wherever one looks at them. Then
    /// half of the shadow map's width, in pixels.
    /// </summary>
    readonly Vector4 cloud = new(Vector3.Transform(Vector3.Normalize(new(-0.35f, 0.45f, -0.8f)), view.Rotation), sun.Pixels / 2f);

    /// <summary>
    /// The shadow map's axes in the world. Then how deep in it one of its pixels is wide, and how deep a hair is.
    /// </summary>
    readonly Vector4 shadowRight = new(Vector3.Transform(Vector3.UnitX, sun.Rotation), sun.Grain / sun.Depth);
    readonly Vector4 shadowUp = new(Vector3.Transform(Vector3.UnitY, sun.Rotation), 0.01f / sun.Depth);

    static Vector4 FogOf(in View view, Daylight light)
    {
        var ahead = Vector3.Transform(Vector3.UnitZ, view.Rotation);
        return new Vector4(ahead, -Vector3.Dot(ahead, view.Eye) - light.FogStart) / (light.FogEnd - light.FogStart);
    }
}
