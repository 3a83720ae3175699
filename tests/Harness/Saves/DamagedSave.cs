using Fairground.Engine;
using Fairground.Runtime;

namespace Fairground.Harness;

/// <summary>
/// What a player meets whose files are damaged: a game that he can play and that saves again, with all that was in the other files.
/// FAIRGROUND_DAMAGED says how many folders are tried of each game.
/// </summary>
public sealed class DamagedSave : IDisposable
{
    const string Secret = "\"Dear diary\"";

    static readonly int folders = int.Parse(Environment.GetEnvironmentVariable("FAIRGROUND_DAMAGED") ?? "4");
    static readonly int first = int.Parse(Environment.GetEnvironmentVariable("FAIRGROUND_DAMAGED_FROM") ?? "0");

    /// <summary>What the log says of damage.</summary>
    static readonly string[] told = [" is damaged", "Can't convert "];

    /// <summary>What follows from other files and from the clock, and what is paid out or spent by itself.</summary>
    static readonly string[] passing =
    [
        // Quests of the day, which count what is elsewhere, boxes whose time is up, and a helicopter that has flown on.
        "quests.json/", "/inProcess", "/isTimeOut", "/chainAdsAwardReady",
        "randombonuses.json/isActive", "slots.json/offlineEarned",
        // Golden boxes that waited for room: they land as soon as a lost harbour begins anew.
        "randombonuses.json/goldBoxes",
        // Who he is to the server, where another file names the device, and where he stood on a leaderboard.
        "strings.json/items/strings.playerId ", "/lastPlace",
        // Films in a row, until their gifts are taken.
        "longs.json/items/longs.chain ",
        // With them a tower rises, and once more when it was lost.
        "resources.json/items/resources.stars ", "longs.json/items/longs.lastProcessedStars ",
    ];

    /// <summary>A start without an end would never say which one it was.</summary>
    static readonly TimeSpan longest = TimeSpan.FromMinutes(5);

    readonly Func<Edition> make;
    readonly int seed;
    readonly PlayedFolder folder;
    readonly string outside = Directory.CreateTempSubdirectory("fairground").FullName;

    DamagedSave(Func<Edition> make, string name, int seed)
    {
        (this.make, this.seed, folder) = (make, seed, new PlayedFolder(make, name));
        SafeFile.Write(Path.Combine(outside, "notes.json"), Secret);
    }

    /// <summary>Tries some folders, and fails when one of them costs more than was damaged.</summary>
    public static void Check(Func<Edition> make)
    {
        var names = PlayedFolder.NamesOf(make);
        var failures = new List<string>();
        for (var seed = first; seed < first + folders; seed++)
        {
            var name = $"{names[seed / 2 % names.Count]}, {seed}";
            using var watch = new Timer(_ => Environment.FailFast($"{name}: this game never begins."), null, longest, longest);
            using var save = new DamagedSave(make, names[seed / 2 % names.Count], seed);
            failures.AddRange(save.Check().Select(failure => $"{name}: {failure}"));
        }
        if (failures.Count > 0)
            throw new LossesException(failures);
    }

    public void Dispose()
    {
        folder.Dispose();
        Directory.Delete(outside, recursive: true);
    }

    List<string> Check()
    {
        var failures = new List<string>();
        try
        {
            var intact = seed % 2 == 0 ? Damage() : Forge();
            folder.Open();
            failures.AddRange(FindFaults());
            folder.Game.Restart();
            failures.AddRange(OldSave.FindLosses(intact, folder.Files, canGrow: true).Where(static loss => !passing.Any(loss.Contains)));
            folder.Open();
            new WildPlayer(folder.Game, make, seed).Play(deeds: 40);
            folder.Game.Restart();
            folder.Open();
            failures.AddRange(FindFaults());
        }
        catch (Exception e)
        {
            failures.Add($"{e}");
        }
        if (!Directory.GetFileSystemEntries(outside).Select(File.ReadAllText).SequenceEqual([Secret]))
            failures.Add("something outside of the folder has changed");
        return failures;
    }

    IEnumerable<string> FindFaults()
    {
        if (!folder.IsPlayed)
            yield return "the game doesn't get into its menu";
        if (!PlayerFiles.AreSafe || new SavedFiles(new FilesOnDisk(folder.Path)).Read().Damage != FilesDamage.None)
            yield return "nothing is saved any more";
        foreach (var fault in folder.Game.TakeFaults().Where(static fault => !told.Any(fault.Contains)))
            yield return fault;
    }

    /// <summary>To the files themselves.</summary>
    /// <returns>Those that some save still has.</returns>
    Dictionary<string, string> Damage()
    {
        var store = new FilesOnDisk(folder.Path);
        Save(folder.Files);
        var saves = store.Names.Where(static name => name.StartsWith(SaveName.Save, StringComparison.Ordinal)).ToList();
        new Vandal(seed, folder.Path, outside).Damage(1 + seed / 2 % 7);
        return saves.SelectMany(save => new FoundSave(store, save, waits: false).Files).DistinctBy(static file => file.Key).ToDictionary();
    }

    /// <summary>To what they say: no checksum tells of it.</summary>
    /// <returns>The files that are as they were.</returns>
    Dictionary<string, string> Forge()
    {
        var files = folder.Files;
        var forged = new Forger(seed).Change(files, values: seed % 4 == 1 ? 1 + seed / 4 % 3 : 40);
        Save(forged);
        return files.Where(file => forged[file.Key] == file.Value).ToDictionary();
    }

    void Save(Dictionary<string, string> files)
    {
        var saves = new SavedFiles(new FilesOnDisk(folder.Path));
        saves.Read();
        saves.Write(files);
    }
}
