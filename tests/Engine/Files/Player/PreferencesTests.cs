using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class PreferencesTests : IDisposable
{
    const string Path = "preferences.json";

    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>The process ended without a goodbye, and the player starts it again.</summary>
    static void Restart()
    {
        var files = PlayerFiles.Folder;
        Game.Reset();
        PlayerFiles.Folder = files;
    }

    [Theory]
    [InlineData(0f)]
    [InlineData(3f)]
    [InlineData(-0.1f)]
    [InlineData(1e-20f)]
    [InlineData(float.MaxValue)]
    public void Real_numbers_last_exactly(float value)
    {
        Preferences.Set("real", value);
        Restart();
        Assert.Equal(value, Preferences.Get("real", -7f));
        Assert.Equal(5, Preferences.Get("real", 5));
    }

    [Fact]
    public void A_write_lasts_at_once()
    {
        Preferences.Set("whole", int.MinValue);
        Preferences.Set("text", "\"Ünïcode\"\n{ 😀 }");
        Preferences.Set("gone", 1);
        Preferences.Delete("gone");
        Restart();
        Assert.Equal(int.MinValue, Preferences.Get("whole", 0));
        Assert.Equal("\"Ünïcode\"\n{ 😀 }", Preferences.Get("text", ""));
        Assert.False(Preferences.Has("gone"));
        Preferences.DeleteAll();
        Restart();
        Assert.Equal(3, Preferences.Get("whole", 3));
    }

    [Fact]
    public void A_value_changes_its_kind_and_refuses_what_is_no_number()
    {
        Preferences.Set("value", 1);
        Preferences.Set("value", 2f);
        Preferences.Set("value", float.NaN);
        Assert.Equal(2, Preferences.Get("value", 0f));
        Assert.Equal(0, Preferences.Get("value", 0));
        Assert.Single(game.Lines);
    }

    [Theory]
    [InlineData("")]
    [InlineData("{ \"a\": 1, \"b\"")]
    [InlineData("[1, 2]")]
    [InlineData("{ \"a\": 99999999999 }")]
    [InlineData("{ \"a\": 1, \"b\": {} }")]
    public void A_damaged_file_is_set_aside_with_one_line(string content)
    {
        PlayerFiles.Write(Path, content);
        Assert.Equal(7, Preferences.Get("a", 7));
        Preferences.Set("a", 8);
        Restart();
        Assert.Equal(8, Preferences.Get("a", 7));
        Assert.Equal(content, PlayerFiles.Read(Path + ".damaged"));
        Assert.Contains(Path, Assert.Single(game.Lines).Text);
    }
}
