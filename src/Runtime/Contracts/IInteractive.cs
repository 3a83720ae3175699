namespace Fairground.Runtime;

/// <summary>Something in a match that can be used.</summary>
public interface IInteractive
{
    Transform Transform { get; }

    /// <summary>Over which its buttons are shown.</summary>
    Transform Point => Transform;

    /// <summary>There is nothing left to do here.</summary>
    bool Completed { get; }

    /// <summary>Somebody has done all that there was to do.</summary>
    Action? OnComplete { get => null; set { } }

    bool GetAvailable();

    bool GetAvailable(IActor actor) => GetAvailable();

    bool IsBeingUsed(IActor actor);

    /// <param name="multiplier">How quick the actor's hands are.</param>
    void StartInteract(IActor actor, Clamper? multiplier) { }

    void StopInteract(IActor actor) { }

    void SetVisible(bool visible) { }
}

/// <summary>What happens while a thing is used.</summary>
public interface IInteractiveProcessor
{
    bool Available { get; set; }

    bool Completed { get; }

    /// <summary>Seconds that it takes.</summary>
    float BaseTime { get; }

    /// <summary>How much of the time is over, from 0 to 1.</summary>
    Action<float>? OnTimerCallback { get; set; }

    /// <summary>A small game that belongs to the use has ended, with success or without.</summary>
    Action<IActor, bool>? OnMiniGameInteractCallback { get; set; }

    bool IsBeingUsed(IActor actor);
}
