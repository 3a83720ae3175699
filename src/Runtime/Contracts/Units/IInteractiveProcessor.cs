namespace Fairground.Runtime;

/// <summary>What happens while a thing is used.</summary>
public interface IInteractiveProcessor
{
    bool Completed { get; }

    bool Available { get; set; }

    /// <summary>Serves the usable thing on its own object alone, and none above it.</summary>
    bool IsPrivate { get; }

    /// <summary>Seconds that it takes.</summary>
    float BaseTime { get; set; }

    bool IsInProcess { get; }

    /// <summary>Seconds that are left.</summary>
    float CurrentTime { get; }

    Transform Transform { get; }

    /// <summary>With whoever has done it; null where something else has.</summary>
    Action<IActor?>? OnComplete { get; set; }

    Action<IActor?>? OnFail { get; set; }

    /// <summary>How much of it is done, from 0 to 1.</summary>
    Action<float>? OnTimerCallback { get; set; }

    /// <summary>It can be used from now on, or no longer.</summary>
    Action? OnSetAvailability { get; set; }

    /// <summary>What its bar shows, from 0 to 1.</summary>
    Action<float>? OnUpdate { get; set; }

    Action<float>? OnChanceChange { get; set; }

    Action<object?[]>? OnResult { get; set; }

    Action<object?[]>? OnSuccess { get; set; }

    Action<object?[]>? OnFailure { get; set; }

    /// <summary>A small game that belongs to the use begins, with its seconds, or is over.</summary>
    Action<IActor, bool, float>? OnMiniGameIntervalCallback { get; set; }

    /// <summary>It has ended with success or without.</summary>
    Action<IActor, bool>? OnMiniGameInteractCallback { get; set; }

    /// <summary>What ends it from outside will be this one's deed.</summary>
    void ForceLastActor(IActor actor);

    bool GetAvailable(IActor actor);

    bool RepeatInteract(IActor actor);

    /// <param name="multiplier">How quick the actor's hands are.</param>
    bool StartInteract(IActor actor, Clamper? multiplier);

    void StopInteract(IActor actor);

    /// <param name="actor">Null for anybody.</param>
    bool IsBeingUsed(IActor? actor);

    /// <summary>So much of it is done now, from 0 to 1. Nobody is told.</summary>
    void ForceTimer(float percent);

    /// <inheritdoc cref="ForceTimer(float)"/>
    void ForceTimer(Clamper done);
}
