using System.Numerics;

namespace Fairground.Rovanta;

/// <summary>
/// What the player does with his vehicle, and what happens to him there: hold to drive, let go to brake. To touch another
/// vehicle ends the run, and to pass it closely is paid for.
/// </summary>
public sealed class RoadDriver : BehaviourBase, IContactEnter
{
    /// <summary>Metres a second. One who lets go still rolls.</summary>
    const float Roll = 1;

    /// <summary>With less than that, the faster of two only bumps into the other.</summary>
    const float HardTouch = 4;

    const float NearSpeed = 10;
    const float NearGap = 2;

    /// <summary>Seconds. Who crashes a moment later was not lucky.</summary>
    const float NearDelay = 0.35f;

    /// <summary>Real seconds after which the player may have seen enough of it.</summary>
    const float LeastSlomo = 1.2f;

    static readonly Key[] keys = [Key.Space, Key.W, Key.Up, Key.GamePadSouth];

    readonly Dictionary<VehicleRovanta, double> near = [];
    readonly List<Collider> around = [];
    VehicleRovanta vehicle = null!;
    double lostAt;
    bool wasHeld, isHeard;

    /// <summary>Behind the wheels.</summary>
    public Particles? Dust { get; set; }

    /// <summary>The player holds something down: a finger, the mouse, or a key.</summary>
    bool IsHeld => (Input.Touches.Length > 0 || Array.Exists(keys, Input.IsDown)) && this.IsInReach();

    bool WasPressed => (Input.WentDown(Key.MouseLeft) || Array.Exists(keys, Input.WentDown)) && this.IsInReach();

    protected override void OnWake() => vehicle = Get<VehicleRovanta>()!;

    protected override void OnStep()
    {
        if (!vehicle.IsMe || !vehicle.InputOn)
            return;
        if (vehicle.CanMove)
            Drive();
        vehicle.WriteScores();
        LookAround();
    }

    protected override void OnUpdate()
    {
        HearEngine();
        if (!vehicle.IsLosing)
            return;
        var passed = Time.UnscaledNow - lostAt;
        // Little time passes in it: the wreck would turn upright by itself after a while.
        Time.Scale = passed < 0.8f ? 0.16f : 0.34f;
        if (passed > LeastSlomo && WasPressed)
            vehicle.LoseWay(0);
    }

    // Only the player's own is heard, from his first run on.
    void HearEngine()
    {
        if (isHeard != (vehicle is { IsMe: true, InputOn: true }))
        {
            isHeard = !isHeard;
            if (isHeard)
                vehicle.EnginePlayer?.Play(Transform, Transform.Position);
            else
                vehicle.EnginePlayer?.Stop();
        }
        if (isHeard)
            vehicle.EngineSFX();
    }

    void Drive()
    {
        var (speed, most) = (vehicle.GetSpeed(), vehicle.Settings[SettingName.Speed].Max);
        var isHeld = IsHeld;
        if (!isHeld && speed > NearSpeed)
        {
            Dust?.Emit(1);
            if (wasHeld)
                vehicle.DrawSkidmarks();
        }
        wasHeld = isHeld;
        vehicle.SetSpeed(isHeld
            ? MathF.Min(speed + vehicle.Settings.ValueOf(SettingName.Accelerate) * Time.Step, most)
            : MathF.Max(speed - vehicle.Settings.ValueOf(SettingName.Reduction) * Time.Step, Roll));
    }

    void IContactEnter.OnContactEnter(in Contact contact)
    {
        if (vehicle is { IsMe: true, InputOn: true } && contact.Other.Object.Tag == VehicleRovanta.ColliderTag
            && contact.Other.Object.Root.Get<VehicleRovanta>() is { } other
            && MathF.Max(vehicle.GetSpeed(), other.GetSpeed()) >= HardTouch)
            Lose(other);
    }

    void Lose(VehicleRovanta other)
    {
        vehicle.InputOn = false;
        other.IsCrashed = true;
        if (other.KinematicOnCrash)
            other.Body.IsKinematic = true;
        Toss(other);
        // Its street stands still until the player goes on.
        other.EndWay(false);
        near.Clear();
        lostAt = Time.UnscaledNow;
        MainCamera?.Camera.Shake(2);
        Effects?.Play(
            RoadEffects.Wreck, Vector3.Lerp(Transform.Position, other.Transform.Position, 0.4f) + Vector3.UnitY, Quaternion.Identity);
        vehicle.LoseWay();
    }

    // A toy car flies off in a high bow: slow motion wants something to see.
    void Toss(VehicleRovanta other)
    {
        var side = MathF.Sign(Vector3.Dot(Transform.Right, other.Transform.Forward) + 0.01f);
        var body = vehicle.Body;
        body.AngularDrag = 0.5f;
        body.Velocity = Transform.Forward * vehicle.GetSpeed() * 0.45f + other.Transform.Forward * other.GetSpeed() * 0.5f
            + new Vector3(0, 6.5f, 0);
        body.AngularVelocity = Transform.Right * 2.3f + Vector3.UnitY * 2.8f * side - Transform.Forward * 3.6f * side;
    }

    // Each vehicle can be missed closely once, until it has left the road.
    void LookAround()
    {
        foreach (var (other, since) in near)
        {
            if (!other.Object.IsActive)
                near.Remove(other);
            else if (Time.Now - since is > NearDelay and < double.PositiveInfinity)
                Reward(other);
        }
        if (vehicle.GetSpeed() < NearSpeed || vehicle.Model?.GetBelow<BoxCollider>() is not { } hull)
            return;
        var size = hull.Size + new Vector3(2 * NearGap, 0, 2 * NearGap);
        Physics.Overlaps(Probe.Box(size, Transform.Rotation), hull.Transform.ToWorld(hull.Center), around, Layers.Vehicle);
        foreach (var collider in around)
        {
            if (collider.Object.Root.Get<VehicleRovanta>() is { IsTrain: false } other && other != vehicle)
                near.TryAdd(other, Time.Now);
        }
    }

    void Reward(VehicleRovanta other)
    {
        near[other] = double.NegativeInfinity;
        if (vehicle.LevelRovanta is not LevelRovanta level || Payer is not { } payer)
            return;
        level.AddNearMissBonus();
        level.NearMissCount++;
        Sounds?.Play(Tones.NearMiss);
        StaticType.UI.Reaction(Message.Annoncement, Transform, level.RewardNearMissOnce.GetAmount(payer), "label_near_miss_0".Translate());
    }
}
