namespace Fairground.Runtime;

/// <summary>The tweens of one kind of motion, side by side in memory and in the order of their creation.</summary>
abstract class TweenTrack
{
    public abstract ref TweenClock this[int row] { get; }

    public abstract void Begin(int row, bool isRelative);

    public abstract void Set(int row, float progress);

    public abstract void Advance(float deltaTime);
}

/// <inheritdoc/>
sealed class TweenTrack<TMotion> : TweenTrack where TMotion : struct, IMotion
{
    struct Row
    {
        public TweenClock Clock;
        public TMotion Motion;
        public SingleTween Tween;
    }

    Row[] rows = new Row[16];
    int count;

    // Within a frame: whose turn it is, and how many before it have stayed.
    int next;
    int kept;

    public override ref TweenClock this[int row] => ref rows[row].Clock;

    public void Add(SingleTween tween, TMotion motion, float duration)
    {
        if (count == rows.Length)
            Array.Resize(ref rows, count * 2);
        tween.Row = count;
        rows[count++] = new Row { Clock = new TweenClock(duration), Motion = motion, Tween = tween };
    }

    // Getters and setters may create tweens, and then the rows move: nothing is written into one across such a call.
    public override void Begin(int row, bool isRelative)
    {
        var motion = rows[row].Motion;
        motion.Begin(isRelative);
        rows[row].Motion = motion;
    }

    public override void Set(int row, float progress) => rows[row].Motion.Set(progress);

    public override void Advance(float deltaTime)
    {
        var present = count;
        next = kept = 0;
        while (next < present)
            AdvanceFrom(present, deltaTime);
        while (next < count)
            Keep();
        Array.Clear(rows, kept, count - kept);
        count = kept;
    }

    // One guarded block for all: a tween that fails ends, and the next one goes on.
    void AdvanceFrom(int present, float deltaTime)
    {
        try
        {
            while (next < present)
            {
                if (next == kept)
                    Glide(present, deltaTime);
                if (next < present && Keep())
                    Advance(ref rows[kept - 1], deltaTime);
            }
        }
        catch (Exception e)
        {
            var failed = rows[kept - 1].Tween;
            Log.Exception(e, failed.Id);
            failed.Kill();
        }
    }

    // Nearly all tweens are simply on their way, and nobody before them has left: that has to be quick.
    void Glide(int present, float deltaTime)
    {
        for (var i = next; i < present; i++)
        {
            ref var row = ref rows[i];
            if (!row.Clock.TryGoOn(deltaTime))
                return;
            next = kept = i + 1;
            row.Motion.Set(row.Clock.Progress);
        }
    }

    static void Advance(ref Row row, float deltaTime)
    {
        if (row.Clock.TryGoOn(deltaTime))
            row.Motion.Set(row.Clock.Progress);
        else if (row.Clock.Turns(deltaTime))
            row.Tween.Turn();
    }

    // Who is gone leaves a gap, and those behind move up.
    bool Keep()
    {
        var row = next++;
        if (rows[row].Clock.State == TweenState.Gone)
        {
            rows[row].Tween.Row = null;
            return false;
        }
        if (row != kept)
        {
            rows[kept] = rows[row];
            rows[kept].Tween.Row = kept;
        }
        kept++;
        return true;
    }
}
