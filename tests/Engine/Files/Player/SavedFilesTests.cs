namespace Fairground.Engine.Tests;

public sealed class SavedFilesTests
{
    /// <summary>A disk whose machine stops after so many changes, at the latest in the midst of one.</summary>
    sealed class DyingStore(IFileStore disk, int changes) : IFileStore
    {
        public bool Exists(string path) => disk.Exists(path);

        public string Read(string path) => disk.Read(path);

        public IReadOnlyList<string> List(string folder) => disk.List(folder);

        public void Write(string path, string text)
        {
            if (changes == 0)
                disk.Write(path, text[..(text.Length / 2)]);
            Live();
            disk.Write(path, text);
        }

        public void Delete(string path)
        {
            Live();
            disk.Delete(path);
        }

        public void Move(string from, string to)
        {
            Live();
            disk.Move(from, to);
        }

        void Live()
        {
            if (changes-- <= 0)
                throw new IOException("The machine has stopped.");
        }
    }

    static string State(SavedFiles files) =>
        string.Join(" ", new[] { "gold", "units", "flags" }.Select(path => files.Read(files.CopiesOf(path).First())));

    static Dictionary<string, string> Save(string gold, string units) => new() { ["gold"] = gold, ["units"] = units };

    [Fact]
    public void Wherever_the_machine_stops_a_save_is_there_whole_or_not_at_all()
    {
        var seen = new List<string>();
        Exception? stopped;
        do
        {
            var disk = new FilesInMemory();
            var files = new SavedFiles(disk);
            files.Write(new Dictionary<string, string>(Save("90", "none")) { ["flags"] = "set" });
            files.Write(Save("60", "one"));
            stopped = Record.Exception(() => new SavedFiles(new DyingStore(disk, seen.Count)).Write(Save("30", "two")));
            // The next starts stop too, and only then one comes through.
            for (var changes = 0; changes < 3; changes++)
                Record.Exception(new SavedFiles(new DyingStore(disk, changes)).Recover);
            files.Recover();
            Assert.Empty(disk.List("next"));
            seen.Add(State(files));
        }
        while (stopped is not null);
        Assert.Equal(["60 one set", "30 two set"], seen.Distinct());
        Assert.InRange(seen.Count, 8, 20);
    }

    [Fact]
    public void The_former_version_stays_until_the_next_save_and_goes_with_its_file()
    {
        var files = new SavedFiles(new FilesInMemory());
        files.Write(Save("1", "1"));
        files.Write(Save("2", "2"));
        Assert.Equal(["2", "1"], files.CopiesOf("gold").Select(files.Read));
        files.Delete("gold");
        Assert.Empty(files.CopiesOf("gold"));
    }
}
