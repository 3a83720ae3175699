namespace Fairground.Runtime;

/// <summary>The match.</summary>
public interface IGameManager
{
    /// <summary>The unit of the player at this machine; null outside a match.</summary>
    IUnitController? Current { get; }

    /// <summary>Seconds since the match began.</summary>
    float SessionLength { get; }
}
