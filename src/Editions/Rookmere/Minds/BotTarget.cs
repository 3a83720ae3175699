namespace Fairground.Rookmere;

/// <summary>What a bot looks for.</summary>
public enum BotTarget
{
    Run = 0,
    Heal = 1,
    Armor = 2,
    Gun = 3,
    Car = 4,
    Enemy = 5,
    NPC = 6,
}
