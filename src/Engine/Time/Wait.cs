namespace Fairground.Engine;

/// <summary>What a routine waits for before it goes on. Short waits allocate nothing.</summary>
public readonly struct Wait
{
    internal enum Kind : byte
    {
        Frame,
        Seconds,
        RealSeconds,
        FrameEnd,
        Step,
        Condition,
        Task,
        Routine,
    }

    internal readonly Kind For;
    internal readonly float Duration;
    internal readonly object? What;

    Wait(Kind kind, float duration = 0, object? what = null)
    {
        For = kind;
        Duration = duration;
        What = what;
    }

    /// <summary>Until the next frame's updates are done.</summary>
    public static Wait Frame => default;

    /// <summary>Until everything of this frame is drawn. Two such waits in a row span two frames.</summary>
    public static Wait FrameEnd => new(Kind.FrameEnd);

    /// <summary>Until the next physics step is done.</summary>
    public static Wait Step => new(Kind.Step);

    /// <summary>Seconds of game time, at least one frame.</summary>
    public static Wait Seconds(float seconds) => new(Kind.Seconds, seconds);

    /// <summary>The same while the game is paused or slowed.</summary>
    public static Wait RealSeconds(float seconds) => new(Kind.RealSeconds, seconds);

    public static Wait Until(Func<bool> condition) => new(Kind.Condition, what: condition);

    public static Wait Until(Task task) => new(Kind.Task, what: task);

    public static implicit operator Wait(Routine routine) => new(Kind.Routine, what: routine);
}
