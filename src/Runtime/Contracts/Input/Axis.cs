namespace Fairground.Runtime;

/// <summary>What a player or a bot can push by degrees.</summary>
public enum Axis
{
    Horizontal = 0,
    Vertical = 1,
    Mouse_X = 2,
    Mouse_Y = 3,
    Mouse_Scroll = 4,
    HorizontalAim = 5,
    VerticalAim = 6,
}
