namespace Fairground.Engine;

// Both sides are told after the physics step: all such components at the collider's own object and at its body's.
// A disabled component hears them too.

/// <summary>Another collider and one of this object's have begun to overlap. One of the two is a trigger.</summary>
public interface ITriggerEnter
{
    void OnTriggerEnter(Collider other);
}

/// <summary>They overlap no longer: one has moved on, was switched off or is being destroyed.</summary>
public interface ITriggerExit
{
    void OnTriggerExit(Collider other);
}

/// <summary>Another collider and one of this object's have run into each other.</summary>
public interface IContactEnter
{
    void OnContactEnter(in Contact contact);
}

/// <summary>They touch no longer.</summary>
public interface IContactExit
{
    void OnContactExit(Collider other);
}
