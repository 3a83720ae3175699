namespace Fairground.Shooter;

/// <summary>A thing that whoever stands near can use.</summary>
public interface IInteractiveBehaviour : ISender
{
    string Name { get; }

    Transform Transform { get; }

    bool Interactable { get; set; }

    void Use(int playerId);

    void SetHighlighted(bool value);
}

/// <summary>What happens when a thing is used.</summary>
public interface IInteractiveReactor : ISubscriber
{
    /// <summary>By which the machines of a match know it.</summary>
    int ID { get; set; }

    string Name { get; }

    void Use(int playerId);
}

/// <summary>Looks different while it can be used.</summary>
public interface IHighlightableObject
{
    void SetHighlighted(bool value);
}

/// <summary>Knows all things that can be used, and which of them is at hand.</summary>
public interface IInteractiveContainer
{
    void UsedReactor(int id, int playerId);

    void AddReactor(IInteractiveReactor reactor);

    void RemoveReactor(IInteractiveReactor reactor);

    void AddInteractive(IInteractiveBehaviour thing);

    void RemoveInteractive(IInteractiveBehaviour thing);
}
