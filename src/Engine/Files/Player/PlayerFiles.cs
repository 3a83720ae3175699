namespace Fairground.Engine;

/// <summary>
/// The player's own files: what he has earned and chosen. They live in one folder per game, where the operating
/// system wants them or where the environment variable FAIRGROUND_DATA says; tests keep them in memory. Paths are
/// relative to that folder. What is written within one frame becomes valid together: however the program ends, the
/// next start finds all of it or none.
/// </summary>
public static class PlayerFiles
{
    static readonly PerRun<PlayerFolder> folder = new(() => new PlayerFolder(new FilesInMemory(), hasThread: false));

    /// <summary>Where the files are. A test hands it to its next run to see what lasts.</summary>
    internal static PlayerFolder Folder { get => folder.Value; set => folder.Value = value; }

    /// <summary>Their folder on disk, for pictures and whatever else is no part of a save; null while they are in memory.</summary>
    public static string? Home { get => home.Value; private set => home.Value = value; }

    static readonly PerRun<string?> home = new(() => null);

    /// <summary>From here on the files of that game are on disk.</summary>
    internal static void Connect(string game)
    {
        Home = Path.Combine(Root, game);
        Folder = new PlayerFolder(new FilesOnDisk(Home), hasThread: true);
    }

    public static bool Exists(string path) => Folder.Exists(path);

    /// <summary>The text of a file; null when there is none.</summary>
    public static string? Read(string path) => Folder.Read(path, text => text);

    /// <summary>
    /// What a reader makes of a file's text; null when there is no file. One that it throws at is damaged: that is set
    /// aside, so that no write destroys it, and the last good copy is read in its place.
    /// </summary>
    public static T? Read<T>(string path, Func<string, T> understand) where T : class => Folder.Read(path, understand);

    /// <summary>For a file that makes no sense after all: from now on its last good copy is read.</summary>
    public static void SetAside(string path, string reason) => Folder.SetAside(path, reason);

    /// <summary>Replaces the file, with all others that are written in this frame. What fails is tried again.</summary>
    public static void Write(string path, string text) => Folder.Write(path, text);

    public static void Delete(string path) => Folder.Delete(path);

    internal static string Root => Environment.GetEnvironmentVariable("FAIRGROUND_DATA") is { Length: > 0 } chosen
        ? chosen
        : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "Fairground");
}
