using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Knows where on the map bots find what they want: a gun, medicine, a car, somebody, or only some other place.</summary>
public sealed class NavigationSystem : SceneSystem
{
    const float Offset = 2000, StripWidth = 25;

    /// <summary>So many frames pass until every point was looked at.</summary>
    const int Frames = 10;

    static readonly PerRun<Dictionary<int, List<NavigationComponent>>> sectorMap = new(() => []);

    int frame;

    /// <summary>Strips from west to east.</summary>
    public static int GetSector(Vector3 position) => (int)((position.X + Offset) / StripWidth);

    /// <summary>Somewhere in the same strip, or anywhere when there is nothing left in it. Null on a map without such points.</summary>
    public static Transform? GetRunPoint(Vector3 position) =>
        (sectorMap.Value.GetValueOrDefault(GetSector(position))?.RandomElement() ?? GetFreePoint())?.Transform;

    public static Transform? GetHealPoint(Vector3 position) => GetBonus(BonusType.Heal, position) ?? GetRunPoint(position);

    public static Transform? GetArmorPoint(Vector3 position) => GetBonus(BonusType.Armor, position) ?? GetRunPoint(position);

    public static Transform? GetGunPoint(Vector3 position)
    {
        var nearest = new Nearest<BonusComponent>(position);
        foreach (var bonus in BonusComponent.Items)
        {
            if (IsOffered(bonus) && WeaponKind.In(bonus.Type) is { IsGun: true }
                && (!BattleRoyalSystem.Active || IsInRing(bonus.Transform.Position))
                && (!FloodSystem.Active || bonus.Transform.Position.Y > FloodSystem.WaterLevel))
                nearest.Offer(bonus);
        }
        return nearest.Found?.Transform ?? GetRunPoint(position);
    }

    /// <summary>Nobody wants a car that is taken or damaged.</summary>
    public static Transform? GetCarPoint(Vector3 position)
    {
        var nearest = new Nearest<CarComponent>(position);
        foreach (var car in CarComponent.Items)
        {
            if (!car.Driver.IsAlive() && car.Lives == car.MaxLives && IsInRing(car.Transform.Position))
                nearest.Offer(car);
        }
        return nearest.Found?.Transform ?? GetRunPoint(position);
    }

    public static Transform? GetPoint(BotTarget target, Vector3 position) => target switch
    {
        BotTarget.Heal => GetHealPoint(position),
        BotTarget.Armor => GetArmorPoint(position),
        BotTarget.Gun => GetGunPoint(position),
        BotTarget.Car => GetCarPoint(position),
        _ => GetRunPoint(position),
    };

    /// <summary>The nearest of those who fight for themselves.</summary>
    public static UnitComponent? GetEnemy(UnitComponent hunter)
    {
        var nearest = new Nearest<UnitComponent>(hunter.Transform.Position);
        foreach (var unit in UnitComponent.Items)
        {
            if (unit is { Lives: > 0, IsCop: false, Gang: null } && unit != hunter)
                nearest.Offer(unit);
        }
        return nearest.Found;
    }

    /// <summary>The nearest of the townspeople, whom the police leave alone.</summary>
    public static NPCComponent? GetNeutral(UnitComponent? hunter, Vector3 position)
    {
        if (hunter is { IsCop: true })
            return null;
        var nearest = new Nearest<NPCComponent>(position);
        foreach (var walker in NPCComponent.Items)
        {
            if (walker.Lives > 0)
                nearest.Offer(walker);
        }
        return nearest.Found;
    }

    protected override void Join()
    {
        NavigationComponent.OnAddEvent += File;
        NavigationComponent.OnRemoveEvent += Remove;
        Hear(GameComponent.OnGameEnd, static () => sectorMap.Value.Clear());
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        NavigationComponent.OnAddEvent -= File;
        NavigationComponent.OnRemoveEvent -= Remove;
    }

    protected override void OnUpdate()
    {
        if (BattleRoyalSystem.CurrentRangeSq <= 0)
            return;
        frame++;
        for (var i = frame % Frames; i < NavigationComponent.Items.Count; i += Frames)
        {
            var point = NavigationComponent.Items[i];
            if (point.Blocked || !BattleRoyalSystem.IsOutside(point.Transform.Position))
                continue;
            point.Blocked = true;
            Remove(point);
        }
    }

    static void File(NavigationComponent point)
    {
        point.Sector = GetSector(point.Transform.Position);
        if (!sectorMap.Value.TryGetValue(point.Sector, out var points))
            sectorMap.Value.Add(point.Sector, points = new(16));
        points.Add(point);
    }

    static void Remove(NavigationComponent point) => sectorMap.Value.GetValueOrDefault(point.Sector)?.Remove(point);

    /// <summary>One inside the ring; when there is none left, the one that is nearest to its centre.</summary>
    static NavigationComponent? GetFreePoint()
    {
        var (center, free) = (BattleRoyalSystem.Center, 0);
        var nearest = new Nearest<NavigationComponent>(new(center.X, 0, center.Y));
        NavigationComponent? choice = null;
        foreach (var point in NavigationComponent.Items)
        {
            nearest.Offer(point);
            // Each of them has the same chance in the end.
            if (!point.Blocked && Chance.Range(0, ++free) == 0)
                choice = point;
        }
        return choice ?? nearest.Found;
    }

    static Transform? GetBonus(BonusType type, Vector3 position)
    {
        var nearest = new Nearest<BonusComponent>(position);
        foreach (var bonus in BonusComponent.Items)
        {
            if (bonus.Type == type && IsOffered(bonus) && IsInRing(bonus.Transform.Position))
                nearest.Offer(bonus);
        }
        return nearest.Found?.Transform;
    }

    static bool IsOffered(BonusComponent bonus) => !bonus.IgnoreBots;

    /// <summary>Nowhere, as long as there is no ring.</summary>
    static bool IsInRing(Vector3 place) => BattleRoyalSystem.CurrentRangeSq > 0 && !BattleRoyalSystem.IsOutside(place);
}
