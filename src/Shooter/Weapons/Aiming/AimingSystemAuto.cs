/*
 * Turns a turret towards a target that comes by message, and eases it back to rest when that
 * target is gone or out of reach. OnUpdate decides this in each frame and hands the result to
 * SetTarget, which tells subscribers only of changes. Obj must be set first, as Init does, or
 * nothing turns.
 */
using System.Numerics;

namespace Fairground.Shooter;

/// <summary>Follows its unit's target as far as the turret can turn. No game uses it yet.</summary>
public sealed class AimingSystemAuto : AimingSystemBase
{
    /// <summary>In degrees to either side.</summary>
    const float Widest = 30;

    /// <summary>
    /// The first is whom messages name, the second whom subscribers were last told of.
    /// </summary>
    Transform? target, priorTarget;

    /// <summary>Whose target it is.</summary>
    public PController? Controller { get; set; }

    public WeaponBehavior? WeaponBehavior { get; set; }

    public void Init(Transform baseTransform) => (BaseTransform, Obj) = (baseTransform, Transform);

    public override void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.Destroy:
                Log.Info($"{Name} [Reaction on Destroy!]".Color("yellow"), this);
                Enabled = false;
                break;
            case Message.Respawn: Enabled = true; break;
            case Message.Targetting: target = parameters.Get<Transform>(); break;
        }
    }

    /// <summary>Tells the weapon, if it is another one.</summary>
    public void SetTarget(Transform? newTarget)
    {
        if (newTarget == priorTarget)
            return;
        priorTarget = newTarget;
        Log.Info($"AimingSystem set target: [{newTarget.GetName()}]".Color("orange"), this);
        Subscribers.Tell(Message.Targetting, [newTarget]);
    }

    protected override void OnStart()
    {
        Controller?.AddSubscriber(this);
        Controller?.Get<HitPointsSystem>()?.Subscribers.Add(this, this);
        if (WeaponBehavior is { } weapon)
            Subscribers.Add(weapon, this);
    }

    protected override void OnUpdate()
    {
        if (Obj is not { } turret)
            return;
        // Null without a living target or a unit, so CanReach can count on BaseTransform.
        var way = target.Alive() is { } aim && BaseTransform is { } unit ? aim.Position - unit.Position : (Vector3?)null;
        if (way is { } ahead && CanReach(ahead))
        {
            SetTarget(target);
            if (ahead != Vector3.Zero)
                turret.Rotation = Quaternion.Slerp(turret.Rotation, Angles.Look(ahead), Turn);
        }
        else
        {
            SetTarget(null);
            turret.LocalRotation = Quaternion.Slerp(turret.LocalRotation, Quaternion.Identity, Turn);
        }
        // Slerp can tilt the turret towards a higher or lower target: with Axis (0, 1, 0), local
        // angles of (10, 25, 0) become (0, 25, 0).
        turret.KeepTurn(Axis);
    }

    /// <summary>
    /// The angle is signed, so -29 and 29 degrees are within reach, and exactly 30 is not.
    /// </summary>
    bool CanReach(Vector3 way) => MathF.Abs(ExtensionMethods.AngleSigned(BaseTransform!.Forward, way, Axis)) < Widest;
}
