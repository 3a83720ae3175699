using System.Numerics;

namespace Fairground.Rovanta;

/// <summary>Lets somebody stroll beside the road: along a way or, without one, to a target.</summary>
public sealed class SimpleMover : BehaviourBase
{
    static readonly AnimatorKey isMoving = "move";

    public Way? Way { get; set; }

    public Transform? Target { get; set; }

    public float Speed { get; set; } = 3;

    public float RotationSpeed { get; set; } = 5;

    /// <summary>One of them walks.</summary>
    public IReadOnlyList<SceneObject> RandomObjects { get; set; } = [];

    /// <summary>The number of the point where he begins; -1 for any.</summary>
    public int DefaultPoint { get; set; } = -1;

    /// <summary>Who walks.</summary>
    [NotAuthored]
    public SceneObject? MoveObject { get; private set; }

    MoveActionBase? move;
    Animator? animator;

    protected override void OnStart()
    {
        if (RandomObjects.RandomElement() is not { } template)
        {
            Log.Error($"{this} has nobody to move: put templates into {nameof(RandomObjects)}.", this);
            return;
        }
        MoveObject = template.Copy(Object);
        if (Way is { Waypoints.Count: > 0 and var count })
        {
            var start = DefaultPoint >= 0 && DefaultPoint < count ? DefaultPoint : Chance.Range(0, count);
            MoveObject.Transform.Position = Way.Waypoints[start].Position;
        }
        animator = MoveObject.Get<Animator>();
        if (Way is not null)
            move = new MoveActionByWay(MoveObject.Transform, Way, Speed, RotationSpeed);
        else if (Target is not null)
            move = new MoveActionToTarget(MoveObject.Transform, Target, Speed, RotationSpeed);
    }

    protected override void OnUpdate()
    {
        if (move is null)
            return;
        var goesOn = move.Update(Time.Delta);
        animator?.Set(isMoving, goesOn);
    }
}

/// <summary>One way to stroll.</summary>
public abstract class MoveActionBase(Transform transform, float speed, float rotationSpeed)
{
    /// <summary>True while it goes on.</summary>
    public abstract bool Update(float deltaTime);

    /// <summary>One step towards a point. True once it is that near.</summary>
    protected bool Move(Vector3 point, float deltaTime, float distance)
    {
        var way = point - transform.Position;
        if (way.Length() < distance)
            return true;
        transform.Rotation = Quaternion.Slerp(transform.Rotation, Angles.Look(way), Math.Clamp(rotationSpeed * deltaTime, 0, 1));
        transform.Position += transform.Forward * speed * deltaTime;
        return false;
    }
}

/// <summary>From point to point, in the order that the way has.</summary>
public sealed class MoveActionByWay(Transform transform, Way way, float speed, float rotationSpeed)
    : MoveActionBase(transform, speed, rotationSpeed)
{
    Waypoint? waypoint = way.GetNear(transform.Position);
    int direction = 1;

    public override bool Update(float deltaTime)
    {
        if (waypoint is null)
            return false;
        if (Move(waypoint.Position, deltaTime, waypoint.Radius))
            waypoint = way.Waypoints[Next(waypoint.Index, way.Waypoints.Count)];
        return true;
    }

    int Next(int index, int count)
    {
        if (way.Mode == PatrolMode.Random)
            return Chance.Range(0, count);
        var next = index + direction;
        if (next >= 0 && next < count)
            return next;
        if (way.Mode == PatrolMode.Cycle)
            return 0;
        if (way.Mode == PatrolMode.OneWay || count < 2)
            return count - 1;
        direction = -direction;
        return index + direction;
    }
}

/// <summary>Stops as many units before the target as it makes in a second.</summary>
public sealed class MoveActionToTarget(Transform transform, Transform target, float speed, float rotationSpeed)
    : MoveActionBase(transform, speed, rotationSpeed)
{
    readonly float stopDistance = speed;

    public override bool Update(float deltaTime) => !Move(target.Position, deltaTime, stopDistance);
}
