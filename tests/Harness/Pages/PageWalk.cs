using Fairground.Engine;
using Fairground.Runtime;

namespace Fairground.Harness;

/// <summary>
/// Opens pages in all shapes of windows and tells at once all that a player would frown at.
/// </summary>
public static class PageWalk
{
    static readonly (int Width, int Height)[] shapes = [(1080, 1920), (1440, 1920), (1920, 1080), (2560, 1080)];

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
    /// Fails when something on a page is empty, cut off, covered, outside of the screen or too small, also in Russian and when its texts
    /// are a third longer than in English; and when a text stays as it was after the player has chosen another language.
    /// </summary>
    /// <param name="open">Leads a new game to the page.</param>
    public static void Check(string name, Action<TestGame> open)
    {
        var faults = new List<string>();
        Dictionary<string, string>? chosen = null;
        foreach (var (width, height) in shapes)
        {
            using var game = new TestGame(width, height);
            open(game);
            game.Seconds(1);
            Find("");
            // What can be drawn in one shape can be in all.
            if (PagePictures.AreWanted || (width, height) == shapes[0])
                PagePictures.Draw(game, name);
            UseLongTexts();
            game.Frames(2);
            Find(" with long texts");
            PageTexts.Choose(SystemLanguage.Russian);
            game.Frames(2);
            Find(" in Russian");
            if (PagePictures.AreWanted)
                PagePictures.Draw(game, $"{name} in Russian");
            chosen ??= PageTexts.ChooseAndReturn(game);

            void Find(string how) =>
                faults.AddRange(PageFaults.Find().Select(fault => $"{name} at {width} x {height}{how}: {fault}"));
        }
        faults.AddRange(PageTexts.FindKept(chosen!, open).Select(fault => $"{name}: {fault}"));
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
