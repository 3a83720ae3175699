using System.Numerics;
using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>What all things in a picture have in common, in the order in which the shaders read it.</summary>
[StructLayout(LayoutKind.Sequential)]
struct SceneNumbers
{
    /// <summary>The camera's place.</summary>
    public Vector4 Eye;

    /// <summary>Towards the sun, and how dark its shadows are.</summary>
    public Vector4 ToSun;

    public Vector4 Sun;
    public Vector4 Sky;
    public Vector4 Equator;
    public Vector4 Ground;

    /// <summary>The background from bottom to top.</summary>
    public Vector4 Bottom;
    public Vector4 Top;

    /// <summary>Where fog starts; one by its depth; one by the window's height; the time in seconds.</summary>
    public Vector4 Fog;

    /// <summary>The shadow map's axes in the world, each with how soft edges are: on the map, and in the world.</summary>
    public Vector4 ShadowRight;
    public Vector4 ShadowUp;
}
