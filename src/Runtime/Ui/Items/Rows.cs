using System.Collections;

namespace Fairground.Runtime;

/// <summary>
/// The rows of a list that a window fills itself: <c>quests.Fill(UIItemType.ItemQuest, QuestsPlace, questsOfToday)</c>. A list that
/// <see cref="ExtensionMethods.Shows"/> a whole table needs no code at all.
/// </summary>
public sealed class Rows<TRow> : IReadOnlyList<TRow> where TRow : class, IUIItem
{
    /// <summary>Those that are shown, and behind them those that wait until they are needed again.</summary>
    readonly List<TRow> made = [];

    public int Count { get; private set; }

    public TRow this[int index] => made[index];

    public int IndexOf(TRow row) => made.IndexOf(row);

    /// <summary>
    /// Gives each record a row below a parent. The row takes the record and its number, unless the caller has other things to tell.
    /// Those that are there already take what they show now. Rows that can do so only once are cleared away before.
    /// </summary>
    public void Fill<TRecord>(
        UIItemType type, SceneObject? parent, IEnumerable<TRecord> records, Func<TRecord, int, object?[]>? telling = null) =>
        Fill(type, _ => parent, records, telling);

    /// <summary>The same where each row has a place of its own.</summary>
    public void Fill<TRecord>(
        UIItemType type, Func<int, SceneObject?> placeOf, IEnumerable<TRecord> records, Func<TRecord, int, object?[]>? telling = null)
    {
        var count = 0;
        foreach (var record in records)
        {
            var parameters = telling?.Invoke(record, count) ?? [record, count];
            if (count < made.Count)
                Renew(count, parameters);
            else if (Add(type, placeOf(count), parameters) is null)
                continue;
            count++;
        }
        while (Count > count)
            Show(made[--Count], false);
    }

    /// <summary>One more, of whatever type. Null where there is no such row.</summary>
    public TRow? Add(UIItemType type, SceneObject? parent, params object?[] parameters)
    {
        if (type.Create<TRow>(parent, parameters) is not { } row)
            return null;
        made.Insert(Count++, row);
        return row;
    }

    public void Clear()
    {
        made.ForEach(static row => row.DestroySelf());
        made.Clear();
        Count = 0;
    }

    public void ForEach(Action<TRow> action)
    {
        foreach (var row in this)
            action(row);
    }

    public IEnumerator<TRow> GetEnumerator() => made.Take(Count).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    void Renew(int index, object?[] parameters)
    {
        if (index == Count)
            Show(made[Count++], true);
        made[index].Initialize(parameters);
    }

    static void Show(TRow row, bool isShown) => (row as Component)?.Object.Active = isShown;
}
