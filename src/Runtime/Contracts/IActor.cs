namespace Fairground.Runtime;

/// <summary>Whoever uses the things of a match.</summary>
public interface IActor
{
    /// <summary>Belongs to the player at this machine.</summary>
    bool IsMine { get; }

    int Team { get; }

    Transform Transform { get; }

    void StopUseCurrentObject() { }
}
