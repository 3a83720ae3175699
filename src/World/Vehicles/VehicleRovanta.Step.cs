using System.Numerics;

namespace Fairground.World;

// How it steers and moves, in each physics step.
public sealed partial class VehicleRovanta
{
    /// <summary>A vehicle on its own wheels is held by them, and lands with a thud after so many seconds in the air.</summary>
    const float Flight = 0.2f;

    const float Fall = 10;

    bool onGround = true;
    float timeAir, gravity;
    Vector3 lastVel;

    protected override void OnStep()
    {
        if (car is null)
            return;
        var isDriven = car.Driver is not null;
        if (car.IsAi ? !car.FreeWay : !isDriven)
            return;
        OnSpeed.Raise(MathF.Round(Body.Velocity.Length() * 3.6f));
        if (IsMe && !InputOn)
            return;
        var (forward, position) = (Transform.Forward, Transform.Position);
        var target = isDriven ? DriverTarget(car, forward, position) : nextWaypoint?.Position ?? position;
        var way = (target - position) with { Y = 0 };
        var angle = way == Vector3.Zero ? 0 : ExtensionMethods.AngleSigned(forward, way, Transform.Up);
        if (isDriven)
        {
            foreach (var wheel in wheelsForward)
                wheel.SetAngle(angle, Time.Step);
        }
        FeelGround();
        if (onGround && CanRotate)
            Turn(isDriven, angle, way);
        Count(position, isDriven);
        if (!isDriven)
            CheckWaypoint(position);
        if (!CanMove)
            return;
        if (isDriven)
            Push(car, forward);
        else
            Body.Velocity = new Vector3(forward.X * speed.Current, gravity, forward.Z * speed.Current);
    }

    Vector3 DriverTarget(ICarRecord car, Vector3 forward, Vector3 position)
    {
        const float usualRadius = 3;
        var ahead = car.Movement == Vector3.Zero ? forward : Vector3.Normalize(car.Movement);
        return position + ahead * 2 * (nextWaypoint?.Radius ?? usualRadius);
    }

    void FeelGround()
    {
        var isOnGround = CheckOnGround();
        if (isOnGround && timeAir > Flight)
            SoundContainer?.Play("landing");
        if (onGround && !isOnGround)
            lastVel = Body.Velocity;
        onGround = isOnGround;
        (gravity, timeAir) = isOnGround ? (0, 0) : (gravity - Fall * Time.Step, timeAir + Time.Step);
    }

    bool CheckOnGround()
    {
        const float lift = 0.1f, reach = 1.35f;
        return HasWheelOnGround
            || Physics.Ray(Transform.Position + lift * Vector3.UnitY, -Transform.Up, out _, reach, Layers.Ground);
    }

    bool HasWheelOnGround => Array.Exists(wheelsForward, static wheel => wheel.OnGround);

    void Turn(bool isDriven, float angle, Vector3 way)
    {
        if (isDriven)
            Spin(Math.Clamp(angle * RotationSpeed, -MostTurn, MostTurn));
        else if (way != Vector3.Zero)
            Transform.Rotation = Quaternion.Slerp(Transform.Rotation, Angles.Look(way), Time.Step * RotationSpeed);
    }

    // A driver can steer against a wall: what turns it has to give way there.
    void Spin(float degrees)
    {
        var (up, spin) = (Transform.Up, Body.AngularVelocity);
        Body.AngularVelocity = spin + up * (float.DegreesToRadians(degrees) - Vector3.Dot(spin, up));
    }

    // Only wheels move a car that is driven, and they need ground below them.
    void Push(ICarRecord car, Vector3 forward)
    {
        const float grip = 400, brake = 10000, drift = 30;
        var wanted = speed.Current * (car.IsDriverMine ? 0.9f * (1 + 1.5f * car.Aim.Z) : 0.4f);
        var now = Body.Velocity.Length();
        if (wanted > now * 1.05f)
        {
            SetWheels(force: speed.Max * grip, brake: 0);
            Body.Drag = now > 0 && Vector3.Dot(forward, Body.Velocity) / now < MathF.Cos(float.DegreesToRadians(drift)) ? 1 : 0;
        }
        else
        {
            var isTooFast = wanted < now * 0.95f;
            SetWheels(force: 0, brake: isTooFast ? brake : 0);
            Body.Drag = isTooFast ? 5 : 1;
        }
        if (onGround)
            return;
        Body.Velocity = lastVel + gravity * Vector3.UnitY;
        Body.Drag = 1;
    }

    void SetWheels(float force, float brake)
    {
        SetForce(force);
        SetBrake(brake);
    }

    public void SetBrake(float torque)
    {
        foreach (var wheel in wheelsAll)
            wheel.SetBrake(torque);
    }

    public void SetForce(float torque)
    {
        foreach (var wheel in wheelsAll)
            wheel.SetForce(torque);
    }

    // A driver at the wheel. Whoever lets him in calls these.

    bool oldInput;
    float lastEngine = -1;

    /// <summary>In each frame: as fast as the driver wants to be.</summary>
    public void Accelerate()
    {
        if (!CanMove || car?.Driver is null)
            return;
        var wish = car.Movement.Length();
        var wanted = wish * speed.Max;
        if (InputOn && speed.Current < wanted)
            speed.Current = MathF.Min(speed.Current + acceleration.Current * Time.Delta, speed.Max);
        else if (speed.Current > 0 && speed.Current > wanted)
            speed.Current = MathF.Max(0, speed.Current - reduction.Current * Time.Delta);
        if (wish == 0 && oldInput || Vector3.Dot(Body.Velocity, car.Movement) < 0)
            DrawSkidmarks();
        oldInput = wish > 0;
    }

    public void EngineOn()
    {
        effects?.Active = true;
        PlayEngine();
        SoundContainer?.Play("passenger");
    }

    // Each car keeps the copy that it has started: all others would steer it too.
    void PlayEngine()
    {
        if (EnginePlayer?.Container is not SoundNodesContainer container
            || !container.Settings.TryGetValue(EnginePlayer.SoundId, out var engine))
            return;
        engine.Play(Transform, Transform.Position);
        (EnginePlayer.Playing, engine.Playing) = (engine.Playing, null);
    }

    public void EngineOff()
    {
        effects?.Active = false;
        EnginePlayer?.Stop();
        SoundContainer?.Play("passenger");
        if (speed.Current > 1)
            SetWheels(0, 0);
    }

    /// <summary>In each frame: lets the engine be heard as fast as it is.</summary>
    public void EngineSFX()
    {
        if (EnginePlayer is null || mainRenderer is not { WasSeen: true })
            return;
        var engine = speed.Percent * 0.8f + (onGround ? 0 : 0.2f);
        if (engine == lastEngine)
            return;
        lastEngine = engine;
        EnginePlayer.UpdateParameter("speed", engine);
    }

    // Skid marks.

    const float MarkPause = 1, MarkLife = 5;

    readonly List<SceneObject> marks = [];
    double lastSkidmarksTime = double.NegativeInfinity;

    /// <summary>Leaves a mark on the road, at most one in a second.</summary>
    public void DrawSkidmarks()
    {
        // Small vehicles have wheels for show only.
        var isRolling = wheelsForward.Length > 0 ? HasWheelOnGround : onGround;
        if (skidmarks is null || !isRolling || Time.Now - lastSkidmarksTime < MarkPause)
            return;
        Run(Skid(skidmarks));
        if (speed.Percent > 0.5f)
            SoundContainer?.Play("brake");
        lastSkidmarksTime = Time.Now;
    }

    // It grows below the car, and then stays where it is.
    IEnumerator<Wait> Skid(SceneObject template)
    {
        var mark = template.Copy();
        mark.SetParent(template.Parent, keepWorldPlace: false);
        mark.Put(Vector3.Zero).Active = true;
        marks.RemoveAll(static old => old.IsDestroyed);
        marks.Add(mark);
        yield return Wait.Seconds(SkidmarksTime);
        if (!mark.IsAlive())
            yield break;
        mark.SetParent(null);
        mark.Destroy(MarkLife);
    }

    void ClearSkidmarks()
    {
        foreach (var mark in marks)
            mark.Alive()?.Destroy();
        marks.Clear();
    }
}
