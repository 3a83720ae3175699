using System.Runtime.InteropServices;
using System.Text;

namespace Fairground.Engine;

/// <summary>
/// Asks the system what stands on the player's keys: a French keyboard has its A where an American one has the Q. Where
/// it doesn't tell, all keyboards count as American.
/// </summary>
static unsafe partial class KeySigns
{
    /// <summary>The keys that write something, by the number under which Windows knows their place.</summary>
    const string Places = "  1234567890-=  QWERTYUIOP[]  ASDFGHJKL;'` \\ZXCVBNM,./";

    static readonly delegate* unmanaged[Cdecl]<int, int, byte*> nameOf =
        (delegate* unmanaged[Cdecl]<int, int, byte*>)HiddenFunctions.Find("glfwGetKeyName");

    /// <summary>0 where nobody knows.</summary>
    public static char On(Key key) => OperatingSystem.IsWindows() ? OnWindows(key) : nameOf is null ? '\0' : ByLibrary(key);

    static char ByLibrary(Key key)
    {
        var name = nameOf((int)key, 0);
        if (name is null)
            return '\0';
        Rune.DecodeFromUtf8(MemoryMarshal.CreateReadOnlySpanFromNullTerminated(name), out var sign, out _);
        return sign.IsBmp ? (char)sign.Value : '\0';
    }

    static char OnWindows(Key key)
    {
        const int keyAtPlace = 1, signOnKey = 2;
        var layout = LayoutOf(thread: 0);
        return (char)Translate(Translate((uint)Places.IndexOf((char)key), keyAtPlace, layout), signOnKey, layout);
    }

    [LibraryImport("user32", EntryPoint = "GetKeyboardLayout")]
    private static partial nint LayoutOf(uint thread);

    [LibraryImport("user32", EntryPoint = "MapVirtualKeyExW")]
    private static partial uint Translate(uint code, uint how, nint layout);
}
