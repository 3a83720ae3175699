namespace Fairground.Shooter;

/// <summary>Takes what bonuses bring.</summary>
public interface IBuffInteractor
{
    BuffInteractorType Type { get; }

    void Interact(IImpact impact);
}

/// <summary>Lets bonuses change the numbers of its object, and tells the others there when they did.</summary>
public sealed class BuffInteractor : BehaviourBase, IBuffInteractor, ISender, ISubscriber
{
    public BuffInteractorType Type { get; set; }

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => $"[BuffInteractor] {Name}"; set => Object.Name = value; }

    public void AddSubscriber(ISubscriber? subscriber) => Subscribers.Add(subscriber, this);

    public void Reaction(Message message, params object?[] parameters) { }

    public void Interact(IImpact impact)
    {
        Log.Told($"'{Name}' interact with impact '{impact}'", this);
        impact.Begin(Get<ISettingsContainer>()?.GetSettings(), this);
        Subscribers.Tell(Message.ImpactApplied, []);
    }
}
