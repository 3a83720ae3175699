/*
 * Builds the login page as one card and hands its name field and start button to the WindowLogin
 * beside it, which works the page through those references.
 */
namespace Fairground.Tarnvey;

/// <summary>A name is all that it takes.</summary>
static class LoginCards
{
    const int LongestName = 12;

    [Template("UI/Parts/Base/Login")]
    static SceneObject Login()
    {
        var title = Caption("", 150).As(out Label name);
        name.Text = "TARNVEY";
        var start = MainButton("login_start", Icons.Play).With(new EnterKey()).As(out Button button);
        var card = Panel(title, Text("login_text", 44), Field("login_name", LongestName).As(out TextField field), start)
            .AtLeast(820, 0).Spread();
        // The card stands low in the middle on upright screens and at the right on wide ones.
        return new()
        {
            new WindowLogin { Pages = { Page.Login }, EnableEsc = false, LoginInputField = field, ToBattleButton = button },
            Hud(card.Stands(upright: (Spot.Bottom, 0, 240), wide: (Spot.Right, 60, 0))),
        };
    }
}
