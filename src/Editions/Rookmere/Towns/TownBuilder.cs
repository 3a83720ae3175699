using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Makes the scene of a town out of its plan.</summary>
static class TownBuilder
{
    /// <summary>With all that a match needs.</summary>
    public static SceneObject Map(Town town)
    {
        var (blocks, places) = (new BlockBuilder(town), new Places(town));
        var map = new SceneObject("Map")
        {
            new MapComponent(),
            new WalkableGround
            {
                VehicleRadius = 2,
                Area = AreaOf(town),
            },
            new Daylight
            {
                Direction = new(0.5f, -1, 0.42f), Sun = new(1, 0.9f, 0.72f), SunStrength = 0.94f,
                Sky = new(0.38f, 0.43f, 0.62f), Equator = new(0.31f, 0.32f, 0.45f), Ground = new(0.31f, 0.25f, 0.25f),
                FogStart = 90, FogEnd = 260, ShadowReach = 75, ShadowStrength = 0.92f,
            },
            new Streets(town).Build(),
            new Solids(town).Build(),
            town.Countryside?.Around(town) ?? Surroundings(town),
        };
        foreach (var block in town.Blocks)
        {
            var made = blocks.Build(block);
            places.Add(block, made);
            map.Add(made);
        }
        map.Add(places.Shared());
        map.Add(StreetCars.Of(town));
        return map;
    }

    /// <summary>The water's edge lies below it: nobody wades to get somewhere.</summary>
    static Bounds AreaOf(Town town) => new(
        new(-town.Size.X / 2, -BlockBuilder.WadingDepth / 2, -town.Size.Y / 2), new(town.Size.X / 2, Figure.Height + 1, town.Size.Y / 2));

    /// <summary>Only what can be seen of it, as large as it is.</summary>
    public static SceneObject Model(Town town)
    {
        var blocks = new BlockBuilder(town, isModel: true);
        var model = new SceneObject("Model") { new Streets(town).Roads(), Surroundings(town) };
        foreach (var block in town.Blocks)
            model.Add(blocks.Build(block));
        return model;
    }

    /// <summary>Trees behind the wall, but none in the sea: enough for the menu, where nobody gets there.</summary>
    static SceneObject Surroundings(Town town)
    {
        const float apart = 13, away = 5;
        var (half, trees) = (town.Size / 2 + new Vector2(away), new SceneObject("Trees"));
        for (var x = -half.X; x <= half.X; x += apart)
        {
            Plant(x, -half.Y);
            if (!town.IsHarbour)
                Plant(x, half.Y);
        }
        for (var z = apart - half.Y; z < half.Y; z += apart)
        {
            Plant(-half.X, z);
            Plant(half.X, z);
        }
        return trees;

        void Plant(float x, float z) =>
            trees.Add(new SceneObject("Tree", new(x + MathF.Sin(x + z) * 2, Pavements.Street, z + MathF.Sin(3 * x - z) * 2), x * 7 + z)
            {
                StreetThings.Tree,
            });
    }
}
