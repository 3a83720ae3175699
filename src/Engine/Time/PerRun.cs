namespace Fairground.Engine;

/// <summary>
/// Class-level state that belongs to one run of a game. <c>Game.Reset()</c> empties all of it, so that a
/// test or a second game starts as a new process would.
/// </summary>
public sealed class PerRun<T>(Func<T> create) : IPerRun
{
    T value = default!;
    int run = -1;

    public T Value
    {
        get
        {
            if (run != PerRun.Current)
                Begin(create());
            return value;
        }
        set => Begin(value);
    }

    void Begin(T first)
    {
        value = first;
        run = PerRun.Current;
    }
}

/// <summary>Marks what is emptied between runs; static fields that can change must be of such a type.</summary>
public interface IPerRun;

/// <summary>
/// On a static field that stays from one run to the next, because what it holds is the same in all of them.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class KeptBetweenRunsAttribute(string why) : Attribute
{
    public string Why => why;
}

static class PerRun
{
    /// <summary>Everything made in an earlier run counts as absent, so that a new run costs nothing.</summary>
    [KeptBetweenRuns("It tells the runs apart.")]
    public static int Current { get; private set; }

    public static void BeginRun() => Current++;
}
