using System.Numerics;

namespace Fairground.World;

// Its way from the first point to the last.
public sealed partial class VehicleRovanta
{
    readonly List<Hit> below = [];

    Way? way;
    Waypoint? nextWaypoint;
    int nextWaypointIndex;
    float fullDistance;
    double moveDistance;
    Vector3 lastPosition;

    /// <summary>Where it drives.</summary>
    public Waypoint? NextWaypoint => nextWaypoint.Alive();

    /// <summary>How many metres of its way lie behind it.</summary>
    [NotAuthored]
    public float CurrentDistance { get; private set; }

    /// <summary>The same from 0 to 1.</summary>
    public float DistancePercent => fullDistance > 0 ? CurrentDistance / fullDistance : 0;

    /// <summary>Begins a run of the player's own.</summary>
    public void StartGame()
    {
        InputOn = CanMove = true;
        speed.Min = MinSpeed;
        CurrentDistance = 0;
        Object.Tag = "Player";
        slomoRoutine?.Stop();
        Time.Scale = 1;
    }

    /// <param name="waypoint">Where it begins; without one at the first.</param>
    public void SetWay(Way way, Waypoint? waypoint)
    {
        this.way = way;
        SetWaypoint(way, waypoint ?? way.Waypoints.FirstOrDefault());
        if (waypoint is not null)
            Camera?.SetZoom(reverse: false);
        ResetWay();
    }

    public void SetWaypoint(Way way, Waypoint? waypoint)
    {
        nextWaypoint = waypoint;
        nextWaypointIndex = Math.Max(0, way.Waypoints.ToList().LastIndexOf(waypoint!));
    }

    public void ResetWay()
    {
        InitRigidbody();
        if (nextWaypoint is not null)
            SetPosition(nextWaypoint.Position);
        if (IsMe)
            Camera?.SetTargetPosition();
        fullDistance = LengthUpTo(int.MaxValue);
        CurrentDistance = LengthUpTo(nextWaypointIndex);
        lastPosition = Transform.Position;
        // Whoever goes on after an accident has not had it.
        if (IsMe && Scores?.GetData<DataResource>() is { } score)
            moveDistance = score.Value;
        FollowChoice();
        passenger.Alive()?.Destroy();
        passenger = null;
        IsCrashed = false;
    }

    /// <summary>Puts it on the ground there.</summary>
    public void SetPosition(Vector3 position)
    {
        const float above = 5, reach = 100, lift = 0.1f;
        Physics.Ray(position + above * Vector3.UnitY, -Vector3.UnitY, below, reach, Layers.Default | Layers.Bridge);
        // Its own door is in the way too.
        var ground = below.FindIndex(static hit => !hit.Collider.IsTrigger);
        Transform.Position = ground < 0 ? position : below[ground].Point + lift * Vector3.UnitY;
    }

    /// <summary>Goes on after an accident, from the nearest point of its way.</summary>
    public void Revive()
    {
        Body.IsKinematic = true;
        StartGame();
        if (way?.GetNear(Transform.Position) is { } nearest)
        {
            SetWaypoint(way, nearest);
            Transform.Rotation = nextWaypointIndex + 1 < way.Waypoints.Count - 1
                ? Angles.Look(way.Waypoints[nextWaypointIndex + 1].Position - nearest.Position)
                : nearest.Transform.Rotation;
        }
        ResetWay();
        if (FieldTemplate is null)
            return;
        if (!fieldObject.IsAlive())
            fieldObject = FieldTemplate.Copy();
        fieldObject.Active = true;
        (fieldObject.Transform.Position, fieldObject.Transform.Rotation) = (Transform.Position, Transform.Rotation);
    }

    public void EndWay(bool result)
    {
        if (result && IsMe)
        {
            Camera?.SetZoom(reverse: true);
            PlayMoneyEffect(Transform, setParent: true);
            DrawSkidmarks();
            VibrationSystem?.Vibrate(300);
        }
        InputOn = false;
        ClearMoney(result);
        OnEndMove.Raise(this, result);
    }

    float LengthUpTo(int index)
    {
        var length = 0f;
        for (var i = 1; i < way?.Waypoints.Count && i <= index; i++)
            length += Vector3.Distance(way.Waypoints[i - 1].Position, way.Waypoints[i].Position);
        return length;
    }

    /// <summary>The point that lies about so many metres ahead; the last one where the way ends before.</summary>
    public Waypoint? PointAhead(float metres)
    {
        var index = nextWaypointIndex;
        while (way is not null && index < way.Waypoints.Count - 1
            && Vector3.Distance(way.Waypoints[index].Position, Transform.Position) < metres)
            index++;
        return way?.Waypoints.ElementAtOrDefault(index).Alive();
    }

    void Count(Vector3 position, bool isDriven)
    {
        var distance = Vector3.Distance(position, lastPosition);
        lastPosition = position;
        CurrentDistance += distance;
        moveDistance += distance;
        OnMove.Raise(DistancePercent);
        if (isDriven)
            WriteScores();
    }

    /// <summary>Lets the player see how far he has come without an accident.</summary>
    public void WriteScores() => Scores?.GetData<DataResource>()?.Set(Math.Round(moveDistance));

    void CheckWaypoint(Vector3 position)
    {
        if (nextWaypoint is not { } reached || way is null
            || Vector2.Distance(new(position.X, position.Z), new(reached.Position.X, reached.Position.Z)) >= PointDistance)
            return;
        if (reached.Type == WaypointType.Stop)
        {
            SetPassenger();
            speed.Current = 0;
        }
        nextWaypointIndex++;
        if (way.Mode == PatrolMode.Cycle)
            nextWaypointIndex %= way.Waypoints.Count;
        reached.Select();
        if (nextWaypointIndex >= way.Waypoints.Count)
            EndWay(true);
        else
            nextWaypoint = way.Waypoints[nextWaypointIndex];
    }
}
