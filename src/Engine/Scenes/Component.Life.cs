namespace Fairground.Engine;

// The order in which a component hears of its life. Each hook is guarded: one that fails costs itself alone.
public abstract partial class Component
{
    internal void WakeOnce()
    {
        if (IsDestroyed || life.HasFlag(Life.Woken))
            return;
        life |= Life.Woken;
        try
        {
            OnWake();
        }
        catch (Exception e)
        {
            Log.Exception(e, this);
        }
    }

    /// <summary>Brings "running" in line with both switches, telling the component of each change.</summary>
    internal void RefreshRunning()
    {
        var shouldRun = enabled && life.HasFlag(Life.Woken) && !IsDestroyed && Object.IsActive && Object.Scene is not null;
        if (shouldRun == IsRunning)
            return;
        life ^= Life.Running;
        if (shouldRun)
            BeginRunning();
        else
            EndRunning();
    }

    void BeginRunning()
    {
        try
        {
            OnEnable();
        }
        catch (Exception e)
        {
            Log.Exception(e, this);
        }
        if (!IsRunning)
            return;
        if (life.HasFlag(Life.Started))
            Updates.Join(this);
        else
            Starts.Add(this);
    }

    void EndRunning()
    {
        try
        {
            OnDisable();
        }
        catch (Exception e)
        {
            Log.Exception(e, this);
        }
    }

    internal void StartOnce()
    {
        if (!IsRunning || life.HasFlag(Life.Started))
            return;
        life |= Life.Started;
        try
        {
            OnStart();
        }
        catch (Exception e)
        {
            Log.Exception(e, this);
        }
        if (IsRunning)
            Updates.Join(this);
    }

    /// <summary>The last thing that it hears. One that never woke leaves as quietly as it came.</summary>
    internal void SayGoodbye()
    {
        IsLeaving = true;
        StopRoutines();
        if (!life.HasFlag(Life.Woken))
            return;
        if (IsRunning)
        {
            life ^= Life.Running;
            EndRunning();
        }
        try
        {
            OnDestroy();
        }
        catch (Exception e)
        {
            Log.Exception(e, this);
        }
        CutTies();
    }

    void CutTies()
    {
        if (ties is null)
            return;
        foreach (var cut in ties)
            cut();
        ties = null;
    }

    /// <summary>For a component that leaves alone, its object staying.</summary>
    internal void Leave()
    {
        if (IsDestroyed)
            return;
        SayGoodbye();
        IsDestroyed = true;
        Object.Remove(this);
    }
}
