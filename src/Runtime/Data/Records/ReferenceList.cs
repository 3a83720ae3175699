using System.Collections;

namespace Fairground.Runtime;

/// <summary>
/// A design table that can also be authored as a plain list, where nobody asks for its records by id:
/// <code>new ReferenceRewardsUniversal { new(CommonRecords.Gold, 50) }</code>
/// </summary>
public abstract class ReferenceList<T>(ReferenceType type) : ReferenceTable<T>(type), IEnumerable<T> where T : ReferenceBase
{
    /// <summary>One without an id gets its number.</summary>
    public virtual void Add(T record) => this[record.Id.Length > 0 ? record.Id : $"{Records.Count}"] = record;

    public IEnumerator<T> GetEnumerator() => Records.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
