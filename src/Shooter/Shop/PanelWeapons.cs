/*
 * Keeps one row for each weapon that is carried, beginning with those that the switcher already
 * holds at the start and adding others as WeaponChase messages name them. Rows of weapons that are
 * gone are removed only when a weapon comes in, not at the moment of dropping.
 */
namespace Fairground.Shooter;

/// <summary>A row for each weapon that the player has with him.</summary>
public sealed class PanelWeapons : Component, ISubscriber
{
    /// <summary>
    /// A weapon stays a key even if its row came out null, so no second try is made for it.
    /// </summary>
    readonly Dictionary<IWeaponBehaviour, IUIItem?> rows = [];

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
        LeaveOutOthers();
        if (!rows.ContainsKey(weapon))
            rows.Add(weapon, UIItemType.ItemWeaponBattle.Create(Root?.Object, weapon));
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        foreach (var thing in (BehaviourBase.GameManager?.Current?.WeaponSwitcher as WeaponSwitcher)?.Weapons ?? [])
        {
            if (thing.Get<IWeaponBehaviour>() is { } weapon)
                WeaponChase(weapon);
        }
    }

    // What he has laid down for another one lies somewhere else now.
    void LeaveOutOthers()
    {
        // ToList finishes the search before the first removal, so the dictionary isn't changed
        // while it is being read.
        foreach (var (weapon, row) in rows.Where(static entry => !IsCarried(entry.Key)).ToList())
        {
            row?.DestroySelf();
            rows.Remove(weapon);
        }
    }

    /// <summary>
    /// Carried means that a switcher is found above it; null on the way there counts as not
    /// carried.
    /// </summary>
    static bool IsCarried(IWeaponBehaviour weapon) => (weapon.Alive() as Component)?.GetAbove<IWeaponSwitcher>() is not null;
}
