namespace Fairground.World;

/// <summary>Goes after something until it is reached, gone, or the time is up.</summary>
public abstract class FollowActionBase<T> : AIActionBase where T : Component
{
    T? target;
    bool isEndless;

    public sealed override AIAction ActionType => AIAction.Follow;

    /// <summary>How long it may take. Of one without end logs say ten.</summary>
    protected float Seconds { get; private set; }

    protected string? TargetName => target.GetName();

    /// <param name="seconds">Below 0 without end.</param>
    public void Init(T newTarget, AI owner, float seconds)
    {
        SetActionNumber();
        (target, Owner, isEndless, Seconds) = (newTarget, owner, seconds < 0, seconds < 0 ? 10 : seconds);
    }

    public override void Process()
    {
        base.Process();
        if (target.Alive() is not { } goal || Owner is null || Owner.Follow(goal.Transform.Position) || (!isEndless && Elapsed >= Seconds))
            End();
    }
}

/// <summary>Goes after a thing.</summary>
public sealed class FollowAction : FollowActionBase<Transform>
{
    public override string ToString() =>
        $"[Action::{ActionType}; Parameters: Target: {TargetName}, Time: {Left}/{Seconds}, ({base.ToString()})]";
}

/// <summary>Goes after a unit.</summary>
public sealed class FollowPController : FollowActionBase<PController>
{
    public override string ToString() => $"{{Action::{ActionType}; Target::{TargetName}}}";
}
