namespace Fairground.Runtime;

public enum WeaponClass
{
    None = 0,
    AssaultRifle = 1,
    MachineGun = 2,
    Rifle = 3,
    RocketLauncher = 4,
    Shotgun = 5,
    SniperRifle = 6,
    Grenade = 7,
    Turret = 8,
    HandGun = 9,
    Melee = 10,
}

/// <summary>How far the player has come with something that the older shop sells.</summary>
public enum ItemShopState
{
    Locked = 0,
    Priced = 1,
    Selected = 2,
    Available = 3,
}
