namespace Fairground.Engine;

/// <summary>
/// One program at a time plays with a player's files: two would undo each other's progress. It holds them until it ends,
/// in whatever way.
/// </summary>
static class FolderLock
{
    const string Name = "in use";

    [KeptBetweenRuns("A process holds one folder, until it takes another.")]
    static FileStream? held;

    /// <summary>False while somebody else plays. Where no lock can be kept, nothing can be saved either.</summary>
    public static bool Take(string folder)
    {
        Release();
        var file = Path.Combine(folder, Name);
        try
        {
            Directory.CreateDirectory(folder);
            SafeFile.RemoveLink(file);
            LetWrite(file);
            held = Open(file);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return !FileHeldException.IsInUse(e);
        }
    }

    /// <summary>For whoever deletes the folder after a test: Windows lets nobody delete what is held.</summary>
    public static void Release()
    {
        held?.Dispose();
        held = null;
    }

    // A pipe that can only be read never opens. Whoever has unpacked a stranger's folder owns what is in it.
    static void LetWrite(string file)
    {
        if (OperatingSystem.IsWindows() || !File.Exists(file))
            return;
        try
        {
            File.SetUnixFileMode(file, File.GetUnixFileMode(file) | UnixFileMode.UserRead | UnixFileMode.UserWrite);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
        }
    }

    static FileStream Open(string file)
    {
        try
        {
            return new FileStream(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (Exception e) when (e is UnauthorizedAccessException || !FileHeldException.IsInUse(e))
        {
            // An administrator's, who has played here once, or on a disk that can't be written. To hold it, it is enough to read it.
            return new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.None);
        }
    }
}
