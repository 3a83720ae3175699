namespace Fairground.Valdren;

/// <summary>Asks before the game is left.</summary>
public sealed class WindowExitHoppelValdren : Window
{
    public Button? ApplyExit { get; set; }

    protected override void Init()
    {
        base.Init();
        ApplyExit?.OnPress(Game.Quit);
    }
}
