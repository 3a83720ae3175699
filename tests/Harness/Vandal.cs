/*
 * Damages a folder of saves by deeds drawn at random from a fixed table. Damage draws a deed, and
 * the deed draws its own targets through AnyFile, AnyFolder and OddName when it runs, so it sees
 * what earlier deeds left behind. All draws come from one generator, so a run repeats only with
 * the same seed, the same files and the same order of draws.
 */
namespace Fairground.Harness;

/// <summary>
/// Does to a folder with saves what disks, cleaners, backups, virus scanners and strangers can do. The same seed does the same again.
/// </summary>
public sealed class Vandal
{
    /// <summary>
    /// One additional draw anywhere shifts all later choices of this seed.
    /// </summary>
    readonly Random random;
    readonly string folder;
    readonly Action[] deeds;

    /// <param name="outside">Files that are none of the game's: links lead there.</param>
    public Vandal(int seed, string folder, string outside)
    {
        (random, this.folder) = (new Random(seed), folder);
        // The position in this table is what a seed selects: adding, removing or moving an entry
        // changes what existing seeds do.
        deeds =
        [
            // What happens to the content of a file.
            () => Change(static (content, random) => content[random.Next(content.Length)] ^= (byte)(1 << random.Next(8))),
            () => Change(static (content, _) => content.AsSpan().Clear()),
            () => Change(static (content, random) => random.NextBytes(content)),
            () => Change(static (content, random) => random.NextBytes(content.AsSpan(random.Next(content.Length)))),
            () => Replace(content => content[..random.Next(content.Length)]),
            () => Replace(static _ => []),
            () => Replace(content => [.. content, .. content.AsSpan(random.Next(content.Length))]),
            () => Replace(static content => [.. content.SelectMany(static value => value == '\n' ? "\r\n"u8.ToArray() : [value])]),
            () => Replace(_ => File.ReadAllBytes(AnyFile)),
            // What happens to files.
            () => File.Delete(AnyFile),
            () => File.Copy(AnyFile, AnyFile + OddName),
            () => Move(AnyFile, AnyFile + OddName),
            () => Exchange(AnyFile, AnyFile),
            () => InPlaceOf(AnyFile, path => Directory.CreateDirectory(path)),
            () => InPlaceOf(AnyFile, path => File.CreateSymbolicLink(path, outside)),
            () => InPlaceOf(AnyFile, path => File.CreateSymbolicLink(path, Path.Combine(outside, "notes.json"))),
            () => InPlaceOf(AnyFile, static path => File.CreateSymbolicLink(path, "/dev/zero")),
            () => InPlaceOf(AnyFile, static path => Grow(path, 3L << 30)),
            () => InPlaceOf(AnyFile, static path => Grow(path, 20 << 20)),
            // What happens to folders.
            () => Directory.Delete(AnyFolder, recursive: true),
            () => Move(AnyFolder, Path.Combine(folder, OddName)),
            () => InPlaceOf(AnyFolder, static path => Write(path, "?"u8)),
            () => InPlaceOf(AnyFolder, path => Directory.CreateSymbolicLink(path, outside)),
            () => Directory.CreateSymbolicLink(Path.Combine(folder, OddName), outside),
            () => Directory.CreateDirectory(Path.Combine(folder, OddName)),
            () => Grow(Path.Combine(folder, OddName), 2L << 30),
            () => InPlaceOf(Path.Combine(folder, "in use"), path => File.CreateSymbolicLink(path, Path.Combine(outside, "new"))),
        ];
    }

    /// <summary>Some deeds are impossible: then he does nothing, like a disk that has a good day.</summary>
    public void Damage(int deeds)
    {
        for (var i = 0; i < deeds; i++)
        {
            try
            {
                // An impossible deed still uses up its turn and its draws. It may also stop
                // halfway, for example with the old file deleted and nothing put in its place.
                this.deeds[random.Next(this.deeds.Length)]();
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidOperationException)
            {
            }
        }
    }

    // He reads some of them himself.
    string AnyFile => Any(new DirectoryInfo(AnyFolder).EnumerateFiles()
        .Where(static file => file is { LinkTarget: null, Length: > 0 and < 1 << 20 }).Select(static file => file.FullName));

    /// <summary>
    /// Links are passed over, so that deeds inside a save folder don't reach the files outside. A
    /// folder renamed to something like "damaged 1" is no longer found here.
    /// </summary>
    string AnyFolder => Any(new DirectoryInfo(folder).EnumerateDirectories("save *")
        .Where(static save => save.LinkTarget is null).Select(static save => save.FullName));

    /// <summary>
    /// Serves as a whole name within the folder and as an ending: "list" with ".bak" becomes
    /// "list.bak".
    /// </summary>
    string OddName => Any(
    [
        "save 9223372036854775807", "save 999999999999999", "save 99999999999999999999", "save 0", "save -1", "save 007", "Save 50",
        "save ", "damaged 9223372036854775807", "damaged 999999999999999", "damaged 1", "left out 1", "refused 50",
        "good", "next", "next.complete", "x.json", "a b.json", " (copy)", ".bak", ".new", "~", "ÄÖ\u0301😀.json",
        new string('n', 120) + ".json", "resources.json", "list",
    ]);

    /// <summary>
    /// The file system promises no order of its entries, so they are sorted before the draw;
    /// otherwise one seed could pick different files on different machines. With nothing to choose
    /// from, the exception ends the deed and Damage swallows it.
    /// </summary>
    string Any(IEnumerable<string> names) => names.Order(StringComparer.Ordinal).ToList() is { Count: > 0 } all
        ? all[random.Next(all.Count)]
        : throw new InvalidOperationException("There is nothing left to damage.");

    /// <summary>
    /// Edits the bytes in place, so the file keeps its length; deeds that shorten or lengthen it
    /// use Replace directly.
    /// </summary>
    void Change(Action<byte[], Random> change) => Replace(content =>
    {
        change(content, random);
        return content;
    });

    void Replace(Func<byte[], byte[]> replace)
    {
        // Each use of AnyFile draws again, so the choice is held here to read and write the same
        // file. It is never empty, which gives random.Next(content.Length) a valid index, and is
        // below 1 MiB, which keeps the huge files made by Grow from being read into memory.
        var file = AnyFile;
        Write(file, replace(File.ReadAllBytes(file)));
    }

    void Exchange(string one, string other)
    {
        // The first file's content must be in memory before the copy overwrites it.
        var content = File.ReadAllBytes(one);
        File.Copy(other, one, overwrite: true);
        Write(other, content);
    }

    // Half a file is all that he wants.
    static void Write(string path, ReadOnlySpan<byte> content)
    {
        using var file = File.Create(path);
        file.Write(content);
    }

    static void Move(string from, string to)
    {
        // A file replaces another file at the target, but a folder can't move onto an existing
        // name: that throws an IOException and the deed comes to nothing.
        if (Directory.Exists(from))
            Directory.Move(from, to);
        else
            File.Move(from, to, overwrite: true);
    }

    static void InPlaceOf(string path, Action<string> make)
    {
        // The old entry has to go first, as a link or folder can't be created under a name in use.
        // A missing path is fine as long as its parent exists, since File.Delete then does
        // nothing.
        if (Directory.Exists(path))
            Directory.Delete(path, recursive: true);
        else
            File.Delete(path);
        make(path);
    }

    /// <summary>A file of that length which takes no room.</summary>
    static void Grow(string path, long length)
    {
        using var file = File.Create(path);
        // Sets the length without writing content. The callers' 3L << 30 is 3,221,225,472 bytes;
        // without the L it would overflow an int and turn negative.
        file.SetLength(length);
    }
}
