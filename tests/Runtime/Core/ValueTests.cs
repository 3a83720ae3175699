/*
 * Checks small value helpers: the arithmetic, clamping, reading and printing of Clamper, and the
 * typed lookups and random picks on arrays, lists and stored tables. Each test builds its own
 * input and shares nothing but the TestGame, which xUnit's new instance per test makes afresh.
 * That game collects the logged lines, so a test that provokes one either looks for it in
 * game.Lines or announces it with game.Expect before the call.
 */
using System.Numerics;

namespace Fairground.Runtime.Tests;

public sealed class ValueTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    static (float, float, float) All(Clamper clamper) => (clamper.Min, clamper.Current, clamper.Max);

    [Fact]
    public void Operators_change_their_left_side_and_keep_to_its_bounds()
    {
        // The operator changes and returns its left operand, so life itself now holds 0+1, 8+1 and
        // 10+1.
        var life = new Clamper(0, 8, 10);
        Assert.Same(life, life + new Clamper(1, 1, 1));
        Assert.Equal((1, 9, 11), All(life));
        Assert.Equal((0, 16, 20), All(new Clamper(0, 8, 10) * 2));
        Assert.Equal((0, 4, 5), All(new Clamper(0, 8, 10) / 2));
        // A plain number moves only Current, which is then held in bounds: 2 - 3 = -1 becomes 0,
        // and 2 + 30 = 32 becomes 10.
        Assert.Equal((0, 0, 10), All(new Clamper(0, 2, 10) - 3));
        Assert.Equal((0, 10, 10), All(new Clamper(0, 2, 10) + 30));
        Assert.Equal((0, 3, 7), All(new Vector2(3, 7)));
    }

    [Fact]
    public void The_lower_bound_wins()
    {
        // With Min 5 above Max 3, Current 4 is raised to 5 and not cut to 3. Percent has no
        // sensible range to divide by and gives 0.
        var upsideDown = new Clamper(5, 4, 3);
        upsideDown.Clamp();
        Assert.Equal(5f, upsideDown);
        Assert.Equal(0, upsideDown.Percent);
    }

    [Fact]
    public void A_clamper_reads_what_json_makes_of_it()
    {
        // JSON yields long or double, so the reader must take mixed number types. A missing
        // "current" becomes 0 and is not lifted to the minimum of 1.
        var stored = new Dictionary<string, object?> { ["min"] = 1L, ["current"] = 2.5, ["max"] = 3f };
        Assert.Equal((1, 2.5f, 3), All(new Clamper(stored)));
        stored.Remove("current");
        Assert.Equal((1, 0, 3), All(new Clamper(stored)));
        Assert.Contains(game.Lines, line => line.Text == "Key was not found 'current'");
    }

    [Theory]
    [InlineData(SettingName.Damage, "1 - 10.9")]
    [InlineData(SettingName.Speed, "36 km/h")]
    [InlineData(SettingName.Cooldown, "10 sec")]
    [InlineData(SettingName.RotationSpeed, "10°/sec")]
    [InlineData(SettingName.HP, "10")]
    public void Players_read_a_setting_with_its_unit(SettingName setting, string text) =>
        Assert.Equal(text, new Clamper(1.5f, 2, 10.9f).ToString(setting));

    [Fact]
    public void Parameters_are_found_by_type_and_place()
    {
        // The place counts only values of the wanted type: 5 is int 0 and 7 is int 1, while enum
        // values are not counted as int. Nothing is converted, so long and double find no match
        // and give 0.
        object?[] parameters = [Page.Shop, null, "text", 5, Page.Main, 7, 1.5f, this];
        Assert.Equal(7, parameters.Get<int>(1));
        Assert.Equal(Page.Main, parameters.Get<Page>(1));
        Assert.Equal(0, parameters.Get<int>(2));
        Assert.Equal(0, parameters.Get<long>());
        Assert.Equal(0, parameters.Get<double>());
        Assert.Same(this, parameters.Get<IDisposable>());
        // One whose class is a base of the wanted one is none of that kind.
        Assert.Null(new object[] { new() }.Get<ValueTests>());
        Assert.Null(((object?[]?)null).Get<string>());
    }

    [Fact]
    public void Stored_values_are_taken_as_exactly_what_they_are()
    {
        // A string is turned into an enum by name and a stored null stays null without a line, but
        // 5L is not widened to double: that gives 0 and a logged line.
        var stored = new Dictionary<string, object?> { ["order"] = 5L, ["page"] = "shop", ["bad"] = "nowhere", ["none"] = null };
        Assert.Equal(5, stored.Extract<long>("order"));
        Assert.Equal(Page.Shop, stored.Extract<Page>("page"));
        Assert.Null(stored.Extract<string>("none"));
        Assert.Empty(game.Lines);

        game.Expect("Can't convert 'order' to format 'Double', it 'Int64'");
        game.Expect("Can't convert 'bad' to format 'Page'");
        Assert.Equal(0, stored.Extract<double>("order"));
        Assert.Equal(Page.None, stored.Extract<Page>("bad"));
    }

    [Fact]
    public void Likelier_elements_come_first()
    {
        // The short weight list is filled up with 10s, making a sum of 31. In 3100 draws element 0
        // should come about 100 times and the others about 1000 times each.
        List<int> weights = [1];
        var counts = new int[4];
        for (var i = 0; i < 3100; i++)
            counts[((int[])[0, 1, 2, 3]).RandomWeightElement(weights)]++;
        Assert.Equal([1, 10, 10, 10], weights);
        Assert.InRange(counts[0], 50, 150);
        Assert.InRange(counts[3], 900, 1100);

        // Bounds 1 to 10 reach past the list and are cut to it, so only 2 or 3 can be drawn.
        List<int> left = [1, 2, 3];
        Assert.InRange(left.GetAtRandom(1, 10, remove: true), 2, 3);
        Assert.Equal(2, left.Count);
        Assert.Null(Array.Empty<string>().RandomElement());
    }
}
