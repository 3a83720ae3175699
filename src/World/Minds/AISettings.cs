namespace Fairground.World;

/// <summary>Gives a bot its first plan: a way to patrol, or somebody to chase.</summary>
public sealed class AISettings : Component
{
    /// <summary>Among the ways of the scene; -1 for none.</summary>
    public int WayIndex { get; set; } = -1;

    public Transform? Target { get; set; }

    AI? AI => field ??= Get<AI>();

    public void SetWay(int wayIndex)
    {
        WayIndex = wayIndex;
        SetWay(Ways?.GetByIndex(wayIndex));
    }

    public void SetRandomWay() => SetWay(Ways?.GetRandom());

    public void SetWay(Way? way)
    {
        if (way is not null && AI is { } brain)
            brain.AddAction(AIStatus.Calmness, new PatrolAction(way, brain, way.GetNearIndex(Transform.Position), reverse: false));
    }

    static IWays? Ways => StaticType.Ways.Instance<IWays>();

    protected override void OnStart()
    {
        if (Target.Alive() is { } target && AI is { } brain)
            brain.AddAction(AIStatus.Aggression, AI.Actions.CreateFollow(target, brain, -1));
        if (WayIndex >= 0)
            SetWay(WayIndex);
    }
}
