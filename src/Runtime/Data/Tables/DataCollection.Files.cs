namespace Fairground.Runtime;

// How a table is read, completed and written.
public abstract partial class DataCollection
{
    /// <summary>From the table's file or, when there is none, from the design table alone.</summary>
    public virtual void Load() => Load(BehaviourBase.Files?.GetFromFile(ReferenceType));

    /// <summary>From its part of a whole profile.</summary>
    public virtual void Load(string key, Dictionary<string, object?>? data) =>
        Load(data.Extract<Dictionary<string, object?>>(key));

    public virtual void Load(Dictionary<string, object?>? data)
    {
        Extract(data);
        Init();
        Changed = true;
    }

    /// <summary>Takes over what is stored: into the records that are there already, and into new ones.</summary>
    public virtual void Extract(Dictionary<string, object?>? data)
    {
        if (data.Extract<List<object?>>("items") is { } stored)
            Merge([.. stored.OfType<Dictionary<string, object?>>()]);
    }

    public virtual void Add(Dictionary<string, object?> data) => Merge([data]);

    public void Initialization() => Init();

    /// <summary>Gives the player a record of everything that is new in the game, and takes those of what is gone.</summary>
    public virtual void Init()
    {
        if (Reference is not { FullInitialize: true } design)
            return;
        foreach (var thing in design.Items)
        {
            if (!Contains(thing.Id) && Create(thing) is { } record)
                Add(record);
        }
        foreach (var record in items.Where(record => record.Reference is null).ToList())
        {
            Log.Warning($"Delete obsolete data: {record.ReferenceId}");
            Remove(record);
        }
    }

    /// <summary>
    /// Writes the table when it has changed. Without its design table nobody could tell what is worth keeping: the
    /// file stays as it is.
    /// </summary>
    public void Save()
    {
        if (!Changed || Reference is null || BehaviourBase.Files is not { } files)
            return;
        files.PutIntoFile(ReferenceType, Serialize());
        Changed = false;
    }

    public virtual Dictionary<string, object?> Serialize()
    {
        var stored = new List<object?>(items.Count);
        foreach (var record in items)
        {
            if (record.Reference is not null)
                stored.Add(record.Serialize());
        }
        return new() { ["items"] = stored };
    }
}
