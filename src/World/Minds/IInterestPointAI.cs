namespace Fairground.World;

/// <summary>Somewhere that a bot may want to go, and what it does there.</summary>
public interface IInterestPointAI
{
    /// <summary>How much it draws a bot is told by this kind.</summary>
    string TypePoint { get; }

    string Name { get; }

    /// <summary>Where one goes; null for a fault in the scene.</summary>
    Transform? TransformInterest { get; }

    bool GetAvailable(IActor actor) => true;

    bool GetAvailable(long team);

    bool GetAvailable() => true;

    /// <summary>Nobody will ever want to go there again.</summary>
    bool GetCompleted() => false;

    /// <summary>Gives a bot its plan for this place; false when it has no business here.</summary>
    bool Execute(AI ai);
}
