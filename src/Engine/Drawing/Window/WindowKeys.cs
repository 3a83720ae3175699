using System.Text;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>Tells which keys the player presses and what he types. The numbers of keys are the library's own.</summary>
sealed class WindowKeys
{
    readonly List<Key> held = [];

    // Letters first: who types fast has pressed Enter after them, not before.
    public void Report(Devices devices)
    {
        devices.SignOn = KeySigns.On;
        Span<char> letters = stackalloc char[2];
        for (var code = Raylib.GetCharPressed(); code != 0; code = Raylib.GetCharPressed())
            devices.Type(letters[..new Rune(code).EncodeToUtf16(letters)]);
        for (var key = (Key)Raylib.GetKeyPressed(); key != Key.None; key = (Key)Raylib.GetKeyPressed())
        {
            // Pressed again, so it was let go in between.
            if (held.Remove(key))
                devices.Release(key);
            devices.Press(key);
            held.Add(key);
        }
        for (var i = held.Count - 1; i >= 0; i--)
            Follow(devices, i);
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
