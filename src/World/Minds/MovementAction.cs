/*
 * Each step asks the owner to walk towards one fixed point, until MoveToPoint answers true.
 */
using System.Numerics;

namespace Fairground.World;

/// <summary>Goes to a place.</summary>
public sealed class MovementAction : AIActionBase
{
    readonly Vector3 point;
    readonly float stopDistance;

    public MovementAction(Vector3 point, float stopDistance, AI owner) =>
        (this.point, this.stopDistance, Owner) = (point, stopDistance, owner);

    public override AIAction ActionType => AIAction.Movement;

    public override void Process()
    {
        base.Process();
        // A lost owner gives null, which is not false either, so the action ends then too.
        if (Owner?.MoveToPoint(point, stopDistance) != false)
            End();
    }

    public override string ToString() => $"{{Action::Movement; Point::{point}; Distance::{stopDistance}}}";
}
