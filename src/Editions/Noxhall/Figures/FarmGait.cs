using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>
/// Poses the people of the farm in place of clips. They walk as fast as they really move; the rest their animator tells: work,
/// blows, wounds and defeat.
/// </summary>
public sealed class FarmGait : Component
{
    /// <summary>Parts of a blow: back over the shoulder, down, and through.</summary>
    const float Raised = 0.35f, Landed = 0.5f;

    static readonly AnimatorKey death = "DeathType", use = "Use", injured = "Injured", hit = "Hit";

    Animator? animator;
    Drawer? body;
    Lamp? torch;
    UnitAnimatorController? unit;
    SimpleDamageReceiver? tool;
    Transform hips = null!, head = null!, leftArm = null!, rightArm = null!, leftLeg = null!, rightLeg = null!;
    Vector3 lastPlace;
    float phase, stride, work, fall, hurt, captive, jerk;

    /// <summary>Leans forward, and lets his arms hang wide.</summary>
    public bool IsHunter { get; set; }

    /// <summary>Counts the steps, for whoever lets them be heard.</summary>
    [NotAuthored]
    public int Steps { get; private set; }

    /// <summary>In metres a second.</summary>
    [NotAuthored]
    public float Speed { get; private set; }

    /// <summary>Whoever falls or is caught loses the light of his torch.</summary>
    public bool HasLight => torch is { Enabled: true };

    public bool IsStriking => tool?.Swing is > 0 and < 1;

    protected override void OnWake()
    {
        animator = Get<Animator>();
        body = Object.Descendant(Figure.Hips)!.Get<MeshDrawer>();
        torch = Object.Descendant(FigureLights.Torch)?.Get<Lamp>();
        (hips, head) = (Part(Figure.Hips), Part(Figure.Head));
        (leftArm, rightArm) = (Part(Figure.LeftArm), Part(Figure.RightArm));
        (leftLeg, rightLeg) = (Part(Figure.LeftLeg), Part(Figure.RightLeg));
    }

    protected override void OnEnable() => lastPlace = Transform.Position;

    protected override void OnAnimate()
    {
        if (Time.Delta <= 0)
            return;
        Measure();
        Ask();
        if (body is { WasSeen: true })
            Pose();
    }

    void Measure()
    {
        var way = (Transform.Position - lastPlace) with { Y = 0 };
        lastPlace = Transform.Position;
        // Who was carried away didn't run.
        var speed = way.Length() / Time.Delta;
        Speed = speed < 12 ? Easing.Towards(Speed, speed, 14) : 0;
        phase += Time.Delta * (3 + 2.1f * Speed);
        if (Speed > 0.5f)
            Steps = (int)(phase / MathF.PI);
    }

    void Ask()
    {
        unit ??= GetAbove<UnitAnimatorController>();
        tool ??= Get<SimpleDamageReceiver>();
        var (isCaged, isDead) = (unit?.CurrentState == PlayerState.Imprisoned, unit?.CurrentState == PlayerState.Dead);
        stride = Easing.Towards(stride, Math.Clamp(Speed / 4, 0, 1), 10);
        work = Easing.Towards(work, animator?.Get(use) ?? 0, 9);
        captive = Easing.Towards(captive, isCaged ? 1 : 0, 7);
        fall = Easing.Towards(fall, isCaged ? 0 : isDead ? 1 : MathF.Min(1, animator?.Get(death) ?? 0), 7);
        hurt = Easing.Towards(hurt, animator?.Get(injured) ?? 0, 7);
        jerk = animator?.Reset(hit) == true ? 1 : Easing.Towards(jerk, 0, 6);
        torch?.Enabled = fall < 0.5f && !isCaged;
    }

    void Pose()
    {
        var (swing, bounce) = (MathF.Sin(phase) * 50 * stride, MathF.Abs(MathF.Cos(phase)) * 0.14f * stride);
        var (busy, lift, wide) = (MathF.Sin((float)Time.Now * 9) * 16 * work, 65 * work + 120 * captive, IsHunter ? 8 : 0);
        var strike = IsStriking ? tool!.Swing : 0;
        leftLeg.LocalRotation = Angles.FromEuler(swing - 75 * fall, 0, 0);
        // Who is hurt drags a leg, and holds his side.
        rightLeg.LocalRotation = Angles.FromEuler(-swing * (1 - 0.5f * hurt) - 60 * fall, 0, 0);
        leftArm.LocalRotation = Angles.FromEuler(-swing * 0.8f * (1 - hurt) - lift + busy - 30 * hurt, 0, -wide + 30 * hurt);
        rightArm.LocalRotation = Angles.FromEuler(strike > 0 ? Blow(strike) : swing * 0.8f - lift - busy - 2 * wide, 0, wide);
        var breath = 0.018f * MathF.Sin((float)Time.Now * 2.2f + Transform.Position.X);
        hips.LocalPosition = new(0, 1.05f + bounce + breath - 0.62f * fall, 0);
        var lean = (IsHunter ? 12 : 6) * stride + 18 * work + 28 * fall + 10 * hurt - 25 * jerk + (strike is > Raised and < 0.7f ? 18 : 0);
        hips.LocalRotation = Angles.FromEuler(lean, MathF.Sin(phase) * 7 * stride, 0);
        head.LocalRotation = Angles.FromEuler(-0.5f * lean + 30 * fall, 0, 0);
    }

    static float Blow(float part) => part switch
    {
        < Raised => -150 * part / Raised,
        < Landed => float.Lerp(-150, 30, (part - Raised) / (Landed - Raised)),
        _ => float.Lerp(30, 0, (part - Landed) / (1 - Landed)),
    };

    Transform Part(string name) => Object.Descendant(name)!.Transform;
}
