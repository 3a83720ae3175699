using Fairground.Engine;
using Fairground.Runtime;

namespace Fairground.Harness;

/// <summary>
/// Opens pages in all shapes of windows and tells at once all that a player would frown at.
/// </summary>
public static class PageWalk
{
    /// <summary>Russian texts are longer: they are for the narrower window of each kind.</summary>
    static readonly (int Width, int Height, string Language)[] shapes =
        [(1080, 1920, "ru-RU"), (1440, 1920, "en-GB"), (1920, 1080, "ru-RU"), (2560, 1080, "en-GB")];

    /// <summary>The only ones to look at, by what follows the game in their names, such as "Base,Shop".</summary>
    static readonly string[]? wanted = Environment.GetEnvironmentVariable("PAGES")?.Split(',');

    /// <summary>In place of two languages.</summary>
    static readonly string? spoken = Environment.GetEnvironmentVariable("SPEAKS");

    /// <summary>All that a game's own windows show. Whoever adds a window has it looked at.</summary>
    public static IReadOnlyList<Page> PagesOf(Edition edition)
    {
        using var game = new TestGame();
        Resources.Use([edition.GetType().Namespace!]);
        var windows = Resources.LoadAll<SceneObject>("UI").SelectMany(template => template.GetAllBelow<Runtime.Window>(alsoInactive: true));
        // One that names none shows on the first of all.
        return [.. windows.SelectMany(window => window.Pages.DefaultIfEmpty(Page.Base)).Distinct().Order()];
    }

    /// <summary>
    /// Fails when something on a page is empty, cut off, covered, outside of the screen or too small, in English, in Russian and with
    /// texts that are a third longer; and when a text stays as it was after the player has chosen another language.
    /// </summary>
    /// <param name="open">Leads a new game to the page.</param>
    public static void Check(string name, Action<TestGame> open)
    {
        if (wanted?.Contains(name[(name.IndexOf(' ') + 1)..]) == false)
            return;
        var faults = new List<string>();
        var texts = new List<Dictionary<string, string>>();
        foreach (var (width, height, usual) in shapes)
        {
            var language = spoken ?? usual;
            using var game = new TestGame(width, height);
            Platform.Language = language;
            open(game);
            game.Seconds(1);
            Find(language);
            // What can be drawn in one shape can be in all.
            if (PagePictures.AreWanted || texts.Count == 0)
                PagePictures.Draw(game, name);
            if (language.StartsWith("en", StringComparison.Ordinal))
            {
                UseLongTexts();
                game.Frames(2);
                Find("long texts");
            }
            if (texts.Count < 2)
                texts.Add(PageTexts.AfterChoosingRussian(game));

            void Find(string words) =>
                faults.AddRange(PageFaults.Find().Select(fault => $"{name} at {width} x {height}, {words}: {fault}"));
        }
        faults.AddRange(PageTexts.FindKept(wanted: texts[0], texts[1]).Select(fault => $"{name}: {fault}"));
        if (faults.Count > 0)
            throw new PageFaultsException(faults);
    }

    static void UseLongTexts()
    {
        var translate = UiTexts.Source;
        UiTexts.Use(key => Lengthen(translate(key)));
    }

    // Numbers are as long in every language. What comes on top is made of the text's own letters, in short words.
    static string Lengthen(string text)
    {
        var letters = text.Where(char.IsLetter).Take((text.Length + 2) / 3).ToArray();
        return letters.Length == 0 ? text : $"{text}{(letters.Length > 3 ? " " : "")}{new string(letters)}";
    }
}

public sealed class PageFaultsException(IReadOnlyCollection<string> faults)
    : Exception($"{faults.Count} faults:\n{string.Join("\n", faults)}");
