/*
 * Checks when a missile explodes: on meeting the other side, or when its lifetime is over. The
 * constructor registers the rocket's template under number 5, and Fire requests that number from
 * Shells by message. Explosions takes the place of the explosion system and writes down what it is
 * told, which the tests compare.
 */
using System.Numerics;

namespace Fairground.Shooter.Tests;

public sealed class ShellTests : IDisposable
{
    readonly Yard yard = new();
    readonly Explosions explosions = new();

    public ShellTests()
    {
        Shells.Instance!.List.Add(new(5, "test/rocket"));
        yard.Game.Add(new SceneObject("explosions") { explosions });
    }

    public void Dispose() => yard.Dispose();

    internal sealed class Explosions : StaticBehaviour, IExplosionSystem
    {
        public readonly List<string> Told = [];

        public override StaticType StaticType => StaticType.ExplosionSystem;

        /// <summary>
        /// Keeps two of the numbers and the name of the collider that was met, which reads NULL if
        /// there was none.
        /// </summary>
        public void Explosion(params object?[] parameters) =>
            Told.Add($"{parameters.Int()} {parameters.Get<int>(2)} {parameters.Get<Collider>().GetName()}");
    }

    [Template("test/rocket")]
    static SceneObject Rocket() => new("rocket")
    {
        new Body { UsesGravity = false },
        new SphereCollider { Radius = 0.2f, IsTrigger = true },
        new ShellBehavior { Type = ShellType.Missile },
    };

    static void Fire(Vector3 at, float life = 10) => Shells.Instance!.Reaction(
        Message.ShellRequest, 5, 3, new Vector3(0, 0, 2), Quaternion.Identity, null, at,
        new Settings
        {
            [SettingName.Speed] = new(90),
            [SettingName.RotationSpeed] = new(5),
            [SettingName.LifeTime] = new(life, life, life),
        }, 1);

    [Fact]
    public void A_missile_flies_through_its_own_side_and_goes_off_at_the_other()
    {
        yard.Stand("friend", new(0, 0, 10), team: 1);
        yard.Stand("enemy", new(0, 0, 20), team: 2);
        yard.Game.Frames(1);
        // Aimed beyond both units, so the rocket comes to the friend at 10 before the enemy at 20.
        // The 1 that ends the request is the friend's team.
        Fire(at: new(0, 0, 40));
        yard.Game.Seconds(3);
        Assert.Equal(["3 1 Front"], explosions.Told);
    }

    [Fact]
    public void What_meets_nobody_goes_off_when_its_time_is_up()
    {
        // With a life of 1 second nothing may explode by 0.9, and one explosion must be told by
        // 1.1.
        Fire(at: new(0, 40, 40), life: 1);
        yard.Game.Seconds(0.9);
        Assert.Empty(explosions.Told);
        yard.Game.Seconds(0.2);
        Assert.Equal(["3 1 NULL"], explosions.Told);
    }
}
