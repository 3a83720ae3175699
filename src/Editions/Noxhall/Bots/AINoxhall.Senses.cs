/*
 * Feeds the bot's choices from a trigger sphere around him and from two routines. What enters the
 * sphere goes into interestPoints, or into doors if it is one. One routine looks for a door in his
 * way, the other lets a hunter switch prey and a survivor flee. Decisions go through
 * ExecuteInterest, which drops the plans made before.
 */
using System.Numerics;

namespace Fairground.Noxhall;

// What he notices on his way: new places, doors, and whoever he should follow or flee from.
public sealed partial class AINoxhall
{
    const float DoorReach = 2, DoorAngle = 45, DoorInterval = 0.5f, Doorway = 1;

    const float EnemyReach = 16, SafeDistance = 24, EnemyInterval = 2;

    /// <summary>
    /// Kept apart from interestPoints, so that a door sensed here isn't drawn as a goal by weight.
    /// </summary>
    readonly List<IInterestPointAI> doors = [];
    IReadOnlyList<IUnitController> enemies = [];

    void Sense()
    {
        var processor = new CollidersProcessor();
        SceneObject senses = new("AIColliderProcessor") { processor, new SphereCollider { IsTrigger = true, Radius = SenseRadius } };
        senses.Layer = FarmLayers.AI;
        Object.Add(senses);
        Listen(processor.TriggerEntered, OnSense);
        Listen(processor.TriggerLeft, OnLose);
        processor.Run(DoorsRoutine());
        processor.Run(EnemiesRoutine());
    }

    void OnSense(Collider other)
    {
        if (other.Object.GetBelow<IInterestPointAI>() is not { } point || interestPoints.Contains(point) || !point.GetAvailable(Team))
            return;
        if (point.TypePoint == PriorityTable.Door)
        {
            if (!doors.Contains(point))
                doors.Add(point);
            return;
        }
        interestPoints.Add(point);
        // GetInterestPoint draws by chance, so the newcomer interrupts him only when it wins that
        // draw.
        if (SettingOf(point) is { CheckOnAdd: true } && GetInterestPoint() == point)
            ExecuteInterest(point);
    }

    /// <summary>
    /// Doors stay in their own list until they are gone; DoorReach rules out the distant ones.
    /// </summary>
    void OnLose(Collider other)
    {
        if (other.Object.GetBelow<IInterestPointAI>() is { } point && SettingOf(point) is { DeleteOnExit: true })
            interestPoints.Remove(point);
    }

    /// <summary>A door that shuts him off is opened first; then he goes on with what he was about to do.</summary>
    IEnumerator<Wait> DoorsRoutine()
    {
        while (true)
        {
            doors.RemoveAll(static door => !door.IsAlive());
            if (doors.Find(IsInTheWay) is { } door && door != CurrentInterestPoint && IsRunning)
            {
                var before = CurrentInterestPoint;
                ExecuteInterest(door);
                if (before is not null && before.GetAvailable())
                {
                    // Executed directly, because ExecuteInterest would clear the door's actions
                    // again. The current point is then set back, so that he counts as being on his
                    // old errand.
                    before.Execute(this);
                    currentInterestPoint = before;
                }
            }
            yield return Wait.Seconds(DoorInterval);
        }
    }

    bool IsInTheWay(IInterestPointAI door)
    {
        if (!door.GetAvailable() || door.TransformInterest is not { } place || DistanceTo(door) >= DoorReach)
            return false;
        Vector3 onward = Past(place.Position) - place.Position, back = Transform.Position - place.Position;
        // With the door between him and his next corner the two directions are near 180 degrees
        // apart; with both on the same side they are near 0, and the door is left alone.
        return AngleBetween(onward, back) > DoorAngle;
    }

    /// <summary>Where he goes from there. A corner in the doorway itself doesn't tell on which side that is.</summary>
    Vector3 Past(Vector3 doorway)
    {
        // Starts at 1, the corner that Follow heads for. Without a way the loop doesn't run, and
        // the target itself decides.
        for (var i = 1; i < corners; i++)
        {
            if (Vector3.Distance(Way[i], doorway) > Doorway)
                return Way[i];
        }
        return target;
    }

    IEnumerator<Wait> EnemiesRoutine()
    {
        // Waits until the other team has somebody, then keeps that list for good.
        while ((enemies = Enemies).Count == 0)
            yield return Wait.Frame;
        while (true)
        {
            yield return Wait.Seconds(EnemyInterval);
            if (!IsRunning)
                continue;
            if (Team != 0)
                ManiacHunt();
            else
                SurvivorsPanic();
        }
    }

    /// <summary>Whoever chases somebody, or has lost what he was after, takes whom he sees nearer by.</summary>
    void ManiacHunt()
    {
        // A valid errand other than a chase is not broken off.
        if (CurrentInterestPoint is not { } present || (present.TypePoint != PriorityTable.Attack && CheckInterestPoint(present)))
            return;
        foreach (var enemy in enemies)
        {
            // Prey must be nearer than both 16 metres and the present goal: with that at 10
            // metres, somebody at 12 is passed over. The present prey is never nearer than itself,
            // so its chase isn't restarted.
            if (enemy is not IInterestPointAI prey || !CheckInterestPoint(prey)
                || DistanceTo(prey) >= MathF.Min(EnemyReach, DistanceTo(present)))
                continue;
            ExecuteInterest(prey);
            return;
        }
    }

    void SurvivorsPanic()
    {
        foreach (var enemy in enemies)
        {
            // A hunter whom no way leads to doesn't frighten him, and without a refuge he carries
            // on as before.
            if (enemy is not IInterestPointAI hunter || !CheckInterestPoint(hunter) || DistanceTo(hunter) >= EnemyReach
                || CheckSurvivors(enemy) is not { } refuge)
                continue;
            ExecuteInterest(refuge);
            return;
        }
    }

    /// <summary>Somewhere far from the hunter, and not past him if that can be.</summary>
    IInterestPointAI? CheckSurvivors(IUnitController hunter)
    {
        IInterestPointAI? fallback = null;
        var danger = hunter.Transform.Position;
        foreach (var point in interestPoints)
        {
            // The search for a way comes last, after the cheaper tests.
            if (!point.IsAlive() || point.TransformInterest is not { } place || Vector3.Distance(place.Position, danger) <= SafeDistance
                || !CheckInterestPoint(point))
                continue;
            fallback ??= point;
            // With the hunter due north, a place to the south gives 180 degrees and is taken at
            // once; one to the north-east gives 45 and serves only as fallback.
            if (AngleBetween(place.Position - Transform.Position, danger - Transform.Position) > 90)
                return point;
        }
        return fallback;
    }

    /// <summary>
    /// Height is dropped, so slopes and floors don't change the angle, and the sign is too, so left
    /// and right count alike.
    /// </summary>
    static float AngleBetween(Vector3 one, Vector3 other) =>
        MathF.Abs(ExtensionMethods.AngleSigned(one with { Y = 0 }, other with { Y = 0 }, Vector3.UnitY));
}
