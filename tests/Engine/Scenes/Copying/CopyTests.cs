/*
 * Checks which values a loose copy takes over and where its references lead. The first test fills
 * a gate with many kinds of values and looks at each in the copy. The others build small trees
 * that refer to their own parts, straight or through collections, tuples and plain classes, and
 * expect the copy to refer to its own parts and to share what lies outside.
 */
using System.Numerics;

namespace Fairground.Engine.Tests;

public sealed class CopyTests
{
    public CopyTests() => Game.Reset();

    [Fact]
    public void Takes_over_what_can_be_set_from_outside()
    {
        var gate = new WideGate
        {
            Owner = "Ann",
            Width = 5,
            Height = 6,
            Inscription = "Closed",
            Way = Vector3.UnitY,
            Wings = 2,
            Enabled = false,
            Plan = new Blueprint(),
            Numbers = { 1, 2 },
            Paint = new Varnish { Coats = 3 },
            Anything = new List<int> { 4 },
            Upper = new HeavyHinge { Size = 8, Weight = 9 },
            Middle = { Size = 10 },
            Visitors = 11,
            Price = () => 12,
        };
        // Raises Repairs above 0, so that the 0 expected in the copy shows that the count was left
        // behind.
        gate.Repair();
        _ = new SceneObject("Gate") { gate };

        var copy = gate.CopyLoose();

        Assert.Equal(("Ann", 5, 6f, "Closed"), (copy.Owner, copy.Width, copy.Height, copy.Inscription));
        Assert.Equal((Vector3.UnitY, 2, false), (copy.Way, copy.Wings, copy.Enabled));
        // The plan is shared with the original, whereas Paint and Anything must be new objects of
        // the same type with the same content.
        Assert.Same(gate.Plan, copy.Plan);
        // The 7 is in the list before the initializer adds 1 and 2. The copy's list must be
        // brought to the same content, without a second 7.
        Assert.Equal([7, 1, 2], copy.Numbers);
        Assert.Equal(3, Assert.IsType<Varnish>(copy.Paint).Coats);
        Assert.Equal([4], Assert.IsType<List<int>>(copy.Anything));
        Assert.Equal((8, 9), (copy.Upper!.Size, Assert.IsType<HeavyHinge>(copy.Upper).Weight));
        Assert.Equal(10, copy.Middle.Size);
        Assert.Equal(12, copy.Price!());
        Assert.Equal((0, 0), (copy.Visitors, copy.Repairs));
        Assert.NotSame(gate.Paint, copy.Paint);
        Assert.NotSame(gate.Anything, copy.Anything);
    }

    [Fact]
    public void Points_to_its_own_parts()
    {
        var outside = new SceneObject("Outside");
        var sign = new SceneObject("Sign");
        // Used in three places of the gate. It has to be copied once, so that those places share
        // one hinge in the copy as well.
        var shared = new Hinge { Holds = sign };
        var gate = new Gate
        {
            Owner = "",
            Sign = sign,
            Anything = sign,
            Pair = (sign, 3),
            Upper = shared,
            Lower = shared,
            Posts = [sign, outside, null],
            Hinges = { ["a"] = shared },
            Fixed = [sign, outside],
        };
        // A gate that refers to itself, directly and in a list, so copying has to cope with
        // circles.
        gate.Neighbour = gate;
        gate.Others = [gate];
        var tree = new SceneObject("Gate") { gate, sign };

        var copy = tree.CopyLoose().Get<Gate>()!;
        var copiedSign = copy.Object.Child("Sign")!;

        Assert.NotSame(sign, copiedSign);
        Assert.Same(copy, copy.Neighbour);
        Assert.Same(copy, copy.Others[0]);
        Assert.Same(copiedSign, copy.Sign);
        Assert.Same(copiedSign, copy.Anything);
        Assert.Equal((copiedSign, 3), copy.Pair);
        // The sign becomes the copy's own, the object outside the tree stays the same one, and the
        // empty place stays empty.
        Assert.Equal([copiedSign, outside, null], copy.Posts);
        Assert.Equal([copiedSign, outside], copy.Fixed);
        Assert.Same(copiedSign, copy.Upper!.Holds);
        Assert.Same(copy.Upper, copy.Lower);
        Assert.Same(copy.Upper, copy.Hinges["a"]);
    }

    /// <summary>A class that is nested, derived from a generic one, and holds collections of collections.</summary>
    internal sealed class Sack : Bag<SceneObject>
    {
        public List<List<SceneObject>> Heaps { get; set; } = [];
        /// <summary>
        /// It has no setter, so a copy has to fill the dictionary that is already there. The
        /// objects to be replaced are in the keys as well as inside the tuples.
        /// </summary>
        public Dictionary<SceneObject, (Hinge Hinge, int Count)> Found { get; } = [];
    }

    internal abstract class Bag<T> : Component where T : class
    {
        public T? Best { get; set; }
        public HashSet<T> All { get; } = [];
        public Box<T>? Boxed { get; set; }
    }

    /// <summary>
    /// Neither a component nor a scene object, so its content leads to the copy's ring only if the
    /// box itself is copied.
    /// </summary>
    internal sealed class Box<T>
    {
        public T? Content { get; set; }
    }

    [Fact]
    public void Generic_and_nested_classes_point_to_their_own_parts_too()
    {
        var ring = new SceneObject("Ring");
        var hinge = new Hinge { Holds = ring };
        var sack = new Sack
        {
            Best = ring,
            All = { ring },
            Boxed = new() { Content = ring },
            Heaps = [[ring], []],
            Found = { [ring] = (hinge, 2) },
        };
        var copy = new SceneObject("Sack") { sack, ring }.CopyLoose();
        // The ring is the tree's one child, so this is the copy's ring.
        var own = copy.ChildAt(0);
        var copied = copy.Get<Sack>()!;

        Assert.NotSame(ring, own);
        Assert.Equal([own, own, own], [copied.Best, copied.All.Single(), copied.Boxed!.Content]);
        Assert.Equal([own], copied.Heaps[0]);
        // Looking up by the new ring works only if the entry was stored under it; a key swapped
        // without that would not be found.
        Assert.Equal((own, own, 2), (copied.Found.Keys.Single(), copied.Found[own].Hinge.Holds, copied.Found[own].Count));
    }
}
