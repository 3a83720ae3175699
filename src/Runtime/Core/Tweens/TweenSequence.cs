namespace Fairground.Runtime;

/// <summary>Tweens, pauses and other sequences, one after the other.</summary>
sealed class TweenSequence(string id, TweenQueue queue) : TweenPlay(id, queue)
{
    readonly TweenQueue queue = queue;
    readonly List<TweenPlay> items = [];
    SceneThing? target;
    int present;
    int loopsLeft;

    public override TweenState State { get; set; }

    public override SceneThing? Target { set => target = value; }

    public override float Length
    {
        get
        {
            var length = 0f;
            foreach (var item in items)
                length += Math.Max(item.Delay, 0) + item.Length;
            return length;
        }
    }

    public void Add(TweenPlay item)
    {
        item.Parent = this;
        item.State = TweenState.Waiting;
        items.Add(item);
    }

    public override void SetTimeScale(float value)
    {
        base.SetTimeScale(value);
        foreach (var item in items)
            item.SetTimeScale(item.TimeScale);
    }

    /// <summary>While its delay lasts it begins anew with each frame.</summary>
    public override void Start(float passedSeconds)
    {
        var passedThen = passedSeconds + queue.FrameSeconds * TimeScale;
        if (passedThen < Delay)
        {
            queue.StartNextFrame(this, passedThen);
            return;
        }
        Begin();
        if (State != TweenState.Playing)
            return;
        if (items.Count > 0)
            items[0].Start(passedSeconds - Math.Max(Delay, 0));
        else
            End(passedSeconds);
    }

    /// <summary>Its next item has its turn, if this one had it: one that was completed before its time changes nothing.</summary>
    public void GoOnAfter(TweenPlay item, float passedSeconds)
    {
        if (State == TweenState.Playing && items[present] == item)
            GoOn(passedSeconds);
    }

    /// <summary>An endless sequence ends with any of its targets; one that has an end goes on to it.</summary>
    public void GoOnWithout(TweenPlay item)
    {
        var index = items.IndexOf(item);
        items.RemoveAt(index);
        if (Loops < 0)
        {
            Kill();
            return;
        }
        if (index > present)
            return;
        present--;
        if (index > present && State == TweenState.Playing)
            GoOn(0);
    }

    public override void Rewind()
    {
        base.Rewind();
        for (var i = items.Count - 1; i >= 0; i--)
            items[i].Rewind();
    }

    public override void Leave()
    {
        base.Leave();
        foreach (var item in items)
            item.Leave();
    }

    protected override void JumpToEnd()
    {
        if (State != TweenState.Playing)
            Begin();
        if (State != TweenState.Playing)
            return;
        State = TweenState.Ending;
        for (; State == TweenState.Ending && present < items.Count; present++)
            items[present].Finish();
        if (State == TweenState.Ending)
            End(0);
    }

    void Begin()
    {
        State = TweenState.Playing;
        loopsLeft = Loops;
        present = 0;
        Call(Started);
    }

    // The next item begins with the next frame, so that no loop is without end.
    void GoOn(float passedSeconds)
    {
        if (target is { IsDestroyed: true })
        {
            Kill();
            return;
        }
        present++;
        if (present >= items.Count)
        {
            if (loopsLeft is 0 or 1 || items.Count == 0)
            {
                End(passedSeconds);
                return;
            }
            loopsLeft--;
            present = 0;
        }
        queue.StartNextFrame(items[present], passedSeconds);
    }
}
