/*
 * Checks how AnimatorSystemBase turns moves, weapons and messages into the parameters of an
 * Animator, and how AnimationOptimization switches animators off. The animator and the system sit
 * on one object, which the constructor adds to the game. LogicType chooses the set of names and
 * has to be set before anything is asked of the system. Results are read back by parameter name,
 * with flags as 0 or 1.
 */
using System.Numerics;

namespace Fairground.World.Tests;

public sealed class AnimatorTests : IDisposable
{
    readonly TestGame game = new();
    readonly AnimatorSystemBase system = new();
    readonly Animator animator = new();

    public AnimatorTests() => game.Add(new SceneObject("unit") { animator, system });

    public void Dispose() => game.Dispose();

    /// <summary>What somebody does, and how each set of animations calls that.</summary>
    public static TheoryData<AnimatorLogicType, Action<AnimatorSystemBase>, string, float> Languages => new()
    {
        { AnimatorLogicType.RiflePack, unit => unit.Move(Vector3.UnitX, 0.05f), "WalkStopAngle", -90 },
        { AnimatorLogicType.RiflePack, unit => unit.Move(Vector3.UnitZ, 0), "IsStopRU", 1 },
        { AnimatorLogicType.RiflePack, unit => unit.SetWeapon(3), "WeaponClass", 1 },
        { AnimatorLogicType.SoldierPack, unit => unit.Move(Vector3.UnitX, 1), "Horizontal", 1 },
        { AnimatorLogicType.SoldierPack, unit => unit.Move(new(1, 0, -1), 1), "Horizontal", -0.707f },
        { AnimatorLogicType.SoldierPack, unit => unit.Reaction(Message.AnimationRequest, AnimationType.Shoot, 4), "ShootState", 4 },
        { AnimatorLogicType.SimplePack, unit => unit.SetWeapon(3), "WeaponType_int", 3 },
        { AnimatorLogicType.SimplePack, unit => unit.Reaction(Message.Destroy), "Death_b", 1 },
        { AnimatorLogicType.SimplePack, unit => unit.Reaction(Message.AnimationRequest, AnimationType.Crouch, true), "Crouch", 1 },
    };

    /// <summary>
    /// The same call differs by set: weapon 3 is WeaponClass 1 for RiflePack but WeaponType_int 3
    /// for SimplePack. The diagonal move is brought to length 1, so its sides are 1 / √2 = 0.707,
    /// and going backwards turns the sign.
    /// </summary>
    [Theory, MemberData(nameof(Languages))]
    public void Each_set_is_told_in_its_own_words(AnimatorLogicType type, Action<AnimatorSystemBase> act, string name, float expected)
    {
        system.LogicType = type;
        act(system);
        Assert.Equal(expected, animator.Get(name), 0.001f);
    }

    [Fact]
    public void One_aims_only_once_one_looks_there()
    {
        // The set must be registered before LogicType selects it.
        AnimatorSystemBase.Register(AnimatorLogicType.Noxhall, static () => new AnimatorSimple());
        (system.AngularSpd, system.LogicType) = (10, AnimatorLogicType.Noxhall);
        Assert.False(system.Aim(new(-5, 0, 0)));
        // Aim turns the unit a little at a time and returns true once it faces the target, so it
        // is asked again each frame, 60 times at most.
        for (var i = 0; i < 60 && !system.Aim(new(-5, 3, 0)); i++)
            game.Frames(1);
        Assert.InRange(system.Transform.Forward.X, -1, -0.98f);
        // The target is 3 higher, but the unit turns only about the upright axis and stays level.
        Assert.Equal(0, system.Transform.Forward.Y, 0.001f);
        var before = system.Transform.Rotation;
        // Straight up there is no direction to turn to, so the rotation must stay as it was.
        system.Aim(new(0, 9, 0));
        Assert.Equal(before, system.Transform.Rotation);
    }

    [Fact]
    public void From_far_away_every_second_one_moves()
    {
        var saver = new AnimationOptimization();
        var all = Enumerable.Range(0, 4).Select(_ => new Animator()).ToList();
        game.Add(new SceneObject("saver") { saver });
        foreach (var each in all)
            saver.AddAnimation(game.Add([each]).Get<Animator>()!);
        // False means far away: the animators keep the order in which they were added, and the
        // second and fourth stop.
        saver.Reaction(Message.ZoomPercent, false);
        Assert.Equal([true, false, true, false], all.Select(each => each.Enabled));
        saver.Reaction(Message.ZoomPercent, true);
        Assert.All(all, each => Assert.True(each.Enabled));
    }

    [Fact]
    public void Who_is_switched_off_while_a_blow_hits_him_isnt_hit_for_ever()
    {
        system.LogicType = AnimatorLogicType.RiflePack;
        system.Hit();
        Assert.Equal(1, animator.Get("IsHit1"));
        // No frame runs after this, so the flag has to be cleared by the switching off itself.
        system.Object.Active = false;
        Assert.Equal(0, animator.Get("IsHit1"));
    }
}
