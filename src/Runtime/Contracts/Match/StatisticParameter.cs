/*
 * Numbers a match's counters from 0 to 13 without gaps.
 */
namespace Fairground.Runtime;

/// <summary>What a match counts of everybody.</summary>
public enum StatisticParameter
{
    /// <summary>
    /// An unset field holds 0, which is Damage, not this.
    /// </summary>
    None = -1,
    Damage = 0,
    Time = 1,
    Distance = 2,
    Weapon = 3,
    Shots = 4,
    Hits = 5,
    Frags = 6,
    Accuracy = 7,
    Credits = 8,
    Experience = 9,
    Battles = 10,
    Victories = 11,
    Respawns = 12,
    Deaths = 13,
}
