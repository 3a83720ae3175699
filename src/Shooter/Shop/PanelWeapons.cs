namespace Fairground.Shooter;

/// <summary>A row for each weapon that the player has had in his hand in this match.</summary>
public sealed class PanelWeapons : Component, ISubscriber
{
    readonly List<IWeaponBehaviour> weapons = [];

    public RectTransform? Root { get; set; }

    [NotAuthored]
    public string Description { get => $"[PanelWeapons] {Name}"; set => Object.Name = value; }

    protected override bool NeedsRect => true;

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.WeaponChase && parameters.Get<IWeaponBehaviour>() is { } weapon)
            WeaponChase(weapon);
    }

    public void WeaponChase(IWeaponBehaviour weapon)
    {
        if (weapons.Contains(weapon))
            return;
        weapons.Add(weapon);
        UIItemType.ItemWeaponBattle.Create(Root?.Object, weapon);
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        if (BehaviourBase.GameManager?.Current?.WeaponSwitcher?.CurrentWeapon is { } weapon)
            WeaponChase(weapon);
    }
}
