namespace Fairground.Engine;

/// <summary>
/// Code that goes on over several frames, written as a method that yields what it waits for. It belongs to a
/// component and ends for good when that object is deactivated or destroyed.
/// </summary>
public sealed class Routine
{
    readonly Component owner;

    /// <summary>Null once it has ended: whoever keeps it keeps nothing that it knew.</summary>
    IEnumerator<Wait>? steps;
    List<Routine>? followers;
    Wait wait;
    double due;
    int sinceFrame;
    bool isInside;

    internal Routine(Component owner, IEnumerator<Wait> steps)
    {
        this.owner = owner;
        this.steps = steps;
    }

    public bool IsRunning { get; private set; }

    internal Wait.Kind WaitsFor => wait.For;

    /// <summary>Ends it, also from inside; its <c>finally</c> blocks run. An ended one stays as it is.</summary>
    public void Stop()
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        owner.Forget(this);
        // From inside, the code still runs: it is disposed when it comes to its next wait.
        if (!isInside)
            Dispose();
    }

    internal void Begin()
    {
        IsRunning = true;
        GoOn();
    }

    /// <summary>False while what it waits for has not come.</summary>
    internal bool TryGoOn()
    {
        if (!HasCome())
            return false;
        GoOn();
        return true;
    }

    bool HasCome() => wait.For switch
    {
        Wait.Kind.FrameEnd or Wait.Kind.Step => true,
        // All other waits last at least until the next frame.
        _ when Time.Frame == sinceFrame => false,
        Wait.Kind.Seconds => Time.Now >= due,
        Wait.Kind.RealSeconds => Time.UnscaledNow >= due,
        Wait.Kind.Condition => IsTrue((Func<bool>)wait.What!),
        Wait.Kind.Task => ((Task)wait.What!).IsCompleted,
        _ => true,
    };

    bool IsTrue(Func<bool> condition)
    {
        try
        {
            return condition();
        }
        catch (Exception e)
        {
            Log.Exception(e, owner);
            Stop();
            return false;
        }
    }

    void GoOn()
    {
        do
        {
            if (!MoveNext())
            {
                End();
                return;
            }
        }
        while (wait is { For: Wait.Kind.Routine, What: Routine { IsRunning: false } });
        Schedule();
    }

    bool MoveNext()
    {
        isInside = true;
        try
        {
            if (!steps!.MoveNext())
                return false;
            wait = steps.Current;
            return IsRunning;
        }
        catch (Exception e)
        {
            Log.Exception(e, owner);
            return false;
        }
        finally
        {
            isInside = false;
        }
    }

    void Schedule()
    {
        sinceFrame = Time.Frame;
        due = wait.Duration + (wait.For == Wait.Kind.RealSeconds ? Time.UnscaledNow : Time.Now);
        if (wait is { For: Wait.Kind.Routine, What: Routine other })
            (other.followers ??= []).Add(this);
        else
            Routines.Add(this);
    }

    void End()
    {
        if (IsRunning)
        {
            IsRunning = false;
            owner.Forget(this);
        }
        Dispose();
    }

    void Dispose()
    {
        var over = steps;
        steps = null;
        try
        {
            over?.Dispose();
        }
        catch (Exception e)
        {
            Log.Exception(e, owner);
        }
        if (followers is null)
            return;
        foreach (var follower in followers)
        {
            // One whose owner is leaving as well ends with him.
            if (follower.IsRunning && follower.owner.CanRun)
                follower.GoOn();
        }
    }
}
