using System.Globalization;

namespace Fairground.Runtime;

/// <summary>
/// Shows developers and testers the log over the running game and takes their commands, which it tells its
/// subscribers as <see cref="Message.Cheat"/>. Players can look but not cheat: the environment variable
/// FAIRGROUND_DEV lets commands through.
/// </summary>
[UpdateOrder(-4)] // No text field keeps its key from it.
public sealed class RealtimeConsole : StaticBehaviour, IConsole
{
    /// <summary>
    /// Older lines are forgotten, or a long game would fill the memory with them. Where a line comes from is kept for trouble only.
    /// </summary>
    const int MostLines = 1000;

    readonly Queue<History> history = [];
    RealtimeDebug? log;

    readonly List<HistoryCheat> historyCheats = [];
    List<string> currentHints = [];
    int currentHistoryId;
    int currentHintId = -1;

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
        if (message != Message.Debug)
            return;
        var stack = parameters.Get<LogLevel>() >= LogLevel.Warning ? parameters.Get<string[]>() : null;
        Add(new HistoryLog(parameters.Str() ?? "", parameters.ElementAtOrDefault(2), stack));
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
        if (!Input.WentDown(OpenButton))
            return;
        Switch();
        // A player who was writing his name gets no sign of it.
        Input.TakeKeyboard(except: OpenButton);
    }

    protected override void OnDestroy() => log?.Dispose();

    void Add(History entry)
    {
        history.Enqueue(entry);
        if (history.Count > MostLines)
            history.Dequeue();
        Version++;
    }

    // The line that is being typed: earlier ones come back with the arrow keys, and Tab completes it.

    /// <summary>Completions with an argument, such as "setmap 3".</summary>
    public List<string> Hints { get; } = [];

    public string CurrentCheat { get; private set; } = "";

    public IReadOnlyList<string> CurrentHints => currentHints;

    /// <summary>The player has typed.</summary>
    public void Edit(string text)
    {
        if (text == CurrentCheat)
            return;
        CurrentCheat = text;
        currentHintId = -1;
        currentHints = text.Length == 0 ? [] : Cheats.Where(cheat => cheat.StartsWith(text, StringComparison.Ordinal)).ToList();
    }

    /// <summary>Puts in the next completion, after the last the first.</summary>
    public void Complete()
    {
        if (currentHints.Count == 0)
            return;
        currentHintId = (currentHintId + 1) % currentHints.Count;
        CurrentCheat = currentHints[currentHintId];
    }

    /// <summary>-1 brings back the command before, 1 the one after; beyond the end it starts again at the other.</summary>
    public void Recall(int step)
    {
        if (historyCheats.Count == 0)
            return;
        currentHistoryId += step;
        if (currentHistoryId < 0)
            currentHistoryId = historyCheats.Count - 1;
        if (currentHistoryId >= historyCheats.Count)
            currentHistoryId = 0;
        Edit(historyCheats[currentHistoryId].Message);
    }

    public void Run()
    {
        if (CurrentCheat.Length == 0)
            return;
        var words = CurrentCheat.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var cheat = TakesCheats ? Find(words.FirstOrDefault()) : Cheat.None;
        var entry = new HistoryCheat(CurrentCheat, cheat != Cheat.None);
        historyCheats.Add(entry);
        Add(entry);
        Reset();
        if (cheat != Cheat.None)
            Use(cheat, words.ElementAtOrDefault(1) ?? "");
    }

    void Use(Cheat cheat, string argument)
    {
        if (cheat == Cheat.Debug)
            DebugColored = !DebugColored;
        if (float.TryParse(argument, CultureInfo.InvariantCulture, out var value))
            argument = "";
        Log.Info($"Use cheat [{cheat}]! Parameters [float:{value}; string:{argument}]", this);
        Event(Message.Cheat, cheat, value, argument);
    }

    void Reset()
    {
        Edit("");
        currentHistoryId = historyCheats.Count;
    }

    IEnumerable<string> Cheats => Enum.GetNames<Cheat>().Concat(Hints).Select(cheat => cheat.ToLowerInvariant());

    // By name alone: a number is no command.
    static Cheat Find(string? word) =>
        Enum.GetValues<Cheat>().FirstOrDefault(cheat => cheat.ToString().Equals(word, StringComparison.OrdinalIgnoreCase));
}
