using System.Numerics;

namespace Fairground.Noxhall;

// How he chooses among all the places that he knows.
public sealed partial class AINoxhall
{
    const float Near = 8, Middle = 16;

    /// <summary>Asks for ways that he doesn't go, so that he needn't look anew for the one he is on.</summary>
    readonly object scout = new();
    readonly Vector3[] lookout = new Vector3[1];
    readonly List<(IInterestPointAI Point, float Weight)> candidates = [];

    /// <summary>There is something to do for him, and a way there.</summary>
    public bool CheckInterestPoint(IInterestPointAI point)
    {
        if (point is not Component { Object.IsActive: true } || !point.IsAlive() || !point.GetAvailable() || point.GetCompleted()
            || (Actor is { } actor && !point.GetAvailable(actor)))
            return false;
        if (point.TransformInterest is { } place)
            return FindWay(Transform.Position, place.Position, scout, lookout) > 0;
        Log.Error($"Point '{point.Name}' has null interest!", this);
        return false;
    }

    /// <summary>Forgets what is done. He needn't: it is passed over, and may have to be done again.</summary>
    public void CheckAllPoints() => interestPoints.RemoveAll(static point => point.GetCompleted());

    /// <summary>Draws one: what weighs more comes more often. Null when nothing is worth a walk.</summary>
    public IInterestPointAI? GetInterestPoint()
    {
        candidates.Clear();
        interestPoints.RemoveAll(static point => !point.IsAlive());
        var total = 0f;
        foreach (var point in interestPoints)
        {
            if (SettingOf(point) is not { } setting || !CheckInterestPoint(point))
                continue;
            var distance = DistanceTo(point);
            if (setting.InteractDistance > 0 && setting.InteractDistance < distance)
                continue;
            var weight = setting.Weight.RandomValue() * (distance < Near ? 2 : distance < Middle ? 1.5f : 1);
            candidates.Add((point, weight));
            total += weight;
        }
        var left = Chance.Range(0, total);
        foreach (var (point, weight) in candidates)
        {
            left -= weight;
            if (left <= 0)
                return point;
        }
        return candidates.Count > 0 ? candidates[0].Point : null;
    }

    /// <summary>Goes on with what he does, or chooses something else. False when there is nothing.</summary>
    bool ExecuteWeightPoint()
    {
        var point = CurrentInterestPoint is { } present && CheckInterestPoint(present) ? present : GetInterestPoint();
        if (point is null)
            return false;
        ExecuteInterest(point);
        return true;
    }

    float DistanceTo(IInterestPointAI point) => Vector3.Distance(Transform.Position, point.TransformInterest!.Position);
}
