/*
 * Builds the card that asks before leaving, and gives its yes button to the window that quits.
 */
namespace Fairground.Valdren;

static class ExitCards
{
    [Template("UI/Parts/Base/Exit")]
    static SceneObject Exit()
    {
        var card = Card(720, 0, Title("exit_title"), MainButton("exit_yes").As(out Button yes), CloseButton());
        return new() { new WindowExitHoppelValdren { Pages = { Page.ExitMenu }, ApplyExit = yes }, card };
    }
}
