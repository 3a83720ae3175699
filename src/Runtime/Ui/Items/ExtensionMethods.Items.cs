namespace Fairground.Runtime;

public static partial class ExtensionMethods
{
    /// <summary>Makes a row of that kind below a parent: <c>UIItemType.ItemPrice.Create(root, price)</c>.</summary>
    public static IUIItem? Create(this UIItemType type, SceneObject? root, params object?[] parameters) =>
        ItemsFactory.Instance?.Create(type, root, parameters);

    /// <inheritdoc cref="Create"/>
    public static T? Create<T>(this UIItemType type, SceneObject? root, params object?[] parameters) where T : class =>
        type.Create(root, parameters) as T;

    /// <summary>For a place with one row: the first time makes it, and from then on it is told what it shows now.</summary>
    public static void Show<T>(this UIItemType type, ref T? row, SceneObject? place, params object?[] parameters) where T : class, IUIItem
    {
        if (row is null)
            row = type.Create<T>(place, parameters);
        else
            row.Initialize(parameters);
    }

    /// <summary>
    /// Fills a list, a grid or a column with a row for each record of a table: of what the player has or, if asked so, of
    /// all that there is. Each opening brings them up to date.
    /// </summary>
    public static SceneObject Shows(
        this SceneObject list, ReferenceType table, UIItemType row, CollectionType of = CollectionType.Datas) => list.With(
        new PanelCollection
        {
            ItemsParent = list.Get<ScrollView>()?.Content ?? list.Rect,
            ReferenceType = table,
            CollectionType = of,
            ItemType = row,
        });
}
