using System.Numerics;

namespace Fairground.Shooter;

/// <summary>Helps a steady hand: while one looks through the glass, the view stays with whoever is near its middle.</summary>
public sealed class AutoAimer
{
    /// <summary>Whoever is nearer can be hit without help.</summary>
    const float Nearest = 10;

    /// <summary>In degrees from the middle of the view.</summary>
    const float Catches = 4, Loses = 6;

    const float Speed = 4;

    Transform root = null!, camera = null!;
    IAimingTarget? target;

    /// <summary>What one can't look through.</summary>
    public LayerMask Mask { get; set; } = Layers.Ground;

    /// <summary>Somebody is held in view.</summary>
    public bool Active => Target is not null;

    public IAimingTarget? Target
    {
        get => target.Alive();
        set
        {
            target?.OnDestroyEvent.Remove(OnTargetDestroy);
            target = value;
            target?.OnDestroyEvent.Add(OnTargetDestroy);
        }
    }

    static IReadOnlyList<IAimingTarget> Targets => StaticType.AutoAimerContainer.Instance<IAimer>()?.Targets ?? [];

    /// <param name="newRoot">Is turned to the side.</param>
    /// <param name="newCamera">Is turned up and down.</param>
    public void Init(Transform newRoot, Transform newCamera) => (root, camera) = (newRoot, newCamera);

    /// <summary>Looks for somebody to hold on to, unless there is one already.</summary>
    public void Check()
    {
        if (Active)
            return;
        var (nearest, smallest) = (default(IAimingTarget), Catches);
        foreach (var other in Targets)
        {
            if (AngleTo(other) is var angle && angle < smallest && CanHold(other))
                (nearest, smallest) = (other, angle);
        }
        if (nearest is not null)
            Target = nearest;
    }

    /// <summary>Turns the view to its target, and lets it go when it has left. Answers what is left of the player's own look.</summary>
    /// <param name="recoil">How far above it one aims just now.</param>
    public Vector2 Update(float recoil)
    {
        if (Target is not { } held)
            return Vector2.Zero;
        var aim = held.Transform.Position + recoil * Vector3.UnitY;
        Rotate(aim, camera, Vector3.UnitX);
        Rotate(aim, root, Vector3.UnitY);
        if (AngleTo(held) >= Loses || !IsVisible(held))
            Target = null;
        return Vector2.Zero;
    }

    /// <summary>Turns something a little towards a point, about one of its axes alone.</summary>
    public static void Rotate(Vector3 point, Transform transform, Vector3 axis)
    {
        var look = Angles.Look(point - transform.Position);
        transform.Rotation = Quaternion.Lerp(transform.Rotation, look, Math.Clamp(Time.Delta * Speed, 0, 1));
        transform.KeepTurn(axis);
    }

    void OnTargetDestroy() => Target = null;

    bool CanHold(IAimingTarget other) =>
        Vector3.Distance(other.Transform.Position, camera.Position) >= Nearest && !IsDead(other) && IsVisible(other);

    // The dead stay where they fell until they come back.
    static bool IsDead(IAimingTarget other) => other.Transform.GetAbove<IHitPointsSystem>()?.HitPoints.Minimum == true;

    bool IsVisible(IAimingTarget other)
    {
        var way = other.Transform.Position - camera.Position;
        return !Physics.Ray(camera.Position, way, out _, way.Length(), Mask);
    }

    float AngleTo(IAimingTarget other) => Turns.Between(camera.Forward, other.Transform.Position - camera.Position);
}
