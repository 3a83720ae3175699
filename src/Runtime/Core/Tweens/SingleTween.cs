/*
 * Takes one value through its delay, its rounds and its end, while its numbers lie in a row of a
 * TweenTrack. Start sets the clock; Turn begins the tween, writes its progress and then ends or
 * repeats it; JumpToEnd goes straight to the last value. Setters and callbacks run in between and
 * may change the state, so it is read anew after them. Clock needs a Row, so without one only the
 * State getter still answers.
 */
namespace Fairground.Runtime;

/// <summary>One value on its way. What changes with each frame lies in its track, its state too.</summary>
sealed class SingleTween(string id, TweenQueue queue, TweenTrack track) : TweenPlay(id, queue)
{
    int loopsLeft;
    bool knowsItsStart;

    /// <summary>Where it lies in its track; null once it has left.</summary>
    public int? Row { get; set; }

    public override TweenState State
    {
        get => Row is null ? TweenState.Gone : Clock.State;
        set => Clock.State = value;
    }

    public bool IsRelative { get; set; }

    public LoopType LoopType { get; set; }

    public Ease Ease { set => Clock.Ease = value; }

    public override SceneThing? Target { set => Clock.Target = value; }

    public override float Length => Clock.Duration * Math.Max(Loops, 1);

    ref TweenClock Clock => ref track[Row!.Value];

    public override void SetTimeScale(float value)
    {
        base.SetTimeScale(value);
        Clock.Speed = value * (Parent?.TimeScale ?? 1);
    }

    public override void Start(float passedSeconds)
    {
        SetTimeScale(TimeScale);
        loopsLeft = Loops;
        ref var clock = ref Clock;
        // With a delay of 0.5 and 0.1 seconds already passed the clock starts at -0.4. A delay
        // below zero counts as none.
        clock.Time = passedSeconds - Math.Max(Delay, 0);
        clock.Behind = 0;
        clock.Stride = 1;
        clock.State = TweenState.Delayed;
    }

    /// <summary>It starts, comes to its end or has lost its target.</summary>
    public void Turn()
    {
        if (Clock.Target is { IsDestroyed: true })
        {
            Kill();
            return;
        }
        if (State == TweenState.Delayed)
            Begin();
        if (State != TweenState.Playing)
            return;
        SetProgress(Clock.IsOver ? Clock.EndProgress : Clock.Progress);
        if (State == TweenState.Playing && Clock.IsOver)
            EndRound();
    }

    public override void Rewind()
    {
        base.Rewind();
        if (knowsItsStart)
            SetProgress(0);
    }

    protected override void JumpToEnd()
    {
        if (State != TweenState.Playing)
            Begin();
        if (State != TweenState.Playing)
            return;
        State = TweenState.Ending;
        SetProgress(Clock.EndProgress);
        if (State == TweenState.Ending)
            End(0);
    }

    void Begin()
    {
        State = TweenState.Playing;
        track.Begin(Row!.Value, IsRelative);
        knowsItsStart = true;
        Call(Started);
    }

    void SetProgress(float progress) => track.Set(Row!.Value, progress);

    void EndRound()
    {
        ref var clock = ref Clock;
        var passedSeconds = clock.Time - clock.Duration;
        // Loops of 0 and 1 both give one round. Below zero the count moves away from them, so the
        // rounds go on.
        if (loopsLeft is 0 or 1)
        {
            End(passedSeconds);
            return;
        }
        loopsLeft--;
        clock.Time = passedSeconds;
        if (LoopType != LoopType.Restart)
            clock.Behind += clock.Stride;
        // After a first round from 0 to 1, Yoyo has Behind 1 and Stride -1 and runs back to 0.
        if (LoopType == LoopType.Yoyo)
            clock.Stride = -clock.Stride;
    }
}
