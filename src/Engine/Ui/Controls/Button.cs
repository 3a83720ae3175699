/*
 * Turns each accepted click into an event for listeners.
 */
namespace Fairground.Engine;

public sealed class Button : Clickable
{
    public SceneEvent Clicked { get; } = new();

    /// <summary>
    /// Click calls this only while running and Interactable.
    /// </summary>
    private protected override void Respond() => Clicked.Raise(this);
}
