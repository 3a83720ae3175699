namespace Fairground.Engine;

// The order in which a component hears of its life. Each hook is guarded: one that fails costs itself alone.
public abstract partial class Component
{
    internal void WakeOnce()
    {
        if (IsDestroyed || life.HasFlag(Life.Woken))
            return;
        life |= Life.Woken;
        Tell(static component => component.OnWake());
    }

    /// <summary>Everything around it has woken: from now on its switches count.</summary>
    internal void BecomeReady()
    {
        life |= Life.Ready;
        RefreshRunning();
    }

    /// <summary>Brings "running" in line with both switches, telling the component of each change.</summary>
    internal void RefreshRunning()
    {
        var shouldRun = enabled && life.HasFlag(Life.Ready) && !IsDestroyed && Object.IsActive && Object.Scene is not null;
        if (shouldRun == IsRunning)
            return;
        life ^= Life.Running;
        if (shouldRun)
            BeginRunning();
        else
            Tell(static component => component.OnDisable());
    }

    void BeginRunning()
    {
        Tell(static component => component.OnEnable());
        if (!IsRunning)
            return;
        if (life.HasFlag(Life.Started))
            Updates.Join(this);
        else
            Starts.Add(this);
    }

    internal void StartOnce()
    {
        if (!IsRunning || life.HasFlag(Life.Started))
            return;
        life |= Life.Started;
        Tell(static component => component.OnStart());
        if (IsRunning)
            Updates.Join(this);
    }

    /// <summary>For a component that leaves alone, its object staying. No object is without its transform.</summary>
    internal sealed override void Leave()
    {
        if (IsDestroyed || this is Transform)
            return;
        MarkLeaving();
        SayGoodbye();
        IsDestroyed = true;
        Object.Remove(this);
    }

    /// <summary>The last thing that it hears, once. One that never woke leaves as quietly as it came.</summary>
    internal void SayGoodbye()
    {
        StopRoutines();
        if (!life.HasFlag(Life.Woken) || life.HasFlag(Life.Gone))
            return;
        life |= Life.Gone;
        if (IsRunning)
        {
            life ^= Life.Running;
            Tell(static component => component.OnDisable());
        }
        Tell(static component => component.OnDestroy());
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

    void Tell(Action<Component> hook)
    {
        try
        {
            hook(this);
        }
        catch (Exception e)
        {
            Log.Exception(e, this);
        }
    }
}
