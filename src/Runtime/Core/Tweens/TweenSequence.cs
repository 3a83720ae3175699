namespace Fairground.Runtime;

/// <summary>Tweens, pauses and other sequences, one after the other.</summary>
sealed class TweenSequence(string id, TweenQueue queue) : TweenPlay(id, queue)
{
    readonly TweenQueue queue = queue;
    readonly List<TweenPlay> items = [];
    SceneThing? target;
    int present;
    int loopsLeft;
    bool isFinishing;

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
        item.StartsAfter = null;
        items.Add(item);
    }

    public override void SetTimeScale(float value)
    {
        base.SetTimeScale(value);
        foreach (var item in items)
            item.SetTimeScale(item.TimeScale);
    }

    public override void Start(float passedSeconds)
    {
        base.Start(passedSeconds);
        loopsLeft = Loops;
        present = 0;
        Call(Started);
        if (IsGone)
            return;
        if (items.Count > 0)
            items[0].Start(passedSeconds - Math.Max(Delay, 0));
        else
            End(passedSeconds);
    }

    /// <summary>The present item is done. The next begins with the next frame, so that no loop is without end.</summary>
    public void GoOn(float passedSeconds)
    {
        if (isFinishing)
            return;
        if (target is { IsDestroyed: true })
        {
            Leave();
            return;
        }
        present++;
        if (present >= items.Count && loopsLeft is 0 or 1)
        {
            End(passedSeconds);
            return;
        }
        if (present >= items.Count)
        {
            loopsLeft--;
            present = 0;
        }
        queue.StartNextFrame(items[present], passedSeconds);
    }

    /// <summary>An endless sequence ends with any of its targets; one that has an end goes on to it.</summary>
    public void GoOnWithout(TweenPlay item)
    {
        var index = items.IndexOf(item);
        items.RemoveAt(index);
        if (Loops < 0)
        {
            Leave();
            return;
        }
        var isPresent = index == present && StartsAfter is null;
        if (isPresent || index < present)
            present--;
        if (isPresent)
            GoOn(0);
    }

    public override void Rewind()
    {
        base.Rewind();
        for (var i = items.Count - 1; i >= 0; i--)
            items[i].Rewind();
    }

    public override void Finish()
    {
        isFinishing = true;
        for (; present < items.Count && !IsGone; present++)
            items[present].Finish();
        isFinishing = false;
        if (!IsGone)
            End(0);
    }

    public override void Leave()
    {
        base.Leave();
        foreach (var item in items)
            item.Leave();
    }
}
