/*
 * Holds what BulletSystem needs to know of a bullet in flight and hands its contacts on through
 * one static signal; BulletSystem counts LifeTime down and clears both sources when it takes the
 * bullet back.
 */
namespace Fairground.Rookmere;

/// <summary>A bullet on its way.</summary>
public sealed class BulletProjectileComponent : MultipleComponentBase<BulletProjectileComponent>, IContactEnter
{
    public static readonly Signal<BulletProjectileComponent, Contact> OnBulletCollision = new();

    [NotAuthored]
    public WeaponComponent? WeaponSource { get; set; }

    /// <summary>Whoever fired it.</summary>
    [NotAuthored]
    public UnitComponent? UnitSource { get; set; }

    /// <summary>Seconds still to fly.</summary>
    [NotAuthored]
    public float LifeTime { get; set; }

    void IContactEnter.OnContactEnter(in Contact contact) => OnBulletCollision.Raise(this, contact);
}
