namespace Fairground.Runtime;

/// <summary>
/// Shows developers and testers the log over the running game and takes their commands, which it tells its
/// subscribers as <see cref="Message.Cheat"/>. Players can look but not cheat: the environment variable
/// FAIRGROUND_DEV lets commands through.
/// </summary>
public sealed partial class RealtimeConsole : StaticBehaviour, IConsole
{
    /// <summary>Older lines are forgotten, or a long game would fill the memory with them.</summary>
    const int MostLines = 1000;

    readonly Queue<History> history = [];
    RealtimeDebug? log;

    /// <summary>Shows the log's lines too.</summary>
    public bool Debug { get; set; } = true;

    public bool DebugColored { get; set; } = true;

    public Key OpenButton { get; set; } = Key.BackQuote;

    public bool TakesCheats { get; set; } = Runtime.DevelopmentInfo.IsForDevelopers;

    /// <summary>There while the console is open.</summary>
    public SceneObject? Panel { get; set; }

    public bool IsOpen { get; private set; }

    public IReadOnlyCollection<History> History => history;

    /// <summary>Counts up with each new line.</summary>
    public int Version { get; private set; }

    public bool DebugOn => DebugColored;

    public override StaticType StaticType => StaticType.Console;

    public void Switch()
    {
        IsOpen = !IsOpen;
        Panel?.Active = IsOpen;
        Reset();
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.Debug)
            Add(new HistoryLog(parameters.Str() ?? "", parameters.ElementAtOrDefault(2)));
    }

    protected override void OnWake()
    {
        base.OnWake();
        Object.SurviveSceneChanges();
        if (!Debug)
            return;
        log = new RealtimeDebug();
        log.Subscribers.Add(this, log);
    }

    protected override void OnUpdate()
    {
        if (Input.WentDown(OpenButton))
            Switch();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        log?.Dispose();
    }

    void Add(History entry)
    {
        history.Enqueue(entry);
        if (history.Count > MostLines)
            history.Dequeue();
        Version++;
    }
}
