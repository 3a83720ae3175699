/*
 * Checks what helps a shooter aim: the arc of a thrown grenade, the automatic choice of a target,
 * the pull of a raised glass towards somebody, and a turret that follows an enemy. The tests place
 * units in a Yard and let its game run for frames or seconds where behaviours need time. Target
 * puts an AimingTarget below a unit, so tests reach the unit's hit points by going up from the
 * target.
 */
using System.Numerics;
using Axis = Fairground.Runtime.Axis;

namespace Fairground.Shooter.Tests;

public sealed class AimingTests : IDisposable
{
    readonly Yard yard = new();

    public void Dispose() => yard.Dispose();

    [Theory]
    [InlineData(30, 0)]
    [InlineData(30, 0.5f)]
    [InlineData(30, -6)]
    public void A_grenade_is_thrown_so_that_it_comes_down_where_one_aims(float far, float high)
    {
        var target = new Vector3(0, 1 + high, far);
        var arc = BallisticAiming.GetBallisticTarget(
            Vector3.UnitY, Vector3.UnitZ, Vector3.UnitY, target, Vector3.Distance(Vector3.UnitY, target), 70, -20, 12, new Vector3[12]);
        // The last of the 12 points must lie within a metre of the target. The point in the middle
        // has to be well above the start, which rules out a flat throw.
        Assert.InRange(Vector3.Distance(arc[^1], target), 0, 1);
        Assert.True(arc[6].Y > arc[0].Y + 1);
    }

    [Fact]
    public void The_sight_holds_on_to_the_nearest_to_its_middle_who_lives()
    {
        var eye = yard.Game.Add(new SceneObject("eye"));
        var aimer = new AutoAimer();
        aimer.Init(eye.Transform, eye.Transform);
        // Seen from the eye, left is about 1.7 degrees off the middle and right about 2.9, so left
        // is taken first. The one straight ahead, only 9 metres away, is passed over.
        var (near, left, right) = (Target(new(0, 0, 9)), Target(new(-0.6f, 0, 20)), Target(new(1, 0, 20)));
        yard.Game.Frames(1);
        aimer.Check();
        Assert.Same(left, aimer.Target);
        left.Transform.GetAbove<HitPointsSystem>()!.Damage(1, ColliderType.Body, 100);
        // The death of the target counts at once, before Check looks for another.
        Assert.False(aimer.Active);
        aimer.Check();
        Assert.Same(right, aimer.Target);
        // Somebody else now stands on the very same spot, yet the aimer must let go when its own
        // target is destroyed and not slip over to him.
        near.Transform.Position = right.Transform.Position;
        right.Transform.GetAbove<HitPointsSystem>()!.Object.DestroyNow();
        Assert.False(aimer.Active);
    }

    /// <summary>
    /// Somebody stands thirty metres away, and the target is his chest. Where the player looks as he raises the glass, how far the
    /// other then walks aside, and where the player looks in the end, all in degrees.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 0, 0)]
    [InlineData(0, -1.9f, 0, 0, -1.9f)]
    [InlineData(0, -1.9f, 4, 4, -1.9f)]
    [InlineData(3, 0, 0, 0, 0)]
    [InlineData(12, 0, 0, 12, 0)]
    [InlineData(-40, 0, 0, -40, 0)]
    public void A_calm_hand_stays_where_it_lies_on_somebody(float yaw, float pitch, float walk, float endYaw, float endPitch)
    {
        var (joint, camera, glass) = (new SceneObject("joint"), new Camera(), new Glass());
        var eyes = new FirstPersonCamera { Camera = camera, Rig = joint.Transform, Effecter = glass };
        joint.Add(new SceneObject("camera") { camera });
        var rig = yard.Game.Add(new SceneObject("rig") { joint, eyes });
        eyes.RotationObject = rig.Transform;
        var unit = Target(new(0, 0, 30)).Transform.GetAbove<HitPointsSystem>()!;
        // With bare eyes he has had him in the cross.
        yard.Game.Seconds(0.2);
        eyes.Face(yaw);
        // Dividing by the sensitivity and the frame time makes this single input turn the view by
        // exactly the wanted degrees. At 30 metres, 1.9 degrees are about 1 metre off the chest
        // and 3 degrees about 1.6.
        eyes.Reaction(Message.Axis, Axis.Mouse_Y, -pitch / (eyes.Sencitivity.Y * Time.Step));
        yard.Game.Frames(1);
        glass.InZoom = true;
        yard.Game.Seconds(1);
        // Turning the vector about the vertical axis moves him aside by an angle but keeps him 30
        // metres away.
        unit.Transform.Position = Vector3.Transform(30 * Vector3.UnitZ, Angles.FromEuler(0, walk, 0));
        yard.Game.Seconds(2);
        // Euler angles may come as 358.1 instead of -1.9; the remainder brings them into the range
        // from -180 to 180.
        Assert.Equal(endYaw, MathF.IEEERemainder(camera.Transform.EulerAngles.Y, 360), 0.1f);
        Assert.Equal(endPitch, MathF.IEEERemainder(camera.Transform.EulerAngles.X, 360), 0.1f);
    }

    /// <summary>
    /// Takes the place of a weapon's sight, so that the test alone decides when the zoom begins.
    /// </summary>
    sealed class Glass : ICameraEffecter
    {
        public bool InZoom { get; set; }

        public Clamper ZoomFOV { get; } = new(9, 9, 62);

        public string Description { get; set; } = "";

        public void Reaction(Message message, params object?[] parameters) { }
    }

    IAimingTarget Target(Vector3 at)
    {
        var unit = yard.Stand("unit", at);
        var target = new AimingTarget();
        unit.Object.Add(new SceneObject("target") { target });
        return target;
    }

    [Fact]
    public void A_turret_follows_whom_it_can_reach_and_says_so_once()
    {
        var (aim, ear) = (new AimingSystemAuto(), new Ear(Message.Targetting));
        var unit = yard.Game.Add(new SceneObject("unit") { new SceneObject("turret") { aim } });
        aim.Init(unit.Transform);
        ((ISender)aim).AddSubscriber(ear);
        var enemy = yard.Game.Add(new SceneObject("enemy", new(5, 0, 10)));
        aim.Reaction(Message.Targetting, enemy.Transform);
        yard.Game.Seconds(2);
        // The enemy is 5 aside and 10 ahead, and atan(5 / 10) is 26.6 degrees.
        Assert.Equal(26.6f, aim.Transform.LocalEulerAngles.Y, 0.2f);
        enemy.Transform.Position = new(10, 0, 10);
        yard.Game.Seconds(2);
        // One message for finding the enemy and one for losing him at 45 degrees, although the
        // turret ran for many frames each time.
        Assert.Equal(2, ear.Heard.Count);
        // Out of reach, the turret turns back to the front. The cosine accepts an angle just below
        // 360 as well as one just above 0.
        Assert.Equal(1, MathF.Cos(float.DegreesToRadians(aim.Transform.LocalEulerAngles.Y)), 0.001f);
    }
}
