using System.Text.RegularExpressions;
using Fairground.Engine;
using Fairground.Runtime;

namespace Fairground.Harness;

/// <summary>Finds texts that stay in the old language when the player has chosen another one.</summary>
static class PageTexts
{
    /// <summary>He chooses it on a page of its own and comes back. Tells what he reads then; nothing where he can't choose.</summary>
    public static Dictionary<string, string> AfterChoosingRussian(TestGame game)
    {
        var texts = new Dictionary<string, string>();
        if (BehaviourBase.UI is not UIMain { PageParameters: [_, ..] request } hub || BehaviourBase.Localizator is not { } localization)
            return texts;
        StaticType.UI.Reaction(Message.RequestPage, Page.Language, hub.CurrentPage);
        game.Seconds(0.5);
        localization.SetSystemLanguage(SystemLanguage.Russian);
        StaticType.UI.Reaction(Message.RequestPage, request);
        game.Seconds(1);
        foreach (var label in PageParts.Find().Select(static part => part.What).OfType<Label>())
            texts[PathOf(label.Object)] = label.Text;
        return texts;
    }

    /// <param name="wanted">What somebody reads whose device speaks Russian.</param>
    /// <param name="chosen">What is read after English.</param>
    public static IEnumerable<string> FindKept(Dictionary<string, string> wanted, Dictionary<string, string> chosen) =>
        from label in chosen
        let text = wanted.GetValueOrDefault(label.Key) ?? label.Value
        where WithoutNumbers(text) != WithoutNumbers(label.Value)
        select $"'{label.Key}' still says \"{label.Value}\" where a Russian reads \"{text}\": use ShowKey or Says";

    /// <summary>Clocks run on, and each player has a number of his own.</summary>
    static string WithoutNumbers(string text) => Regex.Replace(text, "[0-9A-F]+", "0");

    static string PathOf(SceneObject thing) =>
        thing.Parent is { } parent ? $"{PathOf(parent)}/{thing.SiblingIndex} {thing.Name}" : thing.Name;
}
