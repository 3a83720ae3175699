namespace Fairground.Engine;

// What the animator asks of its states.
public sealed partial class AnimatorState
{
    /// <summary>Seconds of one round. Without movements there is nothing to wait for, whatever the calls' times.</summary>
    internal float Length
    {
        get
        {
            var length = 0f;
            foreach (var move in moves)
                length = Math.Max(length, move.Delay + move.Seconds);
            for (var i = 0; i < calls.Count && moves.Count > 0; i++)
                length = Math.Max(length, calls[i].At ?? 0);
            return length;
        }
    }

    internal bool Answers(AnimatorKey fired, Animator animator, AnimatorState? present) =>
        fired == (trigger ?? OwnTrigger) && Follows(present) && (condition?.Invoke(animator) ?? true);

    internal bool IsDue(Animator animator, AnimatorState? present) =>
        trigger is null && condition is not null && Follows(present) && condition(animator);

    /// <summary>Makes the calls that are due after one second and up to another one.</summary>
    internal void MakeCalls(Animator animator, float after, float upTo, float length)
    {
        for (var i = 0; i < calls.Count; i++)
        {
            var due = Math.Min(calls[i].At ?? length, length);
            if (due > after && due <= upTo)
                Guarded(calls[i].Call, animator);
        }
    }

    internal void Leave(Animator animator)
    {
        if (left is not null)
            Guarded(left, animator);
    }

    /// <summary>Its calls serve all copies. One look at them is enough, for they never change.</summary>
    internal void Check(Copier copier)
    {
        if (isChecked)
            return;
        isChecked = true;
        foreach (var call in calls)
            copier.Delegate(call.Written);
        copier.Delegate(left);
        copier.Delegate(condition);
    }

    AnimatorKey? OwnTrigger => condition is null ? name : default(AnimatorKey?);

    bool Follows(AnimatorState? present) => before is null || before == present?.Name || this == present;

    static void Guarded(Action<Animator> call, Animator animator)
    {
        try
        {
            call(animator);
        }
        catch (Exception e)
        {
            Log.Exception(e, animator);
        }
    }
}
