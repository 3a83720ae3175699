/*
 * Puts the home island together: a tower with all its floors, and the places around it where
 * heroes may stand. Make only builds and links the objects; Tower later decides which floors are
 * shown.
 */
using System.Numerics;

namespace Fairground.Valdren;

/// <summary>What stands on the home island, where each stage begins.</summary>
static class Home
{
    /// <summary>The farther back, the smaller they look.</summary>
    static readonly Vector3[] places =
    [
        new(-0.6f, 0, 1), new(-2.8f, 0, 2.4f), new(-5, 0, 1.2f), new(-7.4f, 0, 2.6f), new(9.4f, 0, 1.6f), new(1.2f, 0, 2.6f),
    ];

    public static SceneObject Make()
    {
        var menuPoint = new SceneObject("Menu point", new(0, TowerModel.FloorHeight, 0));
        var blocks = new List<SceneObject>();
        for (var level = 0; level < TowerTable.FloorCount; level++)
        {
            // Each floor carries a roof of its own, one floor height above its foot.
            var roof = TowerModel.Roof().Put(new(0, TowerModel.FloorHeight, 0));
            var block = TowerModel.Block(level, out var front, out var weapon).Put(new(0, level * TowerModel.FloorHeight, 0));
            block.Add(roof);
            blocks.Add(block.With(new TowerLevel { Level = level, Front = front, Renderers = { weapon }, Top = roof }));
        }
        // A second pass, since the floor above must exist before it can be linked. The topmost
        // gets no NextGrade.
        for (var level = 0; level < blocks.Count - 1; level++)
            blocks[level].Get<TowerLevel>()!.NextGrade = blocks[level + 1];
        // The list is needed because the points are used twice: a bare query would make other
        // objects for SpawnPoints than those on the island.
        var points = places.Select(place => new SceneObject("Place", place)).ToList();
        return new("Home")
        {
            points,
            new SceneObject("Tower", Tower.Place)
            {
                new Tower
                {
                    Blocks = [.. blocks.Select(block => block.Get<TowerLevel>()!)],
                    SpawnPoints = [.. points.Select(point => point.Transform)],
                    MenuPoint = menuPoint.Transform,
                },
                blocks,
                menuPoint,
            },
        };
    }
}
