namespace Fairground.Tarnvey;

/// <summary>Tells the card on its object which rifle the player has chosen.</summary>
public sealed class ChosenRifle : UIBase, ISubscriber
{
    readonly Unit player = new();

    /// <summary>Seen with a rifle that fires by itself: who doesn't expect it takes it for a fault.</summary>
    public SceneObject? Warning { get; set; }

    [NotAuthored]
    public string Description { get => $"[ChosenRifle] {Name}"; set => Object.Name = value; }

    // The card writes numbers with their units, and those have another language now.
    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.TranslateAll)
            Tell();
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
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
        Warning?.Active = WeaponTable.RifleOf(rifle.Id) is { FiresByItself: true };
    }
}
