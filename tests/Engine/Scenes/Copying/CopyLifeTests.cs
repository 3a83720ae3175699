/*
 * Checks the life of copies: when they wake, where they are by then, and what they take along from
 * an original that may itself be living. Diary components write down the steps of a life, and
 * reading the diary empties it, so entries of the original can be cleared before the copy is made.
 * The last tests deal with event calls, which may point back at the template, and with rectangles
 * that depend on their parent.
 */
using System.Numerics;
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class CopyLifeTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_copy_wakes_as_a_whole_with_all_members_set_and_may_then_copy_others()
    {
        var seed = new SceneObject("seed") { new Diary() };
        // The tree is never added to the game, so the entries come from copies. Copying stands
        // before the Diary in "a", which is why the seed's copy is finished before "a:wake" is
        // written.
        var tree = new SceneObject("a") { new Copying { Template = seed }, new Diary(), new SceneObject("b") { new Diary() } };
        var copy = tree.Copy();
        Assert.Equal("seed:wake seed:enable a:wake b:wake a:enable b:enable", Diary.Read());
        Assert.Equal(["a", "b"], [copy.Name, copy.ChildAt(0).Name]);
        // The seed is outside the copied tree, so the copy goes on pointing to the same one.
        Assert.Same(seed, copy.Get<Copying>()!.Template);
    }

    [Fact]
    public void A_copy_knows_nothing_of_what_its_original_touches()
    {
        game.Add(new SceneObject("zone") { new BoxCollider { IsTrigger = true } });
        var coin = game.Add(new SceneObject("coin") { new Body { UsesGravity = false }, new SphereCollider(), new Diary() });
        game.Frames(3);
        // The coin lies in the zone at the origin, while its copy is put 100 away and touches
        // nothing. Destroying the copy may thus bring no more than its own two entries.
        var copy = coin.Copy(new Vector3(100, 0, 0), Quaternion.Identity);
        game.Frames(3);
        Diary.Read();
        copy.Destroy();
        game.Frames(1);
        Assert.Equal("coin:disable coin:destroy", Diary.Read());
    }

    internal sealed class Copying : Component
    {
        public SceneObject? Template { get; set; }

        protected override void OnWake() => Template!.Copy();
    }

    /// <summary>Remembers where it was when it woke.</summary>
    internal sealed class Landing : Component
    {
        public Vector3 FirstPlace { get; private set; }

        /// <summary>
        /// Shows whether the place was set before waking. A copy that was moved afterwards would
        /// remember the wrong one.
        /// </summary>
        protected override void OnWake() => FirstPlace = Transform.Position;
    }

    [Fact]
    public void A_copy_keeps_its_local_values_or_takes_a_place_in_the_world()
    {
        var parent = new SceneObject("parent");
        parent.Transform.LocalPosition = new Vector3(10, 0, 0);
        parent.Transform.LocalScale = new Vector3(2);
        parent.Transform.LocalEulerAngles = new Vector3(0, 90, 0);
        game.Add(parent);
        var template = new SceneObject("thing") { new Landing() };
        template.Transform.LocalPosition = new Vector3(1, 2, 3);
        template.Transform.LocalScale = new Vector3(3);

        var local = template.Copy(parent).Transform;
        Assert.Equal(new Vector3(1, 2, 3), local.LocalPosition);

        // Place and turn are meant in the world here, in spite of the parent's shift, turn and
        // scale. Kept as local values, (1, 2, 3) would land at (16, 4, -2). The scale stays local
        // at 3 and isn't divided by the parent's 2.
        var placed = template.Copy(new Vector3(5, 6, 7), Quaternion.Identity, parent).Transform;
        Assert.Equal(0, Vector3.Distance(new Vector3(5, 6, 7), placed.Position), 0.001);
        Assert.Equal(0, Vector3.Distance(Vector3.UnitZ, placed.Forward), 0.001);
        Assert.Equal(new Vector3(3), placed.LocalScale);
        Assert.Equal(placed.Position, placed.Get<Landing>()!.FirstPlace);
    }

    [Fact]
    public void A_living_thing_is_copied_with_its_values_but_begins_its_own_life()
    {
        var original = new Diary();
        game.Add(new SceneObject("a") { original });
        game.Frames(1);
        // Changed after the original has started, so the copy has to take the present values and
        // not those it began with.
        original.When = "none";
        original.Object.Tag = "red";
        Diary.Read();

        var copy = original.Copy();
        game.Frames(1);

        Assert.Equal("a:wake a:enable a:start", Diary.Read());
        Assert.Equal(("none", "red"), (copy.When, copy.Object.Tag));
        Assert.NotSame(original.Object, copy.Object);
    }

    [Fact]
    public void Authored_calls_reach_the_copy_and_calls_added_by_code_stay_behind()
    {
        var gate = new Gate { Owner = "" };
        var neighbour = new Gate { Owner = "" };
        // Calls names a target, which is a child of the gate, so the copy must call its own child.
        // Runs gets the gate that it is raised on. Add binds the original gate: had it come along,
        // gate.Repairs would be 1.
        gate.Opened.Calls(neighbour, other => other.Repair());
        gate.Opened.Runs<Gate>(own => own.Repair());
        gate.Opened.Add(gate.Repair);
        _ = new SceneObject("gate") { gate, new SceneObject("neighbour") { neighbour } };

        var copy = gate.Copy();
        copy.Opened.Raise(copy);

        Assert.Equal((0, 0), (gate.Repairs, neighbour.Repairs));
        Assert.Equal((1, 1), (copy.Repairs, copy.Object.ChildAt(0).Get<Gate>()!.Repairs));
    }

    [Fact]
    public void A_call_that_holds_a_part_of_its_template_is_reported_once()
    {
        var gate = new Gate { Owner = "" };
        var price = 3;
        // The lambda captures gate itself, so in a copy it would go on repairing the template.
        // This can't be pointed elsewhere and is reported by the object's name.
        gate.Opened.Runs<Gate>(_ => gate.Repair());
        gate.Price = () => price;
        _ = new SceneObject("Gatehouse") { gate };

        game.Expect("Gatehouse");
        gate.CopyLoose();
        gate.CopyLoose();

        // Two copies were made, but the same call is worth one line in the log.
        Assert.Single(game.Lines);
    }

    [Fact]
    public void A_rectangle_keeps_its_anchors_whatever_its_parent()
    {
        var template = new SceneObject("panel") { new RectTransform { SizeDelta = new Vector2(300, 200) } };
        var row = new SceneObject("row") { new RectTransform { AnchorMin = Vector2.Zero, Pivot = Vector2.Zero } };
        // Stretched while it has no parent. Under the panel of 300 by 200, a margin of 10 on each
        // side leaves 280 by 180, and the copy must come to the same size.
        row.Rect!.Stretch(margin: 10);
        template.Add(row);

        var copy = template.Copy().ChildAt(0).Rect!;

        Assert.Equal(new Vector2(280, 180), copy.Size);
        Assert.Equal(row.Rect.Matrix, copy.Matrix);
    }
}
