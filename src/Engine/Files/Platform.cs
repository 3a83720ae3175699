using System.Reflection;

namespace Fairground.Engine;

public enum PlatformKind
{
    Linux,
    Windows,
    MacOS,
    Android,
    IOS,
    Web,
}

/// <summary>The machine that the game runs on, and the build that runs there.</summary>
public static class Platform
{
    const string DeviceFile = "device.id";

    sealed class State
    {
        public PlatformKind Kind = OperatingSystem.IsWindows() ? PlatformKind.Windows
            : OperatingSystem.IsMacOS() ? PlatformKind.MacOS : PlatformKind.Linux;
        public string Language = SystemLocale.Read();
        public string Version = (Assembly.GetEntryAssembly() ?? typeof(Platform).Assembly).GetName().Version!.ToString(3);
    }

    static readonly PerRun<State> state = new(() => new State());

    /// <summary>
    /// From here on the game, known by that name, has its files on disk and opens pages in the player's browser.
    /// Tests go without.
    /// </summary>
    public static void Connect(string game)
    {
        PlayerFiles.Folder = PlayerFiles.OnDisk(game);
        WebPage.Launch = WebPage.Start;
    }

    /// <summary>What the games take the machine for. Can be set to see what they offer elsewhere.</summary>
    public static PlatformKind Kind { get => state.Value.Kind; set => state.Value.Kind = value; }

    /// <summary>The player's language as the system has it: "en", "de-DE", "pt-BR".</summary>
    public static string Language { get => state.Value.Language; set => state.Value.Language = value; }

    /// <summary>The build's, such as "1.4.0".</summary>
    public static string Version { get => state.Value.Version; set => state.Value.Version = value; }

    /// <summary>Tells this player's game from all others. Made when it is first asked for, and kept with his files.</summary>
    public static string DeviceId
    {
        get
        {
            if (PlayerFiles.Read(DeviceFile) is { Length: > 0 } known)
                return known;
            var made = Guid.NewGuid().ToString("N");
            PlayerFiles.Write(DeviceFile, made);
            return made;
        }
    }
}
