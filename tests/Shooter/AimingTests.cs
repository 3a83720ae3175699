using System.Numerics;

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
        Assert.InRange(Vector3.Distance(arc[^1], target), 0, 1);
        Assert.True(arc[6].Y > arc[0].Y + 1);
    }

    [Fact]
    public void The_sight_holds_on_to_the_nearest_to_its_middle_who_lives()
    {
        var eye = yard.Game.Add(new SceneObject("eye"));
        var aimer = new AutoAimer();
        aimer.Init(eye.Transform, eye.Transform);
        var (near, left, right) = (Target(new(0, 0, 9)), Target(new(-0.6f, 0, 20)), Target(new(1, 0, 20)));
        yard.Game.Frames(1);
        aimer.Check();
        Assert.Same(left, aimer.Target);
        left.Transform.GetAbove<HitPointsSystem>()!.Damage(1, ColliderType.Body, 100);
        Assert.False(aimer.Active);
        aimer.Check();
        Assert.Same(right, aimer.Target);
        near.Transform.Position = right.Transform.Position;
        right.Transform.GetAbove<HitPointsSystem>()!.Object.DestroyNow();
        Assert.False(aimer.Active);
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
        Assert.Equal(26.6f, aim.Transform.LocalEulerAngles.Y, 0.2f);
        enemy.Transform.Position = new(10, 0, 10);
        yard.Game.Seconds(2);
        Assert.Equal(2, ear.Heard.Count);
        Assert.Equal(1, MathF.Cos(float.DegreesToRadians(aim.Transform.LocalEulerAngles.Y)), 0.001f);
    }
}
