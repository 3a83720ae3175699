/*
 * Logs the lifecycle hooks of the objects it sits on, and lets a test act inside one of them.
 * Every hook goes through Tell, which writes to a list shared by the diaries and then calls Then
 * if the hook is the one named in When. Step, update and late are written only by talkative
 * diaries, but reach Then regardless.
 */
namespace Fairground.Engine.Tests;

/// <summary>Writes down what it hears, as "name:hook".</summary>
public class Diary : Component
{
    static readonly PerRun<List<string>> lines = new(() => []);

    /// <summary>
    /// Empties the list as it reads, so each call answers only what came since the last.
    /// </summary>
    public static string Read()
    {
        var text = string.Join(' ', lines.Value);
        lines.Value.Clear();
        return text;
    }

    public static void Write(string line) => lines.Value.Add(line);

    [NotAuthored]
    public Action<Diary>? Then { get; set; }

    /// <summary>The hook in which <see cref="Then"/> is called.</summary>
    public string When { get; set; } = "";

    public bool IsTalkative { get; set; }

    protected override void OnWake() => Tell("wake");

    protected override void OnEnable() => Tell("enable");

    protected override void OnStart() => Tell("start");

    protected internal override void OnStep() => Tell("step", IsTalkative);

    protected internal override void OnUpdate() => Tell("update", IsTalkative);

    protected internal override void OnLateUpdate() => Tell("late", IsTalkative);

    protected override void OnDisable() => Tell("disable");

    protected override void OnDestroy() => Tell("destroy");

    void Tell(string hook, bool aloud = true)
    {
        if (aloud)
            Write($"{Name}:{hook}");
        // When is read anew on each call, so Then can clear it to act just once.
        if (When == hook)
            Then?.Invoke(this);
    }
}
