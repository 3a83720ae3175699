/*
 * Drives walking units, reloading hands and reaching limbs through simulated frames and checks the
 * resulting positions, sizes and messages. Walker builds a ground and a unit on it; Press and Push
 * send input messages to the unit's SimpleController, and a test then lets time run in the yard
 * before it measures. The hand and limb tests build scenes of their own and talk to the components
 * directly. Every test works in a fresh yard, which Dispose clears away.
 */
using System.Numerics;
using Axis = Fairground.Runtime.Axis;

namespace Fairground.Shooter.Tests;

public sealed class BodyTests : IDisposable
{
    readonly Yard yard = new();

    public void Dispose() => yard.Dispose();

    /// <summary>
    /// The ground is 2 thick and centred at -1, so its top lies at 0. The capsule, 1.8 high and
    /// centred at 0.9, puts the feet at 0 too. Two frames pass before the unit is handed out, so
    /// input comes after its first updates.
    /// </summary>
    SceneObject Walker(Vector3 at = default)
    {
        yard.Game.Add(new SceneObject("ground") { new BoxCollider { Size = new(100, 2, 100), Center = new(0, -1, 0) } });
        var unit = yard.Game.Add(new SceneObject("walker", at)
        {
            new CharacterMover { Radius = 0.3f, Height = 1.8f, Center = new(0, 0.9f, 0) },
            new AnimatorHandler(),
            new SettingsContainer { Settings = new() { [SettingName.Speed] = new(2, 4, 8) } },
            new SimpleController(),
            new CapsuleController(),
        });
        yard.Game.Frames(2);
        return unit;
    }

    /// <summary>
    /// Sends only the given mode. A key pressed with the default Down stays held until an Up is
    /// sent, which is how one press keeps a sprint going for a whole second.
    /// </summary>
    static void Press(SceneObject unit, ButtonKey key, ButtonMode mode = ButtonMode.Down) =>
        unit.Get<SimpleController>()!.Reaction(Message.Button, key, mode);

    static void Push(SceneObject unit, float ahead) => unit.Get<SimpleController>()!.Reaction(Message.Axis, Axis.Vertical, ahead);

    [Theory]
    [InlineData(1, false, 4)]
    [InlineData(1, true, 8)]
    [InlineData(-1, true, 3.2f)]
    public void It_runs_sprints_only_ahead_and_goes_slower_backwards(float ahead, bool sprints, float way)
    {
        // One second of movement makes the distance equal to the speed: 4 and 8 are the second and
        // third Speed figures of Walker. Backwards with the sprint key down gives 3.2, less than a
        // plain run. The sign is dropped because that way leads along negative Z.
        var unit = Walker();
        if (sprints)
            Press(unit, ButtonKey.Sprint);
        Push(unit, ahead);
        yard.Game.Seconds(1);
        Assert.Equal(way, MathF.Abs(unit.Transform.Position.Z), 0.15f);
    }

    [Fact]
    public void It_turns_to_where_its_brain_aims()
    {
        // The point (3, 0, 0) lies straight along X from a unit at the origin facing Z, hence 90
        // degrees. A single frame after aiming must complete the turn.
        var (unit, brain) = (Walker(), new AI());
        unit.Add(brain);
        unit.Get<SimpleController>()!.AI = brain;
        yard.Game.Frames(1);
        brain.AimintToPoint(3 * Vector3.UnitX);
        yard.Game.Frames(1);
        Assert.Equal(90, unit.Transform.EulerAngles.Y, 0.1f);
    }

    [Theory]
    [InlineData(false, 1.5f)]
    [InlineData(true, 0.3f)]
    public void It_leaps_over_a_wall_and_comes_down_from_under_a_ceiling(bool isBelowCeiling, float height)
    {
        // The ceiling is 1 thick and centred at 2.6, so its underside is at 2.1. Above a head at
        // 1.8 that leaves 0.3, the height expected; in the open the leap reaches 1.5.
        var unit = Walker();
        if (isBelowCeiling)
            yard.Game.Add(new SceneObject("ceiling", new(0, 2.6f, 0)) { new BoxCollider { Size = new(9, 1, 9) } });
        var ear = new Ear(Message.AnimationRequest);
        unit.Get<AnimatorHandler>()!.Subscribers.Add(ear, unit.Get<AnimatorHandler>()!);
        Press(unit, ButtonKey.Jump);
        var highest = 0f;
        // Jump is pressed again after every frame, in the air as well, and must neither lift the
        // unit further nor disturb the order of the messages. Only the first four are compared,
        // because pressing goes on after the landing.
        for (var i = 0; i < 90; i++)
        {
            yard.Game.Frames(1);
            highest = MathF.Max(highest, unit.Transform.Position.Y);
            Press(unit, ButtonKey.Jump);
        }
        Assert.Equal(height, highest, 0.15f);
        Assert.Equal(
            ["AnimationRequest Jump 0", "AnimationRequest Jump 1", "AnimationRequest Jump 2", "AnimationRequest Jump -1"], ear.Heard[..4]);
    }

    [Fact]
    public void Who_kneels_is_lower_until_he_rises_or_comes_back()
    {
        // Height and centre are halved together, from 1.8 and 0.9 to 0.9 and 0.45, which keeps the
        // feet at 0. That the next Sit lowers the capsule again shows that Respawn also ended the
        // kneeling, not just restored the sizes.
        var unit = Walker();
        var capsule = unit.Get<CapsuleCollider>()!;
        Press(unit, ButtonKey.Sit);
        Assert.Equal((0.9f, 0.45f), (capsule.Height, capsule.Center.Y));
        unit.Get<AnimatorHandler>()!.Reaction(Message.Respawn);
        Assert.Equal((1.8f, 0.9f), (capsule.Height, capsule.Center.Y));
        Press(unit, ButtonKey.Sit);
        Assert.Equal(0.9f, capsule.Height);
    }

    [Fact]
    public void Hands_take_the_magazine_off_and_put_it_back_where_it_was()
    {
        var (cage, place, hand) = (new SceneObject("cage"), new SceneObject("place", new(0, 0, 1)), new SceneObject("hand", new(3, 0, 0)));
        place.Add(cage);
        var weapon = new SceneObject("weapon")
        {
            new ModelWeapon
            {
                ModulesController = new()
                {
                    Modules = { new() { Slot = ModuleSlot.Cage, Point = place.Transform, CurrentTransform = cage.Transform } },
                },
            },
            place,
        };
        var grip = new SceneObject("grip");
        var hands = new HandsAnimator { CagePoint = hand.Transform, RightPoint = grip.Transform };
        yard.Game.Add(new SceneObject("hands") { hands, hand, grip, weapon });
        // No weapon is known yet, so this call must pass without effect; the same call counts
        // after ModelInstantiated has brought the weapon.
        hands.GetCage();
        hands.Reaction(Message.ModelInstantiated, weapon.Get<ModelWeapon>());
        hands.GetCage();
        Assert.Equal(new Vector3(0, 0, 1), cage.Transform.Position);
        // Taking the magazine left it at (0, 0, 1), although the hand was at (3, 0, 0). From then
        // on it sits exactly at the hand's point, with no offset kept.
        hand.Transform.Position = new(0, -5, 0);
        Assert.Equal(new Vector3(0, -5, 0), cage.Transform.Position);
        // Listening starts only here, so the one message heard comes from EndReload.
        var ear = new Ear(Message.AnimationResponse);
        ((ISender)hands).AddSubscriber(ear);
        hands.EndReload();
        Assert.Equal(new Vector3(0, 0, 1), cage.Transform.Position);
        Assert.Same(grip, weapon.Parent);
        Assert.Equal(["AnimationResponse Reload"], ear.Heard);
    }

    [Fact]
    public void A_hand_holds_what_it_is_given_and_lets_go_to_load()
    {
        var handle = new SceneObject("handle", new(0.3f, 1, 0.4f));
        var shoulder = new SceneObject("shoulder", new(0, 1, 0)) { new Limb { Goal = IKGoal.LeftHand } };
        var hands = new IKController { IkActive = true };
        yard.Game.Add(new SceneObject("unit") { hands, shoulder, handle });
        hands.SetIKElements([new IKElement { Goal = IKGoal.LeftHand, TargetPosition = handle.Transform }]);
        yard.Game.Seconds(1);
        AssertReaches(handle.Transform.Position);
        // The first handle is exactly 0.5 from the shoulder. This one is offset by (-0.2, -0.4,
        // 0.3), about 0.54, so the limb has to stretch a little to reach it.
        handle.Transform.Position = new(-0.2f, 0.6f, 0.3f);
        yard.Game.Frames(1);
        AssertReaches(handle.Transform.Position);
        // Reload makes the hand let go: after a second the limb has its plain length again. Three
        // seconds later it holds the handle once more without being told to.
        hands.Reaction(Message.AnimationRequest, AnimationType.Reload, true);
        yard.Game.Seconds(1);
        Assert.Equal(1, shoulder.Transform.LocalScale.Y, 0.01f);
        yard.Game.Seconds(3);
        AssertReaches(handle.Transform.Position);
        // The next thing needs one hand alone.
        hands.SetIKElements([new IKElement { Goal = IKGoal.RightHand, TargetPosition = handle.Transform }]);
        yard.Game.Seconds(1);
        Assert.Equal(1, shoulder.Transform.LocalScale.Y, 0.01f);

        // The hand is the point 0.5 down the limb's own Y axis. ToWorld takes turn and stretch
        // into account, so both must be right.
        void AssertReaches(Vector3 place) =>
            Assert.InRange(Vector3.Distance(place, shoulder.Transform.ToWorld(new(0, -0.5f, 0))), 0, 0.01f);
    }
}
