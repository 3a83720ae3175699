namespace Fairground.Shooter;

/// <summary>A thing that a unit takes by walking into it or by using it.</summary>
public abstract class PickUpBase : BehaviourBase, IPickUpItem, ISender, ISubscriber, ITriggerEnter
{
    /// <summary>Who drops something stands in it, and shouldn't take it again at once.</summary>
    const float SecondsToStepAside = 0.5f;

    double canBeTouched;

    /// <summary>What one walks into.</summary>
    public Collider? Collider { get => field ??= Get<Collider>(); set; }

    /// <summary>It can be taken by touch only once.</summary>
    public bool DisableColliderAfterInteract { get; set; } = true;

    /// <summary>It is gone when it was taken by touch.</summary>
    public bool SetActiveAfterInteract { get; set; }

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => $"[WeaponPickUp] {Name}"; set => Object.Name = value; }

    public bool Interact(IUnitController unit) =>
        unit.Transform.GetBelow<Collider>() is { } collider && Interact(collider, force: true);

    /// <summary>Gives itself to whoever the collider belongs to.</summary>
    /// <param name="force">He drops for it what he has in his hand.</param>
    public virtual bool Interact(Collider collider, bool force) => true;

    public virtual bool Interact(Collider collider) => true;

    public void PickUp()
    {
        // It can be taken and put away before its first frame.
        JoinOthers();
        Enable(false);
        Subscribers.Tell(Message.PickedUp, []);
    }

    public void Drop()
    {
        canBeTouched = Time.Now + SecondsToStepAside;
        Enable(true);
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ItemDropped)
            Drop();
    }

    void ITriggerEnter.OnTriggerEnter(Collider other)
    {
        if (Time.Now < canBeTouched || !Interact(other))
            return;
        if (DisableColliderAfterInteract)
            Collider?.Enabled = false;
        if (SetActiveAfterInteract)
            Object.Active = false;
    }

    protected override void OnStart() => JoinOthers();

    void JoinOthers()
    {
        foreach (var listener in Object.GetAllBelow<IPickUpSubscriber>())
            Join(listener);
        foreach (var sender in Object.GetAllBelow<IPickUpSender>())
            sender.AddSubscriber(this);
        Join(GetBelow<ISoundSettings>());
        Join(GetBelow<IEffectSettings>() as ISubscriber);
    }

    void Join(ISubscriber? listener)
    {
        if (listener is not null)
            Subscribers.Add(listener, this);
    }

    /// <summary>Lets it lie in the world, or makes it a part of whoever carries it.</summary>
    void Enable(bool value)
    {
        Log.Info($"[{Name.Color("green")}] enable Pick Up: [{$"{value}".Color("white")}]", this);
        Get<Body>()?.IsKinematic = !value;
        foreach (var collider in Object.GetAllBelow<Collider>(alsoInactive: true))
            collider.Enabled = value;
        Object.Active = true;
        Get<IInteractiveBehaviour>()?.Interactable = value;
    }
}
