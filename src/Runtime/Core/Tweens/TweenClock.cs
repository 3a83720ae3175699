namespace Fairground.Runtime;

/// <summary>How far a tween has come.</summary>
struct TweenClock(float duration)
{
    public readonly float Duration = duration;
    readonly float perSecond = 1 / duration;

    /// <summary>Below zero while the delay lasts.</summary>
    public float Time;

    public float Speed = 1;

    /// <summary>What lies behind from earlier rounds, and how far this one goes on from there.</summary>
    public float Behind;
    public float Stride = 1;

    public Ease Ease;
    public TweenState State;
    public SceneThing? Target;

    public readonly float Progress => Behind + Stride * Easing.At(Ease, Time * perSecond);

    public readonly float EndProgress => Behind + Stride;

    public readonly bool IsOver => Time >= Duration;

    /// <summary>False when another step isn't all there is to do; then nothing has happened yet.</summary>
    public bool TryGoOn(float deltaTime)
    {
        var time = Time + deltaTime * Speed;
        if (State != TweenState.Playing || time >= Duration || Target is { IsDestroyed: true })
            return false;
        Time = time;
        return true;
    }

    /// <summary>Goes on all the same. True when the start, the end or the loss of its target has come.</summary>
    public bool Turns(float deltaTime)
    {
        if (State is not (TweenState.Delayed or TweenState.Playing))
            return false;
        Time += deltaTime * Speed;
        return Time >= 0;
    }
}
