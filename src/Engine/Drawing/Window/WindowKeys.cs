using System.Text;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>Tells which keys the player presses and what he types. The numbers of keys are the library's own.</summary>
sealed class WindowKeys
{
    readonly List<Key> held = [];
    readonly List<Key> pressed = [];
    readonly Queue<Rune> signs = [];

    public void Report(Devices devices)
    {
        devices.SignOn = KeySigns.On;
        var writing = Ask();
        // The library keeps signs apart from keys. Each key that writes has written the next sign; what is left over was written
        // before, by a key that is held.
        Type(devices, signs.Count - writing);
        foreach (var key in pressed)
        {
            Type(devices, Writes(key) ? 1 : 0);
            // Pressed again, so it was let go in between.
            if (held.Remove(key))
                devices.Release(key);
            devices.Press(key);
            held.Add(key);
        }
        for (var i = held.Count - 1; i >= 0; i--)
            Follow(devices, i);
    }

    static bool Writes(Key key) => key is < Key.Escape or (>= Key.Pad0 and <= Key.PadAdd) or Key.PadEquals;

    /// <summary>Answers how many of the keys write.</summary>
    int Ask()
    {
        pressed.Clear();
        var writing = 0;
        for (var key = (Key)Raylib.GetKeyPressed(); key != Key.None; key = (Key)Raylib.GetKeyPressed())
        {
            pressed.Add(key);
            writing += Writes(key) ? 1 : 0;
        }
        for (var sign = Raylib.GetCharPressed(); sign != 0; sign = Raylib.GetCharPressed())
            signs.Enqueue(new Rune(sign));
        return writing;
    }

    void Type(Devices devices, int count)
    {
        Span<char> letters = stackalloc char[2];
        for (; count > 0 && signs.TryDequeue(out var sign); count--)
            devices.Type(letters[..sign.EncodeToUtf16(letters)]);
    }

    void Follow(Devices devices, int index)
    {
        var key = held[index];
        if (Raylib.IsKeyPressedRepeat((KeyboardKey)key))
            devices.Repeat(key);
        if (Raylib.IsKeyDown((KeyboardKey)key))
            return;
        devices.Release(key);
        held.RemoveAt(index);
    }
}
