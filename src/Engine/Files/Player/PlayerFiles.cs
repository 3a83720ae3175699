namespace Fairground.Engine;

/// <summary>Why the player can't have his files yet: his game must not begin without them.</summary>
public enum FilesObstacle
{
    None,
    /// <summary>Another program plays with them.</summary>
    InUse,
    /// <summary>Somebody keeps the last save from being read. It may pass; else the player can go on without it.</summary>
    Unreadable,
    /// <summary>A save that he went on without can be read again: he chooses.</summary>
    LeftOut,
}

/// <summary>
/// The player's own files: what he has earned and chosen. They live in one folder per game, where the operating
/// system wants them or where the environment variable FAIRGROUND_DATA says; tests keep them in memory. Paths are
/// relative to that folder. All files are saved together, at the end of each frame that has changed one: however the
/// program ends, the next start finds them as they were at the end of one frame.
/// </summary>
public static class PlayerFiles
{
    sealed class State
    {
        public PlayerFolder Folder = new(new FilesInMemory(), hasThread: false);
        public string? Home;
        public FilesObstacle Obstacle;
    }

    static readonly PerRun<State> state = new(() => new State());

    /// <summary>Where the files are. A test hands it to its next run to see what lasts.</summary>
    internal static PlayerFolder Folder { get => state.Value.Folder; set => state.Value.Folder = value; }

    /// <summary>
    /// A folder within theirs for pictures and whatever else is no part of a save. In place of one that is a link it is their own.
    /// </summary>
    public static string FolderFor(string name)
    {
        var (home, folder) = (state.Value.Home ?? "", Path.Combine(state.Value.Home ?? "", name));
        return new DirectoryInfo(folder).LinkTarget is null ? folder : home;
    }

    public static FilesObstacle Obstacle => state.Value.Obstacle;

    /// <summary>Why nothing can be saved at the moment; null when all is well.</summary>
    public static string? Trouble => Folder.Trouble;

    /// <summary>Everything that was written is on disk: for whoever must tell others that it can't be lost any more.</summary>
    public static bool AreSafe => Folder.IsSafe;

    /// <summary>What damage has cost the player, until somebody has told him.</summary>
    public static FilesDamage Damage => Folder.Damage;

    /// <summary>The files that have become older by it, or are gone.</summary>
    public static IReadOnlyCollection<string> Lost => Folder.Lost;

    public static void ForgetDamage() => Folder.ForgetDamage();

    /// <summary>
    /// From here on the files of that game are on disk, and no other program can play with them. With an obstacle they stay
    /// in memory.
    /// </summary>
    internal static void Connect(string game)
    {
        state.Value.Home = Path.Combine(Root, game);
        if (FolderLock.Take(state.Value.Home))
        {
            Open(FilesOnDisk.UsualPatience);
            return;
        }
        state.Value.Obstacle = FilesObstacle.InUse;
        Log.Error($"{game} is being played already: go on in its window, or close it first.");
    }

    // What the player can do about an obstacle. Afterwards there may be none.

    /// <summary>Looks whether the last save can be read by now.</summary>
    public static void TryAgain() => Open(TimeSpan.Zero);

    /// <summary>Goes on with what can be read. The rest is left out, and offered again as soon as that has changed.</summary>
    public static void GoOnWithout() => Open(TimeSpan.Zero, leavesOut: true);

    /// <summary>Takes up the save that was left out, or leaves it where it is for good.</summary>
    public static void Choose(bool takesUp)
    {
        try
        {
            Folder.Answer(takesUp);
            Open(FilesOnDisk.UsualPatience);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The save that was left out stays where it is, and will be offered again: {e.Message}");
        }
        // One question a start is enough.
        if (Obstacle == FilesObstacle.LeftOut)
            state.Value.Obstacle = FilesObstacle.None;
    }

    static void Open(TimeSpan patience, bool leavesOut = false)
    {
        try
        {
            Folder = new PlayerFolder(new FilesOnDisk(state.Value.Home!) { Patience = patience }, hasThread: true, leavesOut);
            state.Value.Obstacle = Folder.HasLeftOut ? FilesObstacle.LeftOut : FilesObstacle.None;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            if (Obstacle != FilesObstacle.Unreadable)
                Log.Error($"Somebody else holds the last save, which stays as it is. Try again later, or go on without it: {e.Message}");
            state.Value.Obstacle = leavesOut ? FilesObstacle.None : FilesObstacle.Unreadable;
            // Not even the folder can be looked at: the game can be played, but nothing of it will stay.
            if (leavesOut)
                Folder = new PlayerFolder(new FilesInMemory { IsFull = true }, hasThread: false);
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
        : Path.Combine(Platform.FolderOf(Environment.SpecialFolder.LocalApplicationData), "Fairground");
}
