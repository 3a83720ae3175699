/*
 * Pickups that work at the moment they are taken, with no duration. IsOfUse, where a class
 * overrides it, tells whether a unit would gain anything, and Give does the work. Health, armour,
 * stars, guns and grenades are passed on as signals, money is added to a running total, and
 * BonusReward pays through Payer.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Medicine, armour, or a reason for the police to look away.</summary>
public sealed class BonusHeal : BonusPellix
{
    /// <summary>
    /// Also the amount of armour when IsArmor is set. A star makes no use of it.
    /// </summary>
    public float HealValue { get; set; } = 50;

    public bool IsArmor { get; set; }

    public bool CopStar { get; set; }

    /// <summary>
    /// CopStar is asked first and so outranks IsArmor. The other two need room to fill: with 100 of
    /// 100 lives the answer is no, with 99 it is yes.
    /// </summary>
    protected override bool IsOfUse(UnitComponent unit) => CopStar
        ? GameComponent.Wanted > 0 && !unit.IsAi
        : IsArmor ? unit.Armor < unit.MaxArmor : unit.Lives < unit.MaxLives;

    protected override void Give(PlayerPellix taker, UnitComponent unit)
    {
        if (CopStar)
            GameComponent.LoseStar.Raise();
        else
            (IsArmor ? UnitComponent.OnAddArmor : UnitComponent.OnHeal).Raise(unit, HealValue);
    }
}

public sealed class BonusWeapon : BonusPellix
{
    public WeaponConfig? WeaponConfig { get; set; }

    public int Ammo { get; set; }

    protected override void Give(PlayerPellix taker, UnitComponent unit)
    {
        // Without a config no signal is raised, and the taker gets nothing.
        if (WeaponConfig is { } config)
            WeaponComponent.OnPick.Raise(unit, config, Ammo);
    }
}

public sealed class BonusGrenade : BonusPellix
{
    public GrenadeConfig? GrenadeConfig { get; set; }

    public int Ammo { get; set; }

    protected override void Give(PlayerPellix taker, UnitComponent unit)
    {
        if (GrenadeConfig is { } config)
            GrenadeComponent.OnPick.Raise(unit, config, Ammo);
    }
}

/// <summary>For this match's earnings. Rivals leave it to the player.</summary>
public sealed class BonusMoney : BonusPellix
{
    public int Reward { get; set; } = 50;

    protected override bool IsOfUse(UnitComponent unit) => !unit.IsAi;

    protected override void Give(PlayerPellix taker, UnitComponent unit)
    {
        // Components that are no effects become null in the cast and are skipped. The rest play
        // one unit above the pickup.
        foreach (var component in Object.Components)
            (component as IEffectSettings)?.Play(EffectTarget.PickUp, Transform.Position + Vector3.UnitY, Transform.Rotation);
        GameComponent.MoneyBonus += Reward;
    }
}

/// <summary>Ten more who follow: groups don't grow, so it gives nothing. No game uses it yet.</summary>
public sealed class BonusPlus10 : BonusPellix
{
    public int Count { get; set; } = 10;

    protected override void Give(PlayerPellix taker, UnitComponent unit) { }
}

/// <summary>For the player's own, at once. No game uses it yet.</summary>
public sealed class BonusReward : BonusPellix
{
    public ReferenceRewardUniversal Reward { get; set; } = new();

    protected override void Give(PlayerPellix taker, UnitComponent unit)
    {
        // Pays only the local player, and only when there is a Payer. The scaled amount goes into
        // a new reward, because scaling Reward itself would multiply it again at each taking.
        if (taker.IsMine && Payer is { } payer)
            new ReferenceRewardUniversal(Reward.ResourceType, Reward.ResourceId, Reward.Amount * K) { RewardType = Reward.RewardType }
                .Do(payer);
    }
}
