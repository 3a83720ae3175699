namespace Fairground.Runtime;

/// <summary>A button on the screen in place of one that a device doesn't have. The input service tells of it as of any other.</summary>
public sealed class UIButtonInput : UIButtonBase, IPointerDown, IPointerUp
{
    bool pressed;

    public ButtonKey ButtonKey { get; set; } = ButtonKey.None;

    public void OnPointerDown(PointerEvent pointer)
    {
        pressed = true;
        Tell(ButtonMode.Down);
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        pressed = false;
        Tell(ButtonMode.Up);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (pressed)
            Tell(ButtonMode.Press);
    }

    // Whoever holds the button while it disappears has let go of it.
    protected override void OnDisable()
    {
        if (!pressed)
            return;
        pressed = false;
        Tell(ButtonMode.Up);
    }

    void Tell(ButtonMode mode) => StaticType.Input.Event(Message.Button, ButtonKey, mode);
}
