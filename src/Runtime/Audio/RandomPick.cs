namespace Fairground.Runtime;

/// <summary>Draws that don't repeat themselves too soon: the same shot or step twice in a row sounds like a machine.</summary>
static class RandomPick
{
    /// <summary>
    /// One of the choices, but none of the last picks: with a count of 2 never the same twice, with 1 any. However
    /// great the count, one choice always stays free. The default when there are none.
    /// </summary>
    public static T? Draw<T>(List<T> choices, List<T> denied, int uniqueCount)
    {
        if (choices.Count == 0)
            return default;
        var barred = Math.Clamp(uniqueCount, 1, Distinct(choices)) - 1;
        if (denied.Count > barred)
            denied.RemoveRange(0, denied.Count - barred);
        T picked;
        do
            picked = choices[Chance.Range(0, choices.Count)];
        while (denied.Contains(picked));
        denied.Add(picked);
        return picked;
    }

    static int Distinct<T>(List<T> choices)
    {
        var count = 0;
        for (var i = 0; i < choices.Count; i++)
            count += choices.IndexOf(choices[i]) == i ? 1 : 0;
        return count;
    }
}
