namespace Fairground.Engine;

/// <summary>Why the player can't have his files: his game must not begin without them.</summary>
public enum FilesObstacle
{
    None,
    /// <summary>Another program plays with them.</summary>
    InUse,
    /// <summary>Something keeps the last save from being read. It is no damage, and may pass.</summary>
    Unreadable,
}

/// <summary>
/// The player's own files: what he has earned and chosen. They live in one folder per game, where the operating
/// system wants them or where the environment variable FAIRGROUND_DATA says; tests keep them in memory. Paths are
/// relative to that folder. All files are saved together, at the end of each frame that has changed one: however the
/// program ends, the next start finds them as they were at the end of one frame.
/// </summary>
public static class PlayerFiles
{
    static readonly PerRun<PlayerFolder> folder = new(() => new PlayerFolder(new FilesInMemory(), hasThread: false));
    static readonly PerRun<string?> home = new(() => null);
    static readonly PerRun<FilesObstacle> obstacle = new(() => FilesObstacle.None);

    /// <summary>Where the files are. A test hands it to its next run to see what lasts.</summary>
    internal static PlayerFolder Folder { get => folder.Value; set => folder.Value = value; }

    /// <summary>Their folder on disk, for pictures and whatever else is no part of a save; null while they are in memory.</summary>
    public static string? Home { get => home.Value; private set => home.Value = value; }

    public static FilesObstacle Obstacle { get => obstacle.Value; private set => obstacle.Value = value; }

    /// <summary>Why nothing can be saved at the moment; null when all is well.</summary>
    public static string? Trouble => Folder.Trouble;

    /// <summary>Everything that was written is on disk: for whoever must tell others that it can't be lost any more.</summary>
    public static bool AreSafe => Folder.IsSafe;

    /// <summary>
    /// From here on the files of that game are on disk, and no other program can play with them. With an obstacle they stay
    /// in memory.
    /// </summary>
    internal static void Connect(string game)
    {
        var path = Path.Combine(Root, game);
        if (!FolderLock.Take(path))
        {
            Obstacle = FilesObstacle.InUse;
            Log.Error($"{game} is being played already: go on in its window, or close it first.");
            return;
        }
        try
        {
            Folder = new PlayerFolder(new FilesOnDisk(path), hasThread: true);
            Home = path;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Obstacle = FilesObstacle.Unreadable;
            Log.Error("The last save can't be read and stays as it is. "
                + $"Try again later, or move its folder away to play on with the one before: {e.Message}");
        }
    }

    public static bool Exists(string path) => Folder.Exists(path);

    /// <summary>The text of a file; null when there is none.</summary>
    public static string? Read(string path) => Folder.Read(path, text => text);

    /// <summary>
    /// What a reader makes of a file's text; null when there is no file. One that it throws at is set aside, and that of
    /// the save before is read in its place.
    /// </summary>
    public static T? Read<T>(string path, Func<string, T> understand) where T : class => Folder.Read(path, understand);

    /// <summary>For a file that makes no sense after all: from now on that of the save before is read.</summary>
    public static void SetAside(string path, string reason) => Folder.SetAside(path, reason);

    /// <summary>Replaces the file. What can't be saved is tried again.</summary>
    public static void Write(string path, string text) => Folder.Write(path, text);

    public static void Delete(string path) => Folder.Delete(path);

    internal static string Root => Environment.GetEnvironmentVariable("FAIRGROUND_DATA") is { Length: > 0 } chosen
        ? chosen
        : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "Fairground");
}
