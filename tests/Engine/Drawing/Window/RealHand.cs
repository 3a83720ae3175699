/*
 * Acts on a window from outside through Xlib, over a connection of its own. The constructor asks
 * once which window has the focus and keeps it as the target, so the tested window must have the
 * focus before a RealHand is made. Methods that only send requests end with Flush, so the server
 * has handled them on return; the game still has to read the resulting events. Ask IsThere first,
 * and dispose of it to close the connection.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Fairground.Engine.Tests;

/// <summary>Does to the window that has the focus what a player and his desktop do, by way of the X server.</summary>
sealed partial class RealHand : IDisposable
{
    /// <summary>
    /// Values of the X protocol: the event types, then RevertToParent, CurrentTime and the first
    /// button.
    /// </summary>
    const int KeyPress = 2, KeyRelease = 3, ButtonPress = 4, ButtonRelease = 5, ToParent = 2, Now = 0, LeftButton = 1;

    /// <summary>
    /// Opened before the constructor body runs, which already needs it. A null name means the
    /// display named by the environment.
    /// </summary>
    readonly nint display = Open(0);
    /// <summary>
    /// Stays the same after the focus has gone elsewhere, which is how GiveFocus finds its way
    /// back.
    /// </summary>
    readonly nint window;

    /// <summary>Windows and Macs have other ways.</summary>
    public static bool IsThere => OperatingSystem.IsLinux();

    public RealHand() => Focused(display, out window, out _);

    /// <summary>
    /// Has the layout shared by Xlib's key and button events, with Code as the keycode or the
    /// button. The size is that of the whole XEvent union on 64-bit systems, which XSendEvent
    /// expects to be given.
    /// </summary>
    [StructLayout(LayoutKind.Sequential, Size = 192)]
    struct PressEvent
    {
        public int Kind;
        public nint Serial;
        public int IsSent;
        public nint Display, Window, Root, Child, Time;
        public int X, Y, RootX, RootY;
        public uint State, Code;
        public int IsSameScreen;
    }

    public void Dispose() => Close(display);

    /// <summary>To a place in the window, from its upper left corner.</summary>
    public void MoveMouse(int x, int y)
    {
        // No source window is named, so the pointer moves from wherever it is. Places outside the
        // window, even negative ones, are allowed, and the server stops it at the edge of the
        // screen.
        Warp(display, 0, window, 0, 0, 0, 0, x, y);
        Flush(display, 0);
    }

    /// <summary>Where the mouse is, from the same corner.</summary>
    public Vector2 Mouse
    {
        get
        {
            Query(display, window, out _, out _, out _, out _, out var x, out var y, out _);
            return new Vector2(x, y);
        }
    }

    /// <summary>Keeps the mouse from all others, as a desktop does that moves a window by its title.</summary>
    public void HoldMouse()
    {
        const int goesOn = 1;
        // Zero is success; the server refuses while another client holds the pointer. With an
        // empty event mask and no sharing, nobody gets mouse events until ReleaseMouse.
        Assert.Equal(0, Grab(display, window, 0, 0, goesOn, goesOn, 0, 0, Now));
    }

    public void ReleaseMouse()
    {
        Ungrab(display, Now);
        Flush(display, 0);
    }

    /// <summary>Faster than anybody can.</summary>
    public void Click(int times)
    {
        for (var i = 0; i < times; i++)
        {
            // Nothing waits between press and release, so several clicks can reach the window
            // within one frame.
            Send(ButtonPress, LeftButton);
            Send(ButtonRelease, LeftButton);
        }
        Flush(display, 0);
    }

    /// <summary>As fast, by the system's names of the keys.</summary>
    public void Type(params string[] keys)
    {
        foreach (var key in keys)
        {
            // From the name to the key symbol, and from there to the code on the present keyboard
            // layout. No Shift is sent along, so a name gives what its key writes alone.
            var code = CodeOf(display, SignOf(key));
            Send(KeyPress, code);
            Send(KeyRelease, code);
        }
        Flush(display, 0);
    }

    /// <summary>A window that none has would get it back from the window manager.</summary>
    public void TakeFocus()
    {
        // A child of the tested window, one pixel in size. It is left in place because the focus
        // would go back to its parent if it were destroyed; the server removes it when the
        // connection closes.
        var other = Create(display, window, 0, 0, 1, 1, 0, 0, 0);
        // The server gives the focus only to a window that can be seen, so mapping comes first.
        Map(display, other);
        Focus(other);
    }

    public void GiveFocus() => Focus(window);

    /// <summary>Lays another window over it and takes it away again.</summary>
    public void Cover()
    {
        // Its background is 0, black. As a child it is cut off at the tested window's edges, and
        // its black remains there after it is gone until the window is painted again.
        var other = Create(display, window, 0, 0, 4000, 4000, 0, 0, 0);
        Map(display, other);
        Flush(display, 0);
        Destroy(display, other);
        Flush(display, 0);
    }

    /// <summary>What the player sees at a place in the window, as 0xRRGGBB.</summary>
    public uint ColorAt(int x, int y)
    {
        const int wholePixels = 2;
        // Reads one pixel with all its planes and drops what lies above the 24 bits of colour.
        return (uint)PixelOf(Photograph(display, window, x, y, 1, 1, -1, wholePixels), 0, 0) & 0xFFFFFF;
    }

    void Focus(nint target)
    {
        SetFocus(display, target, ToParent, Now);
        Flush(display, 0);
    }

    void Send(int kind, uint code)
    {
        var message = new PressEvent { Kind = kind, Display = display, Window = window, Code = code, IsSameScreen = 1 };
        // An empty event mask sends the event to the client that made the window, whichever events
        // that client has selected.
        Send(display, window, 1, 0, ref message);
    }

    /// <summary>
    /// Xlib's window numbers and unsigned longs are as wide as a pointer on 64-bit Linux, hence
    /// nint for them here and below.
    /// </summary>
    [LibraryImport("libX11.so.6", EntryPoint = "XCreateSimpleWindow")]
    private static partial nint Create(
        nint display, nint parent, int x, int y, uint width, uint height, uint border, nint borderColor, nint color);

    [LibraryImport("libX11.so.6", EntryPoint = "XMapWindow")]
    private static partial int Map(nint display, nint window);

    [LibraryImport("libX11.so.6", EntryPoint = "XDestroyWindow")]
    private static partial int Destroy(nint display, nint window);

    [LibraryImport("libX11.so.6", EntryPoint = "XGetImage")]
    private static partial nint Photograph(nint display, nint window, int x, int y, uint width, uint height, nint planes, int format);

    [LibraryImport("libX11.so.6", EntryPoint = "XGetPixel")]
    private static partial nint PixelOf(nint picture, int x, int y);

    [LibraryImport("libX11.so.6", EntryPoint = "XOpenDisplay")]
    private static partial nint Open(nint name);

    [LibraryImport("libX11.so.6", EntryPoint = "XCloseDisplay")]
    private static partial int Close(nint display);

    /// <summary>
    /// XSync sends what is queued and waits until the server has dealt with it. Zero for the last
    /// argument keeps events that have arrived.
    /// </summary>
    [LibraryImport("libX11.so.6", EntryPoint = "XSync")]
    private static partial int Flush(nint display, int forgets);

    [LibraryImport("libX11.so.6", EntryPoint = "XGetInputFocus")]
    private static partial int Focused(nint display, out nint window, out int goesTo);

    [LibraryImport("libX11.so.6", EntryPoint = "XSetInputFocus")]
    private static partial int SetFocus(nint display, nint window, int goesTo, nint time);

    [LibraryImport("libX11.so.6", EntryPoint = "XWarpPointer")]
    private static partial int Warp(nint display, nint from, nint to, int x, int y, uint width, uint height, int toX, int toY);

    [LibraryImport("libX11.so.6", EntryPoint = "XQueryPointer")]
    private static partial int Query(
        nint display, nint window, out nint root, out nint child, out int rootX, out int rootY, out int x, out int y, out uint state);

    [LibraryImport("libX11.so.6", EntryPoint = "XGrabPointer")]
    private static partial int Grab(
        nint display, nint window, int sharesEvents, uint events, int pointerMode, int keyboardMode, nint limits, nint picture, nint time);

    [LibraryImport("libX11.so.6", EntryPoint = "XUngrabPointer")]
    private static partial int Ungrab(nint display, nint time);

    [LibraryImport("libX11.so.6", EntryPoint = "XStringToKeysym", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint SignOf(string key);

    /// <summary>
    /// Gives 0 for a symbol that no key has.
    /// </summary>
    [LibraryImport("libX11.so.6", EntryPoint = "XKeysymToKeycode")]
    private static partial byte CodeOf(nint display, nint sign);

    [LibraryImport("libX11.so.6", EntryPoint = "XSendEvent")]
    private static partial int Send(nint display, nint window, int toParents, nint mask, ref PressEvent message);
}
