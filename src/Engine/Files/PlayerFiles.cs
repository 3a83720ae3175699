using System.Text;

namespace Fairground.Engine;

/// <summary>
/// The player's own files: what he has earned and chosen. They live in one folder per game, where the operating
/// system wants them or where the environment variable FAIRGROUND_DATA says; tests keep them in memory.
/// Paths are relative to that folder.
/// </summary>
public static class PlayerFiles
{
    static readonly PerRun<IFileStore> store = new(() => new FilesInMemory());

    /// <summary>Where the files are. A test hands it to its next run to see what lasts.</summary>
    internal static IFileStore Store { get => store.Value; set => store.Value = value; }

    internal static IFileStore OnDisk(string game) => new FilesOnDisk(Path.Combine(Root, game));

    public static bool Exists(string path) => Store.Exists(path);

    /// <summary>Null when there is no such file. One that can't be read is set aside, so that no write destroys it.</summary>
    public static string? Read(string path)
    {
        try
        {
            return Store.Exists(path) ? Store.Read(path) : null;
        }
        catch (Exception e) when (IsTrouble(e))
        {
            SetAside(path, e.Message);
            return null;
        }
    }

    /// <summary>The whole text or, when the program ends during it, the former one. False when that failed.</summary>
    public static bool Write(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text));

    /// <inheritdoc cref="Write(string, string)"/>
    public static bool Write(string path, byte[] content) => Try(path, "written", () => Store.Write(path, content));

    public static bool Delete(string path) => Try(path, "deleted", () => Store.Delete(path));

    /// <summary>Where the player himself would find the file.</summary>
    public static string Locate(string path) => Store.Locate(path);

    /// <summary>For a file that makes no sense: it stays beside the new one, for somebody to look at.</summary>
    public static void SetAside(string path, string reason)
    {
        if (Try(path, "set aside", () => Store.Move(path, path + ".damaged")))
            Log.Error($"{path} is damaged and begins anew; the old one is kept as {path}.damaged. {reason}");
    }

    static string Root => Environment.GetEnvironmentVariable("FAIRGROUND_DATA") is { Length: > 0 } chosen
        ? chosen
        : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "Fairground");

    static bool Try(string path, string done, Action action)
    {
        try
        {
            action();
            return true;
        }
        catch (Exception e) when (IsTrouble(e))
        {
            Log.Error($"{path} can't be {done}: {e.Message}");
            return false;
        }
    }

    static bool IsTrouble(Exception e) => e is IOException or UnauthorizedAccessException;
}
