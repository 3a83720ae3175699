using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// Money vans, and what machines still bear. A van drives round and round with an armed driver. Who hurts him has all guards after
/// him; the wreck is guarded by two, and when both are dead the money is free.
/// </summary>
public sealed class CITSystem : SceneSystem
{
    const int Cartridges = 1000;

    const float DriverLives = 300, Armor = 100, PostDistance = 5;

    /// <summary>A van can't turn on the spot: so near to a crossing it has reached it.</summary>
    const float Reached = 6;

    /// <summary>The last one who hurt a guard.</summary>
    UnitComponent? target;

    public GameConfig GameConfig { get; set; } = Numbers.Game;

    /// <summary>The square of how far the player gets before they let him go.</summary>
    public float AttackRange { get; set; } = 30;

    /// <summary>The guards' outfit, by its number in the player's table.</summary>
    public int Skin { get; set; } = 28;

    // The driver leaves the van when it blows up, and only then stands guard: cars have to hear of it first.
    protected override void Join()
    {
        Hear(CarComponent.OnDestroyed, CarDestroy);
        Hear(UnitComponent.OnDeath, (dead, _, _) => UnitDeath(dead));
        Hear(UnitComponent.OnDamage, (hurt, sender, _, _) => UnitDamage(hurt, sender));
    }

    protected override void OnUpdate()
    {
        for (var i = CITWayComponent.Items.Count - 1; i >= 0; i--)
        {
            var way = CITWayComponent.Items[i];
            if (way.State == CITState.Spawn)
                Spawn(way);
            else if (way.State == CITState.Transit)
                Transit(way);
            else if (way.State == CITState.Attack && HasLost(way))
                Guard(way);
        }
        for (var i = 0; i < ATMComponent.Items.Count; i++)
            ATMComponent.Items[i].ShowHealth();
    }

    void Spawn(CITWayComponent way)
    {
        if (way.Points.Count == 0)
            return;
        way.Car = way.Car.Alive() ?? MakeVan(way);
        if (way.Car is not { } van || AddGuard(way, van.Transform.Position) is not { } driver)
            return;
        driver.MaxLives = driver.Lives = DriverLives;
        driver.PController?.EnterCarImmediate(van);
        driver.Ai?.BotType = BotType.CITDriver;
        way.State = CITState.Transit;
    }

    static CarComponent? MakeVan(CITWayComponent way)
    {
        way.NextPoint = Chance.Range(0, way.Points.Count);
        var (here, next) = (way.Points[way.NextPoint].Position, way.Points[(way.NextPoint + 1) % way.Points.Count].Position);
        var van = Resources.Load<CarComponent>(CityCar.PathOf(CarModels.MoneyVan))?.Copy();
        van?.Object.SetParent(way.Object);
        van?.Transform.Position = here;
        if (next != here)
            van?.Transform.Rotation = Angles.Look(next - here);
        return van;
    }

    UnitComponent? AddGuard(CITWayComponent way, Vector3 place)
    {
        var count = way.Guards.Count;
        StaticType.UI.Reaction(Message.SpawnCITGuard, Skin, place, way);
        if (way.Guards.Count == count)
            return null;
        var guard = way.Guards[^1];
        WeaponComponent.OnPick.Raise(guard, GameConfig.Rifle, Cartridges);
        guard.Armor = Armor;
        return guard;
    }

    static void Transit(CITWayComponent way)
    {
        if (way.Car.Alive() is not { } van || way.Guards.Count == 0
            || way.Guards[0].Alive()?.Ai is not { BotType: BotType.CITDriver } brain)
            return;
        if (Vector3.DistanceSquared(van.Transform.Position, way.Points[way.NextPoint].Position) < Reached * Reached)
            way.NextPoint = (way.NextPoint + 1) % way.Points.Count;
        (brain.BotTarget, brain.TargetTransform) = (BotTarget.Run, way.Points[way.NextPoint]);
        way.Guards[0].DoFollow = true;
    }

    bool HasLost(CITWayComponent way) => target.Alive() is not { Lives: > 0 } thief
        || way.Car.Alive() is { } van && Vector3.DistanceSquared(thief.Transform.Position, van.Transform.Position) > AttackRange;

    static void Guard(CITWayComponent way)
    {
        way.State = CITState.OnGuard;
        Order(way, BotType.CITGuard);
    }

    static void Order(CITWayComponent way, BotType type)
    {
        foreach (var guard in way.Guards)
            guard.Alive()?.Ai?.BotType = type;
    }

    void UnitDamage(UnitComponent hurt, UnitComponent? sender)
    {
        if (hurt.CitWay.Alive() is not { State: not CITState.Loot } way || sender.Alive()?.PController is not { IsMine: true })
            return;
        target = sender;
        way.State = CITState.Attack;
        Order(way, BotType.CITAttacker);
    }

    void CarDestroy(CarComponent car, UnitComponent? destroyer)
    {
        if (!car.IsCIT || CITWayComponent.Items.FirstOrDefault(way => way.Car == car) is not { State: not CITState.Loot } way)
            return;
        AddGuard(way, Aside.Of(car.Transform.Position, PostDistance));
        Guard(way);
        way.Posts.Clear();
        foreach (var guard in way.Guards)
        {
            var post = new SceneObject("Post", Aside.Of(car.Transform.Position, PostDistance));
            post.SetParent(car.Object);
            way.Posts[guard] = post.Transform;
        }
    }

    static void UnitDeath(UnitComponent dead)
    {
        if (dead.CitWay.Alive() is not { State: not CITState.Loot } way
            || way.Guards.Exists(static guard => guard.Alive() is { Lives: > 0 }))
            return;
        way.State = CITState.Loot;
        CITWayComponent.OnLoot.Raise(way);
    }
}
