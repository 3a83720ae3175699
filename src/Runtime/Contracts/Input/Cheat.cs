namespace Fairground.Runtime;

/// <summary>What developers can type into the console: the members' names in any case.</summary>
public enum Cheat
{
    None = 0,

    /// <summary>Switches coloured log lines.</summary>
    Debug = 1,
    Credits = 2,
    Expa = 3,
    Suicide = 4,
    GameType = 5,

    /// <summary>The number of the map that is loaded next.</summary>
    SetMap = 6,
    Slomo = 7,
}
