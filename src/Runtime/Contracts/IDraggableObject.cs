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
