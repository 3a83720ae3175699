namespace Fairground.Noxhall;

/// <summary>
/// A use whose outcome a small game decides. It has a time, if it has any, and a progress: the game in the window moves it, or
/// the dice of a bot.
/// </summary>
public class InteractiveSimpleProcessorManaged : InteractiveSimpleProcessor, IManagedActionObject
{
    IActor? actor;
    float currentTime;
    Routine? timer;

    public ActionType Type { get; set; }

    /// <summary>Seconds that one has; 0 for any time.</summary>
    public float FullTime { get; set; }

    /// <summary>Its bar shows the time that is left; else what is left to do.</summary>
    public bool UpdateTypeTime { get; set; } = true;

    /// <summary>Whoever leaves it unfinished leaves the whole time to the next one.</summary>
    public bool ResetOnStop { get; set; }

    [NotAuthored]
    public float Progress { get; set; }

    public override bool Completed { get => Progress >= 1; set => Progress = value ? 1 : 0; }

    public override float BaseTime { get => FullTime; set => FullTime = value; }

    public override float CurrentTime => currentTime;

    public override bool IsInProcess => actor is not null;

    [NotAuthored]
    public Action<IManagedActionObject, IActor>? OnTimerComplete { get; set; }

    [NotAuthored]
    public Action<IManagedActionObject, float>? OnProgress { get; set; }

    // The plain signals of a use know nothing of the thing.

    [NotAuthored]
    Action<IManagedActionObject, IActor>? IManagedActionObject.OnStart { get; set; }

    [NotAuthored]
    Action<IManagedActionObject, IActor>? IManagedActionObject.OnStop { get; set; }

    Action<float>? IManagedActionObject.OnUpdate { get => OnUpdateCallback; set => OnUpdateCallback = value; }

    public override bool IsBeingUsed(IActor? actor) => this.actor is not null && (actor is null || this.actor == actor);

    public override bool GetAvailable(IActor actor) => this.actor is null || this.actor == actor;

    public override bool StartInteract(IActor actor, Clamper? multiplier)
    {
        if (!Available || this.actor is not null)
            return false;
        this.actor = actor;
        if (currentTime <= 0)
            currentTime = FullTime;
        Begin();
        if (FullTime > 0)
            timer = Run(MainRoutine(actor, multiplier));
        OnStartCallback?.Invoke(actor);
        ((IManagedActionObject)this).OnStart?.Invoke(this, actor);
        return true;
    }

    /// <summary>Nobody can stop what another one does.</summary>
    public override void StopInteract(IActor actor)
    {
        if (this.actor != actor)
            return;
        Debug("StopInteract");
        this.actor = null;
        timer?.Stop();
        OnStop?.Invoke(actor);
        ((IManagedActionObject)this).OnStop?.Invoke(this, actor);
        if (ResetOnStop && !Completed)
            ResetTime();
    }

    public void ResetTime()
    {
        currentTime = FullTime;
        if (UpdateTypeTime)
            OnUpdateCallback?.Invoke(1);
    }

    public void SetProgress(float value, bool isDelta)
    {
        var before = Progress;
        Progress = Math.Clamp(isDelta ? before + value : value, 0, 1);
        if (actor is { IsMine: true })
            OnDeltaCallback?.Invoke(isDelta ? value : value - before);
        OnProgress?.Invoke(this, Progress);
        if (!UpdateTypeTime)
            OnUpdateCallback?.Invoke(1 - Progress);
        if (Progress < 1)
            return;
        Debug("progress");
        timer?.Stop();
        OnComplete?.Invoke(actor);
        if (!UpdateTypeTime)
            OnUpdateCallback?.Invoke(0);
    }

    public override void ForceTimer(float percent, bool isDelta) => Progress = Math.Clamp(isDelta ? Progress + percent : percent, 0, 1);

    public virtual void Success(params object?[] parameters) => OnSuccess?.Invoke(parameters);

    public virtual void Failure(params object?[] parameters)
    {
        Debug("failure");
        OnFailure?.Invoke(parameters);
    }

    public virtual void Result(params object?[] parameters)
    {
        Debug("result");
        OnResult?.Invoke(parameters);
        OnComplete?.Invoke(parameters.Get<IActor>());
    }

    public virtual void TimerComplete(IActor actor)
    {
        Debug("timer");
        OnTimerComplete?.Invoke(this, actor);
        if (UpdateTypeTime)
            OnUpdateCallback?.Invoke(0);
    }

    public virtual void Simulate(params object?[] parameters) { }

    /// <summary>Somebody is about to begin.</summary>
    protected virtual void Begin() { }

    protected override void OnStart()
    {
        base.OnStart();
        MatchServices.Actions?.AddManagedObject(this);
        currentTime = FullTime;
    }

    protected void Debug(string what)
    {
        if (MatchServices.Actions is { DebugEnabled: true })
            Log.Told($"Managed processor {what} {Type}", this);
    }

    IEnumerator<Wait> MainRoutine(IActor actor, Clamper? speed)
    {
        while (currentTime > 0)
        {
            yield return Wait.Frame;
            if (!Available)
            {
                // There is nothing left to do, and he may do something else.
                ForceStopInteraction(actor);
                yield break;
            }
            currentTime -= Time.Delta * (speed?.Current ?? 1);
            if (UpdateTypeTime)
                OnUpdateCallback?.Invoke(MathF.Max(currentTime, 0) / FullTime);
        }
        TimerComplete(actor);
    }
}
