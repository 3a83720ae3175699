namespace Fairground.Noxhall;

/// <summary>
/// Decides whether a thing can be used, what using it does and when it is done. By itself it lets everybody do nothing for
/// any time; its kinds do the rest.
/// </summary>
public class InteractiveSimpleProcessor : BehaviourBase, IInteractiveProcessor, IQuestProcessor
{
    bool available = true;

    public bool IsPrivate { get; set; }

    public virtual float BaseTime { get; set; }

    /// <summary>Counts what the player himself gets done; when none is set, the first one from here on down.</summary>
    public StatValueChanger? StatChanger { get; set; }

    /// <summary>Counts who gets it done; when none is set, the one on this object.</summary>
    public ResourceChanger? ResourceChanger { get; set; }

    [NotAuthored]
    public virtual bool Completed { get; set; }

    public virtual bool Available
    {
        get => available;
        set
        {
            if (available == value)
                return;
            available = value;
            OnSetAvailability?.Invoke();
        }
    }

    public string ID => "processors.interactive";

    public virtual float CurrentTime => 0;

    public virtual bool IsInProcess => false;

    public Action<IActor?>? OnComplete { get; set; }

    public Action<IActor?>? OnFail { get; set; }

    /// <summary>Somebody begins to use it.</summary>
    public Action<IActor?>? OnStartCallback { get; set; }

    /// <summary>He has left it unfinished.</summary>
    public Action<IActor?>? OnStop { get; set; }

    /// <summary>The same for those who don't ask who it was.</summary>
    public Action? OnCompleteStop { get; set; }

    public Action? OnSetAvailability { get; set; }

    public Action<float>? OnTimerCallback { get; set; }

    /// <summary>What the player himself has just done of it.</summary>
    public Action<float>? OnDeltaCallback { get; set; }

    public Action<float>? OnUpdateCallback { get; set; }

    public Action<float>? OnChanceChange { get; set; }

    public virtual Action<object?[]>? OnResult { get; set; }

    public virtual Action<object?[]>? OnSuccess { get; set; }

    public virtual Action<object?[]>? OnFailure { get; set; }

    public Action<IActor, bool, float>? OnMiniGameIntervalCallback { get; set; }

    public Action<IActor, bool>? OnMiniGameInteractCallback { get; set; }

    // A component has hooks of these names.

    Action<float>? IInteractiveProcessor.OnUpdate { get => OnUpdateCallback; set => OnUpdateCallback = value; }

    Action<float>? IQuestProcessor.OnUpdate { get => OnUpdateCallback; set => OnUpdateCallback = value; }

    Action<IActor?>? IQuestProcessor.OnStart { get => OnStartCallback; set => OnStartCallback = value; }

    public virtual bool GetAvailable(IActor actor) => true;

    public virtual bool StartInteract(IActor actor, Clamper? multiplier) => Available;

    public virtual bool RepeatInteract(IActor actor) => Available;

    public virtual void StopInteract(IActor actor) { }

    public virtual bool IsBeingUsed(IActor? actor) => false;

    /// <summary>The actor lets go of whatever he uses.</summary>
    public virtual void ForceStopInteraction(IActor actor) => actor.StopUseCurrentObject();

    public virtual void ForceLastActor(IActor actor) { }

    public virtual void ForceTimer(float percent) => ForceTimer(percent, isDelta: false);

    public virtual void ForceTimer(float percent, bool isDelta) { }

    public virtual void ForceTimer(Clamper done) { }

    public virtual void ChanceChanged(float percent) => OnChanceChange?.Invoke(percent);

    [MustCallBase]
    protected override void OnStart()
    {
        if ((StatChanger ??= GetBelow<StatValueChanger>()) is { } stat)
            OnDeltaCallback += stat.Increment;
        if ((ResourceChanger ??= Get<ResourceChanger>()) is not null)
            OnComplete += Count;
    }

    // What nobody has done is nobody's merit.
    void Count(IActor? actor)
    {
        if (actor is not null)
            ResourceChanger?.Increment(actor);
    }
}
