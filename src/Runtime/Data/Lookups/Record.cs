namespace Fairground.Runtime;

/// <summary>
/// A name in a game's list of records: the player's record and the design record are one step away from it. Where a
/// plain id or a <see cref="ReferenceGetter"/> is wanted, it turns into one. It remembers nothing, for it outlives the
/// games that ask it.
/// </summary>
public abstract class Record(ReferenceType type, string id)
{
    public ReferenceType Type => type;

    public string Id => id;

    public IReference? Reference => type.GetRef<IReference>(id);

    public static implicit operator string(Record record) => record.Id;

    public static implicit operator ReferenceGetter(Record record) => new(record.Type, record.Id);

    /// <summary>As where a text is expected.</summary>
    public override string ToString() => id;
}

/// <inheritdoc/>
public sealed class Record<T>(ReferenceType type, string id) : Record(type, id) where T : Data
{
    /// <summary>What the player has of it; null until the profile is loaded.</summary>
    public T? Data => Type.GetNamed<T>(Id);
}

/// <summary>A whole table by its name, as a <see cref="Record"/> is one thing in it.</summary>
public sealed class Table<T>(ReferenceType type) where T : DataCollection
{
    public ReferenceType Type => type;

    /// <summary>What the player has; null until the profile is there.</summary>
    public T? Data => type.GetDatas<T>();

    public static implicit operator ReferenceType(Table<T> table) => table.Type;
}
