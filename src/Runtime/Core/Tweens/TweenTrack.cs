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
        var kept = 0;
        for (var next = 0; next < present;)
            AdvanceFrom(ref next, ref kept, present, deltaTime);
        for (var next = present; next < count; next++)
            Keep(next, ref kept);
        Array.Clear(rows, kept, count - kept);
        count = kept;
    }

    // One guarded block for all: a tween that fails ends, and the next one goes on.
    void AdvanceFrom(ref int next, ref int kept, int present, float deltaTime)
    {
        try
        {
            while (next < present)
            {
                if (!Keep(next++, ref kept))
                    continue;
                ref var row = ref rows[kept - 1];
                if (row.Clock.Advance(deltaTime))
                    row.Motion.Set(row.Clock.Progress);
                else if (row.Clock.IsTurning)
                    row.Tween.Turn();
            }
        }
        catch (Exception e)
        {
            var failed = rows[kept - 1].Tween;
            Log.Exception(e, failed.Id);
            failed.Kill();
        }
    }

    // Who is gone leaves a gap, and those behind move up.
    bool Keep(int row, ref int kept)
    {
        if (rows[row].Clock.Phase == TweenPhase.Gone)
            return false;
        if (row != kept)
        {
            rows[kept] = rows[row];
            rows[kept].Tween.Row = kept;
        }
        kept++;
        return true;
    }
}
