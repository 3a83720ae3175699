/*
 * Checks how a Body moves: falling, pushes, parents, fast flight, smooth display, rest and
 * repeatability. The helpers inherited from PhysicsTest put bodies into the game, let a number of
 * steps pass and compare vectors with a tolerance. Fifty steps make one second, so a speed of 1
 * moves a body by 1 in Steps(50). Checks without tolerance stand where a value must be kept or
 * repeated exactly.
 */
using System.Numerics;

namespace Fairground.Engine.Tests;

public sealed class BodyTests : PhysicsTest
{
    /// <summary>
    /// Each row gives a setting and the place reached after one second from the origin. With a drag
    /// of 10 the speed soon levels off, so the fall is 0.85 and not 4.95.
    /// </summary>
    public static TheoryData<string, Action<Body>, Vector3> Falls => new()
    {
        { "by gravity", _ => { }, new(0, -4.95f, 0) },
        { "onward", body => body.Velocity = new Vector3(3, 0, 0), new(3, -4.95f, 0) },
        { "not without gravity", body => body.UsesGravity = false, new(0, 0, 0) },
        { "not when kinematic", body => body.IsKinematic = true, new(0, 0, 0) },
        { "not when locked", body => body.Locked = BodyAxes.MoveY, new(0, 0, 0) },
        { "slowly through honey", body => body.Drag = 10, new(0, -0.85f, 0) },
    };

    [Theory, MemberData(nameof(Falls))]
    public void Falls_for_a_second(string how, Action<Body> set, Vector3 expected)
    {
        var body = new Body();
        set(body);
        Put(body);
        Steps(50);
        Near(expected, body.Transform.Position);
        // The text only labels the row; this line gives the parameter a use.
        Assert.NotEmpty(how);
    }

    /// <summary>
    /// Worked out for a ball of mass 2 and radius 0.5, whose inertia is 0.4 * 2 * 0.25 = 0.2, and a
    /// step of 0.02 seconds. A force of 100 gives 100 * 0.02 / 2 = 1, an impulse of 4 gives 4 / 2 =
    /// 2. At the point, (0.5, 0, 0) x (0, 0, 4) = (0, -2, 0), divided by 0.2 is -10. The torque
    /// gives 10 * 0.02 / 0.2 = 1.
    /// </summary>
    public static TheoryData<string, Action<Body>, Vector3, Vector3> Pushes => new()
    {
        { "force", body => body.AddForce(new(100, 0, 0)), new(1, 0, 0), Vector3.Zero },
        { "impulse", body => body.AddImpulse(new(4, 0, 0)), new(2, 0, 0), Vector3.Zero },
        {
            "both, twice",
            body => { body.AddForce(new(100, 0, 0)); body.AddImpulse(new(4, 0, 0)); body.AddForce(new(100, 0, 0)); },
            new(4, 0, 0),
            Vector3.Zero
        },
        { "at a point", body => body.AddImpulse(new(0, 0, 4), at: new(0.5f, 0, 0)), new(0, 0, 2), new(0, -10, 0) },
        { "torque", body => body.AddTorque(new(0, 10, 0)), Vector3.Zero, new(0, 1, 0) },
        { "spin", body => body.AddSpin(new(0, 0, 0.2f)), Vector3.Zero, new(0, 0, 1) },
    };

    [Theory, MemberData(nameof(Pushes))]
    public void Is_pushed_in_the_next_step_whatever_is_written_to_its_velocity(
        string push, Action<Body> apply, Vector3 velocity, Vector3 angularVelocity)
    {
        var body = Ball();
        (body.Mass, body.UsesGravity) = (2, false);
        // The push must count even for a body that has been still for a long time.
        Steps(80);
        apply(body);
        // Pushes are kept for the next step, so the velocity is unchanged here, and writing it
        // afterwards must not wipe them out.
        Assert.Equal(Vector3.Zero, body.Velocity);
        body.Velocity = new Vector3(0, 7, 0);
        // The second step shows that a force acts for one step only: otherwise 100 would give 2
        // and not 1.
        Steps(2);
        Near(velocity + new Vector3(0, 7, 0), body.Velocity);
        Near(angularVelocity, body.AngularVelocity);
        Assert.NotEmpty(push);
    }

    [Fact]
    public void Hovers_when_a_steady_force_holds_it()
    {
        var body = Ball(y: 5);
        body.Mass = 3;
        for (var i = 0; i < 100; i++)
        {
            // The force must be renewed before each step, and be 3 times gravity because the mass
            // is 3.
            body.AddForce(-Physics.Gravity * 3);
            Steps(1);
        }
        Near(new Vector3(0, 5, 0), body.Transform.Position, 0.001f);
    }

    [Fact]
    public void Stops_at_once_when_gravity_is_taken_from_it()
    {
        var body = Ball(y: 5);
        Steps(10);
        (body.UsesGravity, body.Velocity) = (false, Vector3.Zero);
        var place = body.Transform.Position;
        Steps(50);
        // Compared exactly, so not even one step's worth of gravity may linger.
        Assert.Equal(place, body.Transform.Position);
    }

    [Fact]
    public void Goes_where_its_transform_is_put_and_keeps_its_speed()
    {
        var body = Ball();
        (body.Velocity, body.UsesGravity) = (new Vector3(1, 0, 0), false);
        Steps(10);
        body.Transform.Position = new Vector3(0, 20, 0);
        // No step lies between the move and the ray: queries must already see the new place. From
        // -5 to the ball's surface at -0.5 is 4.5.
        Assert.True(Physics.Ray(new Vector3(-5, 20, 0), Vector3.UnitX, out var hit));
        Assert.Equal(4.5f, hit.Distance, 0.001f);
        Steps(50);
        Near(new Vector3(1, 20, 0), body.Transform.Position);
    }

    [Fact]
    public void Takes_along_what_hangs_below_it_unless_that_is_free_itself()
    {
        var ship = Ball(y: 10);
        var cabin = Ball(x: 2);
        var bird = Ball(x: -2);
        bird.UsesGravity = false;
        cabin.IsKinematic = true;
        bird.Object.SetParent(ship.Object);
        // Without keeping its world place, the cabin's (2, 0, 0) becomes an offset from the ship,
        // which puts it at (2, 10, 0). Being kinematic it rides along, while the bird, a free
        // body, stays where it was.
        cabin.Object.SetParent(ship.Object, keepWorldPlace: false);
        ship.Velocity = new Vector3(0, 0, 5);
        ship.UsesGravity = false;
        Steps(50);
        Near(new Vector3(0, 10, 5), ship.Transform.Position);
        Near(new Vector3(-2, 0, 0), bird.Transform.Position);
        Near(new Vector3(2, 10, 5), cabin.Transform.Position);
        // The ray proves that the cabin's collider has moved too, not just its transform.
        Assert.True(Physics.Ray(new Vector3(2, 20, 5), -Vector3.UnitY, out var hit));
        Assert.Equal(cabin, hit.Body);
    }

    [Fact]
    public void Turns_about_the_middle_of_what_it_carries()
    {
        var body = new Body { UsesGravity = false, AngularDrag = 0 };
        // The trigger sphere adds nothing to the centre of mass, which therefore lies in the box,
        // 2 above the body's origin.
        Put(new SceneObject { body, new BoxCollider { Center = new(0, 2, 0) }, new SphereCollider { IsTrigger = true } }.Get<Body>()!);
        Near(new Vector3(0, 2, 0), body.WorldCenter, 0.001f);
        body.AddImpulse(new Vector3(0, 0, 1));
        // Half a turn in one second swings the origin from 2 below the centre to 2 above it, at
        // height 4, while the impulse carries everything 1 along z.
        body.AngularVelocity = new Vector3(MathF.PI, 0, 0);
        Steps(50);
        Near(new Vector3(0, 4, 1), body.Transform.Position, 0.05f);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Never_passes_a_thin_wall_if_it_is_continuous(bool isContinuous)
    {
        Put(new BoxCollider { Size = new Vector3(0.1f, 10, 10) });
        // The bullet covers 200 * 0.02 = 4 in a step: from -5.3 to -1.3 and on to 2.7, so it never
        // overlaps the wall at the end of a step. The case that is not continuous must get
        // through, which shows that the setup puts the check to use.
        var bullet = Ball(x: -5.3f);
        (bullet.IsContinuous, bullet.Velocity, bullet.UsesGravity) = (isContinuous, new Vector3(200, 0, 0), false);
        Steps(20);
        Assert.Equal(isContinuous, bullet.Transform.Position.X < 0);
    }

    [Fact]
    public void Is_shown_between_two_steps_if_it_is_smooth()
    {
        var body = Ball();
        (body.IsSmooth, body.UsesGravity, body.Velocity) = (true, false, new Vector3(10, 0, 0));
        var places = new List<float>();
        for (var i = 0; i < 6; i++)
        {
            // Half a step moves the body by 0.1. What is shown runs one step behind, gliding
            // between the last two places, hence the two zeros at the start.
            Game.Frame(Time.Step / 2);
            places.Add(MathF.Round(body.Transform.Position.X, 3));
        }
        Assert.Equal([0, 0, 0.1f, 0.2f, 0.3f, 0.4f], places);
        // Only what is written counts: it turns, and goes on as smoothly.
        body.Transform.Rotation = Angles.FromEuler(0, 90, 0);
        Game.Frame(Time.Step / 2);
        Assert.Equal(0.5f, body.Transform.Position.X, 0.001f);
    }

    [Fact]
    public void Piles_stand_and_come_to_rest()
    {
        Floor();
        var boxes = new List<Body>();
        // The boxes start 0.05 apart and settle; twelve of height 1 put the middle of the top one
        // at 11.5.
        for (var i = 0; i < 12; i++)
            boxes.Add(Put(new SceneObject { new Body(), new BoxCollider() }.Get<Body>()!, y: 0.55f + i * 1.05f));
        Steps(200);
        Assert.All(boxes, box => Assert.Equal(Vector3.Zero, box.Velocity));
        Assert.Equal(11.5f, boxes[^1].Transform.Position.Y, 0.15f);
    }

    [Fact]
    public void The_same_moves_give_the_same_game()
    {
        var places = PlayHeap();
        Engine.Game.Reset();
        // The places must match exactly, not nearly, after the reset.
        Assert.Equal(places, PlayHeap());
    }

    /// <summary>
    /// Everything is derived from the index, with balls and boxes in turn, so two runs differ only
    /// if the simulation does.
    /// </summary>
    Vector3[] PlayHeap()
    {
        Floor();
        var heap = Enumerable.Range(0, 40).Select(i => i % 2 == 0
            ? Ball(i % 5 * 0.7f, 1 + i * 0.4f, i % 3)
            : Put(new SceneObject { new Body(), new BoxCollider() }.Get<Body>()!, i % 4 * 0.6f, 1 + i * 0.4f, i % 3)).ToArray();
        Steps(200);
        return [.. heap.Select(body => body.Transform.Position)];
    }

    [Fact]
    public void Comes_back_at_rest()
    {
        var body = Ball(y: 10);
        Steps(20);
        // Neither the speed gained by falling nor this waiting impulse may survive the time the
        // object is inactive.
        body.AddImpulse(new Vector3(100, 0, 0));
        body.Object.Active = false;
        Steps(1);
        body.Transform.Position = Vector3.Zero;
        body.Object.Active = true;
        Assert.Equal(Vector3.Zero, body.Velocity);
        Steps(1);
        Near(Vector3.Zero, body.Transform.Position, 0.01f);
    }
}
