/*
 * Turns events of the match into sounds. Join subscribes to deaths, damage, taken bonuses and
 * destroyed cars, while OnUpdate compares the wanted stars with the number it saw last. Apart from
 * the blast of a car, which is played at its place, the sounds tell of the player's own unit or
 * stars.
 */
namespace Fairground.Rookmere;

/// <summary>What the player hears of the match itself.</summary>
public sealed class CitySounds : SceneSystem
{
    const double SecondsBetweenBeats = 1;

    int stars;
    double beatsAt;

    protected override void Join()
    {
        Hear(UnitComponent.OnDeath, UnitDeath);
        Hear(UnitComponent.OnDamage, UnitDamage);
        Hear(BonusComponent.OnTake, BonusTake);
        Hear(CarComponent.OnDestroyed, (car, _) => Sounds?.Play(Tones.Blast, car.Transform.Position));
    }

    protected override void OnUpdate()
    {
        if (stars == GameComponent.Wanted)
            return;
        // One sound for a change of any size: from 1 to 3 stars StarWon is heard once.
        Sounds?.Play(GameComponent.Wanted > stars ? Tones.StarWon : Tones.StarLost);
        stars = GameComponent.Wanted;
    }

    void UnitDeath(UnitComponent dead, UnitComponent? killer, DamageConfig? config)
    {
        // The null check keeps a death without a killer from matching a missing current unit; the
        // next one leaves out suicide.
        if (killer is not null && killer != dead && killer == GameComponent.CurrentUnit)
            Sounds?.Play(Tones.Kill);
    }

    void UnitDamage(UnitComponent unit, UnitComponent? dealer, float amount, DamageConfig? config)
    {
        if (unit != GameComponent.CurrentUnit)
            return;
        // A missing config counts as an ordinary hit.
        if (config?.DamageType != DamageType.BattleRoyale)
            Sounds?.Play(Tones.OwnHit);
        else if (Time.Now >= beatsAt)
            Beat();
    }

    // The ring hurts in every frame.
    void Beat()
    {
        // After a beat at 10.0 the ring is silent until 11.0.
        beatsAt = Time.Now + SecondsBetweenBeats;
        Sounds?.Play(Tones.Heartbeat);
    }

    void BonusTake(BonusComponent bonus, UnitComponent unit)
    {
        if (unit == GameComponent.CurrentUnit)
            Sounds?.Play(SoundOf(bonus.Type));
    }

    static int SoundOf(BonusType type) => type switch
    {
        BonusType.Heal => Tones.Heal,
        BonusType.Armor => Tones.Armor,
        BonusType.Money or BonusType.MoneyPile => Tones.Money,
        // The police lose one: that is heard already.
        BonusType.CopStar => Tones.Shoes,
        _ => Tones.Weapon,
    };
}
