/*
 * Supplies the town's cover: a service that lists the hideouts, spawners that ask for a size, and
 * the template that builds one by name. The table of names feeds both the service and the
 * template's Names, and Make must know each entry. Solid gives every piece its collider and
 * navigation obstacle, and Pile stacks three of them for the big size.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>
/// What one can hide behind on the way from post to post. Those of one size differ in their looks alone: anything else would be
/// luck for one side.
/// </summary>
static class TownHideouts
{
    static readonly Vector3 small = new(1.4f, 1.4f, 1.4f), medium = new(2.8f, 1.2f, 0.6f);

    /// <summary>
    /// Static fields are set from top to bottom, so the sizes above must stay ahead of these
    /// meshes.
    /// </summary>
    static readonly Mesh
        bale = Cargo.Bale(small), wall = Masonry.Wall(medium).Grounded(1.2f, 0.7f), logs = Cargo.Logs(medium), fence = Cargo.Fence(medium);

    /// <summary>
    /// A hideout's id is its position here, so inserting or reordering entries changes the ids.
    /// </summary>
    static readonly (string Name, HideoutSize Size)[] names =
    [
        ("Crate", HideoutSize.Small), ("Bale", HideoutSize.Small),
        ("Wall", HideoutSize.Medium), ("Logs", HideoutSize.Medium), ("Fence", HideoutSize.Medium),
        ("Crates", HideoutSize.Big), ("Bales", HideoutSize.Big),
    ];

    public static Hideouts Service
    {
        get
        {
            var service = new Hideouts { Path = "Hideouts/" };
            service.List.AddRange(names.Select((hideout, id) => new Hideout(id, hideout.Name, hideout.Size, MapTheme.Common)));
            return service;
        }
    }

    static IEnumerable<string> Names => names.Select(hideout => hideout.Name);

    /// <summary>A place for one of that size.</summary>
    public static SceneObject Place(HideoutSize size, Vector3 at, float yaw) =>
        new("Hideout", at, yaw) { new HideoutSpawner { Sizes = { size }, Probability = 1 } };

    /// <summary>
    /// A name without a case yields null, so a new entry in the table needs its case here too.
    /// </summary>
    [Template("Hideouts/*", Names = nameof(Names))]
    static SceneObject? Make(string name) => name switch
    {
        "Crate" => Solid(Cargo.Crate, small),
        "Bale" => Solid(bale, small),
        "Wall" => Solid(wall, medium),
        "Logs" => Solid(logs, medium),
        "Fence" => Solid(fence, medium),
        "Crates" => Pile(Cargo.Crate),
        "Bales" => Pile(bale),
        _ => null,
    };

    static SceneObject Pile(Mesh mesh) => new()
    {
        new HideoutBehaviour(),
        Solid(mesh, small).Put(default, 8),
        Solid(mesh, small).Put(new(-0.05f, 1.4f, 0.1f), -14),
        Solid(mesh, small).Put(new(-1.6f, 0, 0.3f), 30),
    };

    /// <summary>
    /// The box comes from the size and not from the mesh, which keeps cover equal among looks. It
    /// is raised by half its height to stand on the ground: 0.7 for a small one.
    /// </summary>
    static SceneObject Solid(Mesh mesh, Vector3 size) => new()
    {
        new HideoutBehaviour(),
        mesh,
        new BoxCollider { Size = size, Center = new(0, size.Y / 2, 0) },
        new NavigationObstacle { IsFixed = true, Shape = Bounds.Around(new(0, size.Y / 2, 0), size) },
    };
}
