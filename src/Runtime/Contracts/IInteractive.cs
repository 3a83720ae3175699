namespace Fairground.Runtime;

/// <summary>Something in a match that can be used.</summary>
public interface IInteractive
{
    Transform Transform { get; }

    /// <summary>There is nothing left to do here.</summary>
    bool Completed { get; }

    bool GetAvailable();

    bool IsBeingUsed(IActor actor);
}
