namespace Fairground.Engine;

/// <summary>Components that have woken and wait for their start.</summary>
static class Starts
{
    static readonly PerRun<List<Component>> waiting = new(() => []);

    public static void Add(Component component) => waiting.Value.Add(component);

    /// <summary>Those created by a start also start in this pass.</summary>
    public static void Run()
    {
        var list = waiting.Value;
        for (var i = 0; i < list.Count; i++)
            list[i].StartOnce();
        list.Clear();
    }
}
