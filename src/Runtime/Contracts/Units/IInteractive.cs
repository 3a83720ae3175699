namespace Fairground.Runtime;

/// <summary>Something in a match that can be used.</summary>
public interface IInteractive
{
    Transform Transform { get; }

    /// <summary>Whose it is to use; -1 for everybody's.</summary>
    int Team { get; }

    /// <summary>Over which its buttons are shown.</summary>
    Transform Point { get; }

    /// <summary>There is nothing left to do here.</summary>
    bool Completed { get; }

    /// <summary>Somebody has done all that there was to do.</summary>
    Action? OnComplete { get; set; }

    /// <summary>From 0 to 1: how likely it is that using it ends well.</summary>
    Action<float>? OnChanceChange { get; set; }

    bool GetAvailable();

    /// <summary>Nobody else is in this actor's way.</summary>
    bool GetAvailable(IActor actor);

    /// <summary>The player sees its button.</summary>
    void SetVisible(bool visible);

    /// <summary>He can press it as well.</summary>
    void SetInteractable(bool interactable);

    /// <summary>Whoever uses it has asked for it once more.</summary>
    void RepeatInteract(IActor actor);

    /// <param name="multiplier">How quick the actor's hands are.</param>
    void StartInteract(IActor actor, Clamper? multiplier);

    void StopInteract(IActor actor);

    /// <param name="actor">Null for anybody.</param>
    bool IsBeingUsed(IActor? actor);
}
