using System.Globalization;

namespace Fairground.Runtime;

// The line that is being typed: earlier ones come back with the arrow keys, and Tab completes it.
public sealed partial class RealtimeConsole
{
    readonly List<HistoryCheat> historyCheats = [];
    List<string> currentHints = [];
    int currentHistoryId;
    int currentHintId = -1;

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
