namespace Fairground.Rovanta;

/// <summary>The road behind the menu. Whoever touches it, or presses a key that drives, is off already.</summary>
public sealed class DriveArea : UIBase, IPointerDown
{
    static readonly Key[] keys = [Key.Space, Key.W, Key.Up, Key.Enter, Key.GamePadSouth];

    public SceneEvent Pressed { get; } = new();

    /// <summary>The one that went down just now for whoever asks, if any.</summary>
    public static Key KeyFor(Component listener) =>
        Array.Find(keys, Input.WentDown) is var key and not Key.None && listener.IsInReach() ? key : Key.None;

    void IPointerDown.OnPointerDown(PointerEvent pointer) => Pressed.Raise(this);

    protected override void OnUpdate()
    {
        if (KeyFor(this) != Key.None)
            Pressed.Raise(this);
    }
}
