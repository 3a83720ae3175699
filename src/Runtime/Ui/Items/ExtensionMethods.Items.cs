namespace Fairground.Runtime;

public static partial class ExtensionMethods
{
    /// <summary>Makes a row of that kind below a parent: <c>UIItemType.ItemPrice.Create(root, price)</c>.</summary>
    public static IUIItem? Create(this UIItemType type, SceneObject? root, params object?[] parameters) =>
        ItemsFactory.Instance?.Create(type, root, parameters);

    /// <inheritdoc cref="Create"/>
    public static T? Create<T>(this UIItemType type, SceneObject? root, params object?[] parameters) where T : class =>
        type.Create(root, parameters) as T;

    /// <summary>
    /// Gives each record a row below a parent: the rows that are there, and new ones where they don't suffice. What is left over
    /// hides until it is needed again.
    /// </summary>
    public static void Fill<TRow, TRecord>(
        this UIItemType type, List<TRow> rows, SceneObject parent, IReadOnlyList<TRecord> records, Action<TRow, TRecord, int> show)
        where TRow : UIBase, IUIItem
    {
        for (var i = 0; i < Math.Max(rows.Count, records.Count); i++)
        {
            if (i == rows.Count && type.Create<TRow>(parent) is { } added)
                rows.Add(added);
            if (i >= rows.Count)
                return;
            rows[i].Object.Active = i < records.Count;
            if (i < records.Count)
                show(rows[i], records[i], i);
        }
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
