using System.Numerics;
using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>
/// What there is to open a window on. The window library crashes where there is nothing, so Linux is asked first. To be
/// kept until the window is open: a Linux screen that its last visitor leaves may begin anew.
/// </summary>
sealed partial class Screen : IDisposable
{
    readonly nint display = OperatingSystem.IsLinux() ? Open(null) : 0;

    Screen() { }

    /// <summary>In pixels; null where the system only tells it to windows.</summary>
    public Vector2? Size => display == 0 ? null : new Vector2(WidthOf(display, 0), HeightOf(display, 0));

    bool CanDraw =>
        !OperatingSystem.IsLinux() || (display != 0 && HasExtension(display, "GLX", out _, out _, out _) != 0);

    /// <summary>Null where nothing can be drawn.</summary>
    public static Screen? Find()
    {
        try
        {
            var screen = new Screen();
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

    [LibraryImport("libX11.so.6", EntryPoint = "XDisplayWidth")]
    private static partial int WidthOf(nint display, int screen);

    [LibraryImport("libX11.so.6", EntryPoint = "XDisplayHeight")]
    private static partial int HeightOf(nint display, int screen);

    [LibraryImport("libX11.so.6", EntryPoint = "XCloseDisplay")]
    private static partial int Close(nint display);
}
