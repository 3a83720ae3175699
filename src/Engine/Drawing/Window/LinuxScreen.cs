using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>
/// Looks for a screen before the window library does, which crashes where there is none. To be kept until the window
/// is open: a screen that its last visitor leaves may begin anew.
/// </summary>
sealed partial class LinuxScreen : IDisposable
{
    readonly nint display = Open(null);

    LinuxScreen() { }

    bool CanDraw => display != 0 && HasExtension(display, "GLX", out _, out _, out _) != 0;

    /// <summary>Null where nothing can be drawn.</summary>
    public static LinuxScreen? Find()
    {
        try
        {
            var screen = new LinuxScreen();
            if (screen.CanDraw)
                return screen;
            screen.Dispose();
        }
        catch (DllNotFoundException)
        {
        }
        return null;
    }

    public void Dispose()
    {
        if (display != 0)
            Close(display);
    }

    [LibraryImport("libX11.so.6", EntryPoint = "XOpenDisplay", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint Open(string? name);

    [LibraryImport("libX11.so.6", EntryPoint = "XQueryExtension", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int HasExtension(nint display, string name, out int code, out int firstEvent, out int firstError);

    [LibraryImport("libX11.so.6", EntryPoint = "XCloseDisplay")]
    private static partial int Close(nint display);
}
