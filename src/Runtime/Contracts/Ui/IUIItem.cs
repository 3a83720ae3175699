namespace Fairground.Runtime;

/// <summary>A row of a list, made from the template of its type.</summary>
public interface IUIItem
{
    /// <summary>What its list knows it by. Most rows need none.</summary>
    int ID { get => 0; set { } }

    UIItemType ItemType { get; }

    /// <summary>Fills the row. It reads what it needs by type and place, as from a message.</summary>
    void Initialize(object?[] parameters);

    /// <summary>Puts it at that place of a list that has no layout.</summary>
    void Move(int index) { }

    void DestroySelf();
}

/// <summary>A row that can be placed from outside.</summary>
public interface IUIItemRect : IUIItem
{
    RectTransform Rect { get; }
}

/// <summary>A row whose parts are animated.</summary>
public interface IUIItemView : IUIItemRect
{
    QeltView? View { get; }
}
