namespace Fairground.Runtime;

/// <summary>Whoever uses the things of a match. What a game's actors never do, they leave as it stands here.</summary>
public interface IActor
{
    /// <summary>Belongs to the player at this machine.</summary>
    bool IsMine { get; }

    int Team { get; set; }

    string Name => Transform.Object.Name;

    Transform Transform { get; }

    /// <summary>What it is using; null while it does nothing.</summary>
    IInteractive? CurrentInteractive => null;

    /// <summary>Something kills it on the spot.</summary>
    Action? OnSuddenDeath { get => null; set { } }

    /// <summary>It has begun to carry somebody to a cage.</summary>
    Action<IMoveToCage>? OnMoveToCageStart { get => null; set { } }

    /// <summary>It has done all there was to do with a thing.</summary>
    Action<IInteractive>? OnCompleteInteractCallback { get => null; set { } }

    /// <summary>Who is off can use nothing.</summary>
    void SetEnabled(bool enabled) { }

    /// <summary>False when nothing new begins.</summary>
    /// <param name="thing">Null for the nearest one.</param>
    /// <param name="multiplier">How quick its hands are.</param>
    bool StartUse(IInteractive? thing, Clamper? multiplier) => false;

    void StopUseCurrentObject() { }

    void SuddenDeath() => OnSuddenDeath?.Invoke();
}
