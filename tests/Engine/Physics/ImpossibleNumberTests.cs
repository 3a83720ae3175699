/*
 * Checks that a number no body can have, given to one person in a crowd or to the whole world,
 * costs one error in the log and leaves the others standing. The theory lets 40 people settle,
 * makes one mistake from the table, and then looks at the log, at the positions and at a ball
 * dropped afterwards.
 */
using System.Numerics;

namespace Fairground.Engine.Tests;

public sealed class ImpossibleNumberTests : PhysicsTest
{
    /// <summary>
    /// Normalizing a zero vector divides 0 by 0, which gives NaN in all three parts.
    /// </summary>
    static readonly Vector3 nowhere = Vector3.Normalize(Vector3.Zero);

    /// <summary>What somebody does to a person in a crowd, and a part of what the log says to it.</summary>
    public static TheoryData<Action<Body>, string> Mistakes => new()
    {
        { body => body.Velocity = nowhere, "Velocity of Body on victim can't be <NaN, NaN, NaN>" },
        { body => body.AngularVelocity = new(1 / body.Velocity.X, 0, 0), "AngularVelocity" },
        { body => body.AddForce(nowhere), "AddForce" },
        { body => body.AddImpulse(Vector3.One, at: nowhere), "AddImpulse" },
        { body => body.Mass = 0 / body.Velocity.X, "Mass" },
        { body => body.Transform.Position = nowhere, "LocalPosition of Transform on victim" },
        { body => body.Transform.Rotation = default, "LocalRotation" },
        { body => body.Transform.LocalScale = new(1 / body.Velocity.X), "LocalScale" },
        { body => body.Get<CapsuleCollider>()!.Radius = float.NaN, "Radius" },
        { _ => Physics.Gravity = nowhere, "Gravity" },
        { _ => Time.Scale = float.NaN, "Scale" },
        { body => body.Object.Add(new ConvexCollider { Mesh = MeshShapes.Plane(1, 1) }), "volume" },
        { body => { body.Mass = 0.0001f; for (var i = 0; i < 1000; i++) body.AddImpulse(new(1e8f)); }, "pushed harder" },
    };

    /// <summary>
    /// Some rows divide by the victim's speed, which is 0 at rest: 1 / 0 is infinity and 0 / 0 is
    /// NaN. In the last row each push is finite, but 1000 times 1e8 on a mass of 0.0001 adds up to
    /// a speed of 1e15 along each axis.
    /// </summary>
    [Theory, MemberData(nameof(Mistakes))]
    public void Costs_at_most_the_one_who_got_it(Action<Body> make, string told)
    {
        Floor();
        // Rows of 8 with 1.1 between neighbours. Number 20 stands in column 4 of row 2, so it has
        // people on all sides.
        var crowd = Enumerable.Range(0, 40).Select(i => Person(i == 20 ? "victim" : "person", i % 8 * 1.1f, i / 8 * 1.1f)).ToList();
        Steps(60);
        Game.Expect(told);
        make(crowd[20]);
        Steps(50);
        Assert.Single(Game.Lines, line => line.Level == LogLevel.Error);
        Assert.All(crowd, person => Assert.True(Finite.Is(person.Transform.Position)));
        // The victim has to keep a finite position but may end up anywhere, so it is left out
        // before the heights are checked.
        crowd.RemoveAt(20);
        Assert.All(crowd, person => Assert.InRange(person.Transform.Position.Y, 0.8f, 1.2f));
        // A fresh ball must still fall and land, which shows that the world itself goes on working
        // after the mistake.
        var ball = Ball(20, 5);
        Steps(50);
        Assert.InRange(ball.Transform.Position.Y, 0.4f, 1);
    }

    Body Person(string name, float x, float z)
    {
        var body = new Body { Locked = BodyAxes.Turn };
        _ = new SceneObject(name) { body, new CapsuleCollider() };
        return Put(body, x, 1, z);
    }
}
