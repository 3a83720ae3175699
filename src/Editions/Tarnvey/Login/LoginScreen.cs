/*
 * Builds the login page from a card on a canvas of its own, and gives WindowLogin the very field
 * and button that stand on that card.
 */
namespace Fairground.Tarnvey;

/// <summary>A name is all that it takes.</summary>
static class LoginScreen
{
    const int LongestName = 12;

    [Template("UI/Parts/Base/Login")]
    static SceneObject Login()
    {
        var title = Caption("", 150).As(out Label name);
        name.Text = "TARNVEY";
        var start = MainButton("login_start", Icons.Play).With(new EnterKey()).As(out Button button);
        var card = Card(820, 0, title, Text("login_text", 44), Field("login_name", LongestName).As(out TextField field), start);
        // Its canvas takes the Questions order, and EnableEsc is off for this window.
        return new()
        {
            new WindowLogin { Pages = { Page.Login }, EnableEsc = false, LoginInputField = field, ToBattleButton = button },
            new Canvas { Order = CanvasOrder.Questions }, card,
        };
    }
}
