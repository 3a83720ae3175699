namespace Fairground.Runtime;

/// <summary>Draws one of several things before the player's eyes: a light jumps from one to the other, ever more slowly.</summary>
public static class RandomDraw
{
    static readonly (float StepSeconds, int Least, int Most)[] stages = [(0.05f, 8, 10), (0.1f, 5, 8), (0.15f, 3, 5), (0.2f, 3, 3)];

    /// <summary>To be run as a routine. One that is stopped puts its light out and draws nothing.</summary>
    /// <param name="light">Lights a thing up, or puts its light out.</param>
    /// <param name="tick">With each step.</param>
    public static IEnumerator<Wait> Run<T>(IReadOnlyList<T> things, Action<T, bool> light, Action tick, Action<T> drawn) where T : class
    {
        foreach (var (seconds, least, most) in stages)
        {
            T? last = null;
            for (var left = things.Count > 1 ? Chance.Range(least, most + 1) : 0; left > 0; left--)
            {
                var lit = Another(things, last);
                light(lit, true);
                try
                {
                    yield return Wait.Seconds(seconds);
                }
                finally
                {
                    light(lit, false);
                }
                tick();
                last = lit;
            }
        }
        // Whatever was lit last: the draw is fair.
        drawn(things[Chance.Range(0, things.Count)]);
    }

    static T Another<T>(IReadOnlyList<T> things, T? last) where T : class
    {
        var found = things[Chance.Range(0, things.Count)];
        while (found == last)
            found = things[Chance.Range(0, things.Count)];
        return found;
    }
}
