using System.Numerics;

namespace Fairground.Engine;

/// <summary>Follows one finger, or the mouse, and tells things what it does to them.</summary>
sealed class Finger(int id, Vector2 position)
{
    /// <summary>A hand is never quite still: less than this, in canvas units, is no drag.</summary>
    const float DragThreshold = 10;

    readonly PointerEvent pointer = new(id) { Position = position };
    SceneObject? entered;
    SceneObject? exited;
    SceneObject? upTaker;
    SceneObject? clickTaker;
    SceneObject? dragTaker;
    SceneObject? endTaker;
    bool isPressed;

    public int Id => id;

    public PointerEvent Event => pointer;

    public void MoveTo(Vector2 pixels)
    {
        pointer.Movement = pixels - pointer.Position;
        pointer.Position = pixels;
        pointer.Target = Pointer.Find(pixels);
        Hover(pointer.Target);
        if (isPressed)
            Drag();
    }

    public void Press()
    {
        isPressed = true;
        pointer.PressPosition = pointer.Position;
        pointer.Pressed = pointer.Target;
        pointer.HasStopped = false;
        var list = Takers.Above<ITouchable>(pointer.Target);
        Takers.Tell<ITouchable>(list, pointer, static (taker, e) => taker.OnTouch(e));
        if (pointer.HasStopped)
        {
            // Nor does a drag from here on move a slider that flew by.
            pointer.Pressed = list;
            return;
        }
        upTaker = Takers.Above<IPointerUp>(pointer.Target);
        clickTaker = Takers.Above<IClick>(pointer.Target);
        Takers.Tell<IPointerDown>(Takers.Above<IPointerDown>(pointer.Target), pointer, static (taker, e) => taker.OnPointerDown(e));
    }

    public void Release()
    {
        if (!isPressed)
            return;
        isPressed = false;
        Takers.Tell<IPointerUp>(upTaker, pointer, static (taker, e) => taker.OnPointerUp(e));
        if (pointer.IsDragging)
            Drop();
        else if (clickTaker is not null && clickTaker == Takers.Above<IClick>(pointer.Target))
            Takers.Tell<IClick>(clickTaker, pointer, static (taker, e) => taker.OnClick(e));
        pointer.IsDragging = false;
        pointer.Pressed = pointer.Dragged = null;
        upTaker = clickTaker = dragTaker = endTaker = null;
    }

    /// <summary>It is gone, or no longer points at anything.</summary>
    public void Leave()
    {
        pointer.Target = null;
        Release();
        Hover(null);
    }

    // Entering and leaving are kinds of their own: going from a button to the text on it is neither.
    void Hover(SceneObject? target)
    {
        var exitTaker = Takers.Above<IPointerExit>(target);
        var enterTaker = Takers.Above<IPointerEnter>(target);
        if (exitTaker != exited)
        {
            Takers.Tell<IPointerExit>(exited, pointer, static (taker, e) => taker.OnPointerExit(e));
            exited = exitTaker;
        }
        if (enterTaker != entered)
        {
            entered = enterTaker;
            Takers.Tell<IPointerEnter>(entered, pointer, static (taker, e) => taker.OnPointerEnter(e));
        }
    }

    void Drag()
    {
        if (!pointer.IsDragging && !BeginDrag())
            return;
        if (pointer.Movement != Vector2.Zero)
            Takers.Tell<IDrag>(dragTaker, pointer, static (taker, e) => taker.OnDrag(e));
    }

    // Where nobody can be dragged, a finger that slips a little still makes a click.
    bool BeginDrag()
    {
        var threshold = DragThreshold * Canvas.ScaleOf(pointer.Pressed);
        if (Vector2.DistanceSquared(pointer.Position, pointer.PressPosition) < threshold * threshold)
            return false;
        var beginTaker = Takers.Above<IBeginDrag>(pointer.Pressed);
        dragTaker = Takers.Above<IDrag>(pointer.Pressed);
        endTaker = Takers.Above<IEndDrag>(pointer.Pressed);
        pointer.Dragged = beginTaker ?? dragTaker ?? endTaker;
        pointer.IsDragging = pointer.Dragged is not null;
        Takers.Tell<IBeginDrag>(beginTaker, pointer, static (taker, e) => taker.OnBeginDrag(e));
        return pointer.IsDragging;
    }

    void Drop()
    {
        Takers.Tell<IDrop>(Takers.Above<IDrop>(pointer.Target), pointer, static (taker, e) => taker.OnDrop(e));
        Takers.Tell<IEndDrag>(endTaker, pointer, static (taker, e) => taker.OnEndDrag(e));
    }
}
