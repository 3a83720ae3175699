using System.Numerics;

namespace Fairground.Shooter;

/// <summary>
/// Helps a steady hand: while one looks through the glass, the view draws near to whoever is close to its middle. If the player has
/// put the cross on him, it stays right there, and only goes along with him.
/// </summary>
public sealed class AutoAimer
{
    /// <summary>Whoever is nearer can be hit without help.</summary>
    const float Nearest = 10;

    /// <summary>In degrees from the middle of the view.</summary>
    const float Catches = 4, Loses = 6;

    const float Speed = 4;

    readonly List<Hit> met = [];

    Transform root = null!, camera = null!;
    IAimingTarget? target;

    /// <summary>From the target to what the view is drawn to; null until the hand has come to rest.</summary>
    Vector3? hold;

    /// <summary>Breath lets it wander about the middle of the view. Without one, it is the middle.</summary>
    public Transform? Cross { get; set; }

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
            (target, hold) = (value, null);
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

    /// <summary>Turns the view to its target, unless that has left. Answers what is left of the player's own look.</summary>
    /// <param name="recoil">By how many degrees the last shots have thrown the view up: it comes down again by itself.</param>
    public Vector2 Update(float recoil)
    {
        if (Target is not { } held)
            return Vector2.Zero;
        var kick = recoil * Vector3.UnitX;
        camera.LocalEulerAngles += kick;
        if (AngleTo(held) >= Loses || !IsVisible(held))
            Target = null;
        else
            Follow(held);
        camera.LocalEulerAngles -= kick;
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

    void Follow(IAimingTarget held)
    {
        var place = held.Transform.Position;
        hold ??= IsMet(held) ? camera.Position + Vector3.Distance(place, camera.Position) * camera.Forward - place : Vector3.Zero;
        var aim = place + hold.Value;
        Rotate(aim, camera, Vector3.UnitX);
        Rotate(aim, root, Vector3.UnitY);
    }

    /// <summary>The cross lies on some part of him.</summary>
    bool IsMet(IAimingTarget other)
    {
        var (eye, body) = (Cross ?? camera, other.Transform.GetAbove<IHitPointsSystem>());
        Physics.Ray(eye.Position, eye.Forward, met, Vector3.Distance(eye.Position, other.Transform.Position) + 1, Shots.Targets);
        foreach (var hit in met)
        {
            if (Mask.Has(hit.Object.Layer))
                return false;
            if (body is not null && hit.Collider.GetAbove<IHitPointsSystem>() == body)
                return true;
        }
        return false;
    }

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
