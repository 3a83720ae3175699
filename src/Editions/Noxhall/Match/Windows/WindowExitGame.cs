/*
 * Makes its one button quit the game once the window has started.
 */
namespace Fairground.Noxhall;

public sealed class WindowExitGame : Window
{
    public Button CloseGameButton { get; set; } = null!;

    protected override void OnStart()
    {
        base.OnStart();
        CloseGameButton.OnPress(Game.Quit);
    }
}
