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

    T New() => new() { Type = ReferenceType, DataCollection = this, ReferenceCollection = Reference };
}
