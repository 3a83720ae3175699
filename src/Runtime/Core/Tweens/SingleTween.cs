namespace Fairground.Runtime;

/// <summary>One value on its way. What changes with each frame lies in its track.</summary>
sealed class SingleTween(string id, TweenQueue queue, TweenTrack track) : TweenPlay(id, queue)
{
    int loopsLeft;
    bool hasBegun;

    public int Row { get; set; }

    public bool IsRelative { get; set; }

    public LoopType LoopType { get; set; }

    public Ease Ease { set => Clock.Ease = value; }

    public override SceneThing? Target { set => Clock.Target = value; }

    public override float Length => Clock.Duration * Math.Max(Loops, 1);

    ref TweenClock Clock => ref track[Row];

    public override void SetTimeScale(float value)
    {
        base.SetTimeScale(value);
        Clock.Speed = value * (Parent?.TimeScale ?? 1);
    }

    public override void Start(float passedSeconds)
    {
        base.Start(passedSeconds);
        SetTimeScale(TimeScale);
        loopsLeft = Loops;
        ref var clock = ref Clock;
        clock.Time = passedSeconds - Math.Max(Delay, 0);
        clock.Behind = 0;
        clock.Stride = 1;
        clock.Phase = TweenPhase.Delayed;
    }

    /// <summary>It starts, comes to its end or has lost its target.</summary>
    public void Turn()
    {
        if (Clock.Target is { IsDestroyed: true })
        {
            Kill();
            return;
        }
        if (Clock.Phase == TweenPhase.Delayed)
            Begin();
        if (Clock.Phase != TweenPhase.Playing)
            return;
        track.Set(Row, Clock.IsOver ? Clock.EndProgress : Clock.Progress);
        if (Clock.Phase == TweenPhase.Playing && Clock.IsOver)
            EndRound();
    }

    public override void Rewind()
    {
        base.Rewind();
        if (hasBegun)
            track.Set(Row, 0);
        Clock.Phase = TweenPhase.Waiting;
    }

    public override void Finish()
    {
        if (Clock.Phase != TweenPhase.Playing)
            Begin();
        track.Set(Row, Clock.EndProgress);
        Clock.Phase = TweenPhase.Waiting;
        End(0);
    }

    public override void Leave()
    {
        base.Leave();
        Clock.Phase = TweenPhase.Gone;
    }

    void Begin()
    {
        track.Begin(Row, IsRelative);
        hasBegun = true;
        Clock.Phase = TweenPhase.Playing;
        Call(Started);
    }

    void EndRound()
    {
        ref var clock = ref Clock;
        var passedSeconds = clock.Time - clock.Duration;
        if (loopsLeft is 0 or 1)
        {
            clock.Phase = TweenPhase.Waiting;
            End(passedSeconds);
            return;
        }
        loopsLeft--;
        clock.Time = passedSeconds;
        if (LoopType != LoopType.Restart)
            clock.Behind += clock.Stride;
        if (LoopType == LoopType.Yoyo)
            clock.Stride = -clock.Stride;
    }
}
