using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// Whom the player means with his pointer. His legs and his ring are he as well: who aims at them means him, and not the
/// street behind.
/// </summary>
sealed class Pointed
{
    /// <summary>From the middle of a figure to its sleeves.</summary>
    const float HalfWidth = 0.8f;

    /// <summary>While one aims the camera moves ahead, and leaves a still hand this much beside whom it has pointed at.</summary>
    const float Drift = 4;

    TopDownPController? meant;
    Vector2 hand;

    /// <summary>He has let go.</summary>
    public void Forget() => meant = null;

    /// <summary>Of two, the one nearer to the pointer.</summary>
    public Transform? At(Vector2 pointer, Ray ray)
    {
        if (pointer != hand || meant.Alive() is not { IsRunning: true, InCar: false } known || DistanceTo(known, ray) > Drift)
            (hand, meant) = (pointer, Find(ray));
        return meant?.Transform;
    }

    static TopDownPController? Find(Ray ray)
    {
        var (found, nearest) = ((TopDownPController?)null, float.PositiveInfinity);
        foreach (var unit in UnitComponent.Items)
        {
            if (unit is { Lives: > 0, IsInCar: false } && unit != GameComponent.CurrentUnit)
                Compare(unit.PController);
        }
        foreach (var walker in NPCComponent.Items)
        {
            if (walker.Lives > 0)
                Compare(walker.PController);
        }
        return found;

        void Compare(TopDownPController? somebody)
        {
            if (somebody is not null && DistanceTo(somebody, ray) is var distance && distance < nearest
                && (distance < HalfWidth || IsInRing(somebody, ray)))
                (found, nearest) = (somebody, distance);
        }
    }

    /// <summary>From the line through the middle of what one sees of him.</summary>
    static float DistanceTo(TopDownPController somebody, Ray ray)
    {
        var from = ray.Origin - somebody.Model.Transform.Position;
        var slope = ray.Direction.Y;
        var height = (from.Y - slope * Vector3.Dot(ray.Direction, from)) / (1 - slope * slope);
        return Vector3.Cross(new Vector3(0, Math.Clamp(height, 0, Figure.Height), 0) - from, ray.Direction).Length();
    }

    static bool IsInRing(TopDownPController somebody, Ray ray)
    {
        var from = ray.Origin - somebody.Model.Transform.Position;
        return (from - ray.Direction * (from.Y / ray.Direction.Y)).Length() < FriendOrFoeSystem.RingRadius;
    }
}
