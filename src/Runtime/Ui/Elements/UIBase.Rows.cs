namespace Fairground.Runtime;

// Tables are drawn as rows, one for each record. A row gets the caller's parameters, then its record and its number
// in the table.
public abstract partial class UIBase
{
    /// <summary>Where the row of that number goes; on top of the scene when there is no place for it.</summary>
    public virtual SceneObject? GetItemsParent(int index) => null;

    /// <summary>All rows below one parent. Where a row can't be made, there is a null.</summary>
    public virtual List<T?> DrawItems<T>(
        SceneObject? root, DataCollection dataCollection, UIItemType itemType, params object?[] parameters) where T : class
    {
        var rows = new List<T?>();
        foreach (var (index, item) in dataCollection.ItemsSorted.Index())
        {
            if (IsDrawn(item))
                rows.Add(itemType.Create<T>(root, [.. parameters, item, index]));
        }
        return rows;
    }

    /// <summary>Each row where <see cref="GetItemsParent"/> wants it.</summary>
    public virtual List<T?> DrawItems<T>(DataCollection dataCollection, UIItemType itemType, params object?[] parameters)
        where T : class
    {
        var rows = new List<T?>();
        foreach (var (index, item) in dataCollection.ItemsSorted.Index())
        {
            if (IsDrawn(item))
                rows.Add(itemType.Create<T>(GetItemsParent(index), [.. parameters, item, index]));
            else if (item.Reference is not null)
                Log.Error($"{item.ReferenceId} !item.Reference.Draw", this);
        }
        return rows;
    }

    /// <summary>All that there is of a kind, whether the player has it or not.</summary>
    public virtual List<T?> DrawItems<T>(
        SceneObject? root, ReferenceCollection referenceCollection, UIItemType itemType, params object?[] parameters) where T : class
    {
        var rows = new List<T?>();
        foreach (var (index, item) in referenceCollection.ItemsSorted.Index())
        {
            if (item.Draw)
                rows.Add(itemType.Create<T>(root, [.. parameters, item, index]));
        }
        return rows;
    }

    bool IsDrawn(Data item)
    {
        if (item.Reference is null)
            Log.Error($"{item.ReferenceId} reference is null", this);
        return item.Reference is { Draw: true };
    }
}
