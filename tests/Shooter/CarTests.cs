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
        car.Get<TopDownCar>()!
            .Reaction(Message.Axis, new Dictionary<int, float> { [(int)Axis.Vertical] = ahead, [(int)Axis.Horizontal] = aside });
        yard.Game.Seconds(1);
        Assert.Equal(way, car.Transform.Position.Z, 0.2f);
        Assert.Equal(turn, car.Transform.EulerAngles.Y, 2f);
    }
}
