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
        public string? ServerFolder;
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
        PlayerFiles.Connect(game);
        state.Value.ServerFolder = Environment.GetEnvironmentVariable("FAIRGROUND_SERVER") is { Length: > 0 } chosen
            ? chosen
            : Path.Combine(PlayerFiles.Root, "server");
        WebPage.Launch = WebPage.Start;
    }

    /// <summary>One of the player's own folders, also before anything has made it: an empty path would mean wherever one stands.</summary>
    internal static string FolderOf(Environment.SpecialFolder folder) =>
        Environment.GetFolderPath(folder, Environment.SpecialFolderOption.DoNotVerify);

    /// <summary>What the games take the machine for. Can be set to see what they offer elsewhere.</summary>
    public static PlatformKind Kind { get => state.Value.Kind; set => state.Value.Kind = value; }

    /// <summary>The player's language as the system has it: "en", "de-DE", "pt-BR".</summary>
    public static string Language { get => state.Value.Language; set => state.Value.Language = value; }

    /// <summary>The build's, such as "1.4.0".</summary>
    public static string Version { get => state.Value.Version; set => state.Value.Version = value; }

    /// <summary>
    /// Where games without a real server keep what a server would: beside the players' files, or where the environment
    /// variable FAIRGROUND_SERVER says. Null for tests, which keep it in memory.
    /// </summary>
    public static string? ServerFolder => state.Value.ServerFolder;

    /// <summary>
    /// Tells this player's game from all others. Made when it is first asked for, and kept with his files. The environment
    /// variable FAIRGROUND_DEVICE lets one folder pass for another, as if he had changed his phone.
    /// </summary>
    public static string DeviceId
    {
        get
        {
            if (state.Value.ServerFolder is not null && Environment.GetEnvironmentVariable("FAIRGROUND_DEVICE") is { Length: > 0 } chosen)
                return chosen;
            if (PlayerFiles.Read(DeviceFile) is { Length: > 0 } known)
                return known;
            var made = Guid.NewGuid().ToString("N");
            PlayerFiles.Write(DeviceFile, made);
            return made;
        }
    }
}
