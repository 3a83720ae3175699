namespace Fairground.Runtime;

/// <summary>The phase of a press.</summary>
public enum ButtonMode
{
    Down = 0,
    Press = 1,
    Up = 2,
}
