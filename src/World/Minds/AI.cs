using System.Numerics;

namespace Fairground.World;

/// <summary>
/// The brain of a bot: has a plan for each mood, and does one thing at a time. Its unit's controller says when it thinks.
/// How it walks and what it looks for is up to the kinds of it; this one never gets anywhere.
/// </summary>
public class AI : BehaviourBase, ISender
{
    const float HandReach = 2.5f;

    static readonly PerRun<ActionsFactory> usualActions = new(() => new ActionsFactory());

    readonly Dictionary<AIStatus, AIBehaviour> aiBehaviour = [];

    /// <summary>Is in the middle of its own step, after which it can be used again.</summary>
    AIActionBase? processed;

    IInteractive? interactive;

    /// <summary>Makes what bots do next.</summary>
    public static ActionsFactory Actions => ActionsFactory as ActionsFactory ?? usualActions.Value;

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => $"[AI] {Name}"; set { } }

    /// <summary>Another mood's plan is taken up when what it does now is over.</summary>
    public AIStatus Status { get; set; }

    /// <summary>Who is so near to what he follows has reached it.</summary>
    public float AttackDistance { get; set; } = 10;

    public float SearchDistance { get; set; } = 20;

    /// <summary>Whom it is after, for those who want to know.</summary>
    [NotAuthored]
    public Transform? MainTarget { get => field.Alive(); set; }

    /// <summary>Leads; those who only follow somebody never arrive.</summary>
    public bool Main { get; set; } = true;

    /// <summary>Places near which the bot began.</summary>
    [NotAuthored]
    public List<Transform> Spawns { get; set; } = [];

    public AIActionBase? CurrentAction { get; private set; }

    public AIBehaviour? CurrentBehaviour => aiBehaviour.GetValueOrDefault(Status);

    public virtual int Team => Unit?.Team ?? 0;

    protected IUnitController? Unit => field ??= Get<IUnitController>();

    protected IActor? Actor => field ??= GetBelow<IActor>();

    /// <summary>The corners ahead, filled anew by each question for a way.</summary>
    protected Vector3[] Way { get; init; } = new Vector3[3];

    public void AddAction(AIStatus status, AIActionBase? action)
    {
        if (action is null)
        {
            Log.Error($"Action is null for [{status}] action  to {Name}", this);
            return;
        }
        if (!aiBehaviour.TryGetValue(status, out var behaviour))
            aiBehaviour.Add(status, behaviour = new AIBehaviour(status));
        behaviour.AddAction(action);
    }

    /// <summary>An action says that it is over.</summary>
    [MustCallBase]
    public virtual void EndAction(AIActionBase action)
    {
        // Its mood may have changed since.
        foreach (var behaviour in aiBehaviour.Values)
            behaviour.RemoveAction(action);
        if (CurrentAction == action)
            CurrentAction = null;
        Recycle(action);
    }

    /// <summary>Forgets all that was planned in this mood.</summary>
    public void ClearActions()
    {
        while (CurrentBehaviour?.TakeFirst() is { } action)
        {
            action.Cancel();
            Recycle(action);
        }
        CurrentAction = null;
    }

    /// <summary>One step. Nobody thinks before there is somebody to play against.</summary>
    public void Think()
    {
        if (!IsRunning || GameManager?.Current is null)
            return;
        if (CurrentAction is { Ended: false } action)
            Process(action);
        else
            CurrentAction = CurrentBehaviour?.PriorityAction;
    }

    /// <summary>True when it is there.</summary>
    public virtual bool MoveToPoint(Vector3 point, float stopDistance) => false;

    /// <summary>Goes after something that moves. True when it is there.</summary>
    public virtual bool Follow(Vector3 point) => false;

    /// <summary>Looks for the next thing to do. True when there is one.</summary>
    public virtual bool Search(bool enemy) => false;

    /// <summary>True when there is nothing more to do with a thing.</summary>
    public bool Use(IInteractive thing)
    {
        if (Vector3.Distance(thing.Transform.Position, Transform.Position) > HandReach || thing.Completed || !thing.GetAvailable())
            return true;
        if (interactive == thing && (Actor is null || thing.IsBeingUsed(Actor)))
            return false;
        if (interactive is not null && interactive != thing)
            Actor?.StopUseCurrentObject();
        interactive = Unit?.StartUse(thing) == true ? thing : null;
        return interactive is null || thing.Completed;
    }

    /// <summary>Tells its listeners where it aims, as a player's input does.</summary>
    public void AimintToPoint(Vector3 point) =>
        ((ISender)this).Event(Message.Aiming, point, new Ray(Transform.Position, point - Transform.Position));

    /// <summary>As a player would who takes his weapon in both hands and goes carefully.</summary>
    [MustCallBase]
    protected override void OnStart()
    {
        Press(ButtonKey.Tab);
        Press(ButtonKey.Walk);
    }

    void Press(ButtonKey key) => ((ISender)this).Event(Message.Button, key, ButtonMode.Down);

    void Process(AIActionBase action)
    {
        processed = action;
        try
        {
            action.Process();
        }
        finally
        {
            processed = null;
        }
        if (action.Ended)
            Actions.Put(action);
    }

    void Recycle(AIActionBase action)
    {
        if (action != processed)
            Actions.Put(action);
    }
}
