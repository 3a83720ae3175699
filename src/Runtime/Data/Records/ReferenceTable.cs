using System.Diagnostics.CodeAnalysis;

namespace Fairground.Runtime;

/// <summary>
/// A design table whose records are of one class. It is authored as a list of ids with what they stand for:
/// <code>new ReferenceBools { ["bools.rated"] = new(), ["bools.vibration"] = new() { DefaultValue = true } }</code>
/// </summary>
public abstract class ReferenceTable<T>(ReferenceType type) : ReferenceCollection(type) where T : ReferenceBase
{
    List<T> records = [];

    public IReadOnlyList<T> Records => records;

    public override List<IReference> Items => [.. records];

    [DisallowNull]
    public T? this[string id]
    {
        get => GetRef<T>(id);
        set
        {
            value.Id = id;
            if (value.Type == ReferenceType.None)
                value.Type = Type;
            records.Add(value);
            Forget();
        }
    }

    /// <summary>A table with several kinds of records goes by a word in the dictionary.</summary>
    public override IReference? CreateItem(Dictionary<string, object?>? data) => Activator.CreateInstance<T>().From(data);

    /// <summary>These in place of all that it has.</summary>
    public void SetList(IEnumerable<T> list) => Save([.. list]);

    public override void Save(List<IReference> list)
    {
        records = [.. list.OfType<T>()];
        base.Save(list);
    }
}
