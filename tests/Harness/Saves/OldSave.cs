using System.Text.Json;
using Fairground.Engine;
using Fairground.Runtime;

namespace Fairground.Harness;

/// <summary>
/// What players have from former versions. Each folder tests/Saves/(game)/(name) is a player's own, as his game has written
/// it, and whatever was changed since, it opens with all that was in it. One more only has to be put there.
/// </summary>
public sealed class OldSave : IDisposable
{
    /// <summary>Of what the game counts while somebody plays, and even while he doesn't, there may be more than before.</summary>
    static readonly string[] growing =
    [
        // Ships and beds earn, and know until when they have.
        "/resources.gold ", "/offlineEarned", "/lastEarnedTS", "/nonIdleTimeStamp",
        // Seconds of play.
        "/resources.time ",
        // After an update nobody is sent back to the tutorial.
        "/tutorials.main 0/step",
    ];

    /// <summary>These follow from the clock, the version and what the store says, and nobody misses what they were.</summary>
    static readonly string[] passing = ["/left", "/tutorialV", "/currentTutorialID", "/fullPrice"];

    /// <summary>What was given up for good reasons. It stays in the files, as all that a version doesn't know.</summary>
    static readonly string[] givenUp =
    [
        // Most games have a switch for sounds, and nobody could ever set this beside it.
        "/resources.settings.sounds.volume ",
        // Gifts go by the day of the calendar, and nobody waits for them by the hour.
        "/resources.timeDaily ", "/resources.timer.calendar ",
    ];

    readonly string folder = Directory.CreateTempSubdirectory("fairground").FullName;
    readonly Dictionary<string, string> files;

    /// <summary>The player comes back after a minute, and is in the menu.</summary>
    /// <param name="make">Makes the game anew for each start.</param>
    public OldSave(Func<Edition> make, string name)
    {
        Copy(Path.Combine(FolderOf(make()), name));
        files = FilesIn(new FilesOnDisk(folder));
        Game.Skip(LastMoment.AddMinutes(1) - TestGame.FirstMoment);
        PlayerFiles.Folder = new PlayerFolder(new FilesOnDisk(folder), hasThread: false);
        Start(Game, make());
    }

    public TestGame Game { get; } = new();

    /// <summary>Opens all that there are of a game, and fails when a player has lost something.</summary>
    public static void Check(Func<Edition> make)
    {
        var known = NamesKnownTo(make);
        var losses = new List<string>();
        foreach (var name in Directory.GetDirectories(FolderOf(make())).Select(static path => Path.GetFileName(path)!).Order())
        {
            using var save = new OldSave(make, name);
            losses.AddRange(save.FindLosses(known).Select(loss => $"{name}: {loss}"));
        }
        if (losses.Count > 0)
            throw new LossesException(losses);
    }

    public void Dispose()
    {
        Game.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    static string FolderOf(Edition edition) => Path.Combine(ProjectFolder.Path, "tests", "Saves", edition.SavedAs.ToLowerInvariant());

    static void Start(TestGame game, Edition edition)
    {
        game.Play(edition);
        game.Seconds(4);
    }

    static Dictionary<string, string> FilesIn(IFileStore store) => new SavedFiles(store).Read().Files;

    /// <summary>
    /// All names that this version writes itself. What it doesn't know it carries along for others: that is in the files as
    /// before, and yet the player has lost it.
    /// </summary>
    static HashSet<string> NamesKnownTo(Func<Edition> make)
    {
        using var game = new TestGame();
        // Some things are there from the second start on.
        for (var start = 0; start < 2; start++)
        {
            Start(game, make());
            game.Restart();
        }
        return [.. SavedValue.In(FilesIn(PlayerFiles.Folder.Store)).Select(static value => value.Name)];
    }

    /// <summary>When the game last counted something that the player did.</summary>
    DateTime LastMoment
    {
        get
        {
            // Older versions had it in the save.
            var log = Directory.GetFiles(folder, "analytics.jsonl", SearchOption.AllDirectories)[0];
            using var lastEvent = JsonDocument.Parse(File.ReadLines(log).Last());
            return lastEvent.RootElement.GetProperty("at").GetDateTime();
        }
    }

    void Copy(string save)
    {
        foreach (var file in Directory.EnumerateFiles(save, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(folder, Path.GetRelativePath(save, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }

    List<string> FindLosses(HashSet<string> known)
    {
        var losses = new List<string>();
        if (BehaviourBase.UI?.CurrentPage is null or Page.None or Page.Loading or Page.LoadingScreen)
            losses.Add("the game doesn't get into its menu");
        Game.Restart();
        losses.AddRange(Game.TakeFaults());
        var now = SavedValue.In(FilesIn(new FilesOnDisk(folder))).ToDictionary(static value => value.Place, static value => value.Text);
        foreach (var value in SavedValue.In(files))
        {
            if (!now.TryGetValue(value.Place, out var text))
                losses.Add($"{value.Place} was {value.Text} and is gone");
            else if (!IsKept(value, text))
                losses.Add($"{value.Place} was {value.Text} and is {text}");
            else if (!value.IsAmong(known) && !givenUp.Any(value.Place.Contains))
                losses.Add($"{value.Place} is {text}, but nobody reads it any more");
        }
        return losses;
    }

    static bool IsKept(SavedValue before, string now) => before.Text == now
        || passing.Any(before.Place.EndsWith)
        || (growing.Any(before.Place.Contains) && SavedValue.Number(now) > SavedValue.Number(before.Text));
}

public sealed class LossesException(IReadOnlyCollection<string> losses)
    : Exception($"{losses.Count} losses:\n{string.Join("\n", losses.Take(MostLines))}")
{
    const int MostLines = 40;
}
