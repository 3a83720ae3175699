using System.Numerics;

namespace Fairground.World;

// With a driver at the wheel. Whoever lets him in calls what is public.
public sealed partial class VehicleRovanta
{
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
}
