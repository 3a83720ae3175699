/*
 * Keeps the one object that is being dragged, and tells the UI and the listeners of OnSetDraggable
 * whenever it is set or cleared.
 */
namespace Fairground.Fusemark;

/// <inheritdoc cref="IDragAndDropController"/>
public sealed class DragAndDropController : StaticBehaviour, IDragAndDropController
{
    IDraggableObject? draggableObject;

    public override StaticType StaticType => StaticType.DragAndDropController;

    public Signal<IDraggableObject?> OnSetDraggable { get; } = new();

    [Template("SystemInstantiator/DragAndDrop")]
    static SceneObject Service() => [new DragAndDropController()];

    public bool IsOnDrag => draggableObject is not null;

    public void StartDragObject(IDraggableObject draggable) => Set(draggable);

    public void EndDragObject(IDraggableObject draggable)
    {
        // The end of another object, such as a ship that is destroyed, must not stop the current
        // drag.
        if (draggable == draggableObject)
            Set(null);
    }

    public void DropObject(IDroppableObject? target)
    {
        if (draggableObject is { } dropped)
        {
            // The dropped object hears of it before the target, which may swap or merge it.
            // Without a target the drag still ends.
            dropped.OnDropObject();
            target?.OnDropObject(dropped);
        }
        Set(null);
    }

    void Set(IDraggableObject? draggable)
    {
        // Stored before anyone is told, so that listeners find IsOnDrag up to date.
        draggableObject = draggable;
        StaticType.UI.Reaction(Message.DragEvent, draggable);
        OnSetDraggable.Raise(draggable);
    }
}
