/*
 * Keeps the spawn places filled with pickups, and drops loot when units and NPCs die, vans are
 * looted or broken cash machines are removed. Join and OnEnable attach the handlers, while
 * OnUpdate polls the places. Both ways lead to SpawnBonus, which loads the template for a
 * BonusType and takes an instance from the pool. NewBonus then ties it to a place through Hold,
 * and SpawnMoney gives it a sum and lays it on the ground. Loot is tied to no place, so taking it
 * starts no delay.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Lets pickups grow at their places, and fall from the dead and the robbed.</summary>
public sealed class BonusSpawnSystem : SceneSystem
{
    public GameConfig? GameConfig { get; set; }

    protected override void Join()
    {
        Hear(BonusComponent.OnTake, OnBonusTake);
        Hear(GameComponent.OnGameStart, GameStart);
        Hear(UnitComponent.OnDeath, OnUnitDeath);
        Hear(NPCComponent.OnDeath, OnNPCDeath);
        Hear(CITWayComponent.OnLoot, CITLoot);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        // Hooked by hand, unlike the signals in Join, so OnDisable has to unhook it. Otherwise a
        // disabled system would go on dropping money, and enabling it again would drop it twice.
        ATMComponent.OnRemoveEvent += ATMDestroy;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        ATMComponent.OnRemoveEvent -= ATMDestroy;
    }

    protected override void OnUpdate()
    {
        // In the menu nobody picks anything up.
        if (GameComponent.CurrentUnit is null)
            return;
        var places = BonusSpawnComponent.Items;
        for (var i = places.Count - 1; i >= 0; i--)
        {
            // The order matters: Wait gets its time only while the place is empty, so a delay
            // doesn't run on under a pickup that still lies there.
            if (places[i].CurrentBonus is null && places[i].Wait(Time.Delta))
                NewBonus(places[i]);
        }
    }

    void GameStart()
    {
        // What still lies about is pooled before the places are filled; the other way round, the
        // new pickups would go too. Counting down keeps the loop right if pooling shortens the
        // list.
        var lying = BonusComponent.Items;
        for (var i = lying.Count - 1; i >= 0; i--)
            Pool?.PutIntoPool(lying[i].Name, lying[i]);
        foreach (var place in BonusSpawnComponent.Items)
            NewBonus(place);
    }

    void NewBonus(BonusSpawnComponent place)
    {
        // The count is checked first because the draw is used as an index. The upper end of Range
        // is exclusive, so three kinds give 0, 1 or 2.
        if (place.Bonuses.Count == 0 || SpawnBonus(place.Bonuses[Chance.Range(0, place.Bonuses.Count)]) is not { } bonus)
            return;
        bonus.Transform.Position = place.Transform.Position;
        bonus.IgnoreBots = place.IgnoreBots;
        place.Hold(bonus);
    }

    BonusComponent? SpawnBonus(BonusType type)
    {
        if (Resources.Load<BonusComponent>(PickupTemplates.PathOf(type)) is not { } template)
            return null;
        var bonus = Pool?.Get(template.Name, template);
        bonus?.Object.SetParent(Object);
        // A pooled pickup may still carry the flag of the place where it last lay. NewBonus sets
        // it again after this; loot keeps false.
        bonus?.IgnoreBots = false;
        return bonus;
    }

    static void OnBonusTake(BonusComponent bonus, UnitComponent unit)
    {
        foreach (var place in BonusSpawnComponent.Items)
        {
            // Loot matches no place, so for it the loop ends without starting a delay.
            if (place.CurrentBonus == bonus)
                place.StartDelay();
        }
    }

    // The dead leave the gun that has most left in it, and money.

    void OnUnitDeath(UnitComponent dead, UnitComponent? killer, DamageConfig? kind)
    {
        // What a drowned one has had lies on the quay.
        var body = (dead.ModelNode.Alive() ?? dead.Transform).Position;
        // Without navigation, or with no point found, the loot stays where the body is.
        if (kind?.DamageType == DamageType.Water && Navigation?.GetPoint(body, out var ashore) == true)
            body = ashore;
        // Comes before the check for GameConfig, so a gun falls even when there are no numbers for
        // money.
        if (BestGun(dead) is { } gun)
            SpawnBonus(gun.Type)?.Transform.Position = body with { Y = 0 };
        if (GameConfig is not { } numbers)
            return;
        // Police and gang members share one range, all others use the bot range. The + 1 lets the
        // maximum come up: 10 to 20 is drawn as Range(10, 21).
        SpawnMoneyBonus(body, dead.IsCop || dead.Gang is not null
            ? Chance.Range(numbers.KillRewardMinCop, numbers.KillRewardMaxCop + 1)
            : Chance.Range(numbers.KillRewardMinBot, numbers.KillRewardMaxBot + 1));
    }

    /// <summary>
    /// Compares loaded and reserve rounds together, starting from 0 and strictly, so an empty gun
    /// is never chosen and a tie keeps the earlier slot. With 5 + 10, 0 + 15 and 12 + 30 the third
    /// wins with 42; without it, the first. Null means that nothing falls.
    /// </summary>
    static WeaponComponent? BestGun(UnitComponent unit)
    {
        WeaponComponent? best = null;
        foreach (var slot in unit.Slots ?? [])
        {
            // Hands are a gun that nobody can pick up.
            if (slot.Item is WeaponComponent { WeaponConfig.ProjectileTemplate: not null } gun
                && CountOf(gun) > (best is null ? 0 : CountOf(best)))
                best = gun;
        }
        return best;
    }

    static int CountOf(WeaponComponent gun) => gun.Ammo + gun.AmmoReserve;

    void OnNPCDeath(NPCComponent dead, UnitComponent? killer)
    {
        if (GameConfig is { } numbers)
            SpawnMoneyBonus(dead.Transform.Position, Chance.Range(numbers.KillRewardMinNpc, numbers.KillRewardMaxNpc + 1));
    }

    /// <summary>
    /// Moves the money 1.3 to 1.8 to the side, since a dropped gun lies right at the body.
    /// </summary>
    void SpawnMoneyBonus(Vector3 body, int reward) =>
        SpawnMoney(BonusType.Money, reward, body + Vector3.UnitX * Chance.Range(1.3f, 1.8f));

    void CITLoot(CITWayComponent way)
    {
        // Five behind the van, clear of its middle. A van that is gone drops nothing.
        if (way.Car.Alive()?.Transform is { } van)
            SpawnMoney(BonusType.MoneyPile, GameConfig?.CitReward ?? 0, van.Position - van.Forward * 5);
    }

    // One that leaves with its town is whole, and keeps its money.
    void ATMDestroy(ATMComponent machine)
    {
        if (machine.Get<CrashableObject>() is { IsBroken: true })
            SpawnMoney(BonusType.MoneyPile, GameConfig?.AtmReward ?? 0, machine.Transform.Position);
    }

    void SpawnMoney(BonusType type, int reward, Vector3 place)
    {
        if (SpawnBonus(type) is not { } money)
            return;
        // Set at every drop, even to 0, because a pooled pickup may still hold its last sum.
        money.Get<BonusMoney>()?.Reward = reward;
        money.Transform.Position = place with { Y = 0 };
    }
}
