using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>Looks for a screen before the window library does, which crashes where there is none.</summary>
static partial class LinuxScreen
{
    public static bool IsThere()
    {
        try
        {
            var display = Open(null);
            if (display == 0)
                return false;
            var canDraw = HasExtension(display, "GLX", out _, out _, out _);
            Close(display);
            return canDraw != 0;
        }
        catch (DllNotFoundException)
        {
            return false;
        }
    }

    [LibraryImport("libX11.so.6", EntryPoint = "XOpenDisplay", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint Open(string? name);

    [LibraryImport("libX11.so.6", EntryPoint = "XQueryExtension", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int HasExtension(nint display, string name, out int code, out int firstEvent, out int firstError);

    [LibraryImport("libX11.so.6", EntryPoint = "XCloseDisplay")]
    private static partial int Close(nint display);
}
