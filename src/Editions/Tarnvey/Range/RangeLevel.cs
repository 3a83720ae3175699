using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>
/// A yard east of the town for those who only want to shoot. There are no rules and no enemies, but all sorts of things that
/// move, fall over or fall to pieces.
/// </summary>
static class RangeLevel
{
    /// <summary>Out of sight of the town, which always stands.</summary>
    static readonly Vector3 place = new(400, 0, 0);

    [Template("Levels/range")]
    static SceneObject Level()
    {
        var yard = RangeYard.Make();
        yard.Add(new RifleRack());
        yard.Add(new Shoulder());
        yard.Add(WindFlag.Make(new(5.4f, 0, 2.4f)));
        yard.Add(MirrorMan.Make(new(-4.4f, 0, -1.6f)));
        // Until somebody walks it meets no straw man: one would take its hits for his own.
        yard.Add(PostGun.Make(new(4.7f, 0, 0.5f)));
        yard.Add(TargetCart.Make([new(-3.4f, 0, 25.5f), new(3.4f, 0, 25.5f), new(3.4f, 0, 33), new(-3.4f, 0, 33)]));
        yard.Add(Hopper.Make([new(-7, 0, 16), new(7, 0, 16)]));
        yard.Add(Hopper.Make([new(10, 0, 43.5f), new(-10, 0, 43.5f)]));
        yard.Put(place);
        return new() { yard, Starts() };
    }

    static SceneObject Starts() => new("_StartPoints")
    {
        new SceneObject("Stand") { new SceneObject("Start", place) { new Spawn { Team = 0 } } },
    };
}
