/*
 * Lays out the range's first page: name and title at the top, the start button and the list of
 * keys at the bottom. WindowRange ties it to the pages Base and Login. The button calls
 * OnFightClick, which asks the UI to go to battle.
 */
namespace Fairground.Tarnvey;

/// <summary>The first page.</summary>
static class RangeScreens
{
    [Template("UI/Parts/Base/Range")]
    static SceneObject Start()
    {
        var title = Caption("", 170).As(out Label name);
        name.Text = "TARNVEY";
        return new()
        {
            new WindowRange { Pages = { Page.Base, Page.Login }, HideOnStart = false, EnableEsc = false },
            Hud(
                Column(title, Caption("range_title", 60)).At(Spot.Top, 0, 90),
                Column(
                    MainButton("range_start", Icons.Play).With(new EnterKey()).Size(520, 168).Runs<WindowRange>(static window => window.OnFightClick()),
                    Caption("range_keys", 36)).At(Spot.Bottom, 0, 70)),
        };
    }
}

/// <summary>Nothing happens on it but what its buttons say.</summary>
public sealed class WindowRange : Window
{
    public void OnFightClick() => StaticType.UI.Reaction(Message.ToBattle, true);
}
