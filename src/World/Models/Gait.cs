using System.Numerics;

namespace Fairground.World;

/// <summary>
/// Poses a <see cref="Figure"/> in place of clips. It walks as fast as it really moves, so that no foot slides; the rest
/// its animator tells: what it holds, when it fires or is hit, and when it falls.
/// </summary>
public sealed class Gait : Component
{
    /// <summary>For its animator: set while somebody is glad, with his arms up and off the ground more often than on it.</summary>
    public const string Cheer = "Cheer_b";

    /// <summary>For its animator: fired when somebody greets.</summary>
    public const string Wave = "Wave_t";

    const float WaveTime = 2.2f, BlowTime = 0.35f, KickTime = 0.16f, SpinTime = 0.7f, JoltTime = 0.24f;

    static readonly AnimatorKey weapon = "WeaponType_int", turn = "Body_Horizontal_f", shot = "Shot_t",
        death = "Death_b", spin = "SpinHead", flight = "FlyFromBike", hit = "Hit", cheer = Cheer, wave = Wave;

    /// <summary>How arms hang with each <see cref="Grip"/>, in degrees, and how much of a walk's swing they keep.</summary>
    static readonly (Vector3 Left, float LeftSwing, Vector3 Right, float RightSwing)[] holds =
    [
        (default, 1, default, 1),
        (default, 1, new(-88, 0, 0), 0),
        (new(-70, 35, 0), 0, new(-88, 0, 0), 0),
        (default, 1, new(-35, 0, 0), 0.5f),
        (default, 1, new(-20, 0, 12), 0.4f),
    ];

    Animator? animator;
    Drawer? body;
    Transform hips = null!, head = null!, leftArm = null!, rightArm = null!, leftLeg = null!, rightLeg = null!;
    Vector3 lastPosition, restingHips, restingLeft, restingRight;
    Vector3 leftHold, rightHold;
    float leftSwing = 1, rightSwing = 1;
    float phase, stride, fall, twist, joy;
    float sinceShot = 9, sinceSpin = 9, sinceHit = 9, sinceWave = 9;
    bool isMoving, isLost;

    protected override void OnWake()
    {
        animator = Get<Animator>();
        body = Object.Descendant(Figure.Hips)?.Get<MeshDrawer>();
        (hips, head) = (Part(Figure.Hips), Part(Figure.Head));
        (leftArm, rightArm) = (Part(Figure.LeftArm), Part(Figure.RightArm));
        (leftLeg, rightLeg) = (Part(Figure.LeftLeg), Part(Figure.RightLeg));
        (restingHips, restingLeft, restingRight) = (hips.LocalPosition, leftLeg.LocalPosition, rightLeg.LocalPosition);
    }

    protected override void OnEnable() => lastPosition = Transform.Position;

    protected override void OnAnimate()
    {
        if (Time.Delta <= 0)
            return;
        isMoving = false;
        // Nobody sees him walk out of sight. What he holds still has to point where he aims.
        var speed = body is { WasSeen: false } ? Rest() : Speed();
        Approach(ref stride, Math.Clamp(speed / 6, 0, 1), 10);
        if (animator is not null)
            Obey(animator);
        // Who stands still stays as he is, and nothing is drawn anew for him.
        if (!isMoving && stride == 0)
            return;
        phase += Time.Delta * (4 + 1.5f * speed);
        Pose();
    }

    float Rest()
    {
        isLost = true;
        return 0;
    }

    void Obey(Animator animator)
    {
        // Who was thrown off his motorbike gets up from the ground.
        if (animator.Reset(flight))
            fall = 1;
        Count(ref sinceShot, animator.Reset(shot), BlowTime);
        Count(ref sinceSpin, animator.Reset(spin), SpinTime);
        Count(ref sinceHit, animator.Reset(hit), JoltTime);
        Count(ref sinceWave, animator.Reset(wave), WaveTime);
        Approach(ref joy, animator.Get(cheer), 9);
        isMoving |= joy > 0;
        Approach(ref fall, animator.Get(death), 9);
        Approach(ref twist, animator.Get(turn), 10);
        ref readonly var hold = ref holds[Math.Clamp((int)animator.Get(weapon), 0, holds.Length - 1)];
        Approach(ref leftHold, hold.Left);
        Approach(ref rightHold, hold.Right);
        Approach(ref leftSwing, hold.LeftSwing, 12);
        Approach(ref rightSwing, hold.RightSwing, 12);
    }

    // In units of the figure: a small one makes quicker steps for the same way.
    float Speed()
    {
        var here = Transform.Position;
        if (isLost)
            (lastPosition, isLost) = (here, false);
        var way = (here - lastPosition) with { Y = 0 };
        lastPosition = here;
        return way.Length() / Time.Delta / Transform.WorldScale.Y;
    }

    void Pose()
    {
        var (swing, bounce) = (MathF.Sin(phase) * 48 * stride, MathF.Abs(MathF.Cos(phase)) * 0.12f * stride);
        var (kick, blow) = Blow();
        var jolt = Arc(sinceHit, JoltTime);
        var (hop, up) = (MathF.Abs(MathF.Sin(phase)) * joy, new Vector3(0, 0, 150 + 14 * MathF.Cos(2 * phase)) * joy);
        leftArm.LocalRotation = Angles.FromEuler(
            leftHold * (1 - joy) + new Vector3(-swing * 0.8f * leftSwing, 0, -28 * jolt) + new Vector3(-30, 0, -95) * fall - up);
        var greeting = MathF.Min(1, 4 * Arc(sinceWave, WaveTime));
        var hand = new Vector3(0, 0, 148 + 20 * MathF.Sin(11 * sinceWave)) * greeting;
        rightArm.LocalRotation = Angles.FromEuler(
            hand + rightHold * (1 - MathF.Max(fall, joy)) + new Vector3(swing * 0.8f * rightSwing - kick - blow, 0, 28 * jolt)
            + new Vector3(-30, 0, 95) * fall + up);
        // On the back, with the feet where they stood.
        var lying = Angles.FromEuler(-86 * fall, 0, 0);
        var ground = new Vector3(0, 0.35f * fall + 0.6f * hop, 0);
        leftLeg.LocalPosition = Vector3.Transform(restingLeft, lying) + ground;
        rightLeg.LocalPosition = Vector3.Transform(restingRight, lying) + ground;
        leftLeg.LocalRotation = lying * Angles.FromEuler(float.Lerp(swing, -20, fall), 0, -18 * fall - 16 * hop);
        rightLeg.LocalRotation = lying * Angles.FromEuler(float.Lerp(-swing, 12, fall), 0, 18 * fall + 16 * hop);
        hips.LocalPosition = Vector3.Transform(restingHips, lying) + ground + new Vector3(0, bounce, 0);
        hips.LocalRotation = lying
            * Angles.FromEuler(6 * stride - 0.25f * kick + 0.15f * blow - 17 * jolt, MathF.Sin(phase) * 7 * stride + 60 * twist, 0);
        head.LocalRotation = Angles.FromEuler(
            -14 * jolt - 10 * joy, sinceSpin < SpinTime ? 360 * sinceSpin / SpinTime : 0, 8 * greeting);
    }

    /// <summary>Guns kick the arm up; with anything else it swings down from above.</summary>
    (float Kick, float Blow) Blow()
    {
        var isGun = rightHold.X < -60;
        var time = isGun ? KickTime : BlowTime;
        var arc = Arc(sinceShot, time);
        return isGun ? (18 * arc, 0) : (0, 110 * arc);
    }

    /// <summary>From 0 to 1 and back.</summary>
    static float Arc(float since, float time) => since < time ? MathF.Sin(since / time * MathF.PI) : 0;

    void Count(ref float since, bool isNew, float length)
    {
        if (isNew)
            since = 0;
        else if (since < length)
            since += Time.Delta;
        else
            return;
        isMoving = true;
    }

    void Approach(ref float value, float goal, float speed)
    {
        if (value == goal)
            return;
        value = Easing.Towards(value, goal, speed);
        isMoving = true;
    }

    void Approach(ref Vector3 value, Vector3 goal)
    {
        if (value == goal)
            return;
        value = Vector3.DistanceSquared(value, goal) < 0.01f ? goal : Vector3.Lerp(value, goal, MathF.Min(1, 14 * Time.Delta));
        isMoving = true;
    }

    Transform Part(string name)
    {
        if (Object.Descendant(name) is { } part)
            return part.Transform;
        Log.Error($"{Name} has no part '{name}' to walk with: make it by {nameof(Figure)}.{nameof(Figure.Of)}.", this);
        return new Transform();
    }
}
