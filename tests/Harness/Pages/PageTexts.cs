using System.Text.RegularExpressions;
using Fairground.Engine;
using Fairground.Runtime;

namespace Fairground.Harness;

/// <summary>Finds texts that stay in the old language when the player has chosen another one.</summary>
static class PageTexts
{
    public static void Choose(SystemLanguage language) => BehaviourBase.Localizator?.SetSystemLanguage(language);

    /// <summary>Whoever chooses Russian must read what he would have read if his device spoke it.</summary>
    /// <param name="chosen">What he reads on the page when he comes back to it.</param>
    public static IEnumerable<string> FindKept(Dictionary<string, string> chosen, Action<TestGame> open)
    {
        using var game = new TestGame();
        Platform.Language = "ru-RU";
        open(game);
        game.Seconds(1);
        var wanted = ChooseAndReturn(game);
        foreach (var (label, text) in chosen)
        {
            if (wanted.TryGetValue(label, out var other) && WithoutTime(other) != WithoutTime(text))
                yield return $"Label '{label}' still says \"{text}\" where a Russian reads \"{other}\"";
        }
    }

    /// <summary>As a player does it: on a page of its own. Tells what all labels say then.</summary>
    public static Dictionary<string, string> ChooseAndReturn(TestGame game)
    {
        var hub = (UIMain)BehaviourBase.UI!;
        var request = hub.PageParameters;
        StaticType.UI.Reaction(Message.RequestPage, Page.Language, hub.CurrentPage);
        game.Seconds(0.5);
        Choose(SystemLanguage.Russian);
        StaticType.UI.Reaction(Message.RequestPage, request);
        game.Seconds(1);
        var texts = new Dictionary<string, string>();
        foreach (var label in Scenes.All<Label>())
            texts[PathOf(label.Object)] = label.Text;
        return texts;
    }

    /// <summary>Clocks run on, and each player has a number of his own.</summary>
    static string WithoutTime(string text) => Regex.Replace(text, "[0-9A-F]", "0");

    static string PathOf(SceneObject thing) =>
        thing.Parent is { } parent ? $"{PathOf(parent)}/{thing.SiblingIndex} {thing.Name}" : thing.Name;
}
