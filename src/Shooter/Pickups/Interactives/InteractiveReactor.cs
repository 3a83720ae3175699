namespace Fairground.Shooter;

/// <summary>Lets a thing move when it is used.</summary>
public class InteractiveReactor : BehaviourBase, IInteractiveReactor
{
    [NotAuthored]
    public int ID { get; set; } = -1;

    public Animator? Animator { get; set; }

    /// <summary>The number by which the animator knows that the thing was used.</summary>
    public string Parameter { get; set; } = "State";

    public bool OneTime { get; set; }

    /// <summary>What is used.</summary>
    public IInteractiveBehaviour? Interactive { get => field ??= Get<IInteractiveBehaviour>(); set; }

    [NotAuthored]
    public string Description { get => $"[InteractiveReactor] {Name}"; set => Object.Name = value; }

    static IInteractiveContainer? Container => StaticType.InteractiveContainer.Instance<IInteractiveContainer>();

    public virtual void Use(int playerId)
    {
        Animator?.Set(Parameter, 1);
        if (OneTime)
            Retire();
        Report(playerId);
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.Use)
            Use(parameters.Int());
    }

    protected override void OnStart()
    {
        Container?.AddReactor(this);
        Interactive?.AddSubscriber(this);
    }

    protected override void OnDestroy() => Container?.RemoveReactor(this);

    /// <summary>Nobody can use it any more.</summary>
    protected void Retire()
    {
        if (Interactive is { } thing)
            Container?.RemoveInteractive(thing);
        Container?.RemoveReactor(this);
    }

    protected void Report(int playerId) => Container?.UsedReactor(ID, playerId);
}

/// <summary>Opens a page. No game uses it yet.</summary>
public sealed class InteractiveReactorSetPage : InteractiveReactor
{
    public Page Page { get; set; } = Page.GlobalMap;

    public override void Use(int playerId)
    {
        base.Use(playerId);
        StaticType.UI.Reaction(Message.RequestPage, Page);
    }
}

/// <summary>Gives the thing to the player's unit.</summary>
public sealed class InteractiveReactorWeapon : InteractiveReactor
{
    public override void Use(int playerId)
    {
        Log.Told($"[{Name.Color("green")}] use!", this);
        if (Get<IPickUpItem>() is { } item && (GameManager?.Current is not { } unit || !item.Interact(unit)))
            return;
        Retire();
        Report(playerId);
    }
}
