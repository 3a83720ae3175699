/*
 * Tests SavedFiles, which keeps numbered saves with a list of checksums in each, on a store in
 * memory. Disk makes the starting state, Play is one start followed by one save, and Found is what
 * a further start would read. The tests damage the store or stop it midway, then compare what is
 * found with the save that should have survived.
 */
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class SavedFilesTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>A disk whose machine stops after so many changes, at the latest in the midst of one.</summary>
    sealed class DyingStore(IFileStore disk, int changes) : IFileStore
    {
        public IReadOnlyList<string> Names => disk.Names;

        public IReadOnlyList<string> List(string folder) => disk.List(folder);

        public byte[]? Read(string file, bool waits) => disk.Read(file, waits);

        public void Write(string file, byte[] content)
        {
            // At the stop, half the content is left under the temporary name before Live throws.
            // The count falls below zero there, so this happens once.
            if (changes == 0)
                disk.Write(file + ".new", content[..(content.Length / 2)]);
            Live();
            disk.Write(file, content);
        }

        public void Settle(string file) => disk.Settle(file);

        public void Move(string from, string to)
        {
            Live();
            disk.Move(from, to);
        }

        public void Delete(string path)
        {
            // What is in a folder goes one after the other.
            foreach (var file in disk.List(path).Append(path))
            {
                Live();
                disk.Delete(file);
            }
        }

        void Live()
        {
            // With changes = 2, two changes go through and the third throws, as does each one
            // after it.
            if (changes-- <= 0)
                throw new InvalidOperationException("The machine has stopped.");
        }
    }

    /// <summary>A disk on which the player has bought one thing after the other, each time with all his gold but 10.</summary>
    static FilesInMemory Disk(params string[] purchases)
    {
        var disk = new FilesInMemory();
        var saves = new SavedFiles(disk);
        _ = saves.Read();
        foreach (var things in purchases)
            saves.Write(Save(things));
        return disk;
    }

    /// <summary>
    /// Gold depends on the things: a leaves 90, ab 80, abc 70. A mixture of two saves therefore
    /// shows in the text.
    /// </summary>
    static Dictionary<string, string> Save(string things) =>
        new() { ["gold.json"] = $"{100 - 10 * things.Length}", ["shop/things.json"] = things, ["sound.json"] = "on" };

    /// <summary>What the next start finds.</summary>
    static string Found(IFileStore disk) => string.Join(" ", new SavedFiles(disk).Read().Files.Values);

    [Fact]
    public void Wherever_the_machine_stops_a_save_is_there_whole_or_not_at_all()
    {
        var seen = new List<string>();
        Exception? stopped;
        do
        {
            // The number of rounds so far is the number of changes allowed, so the stop moves one
            // change further each round until Play comes through.
            var disk = Disk("a", "ab");
            stopped = Record.Exception(() => Play(new DyingStore(disk, seen.Count), "abc"));
            seen.Add(Found(disk));
            // The next starts stop too, and only then one comes through.
            for (var changes = 0; changes < 3; changes++)
                Record.Exception(() => Play(new DyingStore(disk, changes), "abc"));
            Assert.Equal(seen[^1], Found(disk));
            Play(disk, "abcd");
            Assert.Equal("60 abcd on", Found(disk));
            // The newest save and the one before it are left; remains of the broken-off starts are
            // gone.
            Assert.Equal(2, disk.Names.Count);
        }
        while (stopped is not null);
        // Distinct keeps the order of first appearance: the old save, then the new, and no third
        // state.
        Assert.Equal(["80 ab on", "70 abc on"], seen.Distinct());
        // The last round is the one that came through, so a start with one save takes 7 to 19
        // changes.
        Assert.InRange(seen.Count, 8, 20);
    }

    static void Play(IFileStore disk, string things)
    {
        var saves = new SavedFiles(disk);
        _ = saves.Read();
        saves.Write(Save(things));
    }

    [Fact]
    public void Whatever_happens_to_a_file_the_game_goes_back_to_all_of_the_save_before()
    {
        game.Expect("damaged");
        var files = Disk("a", "ab").List("save 2");
        Assert.Equal(4, files.Count);
        foreach (var file in files)
        {
            var content = Disk("a", "ab").Read(file)!;
            // A variant that equals the content would be no damage and is left out.
            foreach (var damaged in Damages(content).Where(damaged => !damaged.SequenceEqual(content)))
                Check(disk => disk.Write(file, damaged));
            // Without its list it would pass for a save that was broken off.
            if (!file.EndsWith("/list"))
                Check(disk => disk.Move(file, file + "/folder"));
            foreach (var other in files.Where(other => other != file))
            {
                // Each content is whole but lies under the other's name, which the check against
                // the list has to show.
                Check(disk =>
                {
                    var (one, two) = (disk.Read(file)!, disk.Read(other)!);
                    disk.Write(file, two);
                    disk.Write(other, one);
                });
            }
        }
    }

    static IEnumerable<byte[]> Damages(byte[] content)
    {
        // Turns each bit once: bit 10 is bit 2 of byte 1. Then come all shorter lengths, zeros of
        // the same length, and one byte too many.
        for (var bit = 0; bit < content.Length * 8; bit++)
        {
            var turned = content.ToArray();
            turned[bit / 8] ^= (byte)(1 << (bit % 8));
            yield return turned;
        }
        for (var length = 0; length < content.Length; length++)
            yield return content[..length];
        yield return new byte[content.Length];
        yield return [.. content, 0];
    }

    static void Check(Action<FilesInMemory> damage)
    {
        var disk = Disk("a", "ab");
        damage(disk);
        // All three values come from save 1, even where save 2 still has whole files.
        Assert.Equal("90 a on", Found(disk));
        // The damaged one is set aside when the game goes on.
        Play(disk, "abc");
        Assert.Equal("70 abc on", Found(disk));
        // The damaged save keeps its number under another name, and the next one is 3, not 2
        // again.
        Assert.Equal(["damaged 2", "save 1", "save 3"], disk.Names.Order());
    }

    [Fact]
    public void When_no_save_is_whole_each_file_comes_from_the_newest_that_has_it()
    {
        var disk = Disk("a", "ab");
        disk.Write("save 1/sound.json", []);
        // Now neither save is whole. Gold comes from save 1, things and sound from save 2,
        // although its list is cut.
        disk.Write("save 2/gold.json", "9"u8.ToArray());
        // Its list, too, is a file that can be lost.
        disk.Write("save 2/list", disk.Read("save 2/list")![..^5]);
        game.Expect("damaged");
        var found = new SavedFiles(disk).Read();
        Assert.Equal("90 ab on", string.Join(" ", found.Files.OrderBy(file => file.Key).Select(file => file.Value)));
        Assert.Equal(FilesDamage.Parts, found.Damage);
        // Gold counts as lost although an older amount was found, because the newest one is gone.
        Assert.Equal(["gold.json"], found.Lost);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(20)]
    public void Where_nothing_is_left_of_any_file_everything_is_lost(int zeros)
    {
        var disk = Disk("a", "ab");
        foreach (var file in disk.Names.SelectMany(disk.List).ToList())
            disk.Write(file, new byte[zeros]);
        game.Expect("damaged");
        var found = new SavedFiles(disk).Read();
        Assert.Empty(found.Files);
        Assert.Equal(FilesDamage.Everything, found.Damage);
    }

    [Fact]
    public void A_log_is_no_part_of_a_save_whatever_older_ones_say()
    {
        var disk = Disk("a");
        var (gold, log) = ("1"u8.ToArray(), "{}"u8.ToArray());
        disk.Write("save 2/gold.json", gold);
        // The list names a log that isn't in the folder; the save still counts as whole.
        disk.Write("save 2/list", SaveList.Of(new Dictionary<string, byte[]> { ["gold.json"] = gold, ["analytics.jsonl"] = log }));
        Assert.Equal("1", Found(disk));
        disk.Delete("save 1");
        disk.Delete("save 2");
        disk.Write("analytics.jsonl", log);
        Assert.Equal("", Found(disk));
    }

    [Fact]
    public void Two_files_that_differ_only_in_capitals_keep_no_game_from_starting()
    {
        var disk = Disk("a");
        // The list fits both files, so the refusal comes from the names: on a disk that ignores
        // case one would replace the other.
        var files = new Dictionary<string, byte[]> { ["gold.json"] = "1"u8.ToArray(), ["Gold.json"] = "2"u8.ToArray() };
        foreach (var (path, content) in files.Append(new("list", SaveList.Of(files))))
            disk.Write($"save 2/{path}", content);
        game.Expect("damaged");
        Assert.Equal("90 a on", Found(disk));
    }

    [Theory]
    [InlineData("save 9223372036854775807")]
    [InlineData("damaged 9223372036854775807")]
    [InlineData("save 999999999999999")]
    [InlineData("damaged 999999999999999")]
    [InlineData("save 100000000000000")]
    public void No_number_is_so_high_that_nothing_can_follow_it(string folder)
    {
        // Once it is a folder without a list, once a whole save. The highest number is
        // long.MaxValue, where adding one would overflow.
        foreach (var isWhole in (bool[])[false, true])
        {
            var disk = Disk("a", "ab");
            disk.Write($"{folder}/x", []);
            if (isWhole)
                disk.Write($"{folder}/list", SaveList.Of(new Dictionary<string, byte[]> { ["x"] = [] }));
            // Five starts, from 70 gold down to 30; each save must be the one found next, in spite
            // of the high number.
            for (var things = "abc"; things.Length < 8; things += "d")
            {
                Play(disk, things);
                Assert.Equal(string.Join(" ", Save(things).Values), Found(disk));
            }
        }
    }

    [Fact]
    public void A_list_names_no_file_outside_its_save()
    {
        var disk = Disk("a");
        disk.Write("elsewhere", "x"u8.ToArray());
        // From save 2 this path leads to the file written just above. The save is passed over and
        // save 1 is read.
        disk.Write("save 2/list", "1 files\n0000000000000000 ../elsewhere\n"u8.ToArray());
        game.Expect("damaged");
        Assert.Equal("90 a on", Found(disk));
    }

    [Fact]
    public void What_older_versions_have_left_is_read_until_there_is_a_save()
    {
        var disk = new FilesInMemory();
        foreach (var (path, text) in new[]
        {
            ("gold.json", "60"), ("good/gold.json", "90"), ("good/lost.json", "found"), ("tables/units.json", "one"), ("device.id", "7"),
            ("next/gold.json", "30"), ("gold.json.damaged", "?"), ("Screenshots/1.png", "?"),
        })
            disk.Write(path, System.Text.Encoding.UTF8.GetBytes(text));
        // The gold.json at the top goes before the one in good, which helps out with lost.json;
        // next doesn't count without its mark.
        Assert.Equal("device.id=7 gold.json=60 lost.json=found tables/units.json=one", All(disk));
        disk.Write("next.complete", []);
        // With the mark there, next goes first: gold turns from 60 to 30.
        Assert.Equal("device.id=7 gold.json=30 lost.json=found tables/units.json=one", All(disk));
        Play(disk, "a");
        // A numbered save ends the reading of the old files: device.id is no longer found, though
        // the old files stay.
        Assert.Equal("90 a on", Found(disk));
        Assert.NotNull(disk.Read("gold.json"));
    }

    static string All(IFileStore disk)
    {
        var files = new SavedFiles(disk).Read().Files.OrderBy(file => file.Key, StringComparer.Ordinal);
        return string.Join(" ", files.Select(file => $"{file.Key}={file.Value}"));
    }
}
