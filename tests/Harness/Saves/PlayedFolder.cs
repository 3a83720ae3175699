using System.Text.Json;
using Fairground.Engine;
using Fairground.Runtime;

namespace Fairground.Harness;

/// <summary>
/// A copy of a player's own folder, as tests/Saves/(game)/(name) keeps it, and the game that goes on with it a minute after it was
/// played last.
/// </summary>
public sealed class PlayedFolder : IDisposable
{
    readonly Func<Edition> make;

    /// <param name="make">Makes the game anew for each start.</param>
    public PlayedFolder(Func<Edition> make, string name)
    {
        this.make = make;
        Copy(System.IO.Path.Combine(FolderOf(make()), name));
        Game.Skip(LastMoment.AddMinutes(1) - TestGame.FirstMoment);
    }

    public TestGame Game { get; } = new();

    public string Path { get; } = Directory.CreateTempSubdirectory("fairground").FullName;

    /// <summary>As the next start would read them.</summary>
    internal Dictionary<string, string> Files => new SavedFiles(new FilesOnDisk(Path)).Read().Files;

    public bool IsPlayed => BehaviourBase.UI?.CurrentPage is not (null or Page.None or Page.Loading or Page.LoadingScreen);

    public static List<string> NamesOf(Func<Edition> make) =>
        [.. Directory.GetDirectories(FolderOf(make())).Select(static path => System.IO.Path.GetFileName(path)!).Order()];

    public void Dispose()
    {
        Game.Dispose();
        Directory.Delete(Path, recursive: true);
    }

    public void Open()
    {
        PlayerFiles.Folder = new PlayerFolder(new FilesOnDisk(Path), hasThread: false);
        Start(Game, make());
    }

    public static void Start(TestGame game, Edition edition)
    {
        game.Play(edition);
        game.Seconds(4);
    }

    static string FolderOf(Edition edition) =>
        System.IO.Path.Combine(ProjectFolder.Path, "tests", "Saves", edition.SavedAs.ToLowerInvariant());

    /// <summary>When the game last counted something that the player did.</summary>
    DateTime LastMoment
    {
        get
        {
            // Older versions had it in the save.
            var log = Directory.GetFiles(Path, "analytics.jsonl", SearchOption.AllDirectories)[0];
            using var lastEvent = JsonDocument.Parse(File.ReadLines(log).Last());
            return lastEvent.RootElement.GetProperty("at").GetDateTime();
        }
    }

    void Copy(string save)
    {
        foreach (var file in Directory.EnumerateFiles(save, "*", SearchOption.AllDirectories))
        {
            var copy = System.IO.Path.Combine(Path, System.IO.Path.GetRelativePath(save, file));
            Directory.CreateDirectory(System.IO.Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }
}
