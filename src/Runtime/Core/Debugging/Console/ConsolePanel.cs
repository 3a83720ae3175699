namespace Fairground.Runtime;

/// <summary>
/// What the console looks like while it is open: the last lines of its history, the command that is being typed
/// and, below, what that could become. It is as large in every window, so that a larger one shows more.
/// </summary>
[UpdateOrder(-3)] // Before the text field, which takes all that it can read.
public sealed class ConsolePanel : BehaviourBase
{
    public const float FontSize = 24;

    const float LineHeight = FontSize * 1.22f;
    const float UnitsPerPixel = 2;

    /// <summary>The first lines of a stack are those of the log itself.</summary>
    const int LinesOfTheLog = 5;

    (int Version, int Count) shown;
    string? shownCheat;

    public Label? Lines { get; set; }

    public TextField? Command { get; set; }

    public SceneObject? HintWindow { get; set; }

    public Label? Hints { get; set; }

    RealtimeConsole? Console => GetAbove<RealtimeConsole>();

    protected override void OnEnable() => FitWindow();

    protected override void OnStart()
    {
        Command?.Changed.Add(text => Console?.Edit(text));
        Command?.Submitted.Add(_ => Console?.Run());
    }

    protected override void OnUpdate()
    {
        if (Console is not { } console)
            return;
        ReadKeys(console);
        // The key that opens the console would be the first sign of the command.
        if (Input.IsDown(console.OpenButton) || Input.WentUp(console.OpenButton))
            Input.TakeKeyboard(except: console.OpenButton);
        else
            Command?.Focus();
    }

    protected override void OnLateUpdate()
    {
        if (Console is not { } console)
            return;
        FitWindow();
        Command?.Text = console.CurrentCheat;
        ShowHints(console);
        ShowLines(console);
    }

    static void ReadKeys(RealtimeConsole console)
    {
        if (Takes(Key.Up))
            console.Recall(-1);
        if (Takes(Key.Down))
            console.Recall(1);
        if (Takes(Key.Tab))
            console.Complete();
    }

    static bool Takes(Key key)
    {
        if (!Input.Types(key))
            return false;
        Input.Take(key);
        return true;
    }

    void ShowLines(RealtimeConsole console)
    {
        var wanted = (console.Version, Count: (int)((Lines?.Rect.Height ?? 0) / LineHeight));
        if (shown == wanted)
            return;
        shown = wanted;
        var lines = console.History.SelectMany(entry => entry.HistoryString.Split('\n').Concat(entry.Stack(LinesOfTheLog)))
            .TakeLast(wanted.Count);
        // Some colours of the log are made for bright paper.
        Lines?.Text = string.Join('\n', lines).Replace("<color=blue>", "<color=lightblue>").Replace("<color=green>", "<color=lime>");
    }

    void ShowHints(RealtimeConsole console)
    {
        if (shownCheat == console.CurrentCheat)
            return;
        shownCheat = console.CurrentCheat;
        HintWindow?.Active = console.CurrentHints.Count > 0;
        Hints?.Text = string.Join('\n', console.CurrentHints.Select(hint => hint == shownCheat ? hint.Color("yellow") : hint));
    }

    void FitWindow() => GetAbove<Canvas>()?.ReferenceSize = Display.Size / Display.Scale * UnitsPerPixel;
}
