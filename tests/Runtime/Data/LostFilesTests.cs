/*
 * Locks or breaks a player's files and checks what he is shown and which gold is read afterwards.
 * The constructor points a process-wide environment variable at a fresh temporary folder, so that
 * PlayerFiles and Hold meet in the same place, and Dispose puts the former value back. Play leaves
 * a save behind, Hold locks a file of it, and Open makes the next start with an obstacle page in
 * front of it.
 */
namespace Fairground.Runtime.Tests;

/// <summary>What the player is told, and asked, when his files are damaged or can't be had.</summary>
public sealed class LostFilesTests : IDisposable
{
    const string Variable = "FAIRGROUND_DATA";

    readonly string folder = Directory.CreateTempSubdirectory("fairground").FullName;
    readonly string? former = Environment.GetEnvironmentVariable(Variable);

    public LostFilesTests() => Environment.SetEnvironmentVariable(Variable, folder);

    public void Dispose()
    {
        Environment.SetEnvironmentVariable(Variable, former);
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// FileShare.None makes other attempts to open the file fail until the stream is disposed. The
    /// file must exist already, so a Play has to come first.
    /// </summary>
    FileStream Hold(string file) => File.Open(Path.Combine(folder, "quiblo", file), FileMode.Open, FileAccess.ReadWrite, FileShare.None);

    /// <summary>The next start, with whatever stands in the place of the game. True once that has begun.</summary>
    static Func<bool> Open(TestGame game)
    {
        // The returned function reads this captured variable anew at each call, so a caller can
        // ask again after more time has passed.
        var hasBegun = false;
        Platform.Connect("quiblo");
        game.Add(new SceneObject("Obstacle") { new ObstaclePage { Done = () => hasBegun = true } });
        game.Seconds(1);
        return () => hasBegun;
    }

    static void Play(TestGame game, int gold)
    {
        Platform.Connect("quiblo");
        PlayerFiles.Write("gold.json", $"{gold}");
        game.Restart();
    }

    [Fact]
    public void A_held_save_is_waited_for_or_left_out_and_can_be_had_again()
    {
        using var game = new TestGame();
        Play(game, gold: 30);
        Play(game, gold: 40);
        game.Expect("Somebody else holds the last save");
        using (Hold("save 2/gold.json"))
        {
            var hasBegun = Open(game);
            Assert.False(hasBegun());
            PageWalk.Check("Obstacle, unreadable", static test =>
            {
                test.Expect("Somebody else holds the last save");
                Open(test);
            });
            hasBegun = Open(game);
            game.Click("files_go_on");
            game.Seconds(1);
            Assert.True(hasBegun());
            Assert.Equal("30", PlayerFiles.Read("gold.json"));
            // With the 40 held, the run goes on from the 30 of the save before. This 31 gives the
            // later choice a rival: taking up the held save must bring 40, not 31.
            PlayerFiles.Write("gold.json", "31");
        }
        game.Restart();
        PageWalk.Check("Obstacle, left out", static test => Open(test));
        var isBack = Open(game);
        Assert.False(isBack());
        game.Click("files_take_up");
        game.Seconds(1);
        Assert.True(isBack());
        Assert.Equal("40", PlayerFiles.Read("gold.json"));
    }

    [Fact]
    public void The_game_begins_by_itself_when_its_files_are_free()
    {
        using var game = new TestGame();
        Play(game, gold: 30);
        game.Expect("Somebody else holds the last save");
        var held = Hold("save 1/gold.json");
        var hasBegun = Open(game);
        Assert.False(hasBegun());
        // Releasing the file is the only thing that happens between the two checks; no button is
        // clicked.
        held.Dispose();
        game.Seconds(1);
        Assert.True(hasBegun());
        Assert.Equal("30", PlayerFiles.Read("gold.json"));
    }

    [Theory, InlineData(Key.Enter), InlineData(Key.Escape)]
    public void What_damage_has_cost_is_told_once(Key key)
    {
        PageWalk.Check("Damage", Break);
        using var game = new TestGame();
        Break(game);
        game.Seconds(1);
        Assert.Contains("your coins", game.Find("DamageNotice/What").GetBelow<Label>()!.Text);
        game.Press(key);
        game.Seconds(1);
        Assert.Empty(PlayerFiles.Lost);
        Assert.False(game.Find("DamageNotice").Child("Card")!.Active);
    }

    static void Break(TestGame game)
    {
        // A lone brace is no complete JSON. It has to be on disk before Begin, because the profile
        // reads it while loading.
        PlayerFiles.Write("resources.json", "{");
        game.Expect("resources.json is damaged");
        // The SavedGame borrows the caller's test game and is not disposed here, since that would
        // end a game the caller still uses.
        new SavedGame(game).Begin();
        game.Add(new SceneObject { new Localization() });
        game.Add(Resources.Load<SceneObject>("SystemInstantiator/DamageNotice")!.Copy());
    }
}
