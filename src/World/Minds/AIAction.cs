namespace Fairground.World;

/// <summary>The kinds of things that bots do.</summary>
public enum AIAction
{
    None = 0,
    Rest = 1,
    Movement = 2,
    Patrol = 3,
    Attack = 4,
    Follow = 5,
    Alarm = 6,
    Search = 7,
    Use = 8,
}
