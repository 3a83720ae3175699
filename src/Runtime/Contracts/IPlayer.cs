namespace Fairground.Runtime;

/// <summary>Somebody who takes part in a match.</summary>
public interface IPlayer
{
    int Team { get; }

    /// <summary>The player at this machine.</summary>
    bool IsMine { get; }
}
