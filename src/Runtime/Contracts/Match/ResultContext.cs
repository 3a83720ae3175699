namespace Fairground.Runtime;

/// <summary>Why the table of results opens.</summary>
public enum ResultContext
{
    None = 0,
    CalculatedResult = 1,
    PlayerDead = 2,
    TabPressed = 3,
}
