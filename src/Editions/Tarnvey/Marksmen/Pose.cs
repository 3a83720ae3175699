using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>
/// Lets a marksman stand, run, kneel, aim, fall and get up. He steps as fast as he really moves, so that no foot slides; all
/// else his animator tells. His hands follow his rifle by themselves.
/// </summary>
public sealed class Pose : Component
{
    /// <summary>Faster than that, in metres a second, nobody aims.</summary>
    const float AimingSpeed = 2.6f;

    /// <summary>Who has nobody to carry him walks on the spot.</summary>
    const float OnTheSpot = 4.2f;

    /// <summary>Whoever falls on his seat leans forward, with his chin on his chest: nobody takes him for one who hides.</summary>
    const float Slump = 52, Chin = 44;

    const float SecondsToFall = 0.55f, SecondsToLoad = 2.6f, SecondsAlert = 2.5f;

    static readonly AnimatorKey crouch = "Crouch", death = "Death", shot = "ShootState", reload = "Reload", hit = "Hit";

    /// <summary>How one lies, by the ways to die: sitting, on the back, on the face, and on either side.</summary>
    static readonly Vector3[] falls = [new(-10, 0, 0), new(-86, 0, 0), new(84, 0, 0), new(0, 0, 82), new(0, 0, -82)];

    Animator animator = null!;
    SimpleController? controller;
    Footsteps? steps;
    Transform hips = null!, head = null!, armL = null!, armR = null!, legL = null!, legR = null!, weapon = null!;
    Vector3 lastPosition, velocity, fallen;
    float phase, stride, low, aim, kick, flinch, down, loading, leap, sinceShot = 99;
    bool isDown;

    /// <summary>How high a step has just lifted him.</summary>
    public float Bounce => MathF.Abs(MathF.Cos(phase)) * 0.07f * stride;

    /// <summary>How far his left leg is behind him, in degrees.</summary>
    float Swing => MathF.Sin(phase) * 46 * stride;

    /// <summary>How far he has fallen, from 0 to 1. Toy soldiers come down with a bump.</summary>
    float Drop => isDown ? Easing.At(Ease.OutBounce, down) : down;

    /// <summary>The same for who falls on his seat.</summary>
    float Sits => fallen == falls[0] ? Drop : 0;

    Transform Unit => Object.Parent!.Transform;

    CharacterMover? Legs => field ??= GetAbove<CharacterMover>();

    protected override void OnWake()
    {
        animator = Object.GetOrAdd<Animator>();
        animator.Set(death, -1);
        (hips, head, weapon) = (Part(Bones.Hips), Part(Bones.Head), Part(Bones.Weapon));
        (armL, armR, legL, legR) = (Part(Bones.ArmL), Part(Bones.ArmR), Part(Bones.LegL), Part(Bones.LegR));
    }

    protected override void OnEnable() => lastPosition = Unit.Position;

    protected override void OnStart() => steps = GetAbove<Footsteps>();

    protected override void OnAnimate()
    {
        if (Time.Delta <= 0)
            return;
        // Comes with the match, when he is on his feet already.
        controller ??= GetAbove<SimpleController>();
        Measure();
        Obey();
        Walk();
        Hold();
        Fall();
    }

    Transform Part(string name) => Object.Descendant(name)!.Transform;

    void Measure()
    {
        var here = Unit.Position;
        var way = (here - lastPosition) with { Y = 0 };
        lastPosition = here;
        // Who is put somewhere else hasn't run there.
        var speed = way.Length() / Time.Delta is < 12
            ? Vector3.Transform(way / Time.Delta, Quaternion.Inverse(Unit.Rotation))
            : Vector3.Zero;
        if (controller is null)
            speed = new Vector3(animator.Get("Horizontal"), 0, animator.Get("Vertical")) * animator.Get("Speed") * OnTheSpot;
        velocity = Vector3.Lerp(speed, velocity, MathF.Exp(-14 * Time.Delta));
    }

    void Obey()
    {
        var dying = (int)animator.Get(death);
        if (dying >= 0 && !isDown)
            fallen = falls[dying % falls.Length];
        isDown = dying >= 0;
        sinceShot += Time.Delta;
        if (animator.Get(shot) > 0)
            (kick, sinceShot) = (1, 0);
        if (animator.Reset(reload))
            loading = SecondsToLoad;
        if (animator.Reset(hit))
            flinch = 1;
        loading = MathF.Max(0, loading - Time.Delta);
        kick = Easing.Towards(kick, 0, 9);
        flinch = Easing.Towards(flinch, 0, 7);
        low = Easing.Towards(low, animator.Is(crouch) && !isDown ? 1 : 0, 9);
        leap = Easing.Towards(leap, Legs is { IsOnGround: false } ? 1 : 0, 12);
        // In the camp he has nobody to aim at.
        var aims = controller is not null && !isDown && loading == 0 && velocity.Length() < AimingSpeed
            && (!animator.Is(crouch) || sinceShot < SecondsAlert);
        aim = Easing.Towards(aim, aims ? 1 : 0, 9);
    }

    void Walk()
    {
        var speed = velocity.Length();
        stride = Easing.Towards(stride, isDown ? 0 : Math.Clamp(speed / 4, 0, 1), 12);
        var before = phase;
        phase += Time.Delta * (speed > 0.1f ? 3 + 2.3f * speed : 0);
        if (stride > 0.1f && leap < 0.5f && MathF.Floor(phase / MathF.PI) != MathF.Floor(before / MathF.PI))
            steps?.Step();
        var (ahead, aside) = speed > 0.1f ? (velocity.Z / speed, velocity.X / speed) : (1, 0);
        legL.LocalPosition = new(-0.15f, float.Lerp(Bones.Leg, 0.24f, low), 0);
        legR.LocalPosition = new(0.15f, float.Lerp(Bones.Leg, 0.24f, low), 0);
        legL.LocalRotation = Angles.FromEuler(float.Lerp(Swing * ahead, -78, low) - 34 * leap, 0, Swing * aside * 0.6f * (1 - low));
        legR.LocalRotation = Angles.FromEuler(float.Lerp(-Swing * ahead, 70, low) + 28 * leap, 0, -Swing * aside * 0.6f * (1 - low));
    }

    void Hold()
    {
        var now = (float)Time.Now;
        var breath = MathF.Sin(now * 2.1f) * (1 - stride);
        var pitch = (controller?.Pitch ?? 0) * (1 - down);
        // The left shoulder goes forward with the rifle, and the face stays behind it.
        var sits = Sits;
        var lean = float.Lerp(8 * stride, 38, low * (1 - 0.65f * aim)) - kick * 7 - flinch * 14 + Slump * sits;
        var turn = 30 * aim + MathF.Sin(phase) * 6 * stride;
        hips.LocalPosition = new(0, float.Lerp(Bones.Leg, 0.18f, low) + Bounce + breath * 0.008f, -0.1f * low);
        hips.LocalRotation = Angles.FromEuler(lean + pitch * 0.35f * aim, turn, 0);
        head.LocalRotation = Angles.FromEuler(-lean * 0.8f * (1 - sits) + pitch * 0.4f + flinch * 20 + Chin * sits, -turn, -8 * aim);
        HoldWeapon(pitch);
        armR.LocalRotation = Angles.FromEuler(float.Lerp(-46 + Swing / 4, -76, aim), -24, 0);
        armL.LocalRotation = loading > 0 ? LoadingArm() : Angles.FromEuler(float.Lerp(-58 - Swing / 5, -92, aim), 44, 0);
    }

    // Carried across the chest, or at the shoulder and straight at what he aims at, whatever his hips do.
    void HoldWeapon(float pitch)
    {
        var carried = Angles.FromEuler(-24, -56, 20);
        var straight = Quaternion.Inverse(hips.LocalRotation) * Angles.FromEuler(pitch - kick * 6, 0, 0);
        weapon.LocalRotation = Quaternion.Slerp(carried, straight, aim);
        var shoulder = new Vector3(0, 0.53f, 0)
            + Vector3.Transform(new(0.13f, 0.02f, 0.34f - kick * 0.1f), Quaternion.Inverse(hips.LocalRotation));
        weapon.LocalPosition = Vector3.Lerp(new(0.1f, 0.26f, 0.33f), shoulder, aim);
    }

    /// <summary>Down to the belt and up to the rifle again.</summary>
    Quaternion LoadingArm()
    {
        var reach = MathF.Sin(loading / SecondsToLoad * 2 * MathF.PI);
        return Angles.FromEuler(-48 - 34 * reach, 30 - 22 * reach, 0);
    }

    // Toy soldiers fall like boards.
    void Fall()
    {
        down = Math.Clamp(down + (isDown ? Time.Delta / SecondsToFall : -Time.Delta / 0.3f), 0, 1);
        var sits = Sits;
        Transform.LocalRotation = Angles.FromEuler(fallen * Drop);
        Transform.LocalPosition = new(0, 0.2f * Drop - 0.6f * sits, 0);
        if (sits == 0)
            return;
        legL.LocalRotation = Angles.FromEuler(-76 * sits, 0, -12 * sits);
        legR.LocalRotation = Angles.FromEuler(-76 * sits, 0, 12 * sits);
    }
}
