namespace Fairground.Runtime;

/// <summary>How a match or a run has ended.</summary>
public enum BattleResult
{
    Timeout = 0,
    Victory = 1,
    Defeat = 2,
    PlayerDead = 3,
    Draw = 4,
    Exit = 5,
}
