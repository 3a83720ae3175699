namespace Fairground.World;

/// <summary>The mood of a bot: it has a plan for each.</summary>
public enum AIStatus
{
    Calmness = 0,
    Interest = 1,
    Aggression = 2,
    Fear = 3,
    Panic = 4,
    Finder = 5,
}
