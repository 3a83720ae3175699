/*
 * Has Vandal damage save folders, one for each seed, and checks what can still be read. Check
 * takes one seed from start to end: it writes two saves, lets them be damaged, notes which files
 * are intact, and opens the folder three times, with a write before each reopening. The folder
 * called outside is shared by all seeds and must stay as it was.
 */
using Fairground.Harness;

namespace Fairground.Engine.Tests;

/// <summary>Whatever has happened to the player's folder, he loses at most what was damaged, and nobody else anything.</summary>
public sealed class DamagedFolderTests : IDisposable
{
    const string Secret = "\"Dear diary\"";

    /// <summary>
    /// The variable sets how many seeds are tried; a text that is no number fails the whole class,
    /// as the field is static.
    /// </summary>
    static readonly int folders = int.Parse(Environment.GetEnvironmentVariable("FAIRGROUND_DAMAGED") ?? "50");

    readonly string all = Directory.CreateTempSubdirectory("fairground").FullName;
    readonly TestGame game = new();

    public void Dispose()
    {
        game.Dispose();
        Directory.Delete(all, recursive: true);
    }

    [Fact]
    public void A_vandal_costs_at_most_what_he_damages()
    {
        foreach (var name in (string[])["notes.json", "list", "x.id"])
            SafeFile.Write(Path.Combine(all, "outside", name), Secret);
        for (var seed = 0; seed < folders; seed++)
        {
            // Catching the failure lets the message name the seed, which is needed to run the same
            // case again.
            var failure = Record.Exception(() => Check(seed));
            var faults = game.TakeFaults();
            Assert.True(failure is null, $"Folder {seed}: {failure}\n{string.Join('\n', faults)}");
        }
    }

    void Check(int seed)
    {
        var (home, outside) = (Path.Combine(all, $"{seed}"), Path.Combine(all, "outside"));
        List<Dictionary<string, string>> saves = [Save(home, 41), Save(home, 42)];
        // One to seven acts of damage: seed 0 gives 1, seed 6 gives 7, seed 7 gives 1 again.
        new Vandal(seed, home, outside).Damage(1 + seed % 7);
        // Taken before the folder is opened, because opening may set aside what is damaged.
        var intact = saves.SelectMany((save, i) => save.Where(file => IsIntact(Path.Combine(home, $"save {41 + i}"), file))).ToList();

        var found = Open(home);
        Assert.All(intact, file => Assert.Contains(found.Read(file.Key, Same), saves.Select(save => save[file.Key])));
        found.Write("new.json", "something new");
        // A lost file is recorded as null here, and has to stay null at the later starts.
        var known = saves[0].Keys.ToDictionary(path => path, path => found.Read(path, Same));
        for (var starts = 0; starts < 2; starts++)
        {
            found.Finish();
            Assert.Null(found.Trouble);
            found = Open(home);
            Assert.Equal("something new", found.Read("new.json", Same));
            Assert.All(known, file => Assert.Equal(file.Value, found.Read(file.Key, Same)));
            found.Write("again.json", $"{starts}");
        }
        Assert.Equal([Secret, Secret, Secret], Directory.GetFiles(outside).Select(File.ReadAllText));
        var disk = new FilesOnDisk(home);
        // The word comes from Secret: finding it here would mean that something from outside was
        // copied into the player's folder.
        Assert.DoesNotContain(disk.Names.SelectMany(disk.List), file => disk.Read(file)?.AsSpan().IndexOf("diary"u8) >= 0);
        Directory.Delete(home, recursive: true);
    }

    static string Same(string text) => text;

    static PlayerFolder Open(string home) => new(new FilesOnDisk(home), hasThread: false);

    static Dictionary<string, string> Save(string home, int number)
    {
        var files = Enumerable.Range(0, 6)
            .ToDictionary(file => $"{file}.json", file => $"{{\n  \"file\": {file},\n  \"save\": {number}\n}}");
        var contents = files.ToDictionary(file => file.Key, file => System.Text.Encoding.UTF8.GetBytes(file.Value));
        var disk = new FilesOnDisk(home);
        foreach (var (path, content) in contents.Append(new("list", SaveList.Of(contents))))
            disk.Write($"save {number}/{path}", content);
        return files;
    }

    /// <summary>Both the file and what its list says of it.</summary>
    static bool IsIntact(string folder, KeyValuePair<string, string> file)
    {
        // The newlines around the entry make it match a whole line of the list, so a line cut off
        // at its end does not count.
        var disk = new FilesOnDisk(folder);
        return disk.Read(file.Key) is { } content && content.AsSpan().SequenceEqual(System.Text.Encoding.UTF8.GetBytes(file.Value))
            && disk.Read("list") is { } list
            && list.AsSpan().IndexOf(System.Text.Encoding.UTF8.GetBytes($"\n{SaveList.ChecksumOf(content)} {file.Key}\n")) >= 0;
    }
}
