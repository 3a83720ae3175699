namespace Fairground.Engine;

/// <summary>A control that is operated by a click.</summary>
public abstract class Clickable : Control, IClick, IPointerDown, IPointerUp, IPointerEnter, IPointerExit
{
    PointerEvent? finger;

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
            Respond();
    }

    private protected abstract void Respond();

    void IClick.OnClick(PointerEvent pointer) => Click();

    void IPointerDown.OnPointerDown(PointerEvent pointer) => finger = pointer;

    void IPointerUp.OnPointerUp(PointerEvent pointer) => finger = null;

    void IPointerEnter.OnPointerEnter(PointerEvent pointer) => IsHovered = true;

    void IPointerExit.OnPointerExit(PointerEvent pointer) => IsHovered = false;
}
