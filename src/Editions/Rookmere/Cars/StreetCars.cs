using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>The cars that a town has by itself: some stand at the kerb, and others drive their rounds all day.</summary>
static class StreetCars
{
    /// <summary>From the middle of a block.</summary>
    const float Kerb = Town.BlockSize / 2 + 2;

    const float East = 90, West = 270;

    public static SceneObject Of(Town town)
    {
        var cars = new SceneObject("Cars");
        foreach (var block in town.Blocks)
            Park(block, cars);
        foreach (var (number, between) in town.Crossings(town.Traffic).Chunk(2).Index())
        {
            var corners = Rounds.Corners(between[0], between[1]);
            var car = CarModels.Everyday(number);
            car.Add(new AutoCarLogic());
            cars.Add(car.Put((corners[0] + corners[1]) / 2, East));
        }
        return cars;
    }

    static void Park(Block block, SceneObject cars)
    {
        if (block.Kind is not (BlockKind.Houses or BlockKind.Shops or BlockKind.CarPark))
            return;
        var side = block.Seed % 2 == 0 ? -13 : 14;
        cars.Add(CityCar.Parked(block.Seed).Put(block.Middle + new Vector3(side, 0, -Kerb), block.Seed % 3 == 0 ? East : West));
    }
}
