namespace Fairground.Rookmere;

/// <summary>What lies in the street. The numbers are authored with it.</summary>
public enum BonusType
{
    Heal = 0,
    Armor = 1,
    Granade = 2,
    AK = 3,
    Shotgun = 4,
    Pistol = 5,
    M4 = 6,
    Sniper = 7,
    Money = 8,
    Molotov = 9,
    CopStar = 10,
    MoneyPile = 11,
}
