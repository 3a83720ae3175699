/*
 * Builds the language card with a single button, which WindowLanguage uses for the first language
 * and copies for the others.
 */
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

static class LanguageCards
{
    [Template("UI/Parts/Common/Language")]
    static SceneObject Language()
    {
        var card = Card(720, 0, Title("language_title"), Column(Button("", Icons.Check).As(out Button button)).Grows(1, 0), CloseButton());
        return new() { new WindowLanguage { Pages = { Page.Language }, ButtonTemplate = button }, card };
    }
}
