namespace Fairground.Noxhall;

public sealed class WindowExitGame : Window
{
    public Button CloseGameButton { get; set; } = null!;

    protected override void OnStart()
    {
        base.OnStart();
        CloseGameButton.Clicked.Add(() => CloseGameButton.Transform.TweenScale(Game.Quit));
    }
}
