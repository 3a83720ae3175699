/*
 * Drives tanks by axis input and checks distance, heading and gunfire. The first test puts the
 * parts together by hand and steers with axis messages; the second has UnitInitializer equip a
 * bare body and then steers it through an AI set as its sender.
 */
using Axis = Fairground.Runtime.Axis;

namespace Fairground.Shooter.Tests;

public sealed class CarTests : IDisposable
{
    readonly Yard yard = new();

    public void Dispose() => yard.Dispose();

    [Theory]
    [InlineData(1, 0, 4, 0)]
    [InlineData(-1, 0, -4, 0)]
    [InlineData(0, 1, 0, 60)]
    public void A_tank_drives_and_turns_on_the_spot(float ahead, float aside, float way, float turn)
    {
        yard.Game.Add(new SceneObject("ground") { new BoxCollider { Size = new(100, 2, 100), Center = new(0, -1, 0) } });
        var car = yard.Game.Add(new SceneObject("tank", new(0, 0.1f, 0))
        {
            new SettingsContainer { Settings = new() { [SettingName.Speed] = new(4), [SettingName.RotationSpeed] = new(60) } },
            new Body { Mass = 300, Locked = BodyAxes.Turn },
            new BoxCollider { Size = new(1, 1, 2), Center = new(0, 0.5f, 0) },
            new TopDownCar { AI = null, ControlType = ControlType.Relative },
            new CarDriver { IsTank = true },
        });
        car.Layer = Layers.Unit;
        yard.Game.Frames(2);
        // Both axes travel in one message. After a second the way equals Speed and the angle
        // RotationSpeed; a way of 0 while turning shows that the tank stays on the spot.
        car.Get<TopDownCar>()!
            .Reaction(Message.Axis, new Dictionary<int, float> { [(int)Axis.Vertical] = ahead, [(int)Axis.Horizontal] = aside });
        yard.Game.Seconds(1);
        Assert.Equal(way, car.Transform.Position.Z, 0.2f);
        Assert.Equal(turn, car.Transform.EulerAngles.Y, 2f);
    }

    [Fact]
    public void A_tank_out_of_a_bare_body_drives_turns_its_gun_and_fires()
    {
        yard.Game.Add(new SceneObject("ground") { new BoxCollider { Size = new(100, 2, 100), Center = new(0, -1, 0) } });
        var enemy = yard.Stand("enemy", new(4, 1, 30), team: 2);
        var (turret, maker) = (new SceneObject("Main Turret", new(0, 1, 0)), new UnitInitializer { Type = ControllerType.Tank });
        yard.Game.Add(new SceneObject("tank", new(0, 0.1f, 0)) { maker, turret });
        // TopDownCar is not on the body beforehand, so Init has to run before it is fetched below.
        maker.Init();
        yard.Game.Frames(1);
        var (tank, hand) = (maker.Get<TopDownCar>()!, yard.Game.Add(new SceneObject("driver") { new AI() }).Get<AI>()!);
        tank.SetSender(hand);
        tank.SetAxis(0, 1);
        yard.Game.Seconds(0.5);
        Assert.Equal(10, tank.Transform.Position.Z, 1f);
        // The tank is stopped before it aims. From about z = 10 the enemy is 4 aside and 20 ahead,
        // roughly 11 degrees, well inside the accepted range.
        tank.SetAxis(0, 0);
        tank.Event(Message.Targetting, enemy.Transform);
        yard.Game.Seconds(2);
        Assert.InRange(turret.Transform.EulerAngles.Y, 5, 30);
        yard.Fire(hand, seconds: 1);
        Assert.True(enemy.HitPoints.Current < 100);
    }
}
