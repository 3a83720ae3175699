namespace Fairground.Engine;

/// <summary>Lists for short use on busy paths: rent one, return it in the same method.</summary>
static class Lists<T>
{
    [KeptBetweenRuns("Empty lists are the same in every run.")]
    static readonly Stack<List<T>> free = new();

    public static List<T> Rent() => free.TryPop(out var list) ? list : [];

    public static void Return(List<T> list)
    {
        list.Clear();
        free.Push(list);
    }
}
