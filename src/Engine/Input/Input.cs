using System.Numerics;
using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>
/// Keys, mouse, touches and game pad, as they are in this frame. Positions are pixels from the lower left corner.
/// </summary>
public static class Input
{
    static readonly PerRun<Devices> devices = new(() => new Devices());

    static readonly PerRun<PointerMode> pointerMode = new(() => PointerMode.Free);
    static readonly PerRun<bool> isPointerHidden = new(() => false);
    static readonly PerRun<string> clipboard = new(() => "");

    /// <summary>Where the window, or a test, reports what the player does.</summary>
    internal static Devices Devices => devices.Value;

    /// <summary>Held, from the frame in which it went down to the one before it goes up.</summary>
    public static bool IsDown(Key key) => devices.Value.Has(key, KeyStates.Down);

    /// <summary>Whoever acts on it while something may cover him asks <see cref="Reach.Hears(Component, Key)"/> instead.</summary>
    public static bool WentDown(Key key) => devices.Value.Has(key, KeyStates.WentDown);

    /// <summary>Whoever answers to a press can keep it from all others that look for it later in this frame.</summary>
    public static void Take(Key key) => devices.Value.Take(key);

    /// <summary>
    /// The same with the whole keyboard, for whoever writes. The function keys, which write nothing, stay with the game.
    /// </summary>
    public static void TakeKeyboard(Key except = Key.None) => devices.Value.TakeKeyboard(except);

    public static bool WentUp(Key key) => devices.Value.Has(key, KeyStates.WentUp);

    /// <summary>Went down, or repeats because it is held: for moving through text and lists.</summary>
    public static bool Types(Key key) => devices.Value.Has(key, KeyStates.WentDown | KeyStates.Repeats);

    /// <summary>
    /// What the player reads on a key, for hints: its place has another letter on a French keyboard than on an American
    /// one. Keys without a letter have their own name.
    /// </summary>
    public static string NameOf(Key key) => key is > Key.Space and <= Key.BackQuote ? $"{SignOn(key)}" : $"{key}";

    /// <summary>The same for several, as in "W A S D".</summary>
    public static string NamesOf(params IEnumerable<Key> keys) => string.Join(' ', keys.Select(NameOf));

    /// <summary>The key with a letter, for commands such as Ctrl+C. The keys of play keep their places instead.</summary>
    internal static Key KeyWith(char letter)
    {
        for (var key = Key.Apostrophe; key <= Key.BackQuote; key++)
        {
            if (SignOn(key) == letter)
                return key;
        }
        return (Key)letter;
    }

    // Where people write in other letters, the Latin ones stand beside them, at their American places.
    static char SignOn(Key key)
    {
        const char lastLatin = '\u024F';
        var sign = key is >= Key.Digit0 and <= Key.Digit9 ? '\0' : char.ToUpperInvariant(devices.Value.SignOn(key));
        return sign is > ' ' and <= lastLatin ? sign : (char)key;
    }

    /// <summary>What was typed in this frame. Of a key that somebody has taken, <see cref="Types"/> no longer knows.</summary>
    internal static ReadOnlySpan<KeyStroke> Typed => CollectionsMarshal.AsSpan(devices.Value.Typed);

    /// <summary>Where the mouse is, or where the first finger was last.</summary>
    public static Vector2 MousePosition => devices.Value.MousePosition;

    /// <summary>Since the last frame; goes on while the pointer is locked.</summary>
    public static Vector2 MouseMovement => devices.Value.MouseMovement;

    /// <summary>Notches of the wheel in this frame: up and right are positive.</summary>
    public static Vector2 Wheel => devices.Value.Wheel;

    /// <summary>All fingers on the screen, in the order in which they came.</summary>
    public static ReadOnlySpan<Touch> Touches => CollectionsMarshal.AsSpan(devices.Value.Touches);

    public static float Axis(GamePadAxis axis) => devices.Value.Axes[(int)axis];

    /// <summary>What the names of buttons and axes stand for in this game.</summary>
    public static KeyMap KeyMap => keyMap.Value;

    static readonly PerRun<KeyMap> keyMap = new(() => new KeyMap());

    /// <summary>The same for a button by its name, such as "Jump"; unknown ones are never down.</summary>
    public static bool IsDown(string button) => Has(button, KeyStates.Down);

    public static bool WentDown(string button) => Has(button, KeyStates.WentDown);

    public static bool WentUp(string button) => Has(button, KeyStates.WentUp);

    /// <summary>The value of an axis by its name, such as "Horizontal"; that of an unknown one is 0.</summary>
    public static float Axis(string name)
    {
        var value = KeyMap.Axes.TryGetValue(name, out var axis) ? axis.Read() : 0;
        var pushed = sticks.Value.GetValueOrDefault(name);
        return MathF.Abs(value) > MathF.Abs(pushed) ? value : pushed;
    }

    /// <summary>A stick on the screen holds an axis there until it says something else.</summary>
    internal static void Push(string axis, float value) => sticks.Value[axis] = value;

    static readonly PerRun<Dictionary<string, float>> sticks = new(() => []);

    internal static bool IsAnyDown(Key[] keys) => HasAny(keys, KeyStates.Down);

    static bool Has(string button, KeyStates state) =>
        KeyMap.Buttons.TryGetValue(button, out var keys) && HasAny(keys, state);

    static bool HasAny(Key[] keys, KeyStates state)
    {
        foreach (var key in keys)
        {
            if (devices.Value.Has(key, state))
                return true;
        }
        return false;
    }

    internal static void Read() => devices.Value.Read();

    // What the game asks of the pointer and the clipboard. The window follows.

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
