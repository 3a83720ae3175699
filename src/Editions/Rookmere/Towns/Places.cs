using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Where people, cars and things begin, and where bots go.</summary>
sealed class Places(Town town)
{
    /// <summary>On the pavement, where houses leave room.</summary>
    const float Side = 20;

    const int Everybody = -1, Own = 0;

    /// <summary>Seconds until something grows again.</summary>
    const float Regrowth = 14;

    /// <summary>Before a block's south side, and at its ends: what lies north of houses is hidden by them.</summary>
    static readonly Vector3[] offerPlaces = [new(-7, 0, -Side), new(Side, 0, 8), new(-Side, 0, 8), new(Side, 0, -8)];

    public void Add(Block here, SceneObject block)
    {
        if (here.Kind == BlockKind.Water)
            return;
        foreach (var way in new[] { Vector3.UnitX, -Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitZ })
        {
            if (BeginsHere(here, way))
                block.Add(new SceneObject("Spawn", way * Side) { new Spawn { Team = Everybody } });
            AddWay(way);
        }
        foreach (var (x, z) in new[] { (-1, -1), (-1, 1), (1, -1), (1, 1) })
            AddWay(new(x, 0, z));
        // Nobody fights on the square of the menu.
        if (town == Towns.Menu)
            return;
        var offers = Offers(here.Kind);
        for (var i = 0; i < offers.Length; i++)
            block.Add(
                new SceneObject("Pickup", offerPlaces[i]) { new BonusSpawnComponent { Bonuses = [offers[i]], SpawnDelay = Regrowth } });
        if (here.Kind == BlockKind.GangYard)
            block.Add(Gang());
        if (here.Kind == BlockKind.Police)
        {
            foreach (var x in new[] { -1.5f, 1.5f })
                block.Add(new SceneObject("Cop", new(x, 0, -16)) { new CopSpawnComponent() });
        }

        // Where a rival of the lesson waits, nobody strolls into the newcomer's bullets.
        void AddWay(Vector3 way)
        {
            if (town.Doors.Length == 0 || way.Z >= 0 || !BeginsHere(here, -Vector3.UnitZ))
                block.Add(new SceneObject("Way", way * Side) { new NavigationComponent() });
        }
    }

    /// <summary>Whoever puts more on a kind of block than it has room for hears of that at the start.</summary>
    public static void Check()
    {
        foreach (var kind in Enum.GetValues<BlockKind>())
        {
            if (Offers(kind) is var offers && offers.Length > offerPlaces.Length)
                throw new InvalidOperationException(
                    $"A {kind} has room for {offerPlaces.Length} things, not for {string.Join(", ", offers)}: let one lie elsewhere.");
        }
    }

    /// <summary>What belongs to no block.</summary>
    public SceneObject Shared()
    {
        var places = new SceneObject("Places");
        foreach (var block in town.BlocksAt(town.Starts))
        {
            var start = block - new Vector3(0, 0, Side + 1);
            places.Add(new SceneObject("Start", start) { new Spawn { Team = Own } });
            if (town.Doors.Length == 0 && town != Towns.Menu)
                places.Add(FirstGun(start));
        }
        // The fences of the lesson stand on crossings.
        for (var column = 0; column <= town.Columns && town.Doors.Length == 0; column++)
        {
            for (var row = 0; row <= town.RowCount; row++)
                places.Add(new SceneObject("Way", town.CrossingAt(column, row)) { new NavigationComponent() });
        }
        if (town.Van.Length > 0)
            places.Add(VanWay());
        foreach (var between in town.Crossings(town.Traffic).Chunk(2))
            places.Add(Rounds.Way(between[0], between[1]));
        foreach (var (number, crossing) in town.Crossings(town.Doors).Index())
            places.Add(Fence.Make(number, town.Size.Y).Put(crossing with { Z = 0 }));
        return places;
    }

    /// <summary>The first that the player sees is a gun, and nobody takes it before him. His own car waits on the other side.</summary>
    static SceneObject FirstGun(Vector3 start) => new("FirstGun", start + new Vector3(3, 0, -5))
    {
        new BonusSpawnComponent { Bonuses = [BonusType.Pistol], SpawnDelay = Regrowth, IgnoreBots = true },
    };

    static SceneObject Gang()
    {
        const int members = 4;
        const float reach = 34;
        // Only its number is looked at: nobody begins there.
        var looks = new NPCSpawnComponent { Skin = Array.FindIndex([.. Costumes.All], costume => costume.Name == "Gangster") };
        var model = new SceneObject("Looks") { looks };
        model.Active = false;
        return new SceneObject("Gang")
        {
            new GangComponent { MembersCount = members, Weapons = { Weapons.Rifle }, SkinNPC = looks },
            new SphereCollider { Radius = reach, IsTrigger = true },
            model,
        };
    }

    // Behind each door of the lesson waits one rival.
    bool BeginsHere(Block here, Vector3 way) =>
        town.Doors.Length == 0 || (way == -Vector3.UnitZ && here.Kind is BlockKind.Park or BlockKind.CarPark);

    SceneObject VanWay()
    {
        var way = new CITWayComponent();
        var round = new SceneObject("VanWay") { way };
        var between = town.Crossings(town.Van).ToArray();
        foreach (var corner in Rounds.Corners(between[0], between[1]))
        {
            var point = new SceneObject("Point", corner);
            round.Add(point);
            way.Points.Add(point.Transform);
        }
        return round;
    }

    /// <summary>Weapons, and what else lies there. Shoes come and go by themselves.</summary>
    static BonusType[] Offers(BlockKind kind) => kind switch
    {
        BlockKind.Shops or BlockKind.Park => [.. WeaponKind.On(kind), BonusType.Heal],
        BlockKind.Bank or BlockKind.Police or BlockKind.Landmark => [.. WeaponKind.On(kind), BonusType.Armor],
        BlockKind.CarPark => [.. WeaponKind.On(kind), BonusType.CopStar],
        _ => [.. WeaponKind.On(kind)],
    };
}
