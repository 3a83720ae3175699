using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>The cars that a town has by itself: some stand at the kerb, and some drive round their blocks all day.</summary>
static class StreetCars
{
    const int Driving = 4;

    /// <summary>From the middle of a block, at the kerb and in the lane beside it.</summary>
    const float Kerb = Town.BlockSize / 2 + 2, Lane = Town.BlockSize / 2 + 6;

    const float East = 90, West = 270;

    public static SceneObject Of(Town town)
    {
        var (cars, blocks) = (new SceneObject("Cars"), town.Blocks.Where(static block => block.Kind != BlockKind.Water).ToArray());
        foreach (var block in blocks)
            Park(block, cars);
        // Where people look on or learn, nobody drives about.
        if (town.Van.Length == 0)
            return cars;
        // Neighbours would meet each other head-on.
        var apart = blocks.Where(block => (block.Seed % town.Columns + block.Seed / town.Columns) % 2 == 0).ToArray();
        for (var i = 0; i < Driving && i < apart.Length; i++)
            Drive(apart[i * apart.Length / Math.Min(Driving, apart.Length)], cars);
        return cars;
    }

    static void Park(Block block, SceneObject cars)
    {
        if (block.Kind is not (BlockKind.Houses or BlockKind.Shops or BlockKind.CarPark))
            return;
        var side = block.Seed % 2 == 0 ? -13 : 14;
        cars.Add(CityCar.Parked(block.Seed).Put(block.Middle + new Vector3(side, 0, -Kerb), block.Seed % 3 == 0 ? East : West));
    }

    // On the right side of the street, so that the block is always at the driver's right hand.
    static void Drive(Block block, SceneObject cars)
    {
        const float corner = 6;
        var (far, near) = (Lane, Lane - corner);
        var way = new SceneObject("Round", block.Middle) { new Way { Mode = PatrolMode.Cycle } };
        foreach (var (x, z) in new[] { (near, -far), (-near, -far), (-far, -near), (-far, near), (-near, far), (near, far), (far, near), (far, -near) })
            way.Add(new SceneObject("Point", new(x, 0, z)));
        cars.Add(way);
        var driver = CarModels.Everyday(block.Seed + 1);
        driver.Add(new AutoCarLogic());
        cars.Add(driver.Put(block.Middle + new Vector3(near, 0, -far), West));
    }
}
