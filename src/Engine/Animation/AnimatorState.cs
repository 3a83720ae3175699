namespace Fairground.Engine;

/// <summary>
/// One thing that an animator can do. It is entered from any other state by the trigger of its own name, unless it
/// says something else, and lasts until another one is entered.
/// </summary>
public sealed partial class AnimatorState(string name)
{
    readonly record struct TimedCall(Action<Animator> Call, float? At, Delegate Written);

    readonly List<TimedCall> calls = [];
    AnimatorKey? trigger;
    Func<Animator, bool>? condition;
    string? before;
    Action<Animator>? left;
    bool isChecked;

    public string Name => name;

    internal int Layer { get; private set; }

    internal bool IsFirst { get; private set; }

    internal string? Next { get; private set; }

    /// <summary>How often the movements are played; 0 is without end.</summary>
    internal int Rounds { get; private set; } = 1;

    /// <summary>Entered whenever the animator's object appears, unless another state is still under way.</summary>
    public AnimatorState AtStart()
    {
        IsFirst = true;
        return this;
    }

    /// <summary>Entered by this trigger.</summary>
    public AnimatorState On(string trigger)
    {
        this.trigger = trigger;
        return this;
    }

    /// <summary>
    /// Entered as soon as the parameter has this value; where several states could be, the first one is. With a
    /// trigger, both are needed.
    /// </summary>
    public AnimatorState When(string name, float value)
    {
        AnimatorKey key = name;
        return When(animator => animator.Get(key) == value);
    }

    /// <inheritdoc cref="When(string, float)"/>
    public AnimatorState When(string name, bool value) => When(name, value ? 1 : 0);

    /// <summary>The same for anything that follows from the parameters.</summary>
    public AnimatorState When(Func<Animator, bool> isRight)
    {
        condition = condition is { } others ? animator => others(animator) && isRight(animator) : isRight;
        return this;
    }

    /// <summary>Entered from this state only.</summary>
    public AnimatorState After(string state)
    {
        before = state;
        return this;
    }

    /// <summary>When its movements have ended, this state follows.</summary>
    public AnimatorState Then(string state)
    {
        Next = state;
        return this;
    }

    /// <summary>Plays its movements that many times, or without end.</summary>
    public AnimatorState Repeats(int rounds = 0)
    {
        Rounds = rounds;
        return this;
    }

    /// <summary>Plays beside the states of other layers, as a button's flash does while its window opens.</summary>
    public AnimatorState InLayer(int layer)
    {
        Layer = layer;
        return this;
    }

    /// <summary>Calls the nearest component of that kind above the animator, at that second or else at the end.</summary>
    public AnimatorState Runs<T>(Action<T> call, float? at = null) where T : class
    {
        calls.Add(new TimedCall(animator => CallAbove(animator, call), at, call));
        return this;
    }

    /// <inheritdoc cref="Runs"/>
    public AnimatorState Calls(Action<Animator> call, float? at = null)
    {
        calls.Add(new TimedCall(call, at, call));
        return this;
    }

    /// <summary>Called when another state takes its place.</summary>
    public AnimatorState Leaves(Action<Animator> call)
    {
        left += call;
        return this;
    }

    void CallAbove<T>(Animator animator, Action<T> call) where T : class
    {
        if (animator.GetAbove<T>() is { } target)
            call(target);
        else
            Log.Error($"Nothing above {animator} is a {typeof(T).Name}, which '{name}' calls: put the animator below one.", animator);
    }
}
