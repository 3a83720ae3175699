namespace Fairground.Tarnvey;

/// <summary>Tells the card on its object which rifle the player has chosen.</summary>
public sealed class ChosenRifle : UIBase
{
    readonly Unit player = new();

    protected override void OnStart()
    {
        if (Records.Weapons.Data is { } weapons)
            Listen(weapons.OnChangedCollection, Tell);
        Tell();
    }

    // While he changes his mind there is none.
    void Tell()
    {
        if (Records.Weapons.Data?.Current is not { } rifle)
            return;
        player.PrimaryWeapon = rifle;
        Get<WindowUnitInfo>()?.ReFill(player);
    }
}
