using Jitter2;
using Jitter2.Collision;
using Jitter2.Dynamics;

namespace Fairground.Engine;

/// <summary>Takes pairs of boxes out of the simulation's hands, and tells it where they touch.</summary>
sealed class BoxPairs(World world) : IBroadPhaseFilter
{
    /// <summary>Called from several threads for shapes that come near each other. False: it is dealt with.</summary>
    public bool Filter(IDynamicTreeProxy one, IDynamicTreeProxy other)
    {
        if (one is not Part { IsBox: true } first || other is not Part { IsBox: true } second)
            return true;
        // What is fast is looked for along its way, which only the simulation can do.
        if (first.RigidBody.EnableCcd || second.RigidBody.EnableCcd)
            return true;
        if (CanPush(first.RigidBody, second.RigidBody))
            Push(first.ShapeId < second.ShapeId ? first : second, first.ShapeId < second.ShapeId ? second : first);
        return false;
    }

    static bool CanPush(RigidBody one, RigidBody other) =>
        (one.IsActive || other.IsActive)
        && (one.MotionType == MotionType.Dynamic || other.MotionType == MotionType.Dynamic);

    void Push(Part first, Part second)
    {
        Span<BoxTouch.Point> points = stackalloc BoxTouch.Point[BoxTouch.MostPoints];
        var count = BoxTouch.Find(first.ToBox(), second.ToBox(), points, out var normal);
        if (count == 0)
            return;
        world.GetOrCreateArbiter(first.ShapeId, second.ShapeId, first.RigidBody, second.RigidBody, out var arbiter);
        foreach (var point in points[..count])
            world.RegisterContact(arbiter, point.OnFirst, point.OnSecond, normal);
    }
}
