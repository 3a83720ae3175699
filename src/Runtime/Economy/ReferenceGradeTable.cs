namespace Fairground.Runtime;

/// <summary>One step of something that rises step by step.</summary>
public interface IGrade
{
    long Level { get; set; }
}

/// <summary>
/// The steps of one thing, found by their level. Written as a plain list they count from 0; with ids they have the
/// levels that they are given.
/// </summary>
public abstract class ReferenceGradeTable<T>(ReferenceType type) : ReferenceList<T>(type) where T : ReferenceBase, IGrade
{
    Dictionary<long, T>? itemsByLevel;

    /// <summary>Of several grades of one level the last.</summary>
    public IReadOnlyDictionary<long, T> ItemsByLevel => itemsByLevel ??= ByLevel();

    public override void Add(T grade)
    {
        grade.Level = Records.Count;
        base.Add(grade);
    }

    /// <summary>The highest. Where the grades are still to come, there is room to count on.</summary>
    public long LastLevel => ItemsByLevel.Keys.DefaultIfEmpty(int.MaxValue).Max();

    public T? GetGrade(long level) => ItemsByLevel.GetValueOrDefault(level);

    protected override void Forget()
    {
        base.Forget();
        itemsByLevel = null;
    }

    Dictionary<long, T> ByLevel()
    {
        var found = new Dictionary<long, T>();
        foreach (var grade in Records)
            found[grade.Level] = grade;
        return found;
    }
}
