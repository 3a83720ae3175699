namespace Fairground.Engine;

public sealed class Button : Control, IClick, IPointerDown, IPointerUp, IPointerEnter, IPointerExit
{
    PointerEvent? finger;

    public SceneEvent Clicked { get; } = new();

    public bool IsHovered { get; private set; }

    /// <summary>Letting go now would be a click.</summary>
    public bool IsPressed => Interactable && finger is { IsDragging: false } && IsHovered;

    protected override void OnDisable()
    {
        finger = null;
        IsHovered = false;
    }

    /// <summary>What a click of the player does.</summary>
    public void Click()
    {
        if (IsRunning && Interactable)
            Clicked.Raise(this);
    }

    void IClick.OnClick(PointerEvent pointer) => Click();

    void IPointerDown.OnPointerDown(PointerEvent pointer) => finger = pointer;

    void IPointerUp.OnPointerUp(PointerEvent pointer) => finger = null;

    void IPointerEnter.OnPointerEnter(PointerEvent pointer) => IsHovered = true;

    void IPointerExit.OnPointerExit(PointerEvent pointer) => IsHovered = false;
}
