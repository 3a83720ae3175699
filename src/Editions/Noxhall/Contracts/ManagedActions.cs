namespace Fairground.Noxhall;

/// <summary>The uses that open a small game of their own. Their numbers stand in the design tables.</summary>
public enum ActionType
{
    None = 0,
    Pump = 1,
    EscapeBoat = 2,
    CageUpgrade = 3,
    Propeller = 4,
    MoveToCage = 5,
}

/// <summary>What belongs to one kind of use.</summary>
public interface IManagedAction
{
    ActionType Type { get; }

    /// <summary>The page of its game.</summary>
    Page Page { get; }

    /// <summary>Whose chance grows with the progress made here.</summary>
    IReadOnlyList<ActionType> AffectsChance { get; }

    /// <summary>The objectives are reached at this part of the whole.</summary>
    float CompletionPercent { get; }

    /// <summary>They were, in this match.</summary>
    bool Triggered { get; set; }

    /// <summary>Without this ability there is no game; empty: for everybody.</summary>
    string Ability { get; }
}

/// <summary>A thing in the match whose use opens such a game.</summary>
public interface IManagedActionObject
{
    Transform Transform { get; }

    ActionType Type { get; }

    /// <summary>From 0 to 1. Those who follow it are told by <see cref="SetProgress"/>.</summary>
    float Progress { get; set; }

    bool Available { get; set; }

    Action<IManagedActionObject, IActor>? OnStart { get; set; }

    Action<IManagedActionObject, IActor>? OnStop { get; set; }

    Action<IManagedActionObject, float>? OnProgress { get; set; }

    Action<IManagedActionObject, IActor>? OnTimerComplete { get; set; }

    Action<object?[]>? OnResult { get; set; }

    Action<object?[]>? OnSuccess { get; set; }

    Action<object?[]>? OnFailure { get; set; }

    /// <summary>What its bar shows, from 0 to 1.</summary>
    Action<float>? OnUpdate { get; set; }

    void SetProgress(float value, bool isDelta);

    /// <summary>The game is over, and this has come of it.</summary>
    void Result(params object?[] parameters);

    /// <summary>The player has done well in the game.</summary>
    void Success(params object?[] parameters);

    void Failure(params object?[] parameters);

    void ForceStopInteraction(IActor actor);

    /// <summary>A bot plays the game.</summary>
    void Simulate(params object?[] parameters);
}

/// <summary>A thing whose chance grows with what was done elsewhere, as a boat floats better when it was pumped.</summary>
public interface IManagedDependentActionObject
{
    Transform Transform { get; }

    ActionType Type { get; }

    bool Available { get; set; }

    /// <summary>From 0 to 1.</summary>
    float Chance { get; }

    /// <summary>It went well, and is about to be done.</summary>
    Action<IActor?>? OnPreComplete { get; set; }

    void SetChance(float chance);
}
