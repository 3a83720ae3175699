/*
 * Builds walls and crates that stop bodies and path finding alike: Solid gives a shared mesh a box
 * collider and a fixed obstacle of the same size, both resting on the object's own ground.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>What one can hide behind on the way from post to post.</summary>
static class Hideaways
{
    static readonly Vector3 wallSize = new(2.8f, 1.2f, 0.6f), crateSize = new(1.4f, 1.4f, 1.4f);

    /// <summary>
    /// wallSize has to be declared before this, since static fields are set in the order of the
    /// text.
    /// </summary>
    static readonly Mesh wall = Masonry.Wall(wallSize).Grounded(1.2f, 0.7f);

    public static SceneObject Wall() => Solid("Wall", wall, wallSize);

    public static SceneObject Crate() => Solid("Crate", Cargo.Crate, crateSize);

    public static SceneObject Crates() => new("Crates")
    {
        Crate().Put(default, 8),
        Crate().Put(new(-0.05f, 1.4f, 0.1f), -14),
        Crate().Put(new(-1.6f, 0, 0.3f), 30),
    };

    static SceneObject Solid(string name, Mesh mesh, Vector3 size) => new(name)
    {
        mesh,
        new BoxCollider { Size = size, Center = new(0, size.Y / 2, 0) },
        new NavigationObstacle { IsFixed = true, Shape = Bounds.Around(new(0, size.Y / 2, 0), size) },
    };
}
