namespace Fairground.Runtime;

/// <summary>Keeps short notices until a panel has time for them.</summary>
public interface IGameInformer
{
    bool HasNext(string type);

    /// <summary>Takes the most urgent one of that kind; null when there is none.</summary>
    GameNotification? GetNext(string type);

    /// <summary>Usually a picture's path, the key of a text and, if need be, how many seconds it stays.</summary>
    void Create(string type, int priority, params object?[] parameters);

    void ClearQueue();
}

/// <param name="Type">Says which panel shows it.</param>
/// <param name="Priority">Smaller ones come first.</param>
public sealed record GameNotification(string Type, int Priority, object?[] Parameters)
{
    /// <summary>The kind that every game shows.</summary>
    public const string Base = "base";
}
