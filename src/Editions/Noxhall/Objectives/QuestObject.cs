namespace Fairground.Noxhall;

/// <summary>
/// Makes a thing part of an objective: what is done there counts for it. Hangs on the thing or below it.
/// </summary>
public class QuestObject : BehaviourBase, IQuestObject
{
    bool available;
    IQuestProcessor? processor;

    /// <summary>One of <see cref="QuestTable"/>.</summary>
    public string QuestID { get; set; } = "QuestID";

    public int Index { get; set; } = -1;

    /// <summary>The template says itself what completes it.</summary>
    public bool CustomSubscriptions { get; set; }

    /// <summary>By how much a sum grows each time; with 0 in both the thing itself is counted.</summary>
    public int Increment { get; set; }

    /// <inheritdoc cref="Increment"/>
    public int IncrementFailed { get; set; }

    /// <summary>Can be completed again and again, and never counts as completed.</summary>
    public bool AlwaysActive { get; set; }

    [NotAuthored]
    public int Team { get; set; }

    [NotAuthored]
    public bool Completed { get; set; }

    [NotAuthored]
    public bool Missed { get; set; }

    public bool Available => available && !Completed;

    [NotAuthored]
    public IInterestPointAI? InterestPoint { get => field.Alive(); set; }

    public Action<bool>? OnSetAvailable { get; set; }

    public Action<IActor?, int, int>? OnComplete { get; set; }

    public Action<IQuestObject, IActor?>? OnStartObject { get; set; }

    public Action<IQuestObject, IActor?>? OnStop { get; set; }

    protected IQuest? Quest { get; private set; }

    protected IQuestProcessor? Processor => processor.Alive();

    public void SetAvailable(bool avail, bool affectProcessors)
    {
        available = avail;
        if (affectProcessors)
            Processor?.Available = avail;
        OnSetAvailable?.Invoke(avail);
    }

    public void UpdateOnDemand(string id) => QuestID = id;

    public void ForceCompletion(bool changeAvailable) => DoComplete(null, changeAvailable);

    public void ForcePercent(float value) => Processor?.ForceTimer(value);

    // What completes it. The processor's own word does, or whatever the template ties to one of these.

    public virtual void OnProcessorCompleteActor(IActor? actor)
    {
        if (actor is not null && Accepts(actor))
            DoComplete(actor, changeAvailable: true);
    }

    public virtual void OnProcessorResult(object?[] param) => OnProcessorCompleteActor(param.Get<IActor>());

    public virtual void OnProcessorCompleteCollider(Collider collider) =>
        OnProcessorCompleteActor(collider.Object.Parent?.GetBelow<IActor>());

    public virtual void OnProcessorCompleteInt()
    {
        if (Available)
            DoComplete(null, changeAvailable: true);
        else
            Ignore("unavailability");
    }

    public virtual void OnProcessorFailActor(IActor? actor) { }

    public virtual void OnProcessorStartActor(IActor? actor) => OnStartObject?.Invoke(this, actor);

    public virtual void OnProcessorStopActor(IActor? actor) => OnStop?.Invoke(this, actor);

    [MustCallBase]
    protected override void OnStart()
    {
        processor = Get<IQuestProcessor>() ?? Object.Parent?.Get<IQuestProcessor>();
        Quest = MatchServices.Quests?.AddQuestObject(this);
        if (processor is null)
            return;
        InterestPoint = processor.Transform.Object.Get<IInterestPointAI>();
        if (!CustomSubscriptions)
            processor.OnComplete += OnProcessorCompleteActor;
        processor.OnFail += OnProcessorFailActor;
        processor.OnStart += OnProcessorStartActor;
        processor.OnStop += OnProcessorStopActor;
        Run(SetupRoutine());
    }

    [MustCallBase]
    protected override void OnDestroy()
    {
        MatchServices.Quests?.RemoveQuestObject(this);
        if (processor is null)
            return;
        processor.OnComplete -= OnProcessorCompleteActor;
        processor.OnFail -= OnProcessorFailActor;
        processor.OnStart -= OnProcessorStartActor;
        processor.OnStop -= OnProcessorStopActor;
    }

    protected void DoComplete(IActor? actor, bool changeAvailable)
    {
        if (!Completed && !AlwaysActive)
        {
            Completed = true;
            if (changeAvailable)
                SetAvailable(false, affectProcessors: true);
        }
        OnComplete?.Invoke(actor, Increment, IncrementFailed);
    }

    protected void Ignore(string reason) => Debug($"Ignoring processor completion because of {reason}");

    protected void Debug(string line)
    {
        if (MatchServices.Quests is { DebugEnabled: true })
            Log.Told(line, this);
    }

    bool Accepts(IActor actor)
    {
        var reason = !Available ? "unavailability"
            : Quest is { OnlyForPlayer: true } && !actor.IsMine ? "invalid actor (should be player)"
            : actor.Team != Team && Quest is not { TriggerOnlyForOtherTeam: true } ? "invalid team"
            : null;
        if (reason is not null)
            Ignore(reason);
        return reason is null;
    }

    // What the other side can do is set by its objectives; the player's own side must wait for his.
    IEnumerator<Wait> SetupRoutine()
    {
        while (GameManager?.Current is null)
            yield return Wait.Frame;
        if (Quest is { AffectProcessors: true } && GameManager.Current.Team == Team)
            Processor?.Available = available;
    }
}
