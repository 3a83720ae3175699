/*
 * Turns a block of a town into scene objects, either solid for play or bare for a model to look
 * at. Build starts a fresh block and fresh dice, lays the ground, lets the method for the kind
 * fill it, and sets lamps and planters last. Those methods share both fields and mostly end in
 * Show, which puts a mesh on the block; Thing adds a collider to that, and Breakable adds lives,
 * splinters and sounds. The draws from the dice do not depend on isModel, so a model shows the
 * same houses as the town.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// Puts on a block what its letter says. Houses hide what is north of them: those of a block's south side are low, and
/// nothing on pavements is higher than a lamp.
/// </summary>
/// <param name="isModel">Only to be looked at.</param>
sealed class BlockBuilder(Town town, bool isModel = false)
{
    public const uint Sea = 0x3FA9DC;

    /// <summary>Below the streets: whoever stands so low stands in water.</summary>
    public const float WadingDepth = 0.45f;

    const uint Shore = 0xA9E4F2;

    /// <summary>How far the water is no deeper than that.</summary>
    const float Shallows = 3.8f;

    /// <summary>Of a basin.</summary>
    const float Depth = 3;

    /// <summary>Cars stand between two houses, ready to leave to the south.</summary>
    const float Drive = -10.5f;

    /// <summary>A model stands on a table, and its sea lies on that.</summary>
    readonly float waterLevel = isModel ? -0.05f : -0.12f;

    /// <summary>
    /// Equal houses share one mesh, also across blocks, as the record compares by its values. That
    /// holds only while House.Build depends on nothing but those values.
    /// </summary>
    readonly Dictionary<House, Mesh> houses = [];
    SceneObject block = null!;
    Random dice = null!;

    /// <summary>
    /// Replaces block and dice, which the other methods read: one builder makes one block at a
    /// time, and its helpers work only from within this call.
    /// </summary>
    public SceneObject Build(Block here)
    {
        block = new SceneObject(here.Kind.ToString(), here.Middle);
        // The same seed and town give the same numbers in the same order. One draw more, less or
        // earlier changes whatever is drawn after it on this block.
        dice = new Random(here.Seed * 13 + town.Name.Length);
        Ground(here.Kind);
        switch (here.Kind)
        {
            case BlockKind.Houses: Houses(); break;
            case BlockKind.Shops: Shops(); break;
            case BlockKind.Tower: Raise(0, 3, 22, 20, 5, hasShop: true); break;
            case BlockKind.Market: Market(); break;
            case BlockKind.Square: Square(); break;
            case BlockKind.Park: Park(); break;
            case BlockKind.Bank: Bank(); break;
            case BlockKind.Police: Police(); break;
            case BlockKind.GangYard: GangYard(); break;
            case BlockKind.CarPark: CarPark(); break;
            case BlockKind.Landmark: Landmark(); break;
            case BlockKind.Water: Water(); break;
        }
        // Comes after the houses because it draws from the dice too: done before them, it would
        // change their floors and paints.
        if (here.Kind is BlockKind.Houses or BlockKind.Shops or BlockKind.Tower or BlockKind.Bank or BlockKind.Police or BlockKind.Market)
            Pavement();
        return block;
    }

    void Ground(BlockKind kind)
    {
        var mesh = kind switch
        {
            BlockKind.Park => Pavements.Lawn,
            BlockKind.Square or BlockKind.Landmark => Pavements.Square,
            BlockKind.GangYard or BlockKind.CarPark => Pavements.Yard,
            BlockKind.Water => Pavements.Quay,
            _ => Pavements.Slabs,
        };
        block.Add(new MeshDrawer { Mesh = mesh, CastsShadow = false });
    }

    void Houses()
    {
        // Houses 14 wide around 10.5 end 3.5 from the middle, which leaves a gap of 7 for the car.
        foreach (var x in new[] { -10.5f, 10.5f })
        {
            // Next(2) gives 0 or 1, so the north house has two or three floors and the south one
            // has one or two: 8.55 or 12.25 high behind 4.85 or 8.55.
            Raise(x, 10.5f, 14, 13, 2 + dice.Next(2), hasShop: false);
            Raise(x, -10.5f, 14, 13, 1 + dice.Next(2), hasShop: dice.Next(2) == 0);
        }
        if (dice.Next(2) == 0)
            Car(0, Drive);
    }

    void Shops()
    {
        // One long house closes the back, and the two before it leave the same gap of 7 as in
        // Houses.
        Raise(0, 10.5f, 36, 13, 2, hasShop: false);
        Raise(-10.5f, -10.5f, 14, 12, 1, hasShop: true);
        Raise(10.5f, -10.5f, 14, 12, 2, hasShop: true);
        if (dice.Next(2) == 0)
            Car(0, Drive);
    }

    void Market()
    {
        foreach (var x in new[] { -12f, 0, 12 })
        {
            foreach (var z in new[] { -9f, 7 })
                Breakable("Stall", StreetThings.Stalls[dice.Next(StreetThings.Stalls.Length)], 60, x, z, new(6.8f, 3.4f, 3.4f));
        }
    }

    void Square()
    {
        Thing("Fountain", Landmarks.Fountain, 0, 0, new(7.6f, 1.2f, 7.6f));
        for (var i = 0; i < 8; i++)
        {
            // SinCos gives the sine first, so number 0 lies north at (0, 12.2) and number 2 at
            // (12.2, 0). The yaw grows by the same 45 degrees a step.
            var (x, z) = MathF.SinCos(i * MathF.Tau / 8);
            // In the menu the player's group and his car stand there.
            if (i is 3 or 4 && town == Towns.Menu)
                continue;
            if (i % 2 == 0)
                Breakable("Planter", StreetThings.Planter, 40, 12.2f * x, 12.2f * z, new(2.6f, 1.4f, 1.3f), i * 45);
            else
                Breakable("Bench", StreetThings.Bench, 30, 12.2f * x, 12.2f * z, new(3, 1.4f, 1), i * 45);
        }
        foreach (var x in new[] { -17f, 17 })
        {
            foreach (var z in new[] { -17f, 17 })
                Thing("SmallTree", StreetThings.SmallTree, x, z, new(1.8f, 4, 1.8f)).Add(Crown(1.3f, 2.8f));
        }
    }

    void Park()
    {
        // As round as boxes can be.
        var pond = Thing("Pond", Landmarks.Pond, 6, 4, new(13.4f, 1.2f, 5.4f));
        if (!isModel)
        {
            // Thing has already made the box of 13.4 by 5.4. This one lies across it, and the
            // square below fills the corners between them: the outer corners of all three are 7.1
            // to 7.2 from the middle, about where the stones end.
            pond.Add(new BoxCollider { Size = new(5.4f, 1.2f, 13.4f), Center = new(0, 0.6f, 0) });
            pond.Add(new BoxCollider { Size = new(10, 1.2f, 10), Center = new(0, 0.6f, 0) });
        }
        foreach (var (x, z) in new[] { (-13f, 10f), (-9, -13), (14, -12), (-15, -1), (14, 15) })
            Thing("Tree", StreetThings.Tree, x, z, new(1.6f, 5, 1.6f), dice.Next(360)).Add(Crown(2.2f, 4.2f));
    }

    void Bank()
    {
        Raise(0, 4, 32, 22, 2, hasShop: false, paint: 5);
        Thing("Front", Landmarks.BankFront, 0, -7.4f, new(30, 8, 2.4f));
        if (isModel)
            return;
        // These stand before the gaps between the columns of BankFront, which are at 5 and 13 on
        // either side.
        foreach (var x in new[] { -8, 8 })
            block.Add(CashMachine.Make().Put(new(x, 0, -9.8f)));
    }

    void Police()
    {
        Raise(0, 7, 32, 16, 2, hasShop: false, paint: 2);
        // Show and not Thing, so the sign is not solid: it hangs just before the wall, which ends
        // at z -1, and its lower edge is 3.5 above the ground.
        Show("Sign", Landmarks.PoliceSign, 0, -1.4f);
    }

    void GangYard()
    {
        // The solid size is that of an unturned container; the collider belongs to the object and
        // turns with it.
        foreach (var (x, z, isTurned) in new[] { (-13f, 12f, false), (4, 14, false), (16, 1, true), (-16, -6, true), (8, -14, false) })
            Thing(
                "Container", StreetThings.Containers[dice.Next(StreetThings.Containers.Length)], x, z, new(12, 4.4f, 5), isTurned ? 90 : 0);
    }

    void CarPark()
    {
        Show("Bays", StreetThings.Bays, 0, 0);
        foreach (var (x, z) in new[] { (-12f, 13f), (-4, 13), (12, 13), (4, -11) })
            Car(x, z, dice.Next(2) * 180);
        if (!isModel)
            block.Add(CityCar.Bike().Put(new(-13, 0, -12), 90));
    }

    void Landmark()
    {
        // Towns other than Saltwick and Kestrel get the clock tower. All three share the collider
        // below, so a much broader landmark would need its own size.
        var mesh = town == Towns.Saltwick ? Landmarks.Lighthouse : town == Towns.Kestrel ? Landmarks.Observatory : Landmarks.ClockTower;
        Thing("Landmark", mesh, 0, 2, new(13, 18, 13)).Layer = Layers.Building;
    }

    /// <summary>Along the quay one wades, and can still turn back. Whoever falls in behind that cannot get out.</summary>
    void Water()
    {
        const float inside = Town.BlockSize - 1.6f, deep = Town.BlockSize - 2 * Shallows;
        block.Add(new SceneObject("Surface", new(0, waterLevel, 0))
        {
            new MeshDrawer
            {
                // The sea lies 0.02 above the shore and covers its middle, which leaves a rim of 3
                // in the lighter colour.
                Mesh = new Toy().Flat(Shore, inside, inside, default).Flat(Sea, deep, deep, new(0, 0.02f, 0)).Build(),
                Material = new Material { Look = Streets.Waves, Gloss = 0.4f },
                CastsShadow = false,
            },
        });
        // Drawn before a model returns, so the boat lies at the same spot in both.
        if (town.IsHarbour)
            block.Add(new SceneObject("Boat", new(dice.Next(-9, 10), waterLevel, dice.Next(-7, 8)), dice.Next(360)) { StreetThings.Boat });
        if (isModel)
            return;
        // The box is 1 high and hangs below its object, so the floor of the basin is at -3.
        block.Add(new SceneObject("Deep", new(0, -Depth, 0))
        {
            new BoxCollider { Size = new(Town.BlockSize, 1, Town.BlockSize), Center = new(0, -0.5f, 0) },
        });
        foreach (var side in new[] { -1, 1 })
        {
            const float middle = (Town.BlockSize - Shallows) / 2;
            // This strip runs the whole width, the next one only the length of the deep part: the
            // four meet at the corners without overlapping.
            Shallow(new(0, 0, side * middle), new(Town.BlockSize, 0, Shallows));
            Shallow(new(side * middle, 0, 0), new(Shallows, 0, deep));
        }
        // Reaches from -3.4 to -0.4 and only over the deep part, so whoever wades on the shallows
        // is beside it and not in it.
        block.Add(new SceneObject("Water", new(0, -Depth / 2 - 0.4f, 0))
        {
            new WaterComponent(), new BoxCollider { Size = new(deep, Depth, deep), IsTrigger = true },
        });
    }

    void Shallow(Vector3 at, Vector3 size)
    {
        // At 2.55 thick, the box reaches from -0.45 down to the floor at -3 and leaves no gap
        // beneath.
        const float thickness = Depth - WadingDepth;
        block.Add(new SceneObject("Shallows", at with { Y = -WadingDepth - thickness / 2 })
        {
            new BoxCollider { Size = size with { Y = thickness } },
        });
    }

    // They leave room for what lies before houses, and for those who begin there.
    void Pavement()
    {
        foreach (var x in new[] { -12f, 12 })
            Breakable("Lamp", StreetThings.Lamp, 20, x, -21.2f, new(0.5f, 5, 0.5f));
        foreach (var x in new[] { -15.5f, 6, 15.5f })
        {
            // True for 1 and 2 out of 0, 1 and 2: on average two of the three places are filled.
            if (dice.Next(3) > 0)
                Breakable("Planter", StreetThings.Planter, 40, x, -20.9f, new(2.6f, 1.4f, 1.3f));
        }
    }

    void Raise(float x, float z, float width, float depth, int floors, bool hasShop, int? paint = null)
    {
        // A given paint takes no number from the dice, so adding or dropping one shifts the later
        // draws on the block.
        var house = new House(width, depth, floors, paint ?? dice.Next(House.PaintCount), hasShop);
        if (!houses.TryGetValue(house, out var mesh))
            houses.Add(house, mesh = house.Build());
        Thing("House", mesh, x, z, new(width, house.Height, depth)).Layer = Layers.Building;
    }

    void Car(float x, float z, float yaw = 180)
    {
        // Drawn before the choice between toy and car, so both kinds of block stay in step.
        var number = dice.Next(100);
        block.Add((isModel ? CarModels.Toy(number) : CityCar.Parked(number)).Put(new(x, 0, z), yaw));
    }

    SceneObject Thing(string name, Mesh mesh, float x, float z, Vector3 solid, float yaw = 0)
    {
        var thing = Show(name, mesh, x, z, yaw);
        // The foot of a thing is at 0, so its box is raised by half its height: one 1.2 high has
        // its middle at 0.6.
        if (!isModel)
            thing.Add(new BoxCollider { Size = solid, Center = new(0, solid.Y / 2, 0) });
        return thing;
    }

    /// <summary>
    /// Null in a model, and the callers hand that on to Add.
    /// </summary>
    SceneObject? Crown(float radius, float height) => isModel ? null : StreetThings.Crown(radius, height);

    /// <param name="lives">A shot takes a quarter of what it would take from a person.</param>
    SceneObject Breakable(string name, Mesh mesh, float lives, float x, float z, Vector3 solid, float yaw = 0)
    {
        var thing = Thing(name, mesh, x, z, solid, yaw);
        if (isModel)
            return thing;
        thing.Add(new CrashableObject { Settings = new() { [SettingName.HP] = new(lives) } });
        // Answers to the same Destroy as the smash in Voices.OfBreakable, so sight and sound
        // belong to one event.
        thing.Add(new EffectSettings { Settings = { new() { Target = EffectTarget.Destroy, Id = StreetEffects.Splinters } } });
        thing.Add(Voices.OfBreakable());
        return thing;
    }

    SceneObject Show(string name, Mesh mesh, float x, float z, float yaw = 0)
    {
        var thing = new SceneObject(name, new(x, 0, z), yaw) { mesh };
        block.Add(thing);
        return thing;
    }
}
