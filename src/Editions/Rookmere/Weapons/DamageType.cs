/*
 * Lists kinds of harm with explicit numbers, so reordering changes no value.
 */
namespace Fairground.Rookmere;

public enum DamageType
{
    Water = 0,
    Explosion = 1,
    CarHit = 2,
    Weapon = 3,
    MeleeWeapon = 4,
    BattleRoyale = 5,
}
