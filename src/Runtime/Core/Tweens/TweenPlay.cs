namespace Fairground.Runtime;

/// <summary>What a tween or a sequence is doing: always one of these.</summary>
enum TweenState : byte
{
    /// <summary>Others of its sequence have their turn.</summary>
    Waiting,

    /// <summary>It begins with the next frame.</summary>
    Starting,

    Delayed,
    Playing,

    /// <summary>Its last values are being set and its last action runs. It can be played again, but not end once more.</summary>
    Ending,

    Gone,
}

/// <summary>What a tween's id names: one tween, or a sequence of them. It lives until it has played.</summary>
abstract class TweenPlay(string id, TweenQueue queue)
{
    public string Id => id;

    public abstract TweenState State { get; set; }

    /// <summary>The frame after which it begins, and how much of its time has passed by then.</summary>
    public int StartsAfter { get; set; }

    public float PassedSeconds { get; set; }

    public TweenSequence? Parent { get; set; }

    public float Delay { get; set; }

    public float TimeScale { get; private set; } = 1;

    /// <summary>-1 is without end.</summary>
    public int Loops { get; set; } = 1;

    public Action? Started { get; set; }

    public Action? Completed { get; set; }

    /// <summary>Seconds from its start, after the delay, to its end.</summary>
    public abstract float Length { get; }

    /// <summary>The tween ends with this thing.</summary>
    public abstract SceneThing? Target { set; }

    /// <summary>Begins with the delay, of which some time may have passed already.</summary>
    public abstract void Start(float passedSeconds);

    /// <summary>Back to where it began.</summary>
    public virtual void Rewind() => State = TweenState.Waiting;

    /// <summary>Sets its end values at once, with all actions on the way.</summary>
    public void Finish()
    {
        if (State != TweenState.Ending)
            JumpToEnd();
    }

    public virtual void SetTimeScale(float value) => TimeScale = value;

    /// <summary>Goes without a word.</summary>
    public virtual void Leave()
    {
        State = TweenState.Gone;
        queue.Forget(this);
    }

    /// <summary>Ends it silently, wherever it is.</summary>
    public void Kill()
    {
        if (State == TweenState.Gone)
            return;
        Leave();
        Parent?.GoOnWithout(this);
    }

    protected abstract void JumpToEnd();

    /// <summary>Its time is over: the next of its sequence has its turn.</summary>
    protected void End(float passedSeconds)
    {
        State = TweenState.Ending;
        Call(Completed);
        // Unless the action has ended it, or played it or its whole sequence again.
        if (State != TweenState.Ending)
            return;
        if (Parent is null)
        {
            Leave();
            return;
        }
        State = TweenState.Waiting;
        Parent.GoOnAfter(this, passedSeconds);
    }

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
