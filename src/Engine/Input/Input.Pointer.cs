namespace Fairground.Engine;

// What the game asks of the pointer and the clipboard. The window follows.
public static partial class Input
{
    static readonly PerRun<PointerMode> pointerMode = new(() => PointerMode.Free);
    static readonly PerRun<bool> isPointerHidden = new(() => false);
    static readonly PerRun<string> clipboard = new(() => "");

    public static PointerMode PointerMode { get => pointerMode.Value; set => pointerMode.Value = value; }

    public static bool IsPointerHidden { get => isPointerHidden.Value; set => isPointerHidden.Value = value; }

    /// <summary>The system's clipboard; without a window one of its own.</summary>
    public static string Clipboard
    {
        get => Window.Current is { } window ? window.Clipboard : clipboard.Value;
        set
        {
            clipboard.Value = value;
            if (Window.Current is { } window)
                window.Clipboard = value;
        }
    }
}
