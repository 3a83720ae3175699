/*
 * Puts a light together from three parts: the Lamp that shines on things, a small unlit bulb and a
 * halo that faces the camera. Make joins them under one object, and Halo also serves alone for
 * things that only glow.
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>A bulb that lights up what is around it, with a halo.</summary>
static class Lantern
{
    public static readonly Color
        Amber = new(1, 0.56f, 0.2f), Warm = new(1, 0.86f, 0.55f), Red = new(1, 0.25f, 0.15f), Green = new(0.35f, 1, 0.55f);

    /// <summary>Of a lamp's reach.</summary>
    const float HaloSize = 0.32f;

    /// <summary>
    /// Shared by the halos, so a change here shows on them all; their colour goes into each
    /// drawer's Tint instead.
    /// </summary>
    static readonly Material shine = new() { Look = Look.Unlit, Adds = true, Texture = new Texture(ParticlePictures.Soft, 128) };

    /// <summary>
    /// Has a radius of 1, so that Make can use the wanted radius as its scale.
    /// </summary>
    static readonly Mesh bulb = MeshShapes.Sphere(1, 12);

    /// <summary>
    /// The halo grows with the reach: 7 metres make one of 2.24.
    /// </summary>
    public static SceneObject Make(Color color, float reach, Vector3 at, float strength = 1, float radius = 0.16f) => new("Light", at)
    {
        new Lamp { Color = color, Reach = reach, Strength = strength },
        new SceneObject("Bulb")
        {
            new MeshDrawer
            {
                Mesh = bulb,
                Material = new() { Color = Color.Lerp(color, Color.White, 0.55f), Look = Look.Unlit },
                CastsShadow = false,
            },
        }.Put(default, scale: radius),
        Halo(color, reach * HaloSize),
    };

    /// <param name="size">In metres, from end to end.</param>
    public static SceneObject Halo(Color color, float size, Vector3 at = default) => new("Halo", at)
    {
        new SpriteDrawer
        {
            Material = shine,
            Picture = ParticlePictures.Soft,
            FacesCamera = true,
            Height = size,
            Tint = color.WithAlpha(0.6f),
        },
    };
}
