namespace Fairground.Rookmere;

/// <summary>The brain of everybody in the city but the player.</summary>
public sealed class AIGangs : AI
{
    [NotAuthored]
    public BotTarget BotTarget { get; set; }

    [NotAuthored]
    public BotType BotType { get; set; }
}
