using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>Asks the system for the player's language, for the process itself knows no culture.</summary>
static partial class SystemLocale
{
    const int LongestName = 85;

    /// <summary>Earlier ones outweigh later ones.</summary>
    static readonly string[] variables = ["LC_ALL", "LC_MESSAGES", "LANG"];

    public static string Read() => ToTag(OperatingSystem.IsWindows() ? ReadWindows() : ReadEnvironment());

    /// <summary>From "de_DE.UTF-8" or "de-DE" to "de-DE"; English where the system has no language.</summary>
    public static string ToTag(string? locale)
    {
        var name = locale?.Split('.', '@')[0].Replace('_', '-');
        return name is null or "" or "C" or "POSIX" ? "en" : name;
    }

    static string? ReadEnvironment() =>
        variables.Select(Environment.GetEnvironmentVariable).FirstOrDefault(value => !string.IsNullOrEmpty(value));

    static unsafe string ReadWindows()
    {
        var name = stackalloc char[LongestName];
        return new string(name, 0, Math.Max(0, GetUserDefaultLocaleName(name, LongestName) - 1));
    }

    [LibraryImport("kernel32")]
    private static unsafe partial int GetUserDefaultLocaleName(char* name, int length);
}
