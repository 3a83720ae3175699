/*
 * Gives physics tests a game of their own, made with the test object and disposed with it, and
 * helpers that place things in it. A test puts things in, lets steps pass and then looks at the
 * result.
 */
using System.Numerics;
using Fairground.Harness;

namespace Fairground.Engine.Tests;

/// <summary>A world to drop things into. Each frame takes exactly one physics step.</summary>
public abstract class PhysicsTest : IDisposable
{
    protected TestGame Game { get; } = new();

    public void Dispose() => Game.Dispose();

    protected void Steps(int count)
    {
        for (var i = 0; i < count; i++)
            Game.Frame(Time.Step);
    }

    protected T Put<T>(T component, float x = 0, float y = 0, float z = 0) where T : Component
    {
        // A component that already sits on an object brings that object along; a loose one gets a
        // new one. The object's local position is overwritten, with 0 for coordinates that are
        // left out.
        var thing = component.Object ?? new SceneObject { component };
        thing.Transform.LocalPosition = new Vector3(x, y, z);
        Game.Add(thing);
        return component;
    }

    /// <summary>Its top is at height 0.</summary>
    protected BoxCollider Floor() => Put(new BoxCollider { Size = new Vector3(50, 2, 50) }, y: -1);

    protected Body Ball(float x = 0, float y = 0, float z = 0, string name = "ball")
    {
        var body = new Body { AngularDrag = 0 };
        _ = new SceneObject(name) { body, new SphereCollider() };
        return Put(body, x, y, z);
    }

    protected static void Near(Vector3 expected, Vector3 actual, float tolerance = 0.02f) =>
        Assert.True(Vector3.Distance(expected, actual) <= tolerance, $"Expected {expected}, not {actual}.");
}
