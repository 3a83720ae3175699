namespace Fairground.Runtime;

public enum DraggableObjectType
{
    None = 0,
    Unit = 1,
}

/// <summary>Something that the player can take to another place.</summary>
public interface IDraggableObject
{
    /// <summary>The path of its picture.</summary>
    string Icon { get; }

    /// <summary>What is shown under the finger.</summary>
    Picture? Sprite { get; }

    DraggableObjectType Type { get; }

    void OnStartDragObject();

    /// <summary>It was dropped somewhere.</summary>
    void OnDropObject();
}

public interface IDroppableObject
{
    /// <summary>Something was dropped here.</summary>
    void OnDropObject(IDraggableObject draggableObject);
}

/// <summary>Knows what the player drags. Whatever is dragged and whatever it is dropped on speak through it alone.</summary>
public interface IDragAndDropController
{
    /// <summary>Tells of everything that is picked up, and of null when it is let go.</summary>
    Signal<IDraggableObject?> OnSetDraggable { get; }

    bool IsOnDrag { get; }

    void StartDragObject(IDraggableObject draggable);

    /// <summary>Nothing happens when something else is being dragged.</summary>
    void EndDragObject(IDraggableObject draggable);

    /// <summary>Null for a drop beside everything.</summary>
    void DropObject(IDroppableObject? target);
}
