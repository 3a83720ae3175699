namespace Fairground.Noxhall;

/// <summary>What has a word for the player while he stands by: one right beside it, and one for the panel.</summary>
public abstract class HintSystemBase : BehaviourBase, IHintProcessor
{
    /// <summary>Whoever it belongs to; null for a thing.</summary>
    [NotAuthored]
    public IPlayer? ProcessorPlayer { get; set; }

    /// <summary>Whoever came by last. What he can do changes with his state.</summary>
    [NotAuthored]
    public IPlayer? ActorPlayer
    {
        get;
        set
        {
            field?.OnUpdateState -= OnUpdateState;
            field = value;
            field?.OnUpdateState += OnUpdateState;
        }
    }

    /// <summary>He is still near.</summary>
    protected bool Activated { get; private set; }

    [MustCallBase]
    public virtual void OnEnter(IPlayer player)
    {
        ActorPlayer = player;
        Activated = true;
    }

    public void OnExit()
    {
        Activated = false;
        Hide();
    }

    /// <summary>The beginning of its texts' keys; empty when there is nothing to say.</summary>
    protected abstract string ChooseKey(IPlayer actor);

    protected void Refresh()
    {
        if (Activated)
            Show();
    }

    protected void Hide() => StaticType.UI.Reaction(Message.HintContextEnd, Transform);

    protected void OnUpdateState(PlayerState state) => Refresh();

    protected override void OnDisable() => Hide();

    [MustCallBase]
    protected override void OnDestroy() => ActorPlayer = null;

    // Whoever lies on the ground or sits in a cage can do nothing about it.
    void Show()
    {
        var key = ActorPlayer is { State: PlayerState.Normal or PlayerState.Injured } actor ? ChooseKey(actor) : "";
        if (key.Length == 0)
        {
            Hide();
            return;
        }
        StaticType.UI.Reaction(Message.HintContextBegin, Transform, $"{key}.context");
        StaticType.UI.Reaction(Message.HintBegin, $"{key}.panel");
    }
}
