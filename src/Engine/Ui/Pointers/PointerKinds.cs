namespace Fairground.Engine;

/// <summary>A component that hears of the pointer. Each kind goes to the nearest object above the one that was hit.</summary>
public interface IPointerHandler
{
    /// <summary>False for what has nobody to tell it to: the pointer goes to what lies above or behind.</summary>
    bool IsListening => true;
}

public interface IPointerDown : IPointerHandler
{
    void OnPointerDown(PointerEvent pointer);
}

/// <summary>Told where the press began, wherever the pointer is now.</summary>
public interface IPointerUp : IPointerHandler
{
    void OnPointerUp(PointerEvent pointer);
}

/// <summary>Pressed and released on the same thing, without a drag.</summary>
public interface IClick : IPointerHandler
{
    void OnClick(PointerEvent pointer);
}

public interface IPointerEnter : IPointerHandler
{
    void OnPointerEnter(PointerEvent pointer);
}

public interface IPointerExit : IPointerHandler
{
    void OnPointerExit(PointerEvent pointer);
}

public interface IBeginDrag : IPointerHandler
{
    void OnBeginDrag(PointerEvent pointer);
}

/// <summary>Told in each frame in which the dragging pointer moves.</summary>
public interface IDrag : IPointerHandler
{
    void OnDrag(PointerEvent pointer);
}

/// <summary>Told after the drop, so that the source knows whether somebody took the thing.</summary>
public interface IEndDrag : IPointerHandler
{
    void OnEndDrag(PointerEvent pointer);
}

/// <summary>Something was dragged here and let go.</summary>
public interface IDrop : IPointerHandler
{
    void OnDrop(PointerEvent pointer);
}

/// <summary>Told of every press on it or below it before all others: a list that still moves stops, and may keep the press.</summary>
interface ITouchable : IPointerHandler
{
    void OnTouch(PointerEvent pointer);
}

/// <summary>The wheel was turned above it.</summary>
public interface IWheel : IPointerHandler
{
    void OnWheel(PointerEvent pointer);
}
