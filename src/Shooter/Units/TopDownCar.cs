using System.Numerics;

namespace Fairground.Shooter;

/// <summary>A unit that is a car or a tank itself. Somebody has to run its steps: see <see cref="CarDriver"/>.</summary>
public sealed class TopDownCar : PController
{
    /// <summary>A car that is slower can't be steered.</summary>
    const float SteeringSpeed = 5;

    /// <summary>So nearly ahead, in degrees, is straight ahead.</summary>
    const float StraightAhead = 10;

    const float WheelAngle = 35, TiltHaste = 3, ProbeHeight = 5, ProbeLength = 10;

    bool tank;
    Vector3 anglesRotation;

    public LayerMask GravityMask { get; set; } = Layers.Ground;

    /// <summary>Turn with the steering, for the eye.</summary>
    public List<Transform> SteerWheels { get; } = [];

    /// <param name="isTank">It turns on the spot, and drives only straight ahead.</param>
    public void Init(bool isTank) => tank = isTank;

    public override void CalculateMovement() => Movement = Transform.Forward * Push() * SettingOf(SettingName.Speed);

    public override void CalculateVelocity() => Velocity = Rigidbody.Velocity;

    public override void Rotate(float deltaTime)
    {
        var steering = Velocity.Length() < SteeringSpeed && !tank ? 0 : axis.X;
        steering = ControlType == ControlType.Absolute
            ? Math.Clamp(ExtensionMethods.AngleSigned(Transform.Forward, axis, Vector3.UnitY), -1, 1)
            : steering * (axis.Z < 0 ? -1 : 1);
        anglesRotation.Y = steering * SettingOf(SettingName.RotationSpeed) * deltaTime;
        Transform.Turn(anglesRotation);
        foreach (var wheel in SteerWheels)
            wheel.LocalEulerAngles = wheel.LocalEulerAngles with { Y = MathF.Abs(steering) > 0.1f ? steering * WheelAngle : 0 };
    }

    public override void Gravity(float deltaTime)
    {
        if (!Physics.Ray(Transform.Position + ProbeHeight * Vector3.UnitY, -Vector3.UnitY, out var hit, ProbeLength, GravityMask))
            return;
        anglesRotation.X = ExtensionMethods.AngleSigned(hit.Normal, Transform.Up, -Transform.Right) * deltaTime * TiltHaste;
        anglesRotation.Z = ExtensionMethods.AngleSigned(hit.Normal, Transform.Up, -Transform.Forward) * deltaTime * TiltHaste;
    }

    float Push()
    {
        if (ControlType == ControlType.Relative)
            return axis.Z;
        if (axis == Vector3.Zero)
            return 0;
        var aside = MathF.Abs(ExtensionMethods.AngleSigned(Transform.Forward, axis, Vector3.UnitY));
        return aside <= StraightAhead ? axis.Length() : tank ? 0 : Math.Clamp(1 - aside / 125, 0.2f, 1);
    }

    float SettingOf(SettingName name) => SettingsContainer?.GetSetting(name).Current ?? 0;
}

/// <summary>Runs the steps of a car, in their order.</summary>
public sealed class CarDriver : Component
{
    /// <inheritdoc cref="TopDownCar.Init(bool)"/>
    public bool IsTank { get; set; }

    TopDownCar? Car => field ??= Get<TopDownCar>();

    protected override void OnStart() => Car?.Init(IsTank);

    protected override void OnStep()
    {
        if (Car is not { } car)
            return;
        car.CalculateVelocity();
        car.CalculateMovement();
        car.Gravity(Time.Step);
        car.Rotate(Time.Step);
        car.Rigidbody.Velocity = car.Movement with { Y = car.Rigidbody.Velocity.Y };
    }
}
