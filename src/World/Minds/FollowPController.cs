namespace Fairground.World;

/// <summary>Goes after a unit until it is reached, gone, or the time is up.</summary>
public sealed class FollowPController : AIActionBase
{
    PController? target;
    float time;

    public override AIAction ActionType => AIAction.Follow;

    /// <inheritdoc cref="FollowAction.Init"/>
    public void Init(PController newTarget, AI owner, float seconds)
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
