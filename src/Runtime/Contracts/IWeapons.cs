namespace Fairground.Runtime;

/// <summary>Has the weapons of a unit, of which one is in its hand.</summary>
public interface IWeaponSwitcher
{
    /// <summary>Where a weapon is held.</summary>
    Transform? WeaponPoint { get; }
}

/// <summary>A weapon in play. It hears the buttons of whoever holds it by itself.</summary>
public interface IWeaponBehaviour : ISubscriber
{
    void AddSubscriberToWeapon(ISubscriber subscriber);
}
