namespace Fairground.Noxhall;

/// <summary>
/// Something that players and bots can use. It makes one thing of its processors, which do the work, says when the player
/// beside it sees a button, and draws bots.
/// </summary>
public class InteractiveSimpleBehaviour : BehaviourBase, IInteractive, IContextObject, IInterestPointAI, IUpdateObject, IDestroyObject
{
    const float FollowTime = 120;
    const float UseTime = 45;

    Transform? point;
    Transform? transformInterest;
    List<IInteractiveProcessor> processors = [];

    public bool HideOnStart { get; set; } = true;

    public Transform Point { get => point ?? Transform; set => point = value; }

    public string Icon { get; set; } = "UI/Icons/Actions/icon_action_crash";

    public string IconBorder { get; set; } = "UI/Icons/Actions/icon_action_border_green";

    public string IconBG { get; set; } = "UI/Icons/Actions/icon_action_bg_green";

    public string TextKey { get; set; } = "";

    /// <summary>-1 for both.</summary>
    public int Team { get; set; } = -1;

    /// <summary>Its button stays until nothing is left to do.</summary>
    public bool AlwaysVisible { get; set; }

    /// <summary>Its button comes only when it can be pressed.</summary>
    public bool SetVisibleOnlyOnAvailable { get; set; } = true;

    /// <summary>Where bots stand to use it.</summary>
    public Transform? TransformInterest { get => transformInterest ?? Transform; set => transformInterest = value; }

    /// <summary>How much it draws bots is told by this kind.</summary>
    public string TypePoint { get; set; } = "interactive";

    public Action? OnComplete { get; set; }

    public Action<IActor?>? OnStartInteract { get; set; }

    /// <summary>After each stop, and once more when it is done.</summary>
    public Action<IActor?>? OnStopInteract { get; set; }

    public Action<bool>? OnSetVisible { get; set; }

    public Action<bool>? OnInteractable { get; set; }

    public Action<float>? OnUpdateCallback { get; set; }

    public Action<float>? OnChanceChange { get; set; }

    public Action<IActor, bool, float>? OnProcessorMiniGameInterval { get; set; }

    public Action<bool>? OnProcessorMiniGameInteract { get; set; }

    public Action? OnDestroyObject { get; set; }

    Action<float>? IUpdateObject.OnUpdate { get => OnUpdateCallback; set => OnUpdateCallback = value; }

    /// <summary>The player at this machine sees its button.</summary>
    public bool Visible { get; private set; }

    /// <summary>He is near enough to press it.</summary>
    public bool Interactable { get; private set; }

    /// <summary>Whoever makes buttons was asked for one.</summary>
    public bool IsAnnounced { get; private set; }

    public bool Available => processors.TrueForAll(static processor => processor.Available);

    public bool Completed => processors.TrueForAll(static processor => processor.Completed);

    public bool GetAvailable() => Available && !Completed;

    public bool GetAvailable(long team) => Team == -1 || Team == team;

    public bool GetAvailable(IActor actor)
    {
        foreach (var processor in processors)
        {
            if (!processor.GetAvailable(actor))
                return false;
        }
        return true;
    }

    public bool IsBeingUsed(IActor? actor)
    {
        foreach (var processor in processors)
        {
            if (processor.IsBeingUsed(actor))
                return true;
        }
        return false;
    }

    public virtual void StartInteract(IActor actor, Clamper? multiplier)
    {
        foreach (var processor in processors)
            processor.StartInteract(actor, multiplier);
        OnStartInteract?.Invoke(actor);
    }

    public virtual void StopInteract(IActor actor)
    {
        foreach (var processor in processors)
            processor.StopInteract(actor);
        OnStopInteract?.Invoke(actor);
    }

    public virtual void RepeatInteract(IActor actor)
    {
        Log.Told($"{Name} RepeatInteract: {actor.Name}=>{processors.Count}".Color("cyan"), actor.Transform);
        foreach (var processor in processors)
            processor.RepeatInteract(actor);
    }

    /// <summary>The button was pressed: the player's unit goes there and begins.</summary>
    public void OnClick() => GameManager?.Current?.StartUse(this);

    public bool Execute(AI ai)
    {
        if (!GetAvailable(ai.Team))
            return false;
        ai.AddAction(AIStatus.Calmness, AI.Actions.CreateFollow(TransformInterest!, ai, FollowTime));
        ai.AddAction(AIStatus.Calmness, AI.Actions.CreateUse(ai, this, UseTime));
        return true;
    }

    public void SetVisible(bool visible)
    {
        if (visible == Visible || !IsForPlayer || !Allows(visible))
            return;
        Visible = visible;
        OnSetVisible?.Invoke(visible);
        Debug($"{Name} set visible: {visible}");
    }

    public void SetInteractable(bool interactable)
    {
        if (interactable == Interactable)
            return;
        Debug($"{Name} SetInteractable: {interactable}");
        Interactable = interactable;
        OnInteractable?.Invoke(interactable && Available);
    }

    [MustCallBase]
    protected override void OnStart()
    {
        processors = Object.GetAllBelow<IInteractiveProcessor>();
        processors.RemoveAll(processor => processor.IsPrivate && processor.Transform != Transform);
        processors.ForEach(Join);
        IsAnnounced = true;
        StaticType.UI.Reaction(Message.RequestItemContext, this);
        Run(CheckVisibleRoutine());
        if (!HideOnStart)
            return;
        SetVisible(false);
        OnInteractable?.Invoke(false);
    }

    [MustCallBase]
    protected override void OnDestroy() => OnDestroyObject?.Invoke();

    /// <summary>What belongs to one team shows the other one nothing.</summary>
    bool IsForPlayer => Team == -1 || Team == GameManager?.Current?.Team;

    bool Allows(bool visible)
    {
        if (AlwaysVisible)
            return visible || Completed;
        return !visible || (SetVisibleOnlyOnAvailable ? Available : !Completed);
    }

    void Join(IInteractiveProcessor processor)
    {
        processor.OnComplete += Complete;
        processor.OnUpdate += value => OnUpdateCallback?.Invoke(value);
        processor.OnChanceChange += chance => OnChanceChange?.Invoke(chance);
        processor.OnSetAvailability += RefreshAvailability;
        processor.OnMiniGameIntervalCallback += (actor, active, time) => OnProcessorMiniGameInterval?.Invoke(actor, active, time);
        processor.OnMiniGameInteractCallback += (_, success) => OnProcessorMiniGameInteract?.Invoke(success);
    }

    void RefreshAvailability()
    {
        var canBePressed = Interactable && Available;
        SetVisible(canBePressed);
        OnInteractable?.Invoke(canBePressed);
    }

    void Debug(string line)
    {
        if (MatchServices.Quests is { DebugEnabled: true })
            Log.Told(line.Color("cyan"), this);
    }

    // The button goes first: listeners may bring it back.
    void Complete(IActor? actor)
    {
        SetVisible(false);
        SetInteractable(false);
        OnComplete?.Invoke();
        OnStopInteract?.Invoke(actor);
    }

    // Whose button it is can't be said before the player has a unit.
    IEnumerator<Wait> CheckVisibleRoutine()
    {
        while (GameManager?.Current is null)
            yield return Wait.Frame;
        if (AlwaysVisible && !Completed)
            SetVisible(true);
    }
}
