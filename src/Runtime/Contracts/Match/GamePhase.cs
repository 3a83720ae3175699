namespace Fairground.Runtime;

/// <summary>Where a match stands.</summary>
public enum GamePhase
{
    WaitingForPlayers = 0,
    Game = 1,
    Result = 2,
    WaitingForStart = 3,
    WaitingForExit = 4,
}
