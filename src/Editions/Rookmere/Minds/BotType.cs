/*
 * Names the tempers that InitAI hands out and that Choose, LookAround and Guard act on.
 */
namespace Fairground.Rookmere;

/// <summary>How a bot behaves.</summary>
public enum BotType
{
    None = 0,
    PassiveWalker = 1,
    AggressiveWalker = 2,
    PassiveDriver = 3,
    AggressiveDriver = 4,
    Insane = 5,
    Cop = 6,
    TotalPassive = 7,
    PassiveWatching = 8,
    CITDriver = 9,
    CITGuard = 10,
    CITAttacker = 11,
}
