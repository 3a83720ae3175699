namespace Fairground.Runtime;

/// <summary>A row of a list, made from the template of its type.</summary>
public interface IUIItem
{
    /// <summary>Fills the row. It reads what it needs by type and place, as from a message.</summary>
    void Initialize(object?[] parameters);

    void DestroySelf();

    UIItemType ItemType { get; }
}
