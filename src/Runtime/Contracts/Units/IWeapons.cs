namespace Fairground.Runtime;

/// <summary>Has the weapons of a unit, of which one is in its hand.</summary>
public interface IWeaponSwitcher
{
    /// <summary>The unit is the player's own.</summary>
    bool IsMine { get; }

    IWeaponBehaviour? CurrentWeapon { get; }

    IUnitController? UnitController { get; set; }

    /// <summary>Where a weapon is held.</summary>
    Transform? WeaponPoint { get; }

    /// <summary>Puts a weapon into the unit's hand. False when the unit can't carry it.</summary>
    /// <param name="dropCurrent">The one that was there is laid down, not only put away.</param>
    bool GetWeapon(SceneObject weapon, bool dropCurrent);
}

/// <summary>A weapon in play. It hears the buttons of whoever holds it by itself.</summary>
public interface IWeaponBehaviour : ISubscriber
{
    IWeaponData? WeaponData { get; set; }

    ISettingsContainer? SettingsContainer { get; }

    /// <summary>Whose hits these are; -1 for nobody's.</summary>
    int PerformerId { get; set; }

    void SetParent(Transform? parent, bool worldPositionStays);

    void AddSubscriberToWeapon(ISubscriber subscriber);

    /// <summary>Fills the magazine at once.</summary>
    void Refresh();

    void SetActive(bool active);
}
