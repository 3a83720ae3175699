/*
 * Checks how a key becomes a text: which language is chosen, what stands in for a missing
 * translation, and how a change reaches the labels and the saved game. The constructor fills one
 * table by hand and offers three languages. Start must come before a test translates anything,
 * since it sets the device's language, adds the table to the game and only then starts it. The
 * tests of the file and of the shared texts work without Start.
 */
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime.Tests;

public sealed class LocalizationTests : IDisposable
{
    readonly SavedGame game = new();
    readonly Localization localization = new();

    public LocalizationTests()
    {
        // The chosen language is saved as a number in this value, so its maximum must not lie
        // below the numbers of the languages.
        game.Design(new ReferenceLongs { ["longs.language"] = new() { MaxValue = 100 } });
        localization.AvailableLanguages.AddRange([SystemLanguage.English, SystemLanguage.Russian, SystemLanguage.French]);
        localization.Deserealize(JsonHelper.FromJSON("""
            {
              "hello": { "EN": "Hello", "RU": "Привет", "FR": "Bonjour" },
              "english": { "EN": "only English" },
              "russian": { "RU": "только по-русски" },
              "german": { "EN": "Hi", "DE": "Hallo" },
              "worded.1": { "EN": "one way" },
              "worded.2": { "EN": "other way" },
              "second.2": { "EN": "never alone" }
            }
            """));
    }

    public void Dispose() => game.Dispose();

    void Start(string device)
    {
        Platform.Language = device;
        game.Test.Add([localization]);
        game.Start();
    }

    /// <summary>
    /// A missing text falls back to English, and without English the key itself is shown, as with
    /// "russian". For de-DE the current language is German, yet the texts are English because
    /// German isn't offered. An unknown device language counts as English.
    /// </summary>
    [Theory]
    [InlineData("en-GB", SystemLanguage.English, "Hello", "only English", "russian", "Hi")]
    [InlineData("ru", SystemLanguage.Russian, "Привет", "only English", "только по-русски", "Hi")]
    [InlineData("de-DE", SystemLanguage.German, "Hello", "only English", "russian", "Hi")]
    [InlineData("xx", SystemLanguage.English, "Hello", "only English", "russian", "Hi")]
    public void Speaks_the_systems_language_where_it_is_offered(
        string device, SystemLanguage language, string hello, string english, string russian, string german)
    {
        Start(device);
        Assert.Equal(language, localization.CurrentLanguage);
        Assert.Equal([hello, english, russian, german], new[] { "hello", "english", "russian", "german" }.Select(key => key.Translate()));
    }

    [Fact]
    public void Uses_one_of_two_wordings_for_the_whole_run()
    {
        Start("en");
        // Either wording will do, as "worded" stands for both numbered entries, but asking again
        // must give the same one.
        Assert.Contains("worded".Translate(), new[] { "one way", "other way" });
        Assert.Equal("worded".Translate(), "worded".Translate());
        Assert.Equal(("", "nobody knows"), ("".Translate(), "nobody knows".Translate()));
    }

    [Fact]
    public void A_chosen_language_reaches_every_label_and_comes_back_with_the_next_run()
    {
        Start("en");
        // Four labels get the same key in four ways: from the widget itself, from the two
        // localizators and from the toggle.
        SceneObject[] texts = [Text("hello"), Text(""), Text(""), Text("")];
        var labels = texts.Select(text => text.Get<Label>()!).ToList();
        game.Test.Add([
            new Canvas(), texts,
            new LocalizatorRichText { Labels = { new() { Key = "hello", Text = labels[1] } } },
            new Localizator { Labels = { new() { Key = "hello", Text = labels[2] } } },
            new UIToggle { OffTextKey = "hello", TargetTextContainer = labels[3] },
        ]);
        game.Test.Frames(1);
        Assert.All(labels, label => Assert.Equal("Hello", label.Text));
        localization.SetSystemLanguage(SystemLanguage.French);
        // No frame runs after the switch, so the labels have to be rewritten within the call.
        Assert.All(labels, label => Assert.Equal("Bonjour", label.Text));
        // French is saved as 14. Loading the profile afterwards reads the choice back and must not
        // return to the device's English.
        Assert.Equal(14, ReferenceType.Longs.GetData<DataLong>("longs.language")!.Value);
        localization.Reaction(Message.ProfileLoaded);
        Assert.Equal(SystemLanguage.French, localization.CurrentLanguage);
    }

    [Fact]
    public void The_table_comes_back_from_its_file_without_what_nobody_has_translated()
    {
        // This item has a language but no text in it. It survives the round trip as a key with no
        // values.
        localization.Items.Add(new LocalizedItem("new", ReferenceType.None, [SystemLanguage.English]));
        var copy = new Localization();
        copy.Deserealize(localization.Serialize());
        Assert.Equal("Bonjour", copy.LocalizedItems["hello"].LocalizedValues[SystemLanguage.French].Value);
        Assert.Empty(copy.LocalizedItems["new"].Values);
    }

    [Fact]
    public void A_picked_language_is_spoken_at_once()
    {
        Start("en");
        // The card's one button is the template; the window makes it into three, one for each
        // available language.
        var card = Card(640, 420, Title("hello"), Button("first"));
        game.Test.Add(new SceneObject("canvas")
        {
            new Canvas(),
            new SceneObject("window")
            {
                new WindowLanguage { Pages = { Page.Language }, ButtonTemplate = card.Descendant("first")!.Get<Button>() },
                card,
            },
        });
        game.Test.Frames(1);
        StaticType.UI.Reaction(Message.RequestPage, Page.Language);
        game.Test.Seconds(0.5);
        var buttons = card.GetAllBelow<Button>();
        Assert.Equal(3, buttons.Count);
        // The buttons keep the order of AvailableLanguages, so the second is Russian. The click
        // must change language and page before another frame runs.
        buttons[1].Click();
        Assert.Equal((SystemLanguage.Russian, Page.Settings), (localization.CurrentLanguage, BehaviourBase.UI!.CurrentPage));
    }

    [Fact]
    public void All_shared_texts_are_there_in_English_and_in_Russian()
    {
        // Nothing is read into this table by the test, so the languages it lists are those it
        // finds for itself when it joins the game.
        var own = new Localization();
        game.Test.Add([own]);
        Assert.Equal([SystemLanguage.English, SystemLanguage.Russian], own.AvailableLanguages);
    }
}
