using System.Numerics;

namespace Fairground.Runtime;

/// <summary>
/// What the console looks like while it is open: the last lines of its history, the command that is being typed
/// and, below, what that could become. It is measured in pixels, so that it shows as much as the window can hold.
/// </summary>
public sealed class ConsolePanel : BehaviourBase
{
    public const float FontSize = 12;

    const float LineHeight = 14;

    int shownVersion = -1;
    string? shownCheat;

    public Label? Lines { get; set; }

    public TextField? Command { get; set; }

    public SceneObject? HintWindow { get; set; }

    public Label? Hints { get; set; }

    RealtimeConsole? Console => GetAbove<RealtimeConsole>();

    /// <summary>As many as fit into a quarter of the window, without its title.</summary>
    int HistoryCount => (int)((Rect.Height / 4 - 48) / LineHeight) + 1;

    protected override void OnEnable() => FitWindow();

    protected override void OnStart()
    {
        Command?.Changed.Add(text => Console?.Edit(text));
        Command?.Submitted.Add(_ => Console?.Run());
    }

    protected override void OnUpdate()
    {
        if (Console is not { } console || Command is null)
            return;
        FitWindow();
        ReadKeys(console);
        Command.Text = console.CurrentCheat;
        // The key that opens the console would be the first sign of the command.
        if (!Input.WentDown(console.OpenButton))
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
        if (shownVersion == console.Version || Lines is null)
            return;
        shownVersion = console.Version;
        var hidden = console.History.Count - HistoryCount;
        Lines.Text = string.Join("\n", console.History.Skip(hidden).Select(entry => entry.HistoryString));
    }

    void ShowHints(RealtimeConsole console)
    {
        if (shownCheat == console.CurrentCheat)
            return;
        shownCheat = console.CurrentCheat;
        var hints = console.CurrentHints;
        HintWindow?.Active = hints.Count > 0;
        HintWindow?.Rect?.SizeDelta = new Vector2(Rect.Width / 8 + 24, 32 + LineHeight * hints.Count);
        Hints?.Text = string.Join("\n", hints.Select(hint => hint == shownCheat ? hint.Color("yellow") : hint));
    }

    void FitWindow() => GetAbove<Canvas>()?.ReferenceSize = Display.Size / Display.Scale;
}
