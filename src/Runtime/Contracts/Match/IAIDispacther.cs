using System.Numerics;

namespace Fairground.Runtime;

/// <summary>Puts bots into a match.</summary>
public interface IAIDispacther
{
    /// <summary>Those that have joined, and have no unit yet. Not every match counts them.</summary>
    int CurrentBots { get; }

    /// <summary>The names that bots play under; may be empty.</summary>
    List<string> Nicks { get; }

    /// <summary>More of them, near a place.</summary>
    void SpawnBots(Vector3 position, int count);

    /// <summary>One of them has left.</summary>
    void RemoveBot();
}
