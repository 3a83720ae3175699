namespace Fairground.Engine;

/// <summary>
/// A piece of behaviour on a scene object. Wake makes its own things, start looks up others. Its authored
/// settings are members that can be set from outside: copies take them over.
/// </summary>
public abstract class Component : SceneThing
{
    Life life;
    bool enabled = true;
    List<Routine>? routines;
    List<Action>? ties;

    [Flags]
    enum Life
    {
        Woken = 1,
        /// <summary>Everything around it has woken too, so that it may be enabled.</summary>
        Ready = 2,
        Running = 4,
        Started = 8,
        Gone = 16,
    }

    /// <summary>The object it hangs on. Code runs only after that is set.</summary>
    [NotAuthored]
    public SceneObject Object { get; internal set; } = null!;

    public Transform Transform => Object.Transform;

    /// <summary>The transform as a rectangle. Only for components of an interface.</summary>
    public RectTransform Rect => (RectTransform)Object.Transform;

    public string Name => Object.Name;

    /// <summary>Its own switch. A disabled component still hears direct calls, messages and contacts.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            enabled = value;
            if (life.HasFlag(Life.Ready))
                RefreshRunning();
        }
    }

    /// <summary>Enabled, on an active object of a scene, and told so.</summary>
    public bool IsRunning => (life & Life.Running) != 0;

    /// <summary>True when the object must be a rectangle of an interface.</summary>
    protected internal virtual bool NeedsRect => false;

    /// <summary>Once, inside the call that brings the object to life. Make own things here.</summary>
    protected virtual void OnWake() { }

    protected virtual void OnEnable() { }

    /// <summary>Once, before the first update. Look up others here; fields set after adding are set by now.</summary>
    protected virtual void OnStart() { }

    /// <summary>Before each physics step of 0.02 s.</summary>
    protected internal virtual void OnStep() { }

    protected internal virtual void OnUpdate() { }

    /// <summary>
    /// After all updates and routines, for what moves others by itself: tweens come first by their
    /// <see cref="UpdateOrderAttribute"/>, then animators.
    /// </summary>
    protected internal virtual void OnAnimate() { }

    /// <summary>After everything has been updated, animated and moved.</summary>
    protected internal virtual void OnLateUpdate() { }

    protected virtual void OnDisable() { }

    protected virtual void OnDestroy() { }

    public T? Get<T>() where T : class => Object.Get<T>();

    public T? GetAbove<T>() where T : class => Object.GetAbove<T>();

    public T? GetBelow<T>(bool alsoInactive = false) where T : class => Object.GetBelow<T>(alsoInactive);

    /// <summary>Runs a routine that ends with this component's object. Its first stretch runs inside this call.</summary>
    public Routine Run(IEnumerator<Wait> steps)
    {
        var routine = new Routine(this, steps);
        if (CanRun)
        {
            (routines ??= []).Add(routine);
            routine.Begin();
        }
        else
        {
            Log.Error($"{GetType().Name} can't run a routine while its object is inactive: activate it first.", this);
        }
        return routine;
    }

    /// <summary>Calls an action after some seconds and then again and again, also while the object is inactive.</summary>
    public Repeat Repeat(Action action, float everySeconds, float afterSeconds = 0) =>
        Engine.Repeat.Begin(this, action, afterSeconds, everySeconds);

    /// <summary>Joins an event and leaves it again when this component is destroyed.</summary>
    public void Listen<THandler>(IListenable<THandler> source, THandler handler) where THandler : Delegate
    {
        source.Add(handler);
        WhenDestroyed(() => source.Remove(handler));
    }

    /// <summary>Calls an action once, after <see cref="OnDestroy"/>: to leave again what was joined.</summary>
    public void WhenDestroyed(Action action) => (ties ??= []).Add(action);

    public override string ToString() => $"{GetType().Name} on {Object}";

    private protected sealed override SceneThing Holder => Object;

    /// <summary>The marks of those that it is on.</summary>
    [NotAuthored]
    internal byte UpdateLists { get; set; }

    /// <summary>Whether its routines may go on.</summary>
    internal bool CanRun => Object is { IsActive: true, Scene: not null } && !IsDestroyed && !life.HasFlag(Life.Gone);

    internal void Forget(Routine routine) => routines?.Remove(routine);

    internal void StopRoutines()
    {
        while (routines is { Count: > 0 })
            routines[^1].Stop();
    }

    // The order in which a component hears of its life. Each hook is guarded: one that fails costs itself alone.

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
        var shouldRun = enabled && life.HasFlag(Life.Ready) && !HasSaidGoodbye && Object.IsActive && Object.Scene is not null;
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

    internal bool HasSaidGoodbye => life.HasFlag(Life.Gone);

    /// <summary>The last thing that it hears, once. One that never woke leaves as quietly as it came.</summary>
    internal void SayGoodbye()
    {
        var isNews = life.HasFlag(Life.Woken) && !HasSaidGoodbye;
        life |= Life.Gone;
        StopRoutines();
        if (!isNews)
            return;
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
