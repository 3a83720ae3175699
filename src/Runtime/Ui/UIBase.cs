namespace Fairground.Runtime;

/// <summary>The base of everything that is seen of an interface.</summary>
public abstract class UIBase : BehaviourBase
{
    DataTutorial? dataTutorial;

    /// <summary>The tutorial that has to be done before the player is free to use it.</summary>
    public string DataTutorialId { get; set; } = "tutorials.main";

    public DataTutorial? DataTutorial => dataTutorial ??= ReferenceType.Tutorials.GetData<DataTutorial>(DataTutorialId);

    public float Width => Rect.SizeDelta.X;

    public float Height => Rect.SizeDelta.Y;

    protected override bool NeedsRect => true;

    protected override void OnWake() => Init();

    /// <summary>Once, when it wakes: to find its parts.</summary>
    protected virtual void Init() { }

    public static T? GetRef<T>(ReferenceType type, string id) where T : class => type.GetRef<T>(id);

    public static T? GetRefs<T>(ReferenceType type) where T : class => type.GetRefs<T>();

    public static T? GetData<T>(ReferenceType type, string id) where T : class => type.GetData<T>(id);

    public static T? GetDatas<T>(ReferenceType type) where T : class => type.GetDatas<T>();

    /// <summary>Runs an action later, also when this element is hidden by then.</summary>
    public static void DelayedAction(float delay, Action action)
    {
        if (TweenEngine is not { } engine)
            return;
        var sequence = engine.CreateSequence(null, -1);
        engine.AppendInterval(sequence, delay);
        engine.OnComplete(sequence, action);
    }

    // Tables are drawn as rows, one for each record. A row gets the caller's parameters, then its record and its number
    // in the table.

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
                Log.Told($"{item.ReferenceId} !item.Reference.Draw", this);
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
