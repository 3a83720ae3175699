using System.ComponentModel;
using System.Diagnostics;

namespace Fairground.Engine;

/// <summary>Shows web pages in the player's own browser.</summary>
public static class WebPage
{
    static readonly PerRun<Action<Uri>> launch = new(() => page => Log.Info($"Without a window, {page} is not opened."));

    internal static Action<Uri> Launch { get => launch.Value; set => launch.Value = value; }

    /// <summary>False when the address is none of the web's, or nothing could show it.</summary>
    public static bool Open(string address)
    {
        // Anything else could start a program or open a file of the player's.
        if (!Uri.TryCreate(address, UriKind.Absolute, out var page) || (page.Scheme != "https" && page.Scheme != "http"))
        {
            Log.Error($"'{address}' is no web address: it must begin with https://.");
            return false;
        }
        try
        {
            Launch(page);
            return true;
        }
        catch (Exception e) when (e is Win32Exception or InvalidOperationException or FileNotFoundException)
        {
            Log.Error($"No browser could be started; the page is {page}. {e.Message}");
            return false;
        }
    }

    // The address is handed over as one argument: no shell ever reads it.
    internal static void Start(Uri page)
    {
        var opener = OperatingSystem.IsWindows()
            ? new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true }
            : new ProcessStartInfo(OperatingSystem.IsMacOS() ? "open" : "xdg-open", [page.AbsoluteUri]);
        Process.Start(opener)?.Dispose();
    }
}
