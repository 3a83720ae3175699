using System.Numerics;

namespace Fairground.Engine;

/// <summary>What one layer of an animator plays, and how far it has come.</summary>
sealed class AnimatorPlay(Animator animator, int layer)
{
    struct Part
    {
        public object? Target;
        public Vector4 From;
        public bool HasBegun;
        public bool IsOver;
    }

    Part[] parts = [];
    float time;
    float calledUpTo;
    int roundsLeft;
    int entries;
    bool isFresh;
    bool isOver = true;

    public AnimatorState? State { get; private set; }

    /// <summary>
    /// The object has become active. What was under way goes on, and what a value asks for stays; else the state that
    /// plays at the start does so again.
    /// </summary>
    public void Appear()
    {
        if (State is { IsFirst: false } present && (!isOver || present.IsDue(animator, present)))
            return;
        foreach (var state in animator.States.All)
        {
            if (state.IsFirst && state.Layer == layer)
            {
                Enter(state);
                return;
            }
        }
    }

    public bool Answer(AnimatorKey trigger)
    {
        foreach (var state in animator.States.All)
        {
            if (state.Layer == layer && state.Answers(trigger, animator, State))
            {
                Enter(state);
                return true;
            }
        }
        return false;
    }

    /// <summary>Enters the first state whose condition holds. True when there may be more to choose.</summary>
    public bool Choose()
    {
        foreach (var state in animator.States.All)
        {
            if (state.Layer != layer || !state.IsDue(animator, State))
                continue;
            if (state == State)
                return false;
            Enter(state);
            return true;
        }
        return false;
    }

    /// <summary>Shows the beginning at once, so that nothing is seen before it in its final place.</summary>
    public void Enter(AnimatorState state)
    {
        var last = State;
        State = state;
        entries++;
        isFresh = true;
        isOver = false;
        time = 0;
        roundsLeft = state.Rounds;
        FindParts(state);
        BeginRound(state);
        last?.Leave(animator);
    }

    public void Run(float delta)
    {
        if (isOver || State is not { } state)
            return;
        var entry = entries;
        time += isFresh ? 0 : delta;
        isFresh = false;
        var length = state.Length;
        var after = calledUpTo;
        calledUpTo = time;
        MoveParts(state);
        state.MakeCalls(animator, after, time, length);
        if (entry == entries && time >= length)
            EndRound(state, length);
    }

    void EndRound(AnimatorState state, float length)
    {
        if (length > 0 && roundsLeft != 1)
        {
            roundsLeft--;
            time %= length;
            BeginRound(state);
            return;
        }
        isOver = true;
        if (state.Next is { } next)
            animator.Play(next);
    }

    void FindParts(AnimatorState state)
    {
        if (parts.Length < state.Moves.Count)
            parts = new Part[state.Moves.Count];
        for (var i = 0; i < state.Moves.Count; i++)
        {
            var move = state.Moves[i];
            var thing = animator.FindPart(move.Part);
            parts[i].Target = thing is null ? null : move.Value.Find(thing);
            if (parts[i].Target is null)
                Log.Error($"{animator} has no part '{move.Part}' that '{state.Name}' can move: name one below it.", animator);
        }
    }

    // Backwards, so that of several movements of one value the first decides where it begins.
    void BeginRound(AnimatorState state)
    {
        calledUpTo = -1;
        for (var i = state.Moves.Count - 1; i >= 0; i--)
        {
            parts[i].HasBegun = parts[i].IsOver = false;
            if (state.Moves[i].From is { } from)
                Write(ref parts[i], state.Moves[i], from);
        }
    }

    void MoveParts(AnimatorState state)
    {
        for (var i = 0; i < state.Moves.Count && state == State; i++)
        {
            if (!parts[i].IsOver && time >= state.Moves[i].Delay)
                MovePart(ref parts[i], state.Moves[i]);
        }
    }

    void MovePart(ref Part part, AnimatorMove move)
    {
        if (!part.HasBegun && part.Target is { } target)
            part.From = move.From ?? move.Value.Read(target);
        part.HasBegun = true;
        var progress = move.Seconds > 0 ? (time - move.Delay) / move.Seconds : 1;
        part.IsOver = progress >= 1;
        Write(ref part, move, part.IsOver ? move.To : Vector4.Lerp(part.From, move.To, Easing.At(move.Ease, progress)));
    }

    // A movement that fails has failed once: the others go on without it.
    void Write(ref Part part, AnimatorMove move, Vector4 value)
    {
        if (part.Target.Alive() is not { } target)
            return;
        try
        {
            move.Value.Write(target, value);
        }
        catch (Exception e)
        {
            part.Target = null;
            Log.Exception(e, animator);
        }
    }
}
