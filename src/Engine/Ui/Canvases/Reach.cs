namespace Fairground.Engine;

/// <summary>
/// What the player presses reaches only what nothing covers. The pointer sees to that by itself; whoever reads keys asks here.
/// </summary>
public static class Reach
{
    /// <summary>The key went down just now, and this is what it was meant for, or one of several such things.</summary>
    public static bool Hears(this Component component, Key key) => Input.WentDown(key) && component.IsInReach();

    /// <inheritdoc cref="Hears(Component, Key)"/>
    public static bool Hears(this Component component, string button) => Input.WentDown(button) && component.IsInReach();

    /// <summary>
    /// The player could put a finger on it: it is there to stay, and nothing lies over it that keeps the pointer from the whole
    /// window, as a card does, an advertisement or a curtain. What only informs leaves room for fingers, and so covers nothing.
    /// </summary>
    public static bool IsInReach(this Component component) => component.Object.IsActive && Canvases.Reach(component.Object);
}
