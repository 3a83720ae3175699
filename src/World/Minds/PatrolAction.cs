namespace Fairground.World;

/// <summary>Plans to visit the points of a way, with a rest here and there, and is over at once.</summary>
public sealed class PatrolAction : AIActionBase
{
    const float StopDistance = 0.25f, RestTime = 5;

    readonly Way way;
    readonly int startIndex;
    readonly bool reverse;

    /// <param name="reverse">Backwards, and not as far as the first point, where the next round begins.</param>
    public PatrolAction(Way way, AI owner, int startIndex, bool reverse) =>
        (this.way, Owner, this.startIndex, this.reverse) = (way, owner, Math.Max(startIndex, 0), reverse);

    public override AIAction ActionType => AIAction.Patrol;

    protected override void Begin()
    {
        base.Begin();
        End();
        if (Owner is not { } owner)
            return;
        var points = way.Waypoints;
        for (var i = startIndex; reverse ? i > 0 : i < points.Count; i += reverse ? -1 : 1)
        {
            owner.AddAction(AIStatus.Calmness, new MovementAction(points[i].Position, StopDistance, owner));
            if (Chance.Range(0, 2) == 1)
                owner.AddAction(AIStatus.Calmness, new RestAction(RestTime, owner));
        }
        var next = way.Mode switch
        {
            PatrolMode.Cycle => new PatrolAction(way, owner, 0, reverse),
            PatrolMode.PingPong => new PatrolAction(way, owner, reverse ? 0 : points.Count - 1, !reverse),
            _ => null,
        };
        if (next is not null)
            owner.AddAction(AIStatus.Calmness, next);
    }

    public override string ToString() => $"{{Action::Patrol; Way::{way}; Start Index::{startIndex}}}";
}
