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
        Environment.SetEnvironmentVariable(Variable, folder);
        Platform.Connect("quiblo");
    }

    public void Dispose()
    {
        Environment.SetEnvironmentVariable(Variable, former);
        game.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Each_game_has_a_folder_of_its_own()
    {
        Assert.Null(PlayerFiles.Read("tables/units.json"));
        PlayerFiles.Write("tables/units.json", "ünits");
        Assert.True(PlayerFiles.Exists("tables/units.json"));
        Assert.Equal("ünits", File.ReadAllText(Path.Combine(folder, "quiblo", "tables", "units.json")));
        Platform.Connect("grovil");
        Assert.False(PlayerFiles.Exists("tables/units.json"));
        Platform.Connect("quiblo");
        Assert.Equal("ünits", PlayerFiles.Read("tables/units.json"));
        PlayerFiles.Delete("tables/units.json");
        Assert.False(PlayerFiles.Exists("tables/units.json"));
        Assert.Empty(game.Lines);
    }

    [Theory]
    [InlineData("../grovil/save.json")]
    [InlineData("a/../../save.json")]
    [InlineData("/tmp/fairground.json")]
    public void No_path_leads_out_of_the_folder(string path)
    {
        game.Expect($"{path} is no file of the player's");
        PlayerFiles.Write(path, "text");
        Assert.Null(PlayerFiles.Read(path));
        Assert.Empty(Directory.GetFiles(folder, "*", SearchOption.AllDirectories));
    }

    [Fact]
    public void A_failed_write_is_told_once_and_tried_again()
    {
        var obstacle = Directory.CreateDirectory(Path.Combine(folder, "quiblo", "preferences.json", "taken"));
        game.Expect("preferences.json");
        Preferences.Set("credits", 5);
        for (var i = 0; i < 3; i++)
        {
            game.Seconds(11);
            PlayerFiles.Folder.Finish();
        }
        Assert.Equal(5, Preferences.Get("credits", 0));
        Assert.Single(game.Lines);
        obstacle.Parent!.Delete(recursive: true);
        Assert.Contains("5", PlayerFiles.Read("preferences.json"));
    }

    [Fact]
    public void A_file_that_cannot_be_read_is_not_overwritten()
    {
        Preferences.Set("credits", 5);
        game.Frames(1);
        PlayerFiles.Folder.Finish();
        var path = Path.Combine(folder, "quiblo", "preferences.json");
        using (File.Open(path, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            var log = Log.Handler;
            Game.Reset();
            Log.Handler = log;
            Platform.Connect("quiblo");
            game.Expect("preferences.json is damaged");
            Preferences.Set("credits", 6);
        }
        PlayerFiles.Folder.Finish();
        Assert.Contains("5", File.ReadAllText(path + ".damaged"));
        Assert.Contains("6", File.ReadAllText(path));
        Assert.Single(game.Lines);
    }
}
