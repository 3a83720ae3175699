namespace Fairground.Runtime;

/// <summary>Things of one kind, one of which is the player's present choice.</summary>
public abstract class DataSelectableObjects<T>(ReferenceType type = ReferenceType.Selectable) : DataTable<T>(type)
    where T : DataSelectableObject, new()
{
    /// <summary>Null chooses nothing.</summary>
    public T? Current
    {
        get => All.FirstOrDefault(record => record.IsCurrent);
        set
        {
            foreach (var record in All.ToList())
                record.SetCurrent(record == value);
            Send();
        }
    }

    public T? Random => All.ToList().RandomElement();

    IEnumerable<T> All => Items.Cast<T>();

    /// <summary>Any but those that are there already; null when all are.</summary>
    public T? GetRandom(IEnumerable<T> inScene) => All.Except(inScene).ToList().RandomElement();

    /// <summary>A choice that is gone from the game gives way to the default.</summary>
    public override void Load(Dictionary<string, object?>? data)
    {
        base.Load(data);
        if (Current?.Reference is null && All.FirstOrDefault(record => record.Reference is { IsDefault: true }) is { } usual)
            Current = usual;
    }
}
