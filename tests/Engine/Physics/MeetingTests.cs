/*
 * Checks who is told when colliders begin and stop touching or overlapping, how often, and in
 * which order. Ears write what they hear into the shared Diary; the tests let steps pass, read the
 * diary as one line of text and compare it whole. Reading also empties the diary, so a bare
 * Diary.Read() throws away what the preparation wrote.
 */
using System.Numerics;

namespace Fairground.Engine.Tests;

public sealed class MeetingTests : PhysicsTest
{
    /// <summary>Says in the diary whom it meets: "door:enter ball".</summary>
    internal sealed class Ear : Component, ITriggerEnter, ITriggerExit, IContactEnter, IContactExit
    {
        /// <summary>
        /// Runs after the entry is written, for beginnings and ends alike, so a handler that throws
        /// has still left its entry.
        /// </summary>
        [NotAuthored]
        public Action<Collider>? Then { get; set; }

        [NotAuthored]
        public Vector3 Normal { get; private set; }

        [NotAuthored]
        public Vector3[] Points { get; private set; } = [];

        public void OnTriggerEnter(Collider other) => Tell("enter", other);

        public void OnTriggerExit(Collider other) => Tell("exit", other);

        /// <summary>
        /// The points are copied into an array, so that a test can look at them after the call has
        /// returned.
        /// </summary>
        public void OnContactEnter(in Contact contact)
        {
            (Normal, Points) = (contact.Normal, contact.Points.ToArray());
            Tell("touch", contact.Other);
        }

        public void OnContactExit(Collider other) => Tell("part", other);

        void Tell(string what, Collider other)
        {
            // Holds for ends too: the other collider must still count as alive while its end is
            // told, even if its destruction is the cause.
            Assert.True(other.IsAlive());
            Diary.Write($"{Name}:{what} {other.Name}");
            Then?.Invoke(other);
        }
    }

    /// <summary>
    /// A step is 0.02 seconds, so at -90 a second the ball moves 1.8 a step, from 5 to 3.2, 1.4 and
    /// -0.4, and is in the door within three steps. Scaled by 20, its radius of 0.5 becomes 10 and
    /// reaches the door from where it is.
    /// </summary>
    public static TheoryData<string, Action<SceneObject>, Action<SceneObject>> Changes => new()
    {
        { "put there", ball => ball.Transform.Position = Vector3.Zero, ball => ball.Transform.Position = new(9, 0, 0) },
        { "moving", ball => ball.Get<Body>()!.Velocity = new(-90, 0, 0), ball => ball.Get<Body>()!.Velocity = new(100, 0, 0) },
        { "growing", ball => ball.Transform.LocalScale = new(20), ball => ball.Transform.LocalScale = new(0) },
        { "wider", ball => ball.Get<SphereCollider>()!.Radius = 9, ball => ball.Get<SphereCollider>()!.Radius = 1 },
        { "layer", ball => { ball.Layer = 4; ball.Transform.Position = Vector3.Zero; }, ball => ball.Layer = 5 },
        { "off", ball => ball.Transform.Position = Vector3.Zero, ball => ball.Active = false },
        { "collider off", ball => ball.Transform.Position = Vector3.Zero, ball => ball.Get<Collider>()!.Enabled = false },
        { "destroyed", ball => ball.Transform.Position = Vector3.Zero, ball => ball.Destroy() },
        { "destroyed at once", ball => ball.Transform.Position = Vector3.Zero, ball => ball.DestroyNow() },
        { "collider destroyed", ball => ball.Transform.Position = Vector3.Zero, ball => ball.Get<Collider>()!.Destroy() },
        { "no body", ball => ball.Transform.Position = Vector3.Zero, ball => ball.Get<Body>()!.Destroy() },
    };

    [Theory, MemberData(nameof(Changes))]
    public void A_trigger_tells_both_sides_once_when_something_comes_and_goes(
        string how, Action<SceneObject> come, Action<SceneObject> go)
    {
        // The door is on layer 0, so in the "layer" row the change to layer 5 has to end the
        // meeting although nothing moves.
        Physics.LetMeet(0, 5, false);
        Put(new SceneObject("door") { new BoxCollider { IsTrigger = true }, new Ear() }.Get<Collider>()!);
        var ball = HearingBall(x: 5);
        Steps(2);
        come(ball.Object);
        // One step would do for most rows; the further ones would show an entry that is told
        // twice.
        Steps(3);
        Assert.Equal("door:enter ball ball:enter door", Diary.Read());
        go(ball.Object);
        Steps(3);
        Assert.Equal("door:exit ball ball:exit door", Diary.Read());
        // The label tells the rows apart in the test results and has no part in what is checked.
        Assert.NotEmpty(how);
    }

    [Fact]
    public void A_trigger_notices_what_sleeps_when_it_is_switched_on()
    {
        Floor();
        var ball = HearingBall(y: 0.5f);
        // Long enough for the ball to come to rest and fall asleep. The entry about touching the
        // floor is then thrown away.
        Steps(150);
        Diary.Read();
        // The door has no Ear, so the ball's entry stands alone. It appears around a ball that
        // doesn't move, and must be noticed in the very next step.
        var door = Put(new SceneObject("door") { new BoxCollider { IsTrigger = true } }.Get<Collider>()!);
        Steps(1);
        Assert.Equal("ball:enter door", Diary.Read());
        Steps(50);
        door.Enabled = false;
        Steps(1);
        Assert.Equal("ball:exit door", Diary.Read());
        Assert.Equal(0.5f, ball.Transform.Position.Y, 0.02f);
    }

    /// <summary>
    /// Without a body on either side nothing is told. With a kinematic body on the hand both sides
    /// hear of it, whether or not the hand is a trigger too.
    /// </summary>
    public static TheoryData<string, bool, bool, string> Pairs => new()
    {
        { "what stands still", false, false, "" },
        { "two triggers", true, true, "door:enter hand hand:enter door" },
        { "one body", true, false, "door:enter hand hand:enter door" },
    };

    [Theory, MemberData(nameof(Pairs))]
    public void Two_notice_each_other_if_a_body_carries_one_of_them(
        string who, bool hasBody, bool isTrigger, string expected)
    {
        Put(new SceneObject("door") { new BoxCollider { IsTrigger = true }, new Ear() }.Get<Collider>()!);
        var hand = new SceneObject("hand") { new SphereCollider { IsTrigger = isTrigger }, new Ear() };
        if (hasBody)
            hand.Add(new Body { IsKinematic = true });
        Game.Add(hand);
        Steps(2);
        Assert.Equal(expected, Diary.Read());
        Assert.NotEmpty(who);
    }

    [Fact]
    public void Colliders_and_their_body_hear_of_contacts_with_points_and_normal()
    {
        Floor().Object.Name = "floor";
        var ear = new Ear();
        // The collider is on foot and the body on its parent man, so one contact is told to both,
        // the collider's object first.
        var foot = new SceneObject("foot") { new BoxCollider(), ear };
        var body = new Body { CanSleep = false };
        var man = new SceneObject("man") { body, new Ear(), foot };
        Put(body, y: 0.6f);
        Steps(20);
        Assert.Equal("foot:touch floor man:touch floor", Diary.Read());
        Near(Vector3.UnitY, ear.Normal);
        Assert.Equal(4, ear.Points.Length);
        Assert.All(ear.Points, point => Assert.Equal(0, point.Y, 0.05f));
        // The box stands centred over the origin, so its four corners cancel each other out.
        Assert.Equal(0, ear.Points.Sum(point => point.X + point.Z), 0.05f);
        Steps(100);
        // A change of size during a contact must count as the same contact going on, with no part
        // and no second touch.
        man.Transform.LocalScale = new Vector3(2);
        Steps(5);
        Assert.Equal("", Diary.Read());
        body.Velocity = new Vector3(0, 10, 0);
        Steps(5);
        Assert.Equal("foot:part floor man:part floor", Diary.Read());
    }

    [Fact]
    public void Nobody_hears_of_an_end_after_his_own()
    {
        Put(new SceneObject("door") { new BoxCollider { IsTrigger = true }, new Ear() }.Get<Collider>()!);
        var hand = new SceneObject("hand") { new Ear(), new Diary(), new Body { UsesGravity = false }, new SphereCollider() };
        Game.Add(hand);
        Steps(2);
        Diary.Read();
        // No step follows, so the door's entry has to come from within DestroyNow. The hand has by
        // then had its own disable and destroy, and its Ear must not write an exit after them.
        hand.Get<Collider>()!.Enabled = false;
        hand.DestroyNow();
        Assert.Equal("hand:disable hand:destroy door:exit hand", Diary.Read());
    }

    [Fact]
    public void Two_that_ignore_each_other_pass_until_that_is_taken_back()
    {
        var floor = Floor();
        var ball = Ball(y: 2);
        ball.Get<Collider>()!.Ignore(floor);
        Steps(50);
        Assert.InRange(ball.Transform.Position.Y, -4, -2);
        // Set from the ball's side and taken back from the floor's, so the rule has to belong to
        // the pair and not to one of the two.
        floor.Ignore(ball.Get<Collider>()!, false);
        (ball.Transform.Position, ball.Velocity) = (new(0, 2, 0), default);
        Steps(100);
        Assert.InRange(ball.Transform.Position.Y, 0.4f, 0.6f);
    }

    [Fact]
    public void Ends_come_before_beginnings_and_early_comers_before_late_ones()
    {
        // Doors 0 and 1 stand at x = 0, doors 2 and 3 at x = 5. The jump from one place to the
        // other puts two ends and two beginnings into a single step.
        for (var i = 0; i < 4; i++)
            Put(new SceneObject($"door{i}") { new BoxCollider { IsTrigger = true } }.Get<Collider>()!, x: i < 2 ? 0 : 5);
        var ball = HearingBall();
        Steps(1);
        ball.Transform.Position = new Vector3(5, 0, 0);
        Steps(1);
        Assert.Equal(
            "ball:enter door0 ball:enter door1 ball:exit door0 ball:exit door1 ball:enter door2 ball:enter door3",
            Diary.Read());
    }

    // The ball has two ears, and the first one acts.
    const string EnterAll = "ball:enter coin ball:enter coin coin:enter ball";

    /// <summary>
    /// In the first three rows and in "pool" the first ear acts before the second ear and the coin
    /// are told. Those two then hear neither beginning nor end, and the first ear gets its exit. A
    /// carried coin is still announced to everybody, and then its end, as it now belongs to the
    /// ball's body. A handler that throws keeps nobody else from being told.
    /// </summary>
    public static TheoryData<string, Action<Collider>, string> Deeds => new()
    {
        { "off", coin => coin.Object.Active = false, "ball:enter coin ball:exit coin" },
        { "destroy", coin => coin.Object.Destroy(), "ball:enter coin ball:exit coin" },
        { "destroy now", coin => coin.Object.DestroyNow(), "ball:enter coin ball:exit coin" },
        {
            "pool",
            coin => { coin.Object.Active = false; coin.Transform.Position = new(5, 0, 0); coin.Object.Active = true; },
            "ball:enter coin ball:exit coin"
        },
        { "carry", coin => coin.Object.SetParent(Scenes.First<Body>()!.Object), $"{EnterAll} {EnterAll.Replace("enter", "exit")}" },
        { "fail", _ => throw new InvalidOperationException(), EnterAll },
    };

    [Theory, MemberData(nameof(Deeds))]
    public void A_handler_may_do_anything_to_what_it_meets(string deed, Action<Collider> act, string expected)
    {
        var ball = HearingBall();
        // Fetched before the second Ear is added, so it is the one that is told first.
        var first = ball.Object.Get<Ear>()!;
        first.Then = coin =>
        {
            // Cleared before acting, because Then also runs on the exit that the act brings about,
            // and would act a second time.
            first.Then = null;
            act(coin);
        };
        ball.Object.Add<Ear>();
        Put(new SceneObject("coin") { new BoxCollider { IsTrigger = true }, new Ear() }.Get<Collider>()!);
        Steps(3);
        Assert.Equal(expected, Diary.Read());
        Game.TakeFailures();
        Assert.NotEmpty(deed);
    }

    Body HearingBall(float x = 0, float y = 0)
    {
        var body = Ball(x, y);
        // At height 0 the ball floats where it is put, which the trigger tests need. At another
        // height it falls.
        body.UsesGravity = y != 0;
        body.Object.Add<Ear>();
        return body;
    }
}
