namespace Fairground.World;

/// <summary>Goes after something until it is reached, gone, or the time is up.</summary>
public abstract class FollowActionBase<T> : AIActionBase where T : Component
{
    T? target;
    float time;

    public sealed override AIAction ActionType => AIAction.Follow;

    /// <param name="seconds">Below 0 without end.</param>
    public void Init(T newTarget, AI owner, float seconds)
    {
        SetActionNumber();
        (target, Owner, time) = (newTarget, owner, seconds);
    }

    public override void Process()
    {
        base.Process();
        if (target.Alive() is not { } goal || Owner is null || Owner.Follow(goal.Transform.Position) || (time >= 0 && Elapsed >= time))
            End();
    }
}

/// <summary>Goes after a thing.</summary>
public sealed class FollowAction : FollowActionBase<Transform>;

/// <summary>Goes after a unit.</summary>
public sealed class FollowPController : FollowActionBase<PController>;
