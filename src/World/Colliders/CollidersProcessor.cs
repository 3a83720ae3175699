namespace Fairground.World;

/// <summary>Hands on what its object meets, to whoever asks.</summary>
public sealed class CollidersProcessor : BehaviourBase, ITriggerEnter, ITriggerExit, IContactEnter
{
    /// <summary>Only things with one of these tags count; without any, all do.</summary>
    public List<string> Tags { get; } = [];

    /// <summary>Changes as actors come; when none is set, the one on this object.</summary>
    public ResourceChanger? ResourceChanger { get; set; }

    public SceneEvent<Collider> TriggerEntered { get; } = new();

    public SceneEvent<Collider> TriggerLeft { get; } = new();

    public SceneEvent<Contact> CollisionEntered { get; } = new();

    protected override void OnStart() => ResourceChanger ??= Get<ResourceChanger>();

    void ITriggerEnter.OnTriggerEnter(Collider other)
    {
        if (!Passes(other.Object))
            return;
        TriggerEntered.Raise(this, other);
        if (other.GetBelow<IActor>() is { } actor)
            ResourceChanger?.Increment(actor);
    }

    void ITriggerExit.OnTriggerExit(Collider other)
    {
        if (Passes(other.Object))
            TriggerLeft.Raise(this, other);
    }

    void IContactEnter.OnContactEnter(in Contact contact)
    {
        if (Passes(contact.Other.Body?.Object ?? contact.Other.Object))
            CollisionEntered.Raise(this, contact);
    }

    bool Passes(SceneObject other) => Tags.Count == 0 || Tags.Contains(other.Tag);
}
