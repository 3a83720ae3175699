/*
 * Tests how scene objects are destroyed: at the end of a frame, at once, after a delay, or while
 * their own hooks interfere. Most tests build small trees with a Diary on each object, let
 * TestGame run frames and compare the text from Diary.Read. Reading also empties the log, so a
 * bare Read drops the hooks of the setup. xUnit makes a new instance for each test, and with it a
 * new game that Dispose ends.
 */
using System.Numerics;
using Fairground.Harness;

namespace Fairground.Engine.Tests;

/// <summary>How things leave, and what is left of them.</summary>
public sealed class DepartureTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    static SceneObject Thing(string name, params SceneObject[] children) => new(name) { new Diary(), children };

    [Fact]
    public void Destroyed_things_live_on_until_the_updates_are_done()
    {
        var b = new SceneObject("b") { new Diary { IsTalkative = true } };
        // Destroys b while b's own update is still to come in the same frame. The expected log has
        // b:update and b:late before b:disable, and nothing of a but its start, because a is not
        // talkative.
        game.Add(new SceneObject("a") { new Diary { When = "update", Then = _ => b.Destroy() } });
        game.Add(b);
        Diary.Read();
        game.Frame(Time.Step);
        Assert.Equal("a:start b:start b:step b:update b:late b:disable b:destroy", Diary.Read());
        Assert.False(b.IsAlive());
        Assert.False(((object)b).IsAlive());
        Assert.Null(b.Alive()?.Name);
        Assert.Single(Scenes.Main.Roots.ToArray());
    }

    [Fact]
    public void A_tree_is_disabled_and_destroyed_from_top_to_bottom_and_is_whole_until_then()
    {
        var child = Thing("b");
        var tree = Thing("a", child);
        tree.Get<Diary>()!.When = "destroy";
        // Tell writes a:destroy before it calls this, so the bracketed note lands between
        // a:destroy and b:destroy.
        tree.Get<Diary>()!.Then = _ => Diary.Write(child.IsAlive() ? "(b is there)" : "(b is gone)");
        game.Add(tree);
        game.Frames(1);
        Diary.Read();
        tree.DestroyNow();
        Assert.Equal("a:disable b:disable a:destroy (b is there) b:destroy", Diary.Read());
        Assert.False(child.IsAlive());
    }

    [Fact]
    public void Destruction_can_wait_some_seconds()
    {
        var a = game.Add(Thing("a"));
        a.Destroy(afterSeconds: 0.05f);
        game.Frame(0.04);
        // 0.04 seconds have passed of 0.05, so a is neither gone nor leaving; the next frame
        // brings the sum to 0.08.
        Assert.Equal((true, false), (a.IsAlive(), a.IsLeaving));
        game.Frame(0.04);
        Assert.False(a.IsAlive());
    }

    /// <summary>As the smoke of a ship that has just been hit.</summary>
    [Fact]
    public void What_is_taken_out_of_a_destroyed_tree_lives_on()
    {
        var smoke = new SceneObject("smoke") { new SphereCollider() };
        var ship = game.Add(new SceneObject("ship") { smoke });
        ship.Destroy();
        // The ray runs along x through the origin, where the collider sits. It has to miss right
        // after Destroy, before any frame has run.
        Assert.False(Physics.Ray(new Vector3(-5, 0, 0), Vector3.UnitX, out _));
        Assert.True(smoke.IsLeaving);
        // Must happen before the next frame, which carries out the destruction of whatever still
        // hangs on the ship.
        smoke.SetParent(null);
        Assert.False(smoke.IsLeaving);
        game.Frames(1);
        Assert.Equal((false, true), (ship.IsAlive(), smoke.IsAlive()));
        Assert.True(Physics.Ray(new Vector3(-5, 0, 0), Vector3.UnitX, out _));
    }

    /// <summary>
    /// Each deed runs inside the ship's OnDestroy. The last one hands itself on to the copy, so
    /// every copy that is destroyed would make another.
    /// </summary>
    public static TheoryData<string, Action<SceneObject>> LastWords => new()
    {
        { "destroys itself", ship => ship.DestroyNow() },
        { "destroys what it hangs on", ship => ship.Parent!.DestroyNow() },
        { "saves a part too late", ship => ship.Child("smoke")?.SetParent(null) },
        { "comes back again and again", ship => ship.Copy().Get<Sinking>()!.Then = ship.Get<Sinking>()!.Then },
    };

    internal sealed class Sinking : Component
    {
        [NotAuthored]
        public Action<SceneObject>? Then { get; set; }

        protected override void OnDestroy() => Then?.Invoke(Object);
    }

    [Theory]
    [MemberData(nameof(LastWords))]
    public void Whatever_a_goodbye_does_it_comes_to_an_end(string deed, Action<SceneObject> act)
    {
        var ship = new SceneObject("ship") { new Sinking { Then = act }, Thing("smoke") };
        var sea = game.Add(new SceneObject("sea") { ship });
        Diary.Read();
        Scenes.Main.Leave();
        // The deed is part of both tuples only so that a failure names its case.
        Assert.Equal((deed, false, false, 0), (deed, sea.IsAlive(), ship.IsAlive(), Scenes.Main.Roots.Length));
        Assert.EndsWith("smoke:destroy", Diary.Read());
    }

    [Fact]
    public void A_destroyed_parent_counts_as_none_and_a_destroyed_child_stays_away()
    {
        var gone = game.Add(Thing("gone"));
        gone.DestroyNow();
        Diary.Read();
        var copy = Thing("copy").Copy(gone);
        var moved = game.Add(Thing("moved"));
        moved.SetParent(gone);
        // Both objects wake in the scene although the parent they were given is destroyed; they
        // end up with no parent.
        Assert.Equal("copy:wake copy:enable moved:wake moved:enable", Diary.Read());
        game.Expect("'gone' was destroyed");
        gone.SetParent(moved);
        Assert.Equal((null, null, 0), (copy.Parent, moved.Parent, moved.ChildCount));
    }
}
