/*
 * Covers the parameter bag QeltParams, the logger QeltDebug and the number formats of QeltToolBox.
 * Bags are checked by their return values, while logging is checked through Lines, the text of
 * what the TestGame recorded. Because of that the game must exist before anything logs and is
 * disposed after each test.
 */
namespace Fairground.Runtime.Tests;

public sealed class QeltTests : IDisposable
{
    sealed class View : IQeltView
    {
        public string ID => "(V-1: Shop)";
    }

    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    IEnumerable<string> Lines => game.Lines.Select(line => line.Text);

    [Fact]
    public void A_bag_answers_by_type_and_place()
    {
        // The null is dropped, so three values remain. An index counts only values of the type
        // asked for: string 1 is "b", although a number stands between the two strings.
        var bag = QeltParams.New("a", 1, null, "b");
        Assert.Equal(("b", 1, 0f, 3), (bag.Get<string>(1), bag.Get<int>(), bag.Get<float>(), bag.Count));
        Assert.Equal(7, bag.Get<int>(5, 7));
        // A fallback of another type is not converted: 7f is passed over and the int default 0
        // comes back.
        Assert.Equal(0, bag.Get<int>(5, 7f));
        // The 5 takes the place of the stored int 1 but goes to the end, behind "b".
        Assert.Equal(["a", "b", 5], bag.Set(5).GetParam());
        Assert.Equal("Param: {id='x'; List(3): { a b 5}}", bag.ID("x").ToString());
    }

    [Fact]
    public void Bags_take_in_what_others_hold()
    {
        var other = QeltParams.New(2).AddByID("size", 2f).ID("other");
        // Unnamed values are appended, a named value of the other bag overwrites the one already
        // here, and the bag keeps its own ID.
        var bag = QeltParams.New(1).AddByID("size", 1f).ID("own").Add(other);
        Assert.Equal([1, 2], bag.GetParam());
        Assert.Equal(2f, bag.GetByID<float>("size"));
        Assert.Equal("own", bag.GetID<string>());

        var copy = bag.Clone().AddByID("size", 3f);
        Assert.Equal((2f, "own"), (bag.GetByID<float>("size"), copy.GetID<string>()));

        // The empty bag returns the type's default even when a fallback is given, and a named
        // value added to it is not found afterwards. Adding an unnamed value does give a bag of
        // one.
        var empty = QeltParams.Empty;
        Assert.Equal(0, empty.GetID<int>());
        Assert.Equal((0, false), (empty.Get<int>(0, 7), empty.AddByID("size", 1f).ContainsByID("size")));
        Assert.Equal(1, empty.Add(3).Count);
    }

    [Fact]
    public void Missing_and_mistyped_names_are_logged_and_read_as_the_default()
    {
        // The value is an int, so asking for a bool logs a mismatch that names the stored type. A
        // missing name is logged as well, even though the caller supplies a fallback.
        var bag = QeltParams.New().AddByID("AutoSize", 1);
        Assert.False(bag.GetByID<bool>("AutoSize"));
        Assert.Equal(8, bag.GetByID<int>("TextSize", 8));
        Assert.Equal(
            [
                "[QeltDebug instance is NULL] named parameter type mismatch: Boolean AutoSize (should be Int32)",
                "[QeltDebug instance is NULL] missing parameter of type Int32 with ID 'TextSize'",
            ],
            Lines);
    }

    [Fact]
    public void Braces_and_wrong_places_never_make_the_log_fail()
    {
        QeltDebug.Log(DebugType.Temp, "List(1): { 1}");
        // Two places but one argument: the text is written as it stands instead of throwing a
        // format exception.
        QeltDebug.Log(DebugType.Temp, "{0} {1}", 1);
        game.Expect("{ {0}");
        DebugTools.Error(DebugSubject.SubjectF, "{ {0}", 1);
        Assert.Equal(["[NULL] List(1): { 1}", "[NULL] {0} {1}", "<color=#FFC46B>{ {0}</color>"], Lines);
    }

    [Resource("QeltTests/Settings")]
    static QeltDebug Settings() => new()
    {
        Filter = { "" },
        Ignore = { "", "noise" },
        Items = { new QeltDebug.Item(DebugType.Widget, true), new QeltDebug.Item(DebugType.Temp, false) },
    };

    [Fact]
    public void Settings_choose_what_is_written()
    {
        // The preference holds the path under which Settings is registered, so it has to be set
        // before GetInstance.
        Preferences.Set("QeltDebugPath", "QeltTests/Settings");
        QeltDebug.GetInstance();
        game.ForgetLines();
        QeltDebug.Log(DebugType.Widget, "shown");
        QeltDebug.Log(DebugType.Widget, "noise");
        // This passes although "noise" alone is ignored, and the ">>>" does not appear in the
        // written line.
        QeltDebug.Log(DebugType.Widget, new View(), ">>>noise {0}", 2);
        QeltDebug.Warning(DebugType.Temp, "off >>>");
        game.Expect("always");
        // Temp is switched off, which silences the warning above but not an error. The three lines
        // are therefore "shown", "noise 2" and "always".
        QeltDebug.Error(DebugType.Temp, "always");
        Assert.Equal(3, Lines.Count());
        Assert.Equal(
            "<color=#007F7F>QeltWidget: </color> <color=#909090>noise 2</color> <color=#C3C3C3>(V-1: Shop)</color>", Lines.ElementAt(1));
    }

    [Theory]
    [InlineData("1,500 coins", "<color=#ff0000>1,500</color> coins")]
    [InlineData("<size=20>x</size> 7", "<size=20>x</size> <color=#ff0000>7</color>")]
    [InlineData("", "")]
    public void Numbers_in_a_text_get_a_colour(string text, string colored) =>
        Assert.Equal(colored, QeltToolBox.ColorText(text, new Color(1, 0, 0)));

    [Theory]
    [InlineData(999, "999", "999", "999")]
    [InlineData(1050, "1k", "1 050", "1.050")]
    [InlineData(1500, "1.5k", "1 500", "1.500")]
    [InlineData(999999, "999.9k", "999 999", "999.999")]
    [InlineData(int.MaxValue, "2147483.6k", "2 147 483 647", "2.147.483.647")]
    public void Currency(int value, string shortened, string full, string dotted)
    {
        // The short form cuts instead of rounding: 999999 gives 999.9k, and 1050 gives 1.0,
        // written as 1k. There is no step above k.
        Assert.Equal(shortened, QeltToolBox.CurrencyFormat(value, true));
        Assert.Equal(full, QeltToolBox.CurrencyFormat(value));
        Assert.Equal(dotted, QeltToolBox.ToDottedString(value));
    }
}
