/*
 * Tests the player's files as a game uses them, through the static PlayerFiles, on a real
 * temporary folder. The constructor points the environment variable there and connects as quiblo;
 * Connect finishes pending writes and connects again, which stands for a new start. Connecting as
 * grovil lets go of quiblo's folder, so that a test can change or hold its files. New saves go
 * into folders with rising numbers, and the tests count on these numbers.
 */
using System.Diagnostics;
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class PlayerFilesTests : IDisposable
{
    const string Variable = "FAIRGROUND_DATA";

    readonly string folder = Directory.CreateTempSubdirectory("fairground").FullName;
    readonly string? former = Environment.GetEnvironmentVariable(Variable);
    readonly TestGame game = new();

    public PlayerFilesTests()
    {
        // The variable has to be set first, since Connect looks up the place for the files.
        Environment.SetEnvironmentVariable(Variable, folder);
        Platform.Connect("quiblo");
    }

    public void Dispose()
    {
        Environment.SetEnvironmentVariable(Variable, former);
        // The game goes first, as it may still have files open in the folder that is deleted next.
        game.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    string Home => Path.Combine(folder, "quiblo");

    /// <summary>The next start finds what this one has written.</summary>
    void Connect(string name)
    {
        PlayerFiles.Folder.Finish();
        Platform.Connect(name);
    }

    [Fact]
    public void Each_game_has_a_folder_of_its_own()
    {
        Assert.Null(PlayerFiles.Read("tables/units.json"));
        PlayerFiles.Write("tables/units.json", "ünits");
        Assert.True(PlayerFiles.Exists("tables/units.json"));
        Connect("grovil");
        Assert.Equal("ünits", File.ReadAllText(Path.Combine(Home, "save 1", "tables", "units.json")));
        Assert.False(PlayerFiles.Exists("tables/units.json"));
        Connect("quiblo");
        Assert.Equal("ünits", PlayerFiles.Read("tables/units.json"));
        PlayerFiles.Delete("tables/units.json");
        Connect("quiblo");
        Assert.False(PlayerFiles.Exists("tables/units.json"));
        Assert.Empty(game.Lines);
    }

    /// <summary>
    /// Ways out of the folder, absolute paths, empty or unusable parts, the name of the save's own
    /// list, and a path that would need the file known.json to be a folder.
    /// </summary>
    [Theory]
    [InlineData("../grovil/save.json")]
    [InlineData("a/../../save.json")]
    [InlineData("/tmp/fairground.json")]
    [InlineData("C:\\save.json")]
    [InlineData("")]
    [InlineData("a//b")]
    [InlineData("a\0")]
    [InlineData("list")]
    [InlineData("known.json/save.json")]
    public void A_name_that_no_file_can_have_is_refused_and_costs_nothing_else(string path)
    {
        PlayerFiles.Write("known.json", "kept");
        game.Expect($"'{path}' can't be a file");
        PlayerFiles.Write(path, "text");
        Assert.Null(PlayerFiles.Read(path));
        Connect("quiblo");
        Assert.Equal("kept", PlayerFiles.Read("known.json"));
        // These are "in use", known.json and the list in save 1: the refused name has left nothing
        // behind, in the game's folder or beside it.
        Assert.Equal(3, Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Length);
    }

    /// <param name="command">Brings in what comes with a stranger's folder.</param>
    [Theory, InlineData("mkfifo", "stranger"), InlineData("ln", "diary", "stranger")]
    public async Task What_stands_in_the_way_of_a_file_is_neither_waited_for_nor_written_to(string command, params string[] names)
    {
        if (!OperatingSystem.IsLinux())
            return;
        var diary = Path.Combine(folder, "diary");
        SafeFile.Write(diary, "Dear diary");
        await Process.Start(new ProcessStartInfo(command, names) { WorkingDirectory = folder })!.WaitForExitAsync();
        // SafeFile uses thing.new on its way to thing, so the stranger now stands where the new
        // content would go. Opening a pipe for writing waits for a reader, and a hard link shares
        // its content with the diary.
        File.Move(Path.Combine(folder, "stranger"), Path.Combine(folder, "thing.new"));
        // Runs on another thread, so that a write that hangs fails the test after a minute and
        // doesn't stop the run.
        await Task.Run(() => SafeFile.Write(Path.Combine(folder, "thing"), "mine")).WaitAsync(TimeSpan.FromMinutes(1));
        Assert.Equal(["mine", "Dear diary"], [File.ReadAllText(Path.Combine(folder, "thing")), File.ReadAllText(diary)]);
    }

    [Fact]
    public void What_cannot_be_saved_is_told_once_and_tried_again()
    {
        // As if somebody had taken the disk away.
        Directory.Move(Home, Home + " away");
        File.Create(Home).Dispose();
        game.Expect("can't be written");
        Preferences.Set("credits", 5);
        // Three tries fail, eleven seconds apart, but the log gets one line; Trouble stays set
        // until a try succeeds.
        for (var i = 0; i < 3; i++)
        {
            game.Seconds(11);
            PlayerFiles.Folder.Finish();
            Assert.NotNull(PlayerFiles.Trouble);
            Assert.False(PlayerFiles.AreSafe);
        }
        Assert.Single(game.Lines);
        File.Delete(Home);
        game.Seconds(11);
        PlayerFiles.Folder.Finish();
        Assert.Null(PlayerFiles.Trouble);
        Assert.True(PlayerFiles.AreSafe);
        Assert.Contains("5", File.ReadAllText(Path.Combine(Home, "save 1", "preferences.json")));
    }

    [Fact]
    public void A_file_that_cannot_be_read_for_a_moment_is_not_damaged()
    {
        PlayerFiles.Write("gold", "30");
        PlayerFiles.Folder.Finish();
        // With no patience the held file is reported at once. It must count as held and not as
        // damaged, or a good save would be set aside.
        using (Hold("save 1/gold"))
            Assert.Throws<FileHeldException>(() => new PlayerFolder(new FilesOnDisk(Home) { Patience = TimeSpan.Zero }, hasThread: false));
        var held = Hold("save 1/gold");
        // Lets go from another thread, so that Connect may meet the file while it is still held
        // and has to wait.
        var release = Task.Run(held.Dispose);
        Platform.Connect("quiblo");
        Assert.Equal("30", PlayerFiles.Read("gold"));
        Assert.Equal(["in use", "save 1"], new FilesOnDisk(Home).Names.Order());
    }

    [Fact]
    public void Who_goes_on_without_a_held_save_can_have_it_back()
    {
        PlayerFiles.Write("gold", "30");
        Connect("quiblo");
        PlayerFiles.Write("gold", "40");
        Connect("grovil");
        game.Expect("Somebody else holds the last save");
        // This is the newest save, with 40; going on without it falls back to the 30 in save 1.
        using (Hold("save 2/gold"))
        {
            Platform.Connect("quiblo");
            PlayerFiles.TryAgain();
            Assert.Equal((FilesObstacle.Unreadable, null), (PlayerFiles.Obstacle, PlayerFiles.Read("gold")));
            PlayerFiles.GoOnWithout();
            Assert.Equal((FilesObstacle.None, "30"), (PlayerFiles.Obstacle, PlayerFiles.Read("gold")));
            // 31 to 34 go into saves 3 to 6. The player isn't asked again while save 2 is held,
            // and save 2 must outlast all of them.
            for (var gold = 31; gold < 35; gold++)
            {
                PlayerFiles.Write("gold", $"{gold}");
                Connect("quiblo");
                Assert.Equal(FilesObstacle.None, PlayerFiles.Obstacle);
            }
        }
        Connect("quiblo");
        Assert.Equal((FilesObstacle.LeftOut, "34"), (PlayerFiles.Obstacle, PlayerFiles.Read("gold")));
        // Taking it up puts 40 in the place of 34, and the next write goes on from there.
        PlayerFiles.Choose(takesUp: true);
        Assert.Equal((FilesObstacle.None, "40"), (PlayerFiles.Obstacle, PlayerFiles.Read("gold")));
        PlayerFiles.Write("gold", "41");
        Connect("quiblo");
        Assert.Equal((FilesObstacle.None, "41"), (PlayerFiles.Obstacle, PlayerFiles.Read("gold")));
        // What was played meanwhile stays as well.
        Assert.Equal("34", File.ReadAllText(Path.Combine(Home, "save 6", "gold")));
    }

    [Fact]
    public void A_save_that_was_refused_is_offered_no_more_and_stays()
    {
        PlayerFiles.Write("gold", "30");
        Connect("grovil");
        game.Expect("Somebody else holds the last save");
        using (Hold("save 1/gold"))
        {
            Platform.Connect("quiblo");
            PlayerFiles.GoOnWithout();
            Assert.Null(PlayerFiles.Read("gold"));
        }
        // Once let go, the old save is offered at the first start; after the refusal the later
        // starts don't ask.
        for (var starts = 0; starts < 4; starts++)
        {
            PlayerFiles.Write("gold", $"{starts}");
            Connect("quiblo");
            Assert.Equal(starts == 0, PlayerFiles.Obstacle == FilesObstacle.LeftOut);
            if (starts == 0)
                PlayerFiles.Choose(takesUp: false);
            Assert.Equal($"{starts}", PlayerFiles.Read("gold"));
        }
        Assert.Equal("30", File.ReadAllText(Path.Combine(Home, "save 1", "gold")));
    }

    /// <summary>
    /// Opens the file without sharing, so that other .NET opens of it fail until the stream is
    /// disposed. The file has to exist, and the game must have let go of it.
    /// </summary>
    FileStream Hold(string file) => File.Open(Path.Combine(Home, file), FileMode.Open, FileAccess.ReadWrite, FileShare.None);

    [Fact]
    public void One_game_at_a_time_has_the_files()
    {
        PlayerFiles.Write("gold", "30");
        Connect("grovil");
        // Whoever has this file open owns the folder; holding it plays the part of a second
        // running game.
        using (Hold("in use"))
        {
            game.Expect("quiblo is being played already");
            Connect("quiblo");
            Assert.Equal(FilesObstacle.InUse, PlayerFiles.Obstacle);
            // Without owning the folder this game must not write, so 30 is still there afterwards.
            PlayerFiles.Write("gold", "0");
            PlayerFiles.Folder.Finish();
        }
        Game.Reset();
        Platform.Connect("quiblo");
        Assert.Equal("30", PlayerFiles.Read("gold"));
        Assert.Equal(FilesObstacle.None, PlayerFiles.Obstacle);
    }

    [Fact]
    public void Nothing_that_lies_in_the_folder_stands_in_the_way()
    {
        PlayerFiles.Write("gold", "30");
        Connect("grovil");
        // From here on, folders stand where files belong and files where folders belong. Saves 2
        // and 3 have no list that can be read, so they pass for no saves at all, and nothing is
        // logged as damaged.
        File.Delete(Path.Combine(Home, "in use"));
        Directory.CreateDirectory(Path.Combine(Home, "in use"));
        Directory.CreateDirectory(Path.Combine(Home, "save 2", "list"));
        Directory.CreateDirectory(Path.Combine(Home, "save 3", "gold"));
        File.Create(Path.Combine(Home, "save 4")).Dispose();
        File.Create(Path.Combine(Home, "damaged 5")).Dispose();
        Connect("quiblo");
        Assert.Equal("30", PlayerFiles.Read("gold"));
        PlayerFiles.Write("gold", "20");
        Connect("quiblo");
        Assert.Equal("20", PlayerFiles.Read("gold"));
        Assert.Empty(game.Lines);
    }

    [Fact]
    public void A_pipe_in_the_place_of_a_save_is_no_save()
    {
        if (OperatingSystem.IsWindows())
            return;
        PlayerFiles.Write("gold", "30");
        Connect("grovil");
        // The list still names gold, so the save counts as damaged, and there is no older one to
        // fall back on.
        File.Delete(Path.Combine(Home, "save 1", "gold"));
        using (var pipe = System.Diagnostics.Process.Start("mkfifo", [Path.Combine(Home, "save 1", "gold")]))
            pipe.WaitForExit();
        game.Expect("damaged");
        Connect("quiblo");
        Assert.Null(PlayerFiles.Read("gold"));
    }
}
