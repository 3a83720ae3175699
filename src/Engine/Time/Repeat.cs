namespace Fairground.Engine;

/// <summary>
/// A call that comes back every some seconds of game time. Unlike a routine it goes on while its object is
/// inactive; it ends when it is cancelled or the component is destroyed.
/// </summary>
public sealed class Repeat
{
    static readonly PerRun<List<Repeat>> all = new(() => []);

    readonly Component owner;
    readonly Action action;
    readonly float everySeconds;
    double due;

    Repeat(Component owner, Action action, float everySeconds)
    {
        this.owner = owner;
        this.action = action;
        this.everySeconds = everySeconds;
    }

    public bool IsRunning { get; private set; } = true;

    public void Cancel() => IsRunning = false;

    internal static Repeat Begin(Component owner, Action action, float afterSeconds, float everySeconds)
    {
        var repeat = new Repeat(owner, action, everySeconds) { due = Time.Now + afterSeconds };
        all.Value.Add(repeat);
        return repeat;
    }

    internal static void RunAll()
    {
        var list = all.Value;
        var kept = 0;
        var present = list.Count;
        for (var i = 0; i < present; i++)
        {
            var repeat = list[i];
            repeat.IsRunning &= !repeat.owner.IsDestroyed;
            if (repeat.IsRunning && Time.Now >= repeat.due)
                repeat.Call();
            if (repeat.IsRunning)
                list[kept++] = repeat;
        }
        list.RemoveRange(kept, present - kept);
    }

    void Call()
    {
        due += everySeconds;
        try
        {
            action();
        }
        catch (Exception e)
        {
            Log.Exception(e, owner);
        }
        // A frame makes one call at most, and none is made up for.
        due = Math.Max(due, Time.Now);
        IsRunning &= everySeconds > 0;
    }
}
