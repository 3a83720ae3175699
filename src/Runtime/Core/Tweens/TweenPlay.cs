namespace Fairground.Runtime;

/// <summary>What a tween's id names: one tween, or a sequence of them. It lives until it has played.</summary>
abstract class TweenPlay(string id, TweenQueue queue)
{
    public string Id => id;

    /// <summary>The frame after which it begins; null when it doesn't wait for its start.</summary>
    public int? StartsAfter { get; set; }

    public float PassedSeconds { get; set; }

    public TweenSequence? Parent { get; set; }

    public float Delay { get; set; }

    public float TimeScale { get; private set; } = 1;

    /// <summary>-1 is without end.</summary>
    public int Loops { get; set; } = 1;

    public Action? Started { get; set; }

    public Action? Completed { get; set; }

    public bool IsGone { get; private set; }

    /// <summary>Seconds from its start, after the delay, to its end.</summary>
    public abstract float Length { get; }

    /// <summary>The tween ends with this thing.</summary>
    public abstract SceneThing? Target { set; }

    /// <summary>Begins with the delay, of which some time may have passed already.</summary>
    public virtual void Start(float passedSeconds) => StartsAfter = null;

    /// <summary>Back to where it began.</summary>
    public virtual void Rewind() => StartsAfter = null;

    /// <summary>Sets its end values at once, with all actions on the way.</summary>
    public abstract void Finish();

    public virtual void SetTimeScale(float value) => TimeScale = value;

    /// <summary>Goes without a word.</summary>
    public virtual void Leave()
    {
        IsGone = true;
        StartsAfter = null;
        queue.Forget(this);
    }

    /// <summary>Ends it silently, wherever it is.</summary>
    public void Kill()
    {
        if (IsGone)
            return;
        Leave();
        Parent?.GoOnWithout(this);
    }

    /// <summary>Its time is over: the next of its sequence has its turn.</summary>
    protected void End(float passedSeconds)
    {
        StartsAfter = null;
        Call(Completed);
        if (IsGone || IsRestarted)
            return;
        if (Parent is null)
            Leave();
        else
            Parent.GoOn(passedSeconds);
    }

    // The action has played it again, or the sequence that it belongs to.
    bool IsRestarted => StartsAfter is not null || Parent is { IsRestarted: true };

    protected static void Call(Action? action)
    {
        try
        {
            action?.Invoke();
        }
        catch (Exception e)
        {
            Log.Exception(e, action?.Target);
        }
    }
}
