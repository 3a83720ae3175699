/*
 * Checks what a damaged car shows and how it ends, on a bare floor with only the two car systems
 * running. The constructor builds one patrol car from the vehicle template and gives it a model
 * and a body. The tests set its lives and then raise CarComponent.OnDamage, to which the game
 * itself answers.
 */
namespace Fairground.Rookmere.Tests;

public sealed class CarLivesTests : IDisposable
{
    readonly TestGame game = new();
    readonly CarComponent car;

    public CarLivesTests()
    {
        Physics.LetMeet(Layers.Meetings);
        // The box is 1 high and its centre lies at -0.5, so the ground is at height 0.
        game.Add(new SceneObject("floor", new(0, -0.5f, 0)) { new BoxCollider { Size = new(200, 1, 200) } });
        game.Add(new SceneObject("systems") { new CarSystem(), new CarLivesSystem() });
        var vehicle = Resources.Load<SceneObject>(VehicleRovanta.TemplatePath)!.Copy();
        car = vehicle.Get<CarComponent>()!;
        car.VehicleRovanta!.Init(false);
        car.VehicleRovanta.SetModel(Resources.Load<SceneObject>(CarModels.Folder + CarModels.Patrol)!.Copy());
        car.VehicleRovanta.InitRigidbody();
        game.Frames(1);
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The effects add up as lives run out: 90 less 15 leaves 75 and steam, 45 adds smoke, 10 adds
    /// fire.
    /// </summary>
    [Theory]
    [InlineData(90, 15, "Steam")]
    [InlineData(60, 15, "Steam Smoke")]
    [InlineData(20, 10, "Steam Smoke Fire")]
    public void Shows_how_much_is_left_of_it(float lives, float hit, string shown)
    {
        car.Lives = lives;
        CarComponent.OnDamage.Raise(car, null, hit);
        var effects = new[] { car.SteamEffect!, car.SmokeEffect!, car.FireEffect! };
        Assert.Equal(shown, string.Join(' ', effects.Where(effect => effect.Active).Select(effect => effect.Name)));
    }

    [Fact]
    public void Burns_down_and_leaves_a_wreck_to_whoever_hit_it_last()
    {
        var shooter = new UnitComponent { IsAi = true };
        game.Add(new SceneObject("shooter") { shooter });
        var destroyers = new List<UnitComponent?>();
        CarComponent.OnDestroyed.Add((_, destroyer) => destroyers.Add(destroyer));
        car.Lives = 20;
        // Leaves 2 of 20 lives, so the car is not destroyed by the hit itself but burns for
        // between 1.5 and 2.5 seconds first.
        CarComponent.OnDamage.Raise(car, shooter, 18);
        game.Seconds(1.5);
        Assert.Empty(destroyers);
        game.Seconds(1);
        Assert.Equal([shooter], destroyers);
        Assert.Empty(CarComponent.Items);
        // A hit on the wreck must not report it as destroyed a second time.
        CarComponent.OnDamage.Raise(car, shooter, 100);
        game.Seconds(3);
        Assert.Single(destroyers);
        Assert.InRange(car.Transform.Position.Y, -1.5f, 0.1f);
    }
}
