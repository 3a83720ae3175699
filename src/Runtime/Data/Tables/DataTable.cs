namespace Fairground.Runtime;

/// <summary>A runtime table whose records are of one class.</summary>
public abstract class DataTable<T>(ReferenceType type) : DataCollection where T : Data, new()
{
    public override ReferenceType ReferenceType => type;

    public override Data? Create(IReference reference) => New().Begin(NextId, reference);

    public override Data? Create(Dictionary<string, object?> data)
    {
        var record = New();
        record.Deserealize(data);
        return record;
    }

    /// <summary>A game that knows more of these things makes records of its own here.</summary>
    protected virtual T Make() => new();

    T New()
    {
        var record = Make();
        (record.Type, record.DataCollection, record.ReferenceCollection) = (ReferenceType, this, Reference);
        return record;
    }
}
