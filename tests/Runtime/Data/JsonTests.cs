/*
 * Tests JsonHelper, which turns text into nested dictionaries and back and finds its way through
 * them by keys. The tests cover exact round trips, values that JSON has no form for, malformed
 * text, and paths that break off halfway. The TestGame is there for the line logged about a
 * missing key.
 */
namespace Fairground.Runtime.Tests;

public sealed class JsonTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Values_keep_their_kind_on_the_way_there_and_back()
    {
        // A number without a point becomes a long and one with a point a double, and the writer
        // keeps ".0" so that the kind survives the next reading.
        var text = """
            {
              "whole": 1,
              "real": 1.0,
              "tiny": 1E-300,
              "name": "Zoë \"Smith\" <b>",
              "list": [
                true,
                null,
                {},
                []
              ]
            }
            """;
        var data = JsonHelper.FromJSON(text);
        Assert.Equal((1L, 1.0), (data["whole"], data["real"]));
        Assert.Equal(text, JsonHelper.ToJSON(data));
        // An enum is written as its number, and 0.1f by its own shortest digits, not as the longer
        // double it would widen to.
        Assert.Equal("{\n  \"page\": 101,\n  \"part\": 0.1\n}",
            JsonHelper.ToJSON(new() { ["page"] = Page.Main, ["part"] = 0.1f }));
    }

    [Fact]
    public void Whatever_a_table_holds_can_be_written()
    {
        // Infinity is written as the largest double and NaN as 0. Half a surrogate pair can't be
        // encoded, so only the text before it is compared, while the complete pair of the face
        // must survive.
        var data = new Dictionary<string, object?>
        {
            ["gold"] = double.PositiveInfinity,
            ["gems"] = float.NaN,
            ["name"] = "half a smile: \ud83d",
            ["face"] = "😀",
        };
        var read = JsonHelper.FromJSON(JsonHelper.ToJSON(data));
        Assert.Equal((double.MaxValue, 0.0), (read["gold"], read["gems"]));
        Assert.StartsWith("half a smile", (string)read["name"]!);
        Assert.Equal("😀", read["face"]);
    }

    /// <summary>
    /// Empty text, an object left open, a list at the top, two objects in a row, and an escape for
    /// half a character. ThrowsAny also accepts exceptions derived from JsonException.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("{\"a\": 1")]
    [InlineData("[1]")]
    [InlineData("{} {}")]
    [InlineData("{\"a\": \"\\ud83d\"}")]
    public void Nonsense_is_refused(string text) =>
        Assert.ThrowsAny<System.Text.Json.JsonException>(() => JsonHelper.FromJSON(text));

    [Fact]
    public void Keys_lead_as_far_as_they_can()
    {
        var data = JsonHelper.FromJSON("""{"a": {"b": {"c": 1}}}""");
        Assert.Equal(1L, JsonHelper.GetByKeys(data, "a", "b")["c"]);
        // "x" is missing, so the search stops there, logs the path so far and returns the last
        // table reached, without trying "b".
        game.Expect("Key not found: 'a -> x -> '");
        Assert.Same(data["a"], JsonHelper.GetByKeys(data, "a", "x", "b"));
        Assert.Equal("a: b: c: 1; ; ; ", JsonHelper.GetString(data));
    }
}
