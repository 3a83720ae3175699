namespace Fairground.World;

/// <summary>Goes after a thing until it is reached, gone, or the time is up.</summary>
public sealed class FollowAction : AIActionBase
{
    Transform? target;
    float time;

    public override AIAction ActionType => AIAction.Follow;

    /// <param name="seconds">Below 0 without end.</param>
    public void Init(Transform newTarget, AI owner, float seconds)
    {
        SetActionNumber();
        (target, Owner, time) = (newTarget, owner, seconds);
    }

    public override void Process()
    {
        base.Process();
        if (target.Alive() is not { } goal || Owner is null || Owner.Follow(goal.Position) || (time >= 0 && Elapsed >= time))
            End();
    }
}
