namespace Fairground.Runtime;

// Draws and picks. All come from the games' one source of chance, which tests can seed.
public static partial class ExtensionMethods
{
    /// <summary>From 0 up to but without the value; of either sign when asked for.</summary>
    public static int GetRandom(int val, bool bothSignes = false) => Sign(Chance.Range(0, val), bothSignes);

    /// <inheritdoc cref="GetRandom(int, bool)"/>
    public static int GetRnd(int val, bool bothSignes = false) => GetRandom(val, bothSignes);

    /// <summary>From one number up to but without another.</summary>
    public static int GetRandom(int from, int to) => from + GetRandom(to - from);

    /// <inheritdoc cref="GetRandom(int, bool)"/>
    public static float GetRandomF(float val, bool bothSignes = false) =>
        Chance.Range(0, 1 << 24) / (float)(1 << 24) * val * Sign(1, bothSignes);

    /// <inheritdoc cref="GetRandom(int, bool)"/>
    public static float GetRndF(float val, bool bothSignes = false) => GetRandomF(val, bothSignes);

    public static bool _50x50() => GetRandom(2) == 0;

    public static T? GetRnd<T>(this IReadOnlyList<T>? list) => RandomElement(list);

    /// <summary>One of the elements; the default when there are none.</summary>
    public static T? RandomElement<T>(this IReadOnlyList<T>? list, int min = 0, int max = int.MaxValue)
    {
        min = Math.Max(min, 0);
        max = Math.Min(max, list?.Count ?? 0);
        return min < max ? list![Chance.Range(min, max)] : default;
    }

    /// <inheritdoc cref="RandomElement{T}(IReadOnlyList{T}?, int, int)"/>
    public static T? RandomElement<T>(this IEnumerable<T>? items) => RandomElement(items?.ToList());

    /// <summary>One of the elements from one place up to but without another, taken out of the list when asked for.</summary>
    public static T? GetAtRandom<T>(this IList<T> list, int minIndex = 0, int maxIndex = int.MaxValue, bool remove = false)
    {
        minIndex = Math.Max(minIndex, 0);
        maxIndex = Math.Min(maxIndex, list.Count);
        if (minIndex >= maxIndex)
            return default;
        var picked = list[Chance.Range(minIndex, maxIndex)];
        if (remove)
            list.Remove(picked);
        return picked;
    }

    /// <summary>
    /// A pick in which the first elements are likelier: by 200, 100, 50 and then 10 each, unless other weights are
    /// given. A list of weights that is too short is filled up with tens.
    /// </summary>
    public static T? RandomWeightElement<T>(this IReadOnlyList<T>? items, List<int>? weights = null)
    {
        if (items is null or { Count: 0 })
            return default;
        weights ??= [200, 100, 50];
        while (weights.Count < items.Count)
            weights.Add(10);
        var total = 0;
        for (var i = 0; i < items.Count; i++)
            total += weights[i];
        var drawn = Chance.Range(0, total);
        var picked = 0;
        while (drawn < (total -= weights[picked]))
            picked++;
        return items[picked];
    }

    static int Sign(int value, bool bothSignes) => bothSignes && Chance.Range(0, 2) == 0 ? -value : value;
}
