using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// One thing that an animator can do. It is entered from any other state by the trigger of its own name, unless it
/// says something else, and lasts until another one is entered.
/// </summary>
public sealed class AnimatorState(string name)
{
    readonly List<AnimatorMove> moves = [];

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

    // What moves while the state is played: parts below the animator's object, by name or path, or that object itself.
    // Without a beginning, a movement starts from what is there when its time comes.

    internal List<AnimatorMove> Moves => moves;

    /// <summary>In an interface the anchored position, else the local one.</summary>
    public AnimatorState Move(
        Vector3 to, float seconds, Vector3? from = null, Ease ease = Ease.Unset, float delay = 0, string part = "") =>
        Add(AnimatedValue.Position, Wide(to), Wide(from), seconds, ease, delay, part);

    public AnimatorState Scale(
        float to, float seconds, float? from = null, Ease ease = Ease.Unset, float delay = 0, string part = "") =>
        Scale(new Vector3(to), seconds, from is { } start ? new Vector3(start) : null, ease, delay, part);

    public AnimatorState Scale(
        Vector3 to, float seconds, Vector3? from = null, Ease ease = Ease.Unset, float delay = 0, string part = "") =>
        Add(AnimatedValue.Scale, Wide(to), Wide(from), seconds, ease, delay, part);

    /// <summary>Through all the angles in between, in degrees: from 0 to 360 is a full turn.</summary>
    public AnimatorState Turn(
        Vector3 to, float seconds, Vector3? from = null, Ease ease = Ease.Unset, float delay = 0, string part = "") =>
        Add(AnimatedValue.Rotation, Wide(to), Wide(from), seconds, ease, delay, part);

    /// <summary>The alpha of the part's canvas group.</summary>
    public AnimatorState Fade(
        float to, float seconds, float? from = null, Ease ease = Ease.Unset, float delay = 0, string part = "") =>
        Add(AnimatedValue.Alpha, Wide(to), Wide(from), seconds, ease, delay, part);

    public AnimatorState Tint(
        Color to, float seconds, Color? from = null, Ease ease = Ease.Unset, float delay = 0, string part = "") =>
        Add(AnimatedValue.Tint, to.ToVector(), from?.ToVector(), seconds, ease, delay, part);

    /// <summary>Any number of a component on the part.</summary>
    public AnimatorState Change<T>(Func<T, float> read, Action<T, float> write,
        float to, float seconds, float? from = null, Ease ease = Ease.Unset, float delay = 0, string part = "") where T : class
    {
        var value = new AnimatedValue(
            thing => thing.Get<T>(), target => Wide(read((T)target)), (target, now) => write((T)target, now.X));
        return Add(value, Wide(to), Wide(from), seconds, ease, delay, part);
    }

    AnimatorState Add(AnimatedValue value, Vector4 to, Vector4? from, float seconds, Ease ease, float delay, string part)
    {
        moves.Add(new AnimatorMove(part, value, from, to, seconds, delay, ease));
        return this;
    }

    static Vector4 Wide(float value) => new(value, 0, 0, 0);

    static Vector4? Wide(float? value) => value is { } present ? Wide(present) : null;

    static Vector4 Wide(Vector3 value) => new(value, 0);

    static Vector4? Wide(Vector3? value) => value is { } present ? Wide(present) : null;

    // What the animator asks of its states.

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
