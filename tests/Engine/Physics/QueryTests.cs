/*
 * Checks what rays, sweeps and overlaps find in a small world along the x axis. The constructor
 * puts a ball from 4 to 6, a gate from 9 to 11 and a rock from 14 to 16, and the expected
 * distances in the tables follow from these near faces. Queries fill the shared list, which Read
 * turns into text such as "ball 4, gate 9". The last tests change things and ask again without a
 * frame in between.
 */
using System.Numerics;

namespace Fairground.Engine.Tests;

public sealed class QueryTests : PhysicsTest
{
    /// <summary>
    /// Every layer except number 2, which the gate is on.
    /// </summary>
    const int ButGates = ~(1 << 2);

    readonly List<Hit> hits = [];

    /// <summary>Three things in a row to the right, each 2 wide: a ball, a gate that lets through, a turned rock.</summary>
    public QueryTests()
    {
        Put("ball", 5, new SphereCollider { Radius = 1 });
        Put("gate", 10, new BoxCollider { Size = new Vector3(2), IsTrigger = true }).Layer = 2;
        var rock = Put("rock", 15, new MeshCollider { Mesh = MeshShapes.Box(new Vector3(2, 1, 1)) });
        // Scaling makes the 2 by 1 by 1 mesh 2 wide in all directions, and turns by right angles
        // keep its long side along x, so the near face is at 15 - 1 = 14. Both are set when the
        // rock is already in the world.
        rock.Transform.LocalScale = new Vector3(1, 2, 2);
        rock.Transform.EulerAngles = new Vector3(90, 180, 0);
    }

    /// <summary>
    /// Distances count from the start of the ray. From 5, inside the ball, the gate's face at 9 is
    /// 4 away and the ball itself is not reported. A start at 17 is already behind the rock.
    /// </summary>
    public static TheoryData<string, float, float, int, string> Rays => new()
    {
        { "all", 0, 100, ~0, "ball 4, gate 9, rock 14" },
        { "a mask", 0, 100, ButGates, "ball 4, rock 14" },
        { "only so far", 0, 9.5f, ~0, "ball 4, gate 9" },
        { "not what it starts in", 5, 100, ~0, "gate 4, rock 9" },
        { "nothing", 17, 100, ~0, "" },
    };

    [Theory, MemberData(nameof(Rays))]
    public void A_ray_finds_what_is_in_its_way_the_nearest_first(
        string what, float start, float length, int layers, string expected)
    {
        var from = new Vector3(start, 0, 0);
        // The direction is 3 long, yet distances and the length limit must come out in world
        // units, not in thirds of them.
        Physics.Ray(from, Vector3.UnitX * 3, hits, length, layers);
        Assert.Equal(expected, Read());
        var isHit = Physics.Ray(from, Vector3.UnitX * 3, out var first, length, layers);
        Assert.Equal(hits.Count > 0, isHit);
        // With an empty list this compares with the collider of a default Hit, so a ray that
        // misses must hand out no collider.
        Assert.Equal(hits.FirstOrDefault().Collider, first.Collider);
        Assert.All(hits, hit => Near(-Vector3.UnitX, hit.Normal));
        Assert.All(hits, hit => Near(new Vector3(start + hit.Distance, 0, 0), hit.Point));
        Assert.NotEmpty(what);
    }

    /// <summary>
    /// The gap to the near face is reduced by half the probe's width along x: 4 - 0.5 = 3.5 for the
    /// ball, 4 - 1 = 3 for the box. The turned box has its length of 4 along x and gets 4 - 2 = 2
    /// far.
    /// </summary>
    public static TheoryData<string, Probe, string> Sweeps => new()
    {
        { "ball", Probe.Sphere(0.5f), "ball 3.5, gate 8.5, rock 13.5" },
        { "box", Probe.Box(new Vector3(2, 1, 1)), "ball 3, gate 8, rock 13" },
        { "turned box", Probe.Box(new Vector3(1, 1, 4), Angles.FromEuler(0, 90, 0)), "ball 2, gate 7, rock 12" },
        { "capsule", Probe.Capsule(0.5f, 4), "ball 3.5, gate 8.5, rock 13.5" },
    };

    [Theory, MemberData(nameof(Sweeps))]
    public void A_sweep_says_how_far_a_probe_gets(string what, Probe probe, string expected)
    {
        Physics.Sweep(probe, Vector3.Zero, Vector3.UnitX, hits, 100);
        Assert.Equal(expected, Read());
        Assert.True(Physics.Sweep(probe, Vector3.Zero, Vector3.UnitX, out var first, 100));
        Assert.Equal(hits[0].Distance, first.Distance, 0.001f);
        Near(-Vector3.UnitX, first.Normal, 0.1f);
        // Even the longest probe has 2 to go, so a reach of 1 finds nothing. A sweep without a
        // direction finds nothing either.
        Assert.False(Physics.Sweep(probe, Vector3.Zero, Vector3.UnitX, out _, 1));
        Assert.False(Physics.Sweep(probe, Vector3.Zero, Vector3.Zero, out _, 100));
        Assert.NotEmpty(what);
    }

    [Fact]
    public void An_overlap_finds_all_that_is_where_a_probe_is_held()
    {
        var found = new List<Collider>();
        // The probe covers 5.5 to 9.5 and so cuts into the ball and the gate. Names are sorted
        // because the order of finds is not part of the check.
        Physics.Overlaps(Probe.Sphere(2), new Vector3(7.5f, 0, 0), found);
        Assert.Equal(["ball", "gate"], found.Select(collider => collider.Name).Order());
        // The list is used again and must be replaced, or the ball would be in it twice.
        Physics.Overlaps(Probe.Box(new Vector3(20, 1, 1)), new Vector3(10, 0, 0), found, ButGates);
        Assert.Equal(["ball", "rock"], found.Select(collider => collider.Name).Order());
        // From 6.5 to 8.5 there is only the gap between ball and gate.
        Assert.False(Physics.Overlaps(Probe.Sphere(1), new Vector3(7.5f, 0, 0)));
    }

    [Fact]
    public void Layers_meet_whom_their_lines_name_and_who_names_them()
    {
        Layer floor = new(0, "floor"), unit = new(4, "unit"), sight = new(9, "sight"), ghost = new(10, "ghost"), car = new(11, "car");
        // A pair meets if either line names the other: sight names unit, and car names ghost
        // although ghost's own line is empty. A layer with a line loses what nobody names, so car
        // doesn't meet itself. The floor has no line and still meets itself.
        Physics.LetMeet((unit, floor | unit), (sight, unit), (ghost, LayerMask.None));
        Physics.LetMeet((car, floor | unit | ghost));
        var meetings = from one in new[] { floor, unit, sight, ghost, car }
                       from other in new[] { floor, unit, sight, ghost, car }
                       where one.Number <= other.Number && Physics.CanMeet(one, other)
                       select $"{one}-{other}";
        Assert.Equal("floor-floor floor-unit floor-car unit-unit unit-sight unit-car ghost-car", string.Join(' ', meetings));
        Assert.Equal((true, false, true), (LayerMask.All.Has(31), (unit | car).Has(9), (~(unit | car)).Has(9)));
    }

    [Fact]
    public void Everything_is_found_where_it_is_now()
    {
        Game.Find("ball").Transform.Position = new Vector3(0, 5, 0);
        Game.Find("gate").Destroy();
        Game.Find("rock").Layer = 2;
        Physics.Ray(Vector3.Zero, Vector3.UnitX, hits, layers: ButGates);
        Assert.Equal("", Read());
        Physics.Ray(Vector3.Zero, Vector3.UnitY, hits);
        Assert.Equal("ball 4", Read());
    }

    [Fact]
    public void A_limb_is_hit_where_its_body_holds_it_after_every_move()
    {
        var hand = new SceneObject("hand", new(0, 0, 2)) { new BoxCollider() };
        var arm = new SceneObject("arm") { hand };
        Game.Add(new SceneObject("unit", new(0, 20, 0)) { new Body { IsKinematic = true }, arm });
        Game.Frames(1);
        // Turning the arm by 90 degrees carries the hand from z = 2 to x = 2, and 270 takes it to
        // x = -2. Its top is at 20.5, which is 4.5 below the ray's start at 25. No frame passes
        // between the turns.
        foreach (var (turn, x) in new[] { (90, 2), (270, -2), (90, 2) })
        {
            arm.Transform.LocalEulerAngles = new(0, turn, 0);
            Physics.Ray(new(x, 25, 0), -Vector3.UnitY, hits);
            Assert.Equal("hand 4.5", Read());
        }
    }

    SceneObject Put(string name, float x, Collider collider)
    {
        // Gives the collider a named object first, which the inherited Put then finds and moves
        // instead of making a nameless one.
        _ = new SceneObject(name) { collider };
        return Put(collider, x).Object;
    }

    string Read() => string.Join(", ", hits.Select(hit => $"{hit.Object} {MathF.Round(hit.Distance, 2)}"));
}
