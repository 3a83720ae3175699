namespace Fairground.Runtime;

enum TweenPhase : byte
{
    Waiting,
    Delayed,
    Playing,
    Gone,
}

/// <summary>How far a tween has come.</summary>
struct TweenClock(float duration)
{
    public readonly float Duration = duration;

    /// <summary>Below zero while the delay lasts.</summary>
    public float Time;

    public float Speed = 1;

    /// <summary>What lies behind from earlier rounds, and how far this one goes on from there.</summary>
    public float Behind;
    public float Stride = 1;

    public Ease Ease;
    public TweenPhase Phase;
    public SceneThing? Target;

    public readonly float Progress => Behind + Stride * Easing.At(Ease, Time / Duration);

    public readonly float EndProgress => Behind + Stride;

    /// <summary>Something other than another step is due: the start, the end or the loss of its target.</summary>
    public readonly bool IsTurning => Phase != TweenPhase.Waiting && Time >= 0;

    public readonly bool IsOver => Time >= Duration;

    /// <summary>True while the tween is on its way, with its target there.</summary>
    public bool Advance(float deltaTime)
    {
        if (Phase == TweenPhase.Waiting)
            return false;
        Time += deltaTime * Speed;
        return Phase == TweenPhase.Playing && Time < Duration && Target is not { IsDestroyed: true };
    }
}
