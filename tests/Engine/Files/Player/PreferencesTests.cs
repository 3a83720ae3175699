/*
 * Checks that preferences keep their values and kinds over a killed restart, and how they cope
 * with content that doesn't fit. Two tests put their own text into preferences.json through
 * PlayerFiles before they touch a preference.
 */
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class PreferencesTests : IDisposable
{
    const string Path = "preferences.json";

    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(0f)]
    [InlineData(3f)]
    [InlineData(-0.1f)]
    [InlineData(1e-20f)]
    [InlineData(float.MaxValue)]
    public void Real_numbers_last_exactly(float value)
    {
        Preferences.Set("real", value);
        game.Restart(kill: true);
        Assert.Equal(value, Preferences.Get("real", -7f));
        // A real number isn't handed out as an integer, not even 3 or 0, so the fallback 5 comes
        // back.
        Assert.Equal(5, Preferences.Get("real", 5));
    }

    [Fact]
    public void A_write_lasts_at_once()
    {
        Preferences.Set("whole", int.MinValue);
        Preferences.Set("text", "\"Ünïcode\"\n{ 😀 }");
        Preferences.Set("gone", 1);
        Preferences.Delete("gone");
        game.Restart(kill: true);
        Assert.Equal(int.MinValue, Preferences.Get("whole", 0));
        Assert.Equal("\"Ünïcode\"\n{ 😀 }", Preferences.Get("text", ""));
        Assert.False(Preferences.Has("gone"));
        Preferences.DeleteAll();
        game.Restart(kill: true);
        Assert.Equal(3, Preferences.Get("whole", 3));
    }

    [Fact]
    public void A_value_changes_its_kind_and_refuses_what_is_no_number()
    {
        Preferences.Set("value", 1);
        Preferences.Set("value", 2f);
        game.Expect("NaN is no number");
        // The refusal leaves the 2 in place. That was set as a real number, so asking for an
        // integer gives the fallback.
        Preferences.Set("value", float.NaN);
        Assert.Equal(2, Preferences.Get("value", 0f));
        Assert.Equal(0, Preferences.Get("value", 0));
    }

    /// <summary>
    /// Three values are of another kind, 99999999999 is beyond int.MaxValue (2147483647) and 1e999
    /// beyond the range of float.
    /// </summary>
    [Theory]
    [InlineData("true")]
    [InlineData("null")]
    [InlineData("{}")]
    [InlineData("99999999999")]
    [InlineData("1e999")]
    public void A_value_that_makes_no_sense_costs_only_itself_and_stays_for_a_newer_version(string value)
    {
        PlayerFiles.Write(Path, $"{{ \"strange\": {value}, \"a\": 1, \"large\": 1e5 }}");
        Assert.Equal(
            (7, "no", 1, 1e5f),
            (Preferences.Get("strange", 7), Preferences.Get("strange", "no"), Preferences.Get("a", 0), Preferences.Get("large", 0f)));
        // Changing one value rewrites the file, and the strange one must come through as it was
        // written.
        Preferences.Set("a", 2);
        Assert.Contains($"\"strange\": {value}", PlayerFiles.Read(Path));
        Preferences.Set("strange", 3);
        game.Restart(kill: true);
        Assert.Equal(3, Preferences.Get("strange", 7));
    }

    [Theory]
    [InlineData("")]
    [InlineData("{ \"a\": 1, \"b\"")]
    [InlineData("[1, 2]")]
    public void A_damaged_file_is_set_aside_with_one_line(string content)
    {
        game.Expect(Path);
        PlayerFiles.Write(Path, content);
        // In the file that breaks off, "a": 1 is still legible but isn't rescued: the whole file
        // is given up.
        Assert.Equal(7, Preferences.Get("a", 7));
        Preferences.Set("a", 8);
        game.Restart(kill: true);
        Assert.Equal(8, Preferences.Get("a", 7));
        // It is still one line after a second start, so the damaged text is not met again.
        Assert.Single(game.Lines);
    }
}
