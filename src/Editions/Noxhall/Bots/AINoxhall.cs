using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>
/// The mind of a bot on either side. It knows places that are worth something, goes to one of them, the nearer ones with more
/// pleasure, and does there what the place asks for.
/// </summary>
public sealed partial class AINoxhall : AI
{
    const float SearchTime = 0.01f, SenseRadius = 10;

    /// <summary>So near, seen from above, he has arrived.</summary>
    const float Arrived = 1;

    const int MostTries = 3;

    readonly List<IInterestPointAI> interestPoints = [];
    ReferenceAIPriority? priority;
    IInterestPointAI? currentInterestPoint;
    Vector3 target, lastSeen;

    /// <summary>Of the way that he is on.</summary>
    int corners;

    public AINoxhall() => Way = new Vector3[5];

    /// <summary>Where he is going, or what he is doing.</summary>
    public IInterestPointAI? CurrentInterestPoint => currentInterestPoint.Alive();

    /// <summary>No noise can distract him.</summary>
    public bool IsAfterSomebody => CurrentInterestPoint is { TypePoint: PriorityTable.Attack or PriorityTable.Carry };

    public ReferenceAIPrioritySetting? SettingOf(IInterestPointAI point) => priority?.Settings.GetSetting(point.TypePoint);

    /// <summary>He knows these places from the beginning.</summary>
    public void Know(IEnumerable<IInterestPointAI> places)
    {
        foreach (var place in places)
        {
            if (place.GetAvailable(Team) && !interestPoints.Contains(place))
                interestPoints.Add(place);
        }
    }

    /// <summary>Drops all plans for this one.</summary>
    public void ExecuteInterest(IInterestPointAI point)
    {
        ClearActions();
        point.Execute(this);
        currentInterestPoint = point;
        PlanSearch();
    }

    public override bool Search(bool enemy)
    {
        if (ExecuteWeightPoint())
            return true;
        if (enemy)
            Know(Enemies.OfType<IInterestPointAI>());
        else
            Know(ObjectivesOf(Team));
        ExecuteWeightPoint();
        return true;
    }

    public override void EndAction(AIActionBase action)
    {
        base.EndAction(action);
        PlanSearch();
    }

    public override bool Follow(Vector3 point)
    {
        if (Unit is not { } unit)
            return true;
        var here = Transform.Position;
        point = Seen(point);
        if (Flat(point - here).Length() < Arrived)
        {
            unit.SetAxis(0, 0);
            return true;
        }
        var start = Navigation?.GetPoint(here, out var ground) == true ? ground : here;
        var count = FindWay(start, point, this, Way);
        for (var tries = 0; count <= 0 && tries < MostTries; tries++)
            count = FindWay(start, point + new Vector3(Chance.Range(-1, 1f), 0, Chance.Range(-1, 1f)), this, Way);
        corners = count;
        target = count > 0 ? Way[count > 1 ? 1 : 0] : point;
        var way = count > 0 ? Flat(target - here) : Vector2.Zero;
        unit.SetAxis(way.X, way.Y);
        return false;
    }

    protected override void OnStart()
    {
        base.OnStart();
        priority = Get<AIPrioritySettingsBehaviour>()?.GetRef()
            ?? ReferenceType.Priorities.GetRefs<ReferenceAIPriorities>()?.GetByTeam(Team).RandomElement();
        if (Unit is null)
            Log.Error($"'{Name}'-- unit is null!", this);
        else
            PlanSearch();
        Sense();
    }

    /// <summary>Whom he has lost sight of he looks for where he last saw him.</summary>
    Vector3 Seen(Vector3 point)
    {
        if (CurrentInterestPoint is not { TypePoint: PriorityTable.Attack } prey || prey.TransformInterest?.Position != point)
            return point;
        if (Actor is null || prey.GetAvailable(Actor))
            lastSeen = point;
        return lastSeen;
    }

    // He never runs out of plans.
    void PlanSearch()
    {
        if (Unit is not null && CurrentBehaviour?.PriorityAction is null)
            AddAction(AIStatus.Calmness, Actions.CreateSearch(enemy: Team != 0, SearchTime, this));
    }

    IReadOnlyList<IUnitController> Enemies => GameManager?.GetByTeam(Team == 0 ? 1 : 0) ?? [];

    static IEnumerable<IInterestPointAI> ObjectivesOf(int team) =>
        (MatchServices.Quests?.GetByTeam(team, onlyActive: false) ?? [])
            .Where(thing => thing.QuestID != QuestTable.PlayerDeath).Select(thing => thing.InterestPoint).OfType<IInterestPointAI>();

    static int FindWay(Vector3 from, Vector3 to, object walker, Span<Vector3> way) =>
        Navigation?.GetWayNonAlloc(from, to, walker, way) ?? 0;

    static Vector2 Flat(Vector3 way) => new(way.X, way.Z);
}
