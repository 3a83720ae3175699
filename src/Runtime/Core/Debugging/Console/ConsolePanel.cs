namespace Fairground.Runtime;

/// <summary>
/// What the console looks like while it is open: the last lines of its history, the command that is being typed
/// and, below, what that could become. It is as large in every window, so that a larger one shows more.
/// </summary>
public sealed class ConsolePanel : BehaviourBase
{
    public const float FontSize = 24;

    const float LineHeight = FontSize * 1.22f;
    const float UnitsPerPixel = 2;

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

    // After the text field has read the same keys.
    protected override void OnLateUpdate()
    {
        if (Console is not { } console || Command is null)
            return;
        FitWindow();
        ReadKeys(console);
        Command.Text = console.CurrentCheat;
        // The key that opens the console would be the first sign of the command.
        if (!Input.IsDown(console.OpenButton) && !Input.WentUp(console.OpenButton))
            Command.Focus();
        ShowHints(console);
        ShowLines(console);
    }

    static void ReadKeys(RealtimeConsole console)
    {
        if (Input.Types(Key.Up))
            console.Recall(-1);
        if (Input.Types(Key.Down))
            console.Recall(1);
        if (Input.Types(Key.Tab))
            console.Complete();
    }

    void ShowLines(RealtimeConsole console)
    {
        var wanted = (console.Version, Count: (int)((Lines?.Rect.Height ?? 0) / LineHeight));
        if (shown == wanted)
            return;
        shown = wanted;
        var lines = console.History.SelectMany(entry => entry.HistoryString.Split('\n')).TakeLast(wanted.Count);
        Lines?.Text = string.Join('\n', lines);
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
