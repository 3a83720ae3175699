/*
 * Checks how the controller chooses a spawn for a team and how it lays out a grid of spawns
 * between two corners. Both depend on colliders in the scene, units in the first case and ground
 * and buildings in the second, so a frame passes after the scene is built and before the
 * controller is asked.
 */
namespace Fairground.World.Tests;

public sealed class RespawnTests
{
    [Fact]
    public void Units_come_back_where_there_is_room_and_everywhere_equally_often()
    {
        using var game = new TestGame();
        var controller = new RespawnController();
        game.Add(new SceneObject { controller });
        var places = Enumerable.Range(0, 4)
            .Select(i => game.Add(new SceneObject($"{i}", new(10 * i, 0, 0)) { new Spawn { Team = 1 } }))
            .ToList();
        // Stands on place 2, on the layer of units, and so blocks it. The places are 10 apart and
        // the check reaches 2, so the neighbours stay free.
        game.Add(new SceneObject("somebody", places[2].Transform.Position) { new SphereCollider() }).Layer = Layers.Unit;
        game.Frames(1);
        // Nine requests over three free places must give each of them three times. The names are
        // sorted before the comparison, since the order of the choice is left open.
        var found = Enumerable.Range(0, 9).Select(_ => controller.GetPoint(1, checkDistance: 2)!.Name).ToList();
        Assert.Equal(["0", "0", "0", "1", "1", "1", "3", "3", "3"], found.Order());

        // With no room anywhere, he comes back all the same.
        foreach (var place in places)
            game.Add(new SceneObject("somebody", place.Transform.Position) { new SphereCollider() }).Layer = Layers.Unit;
        Assert.NotNull(controller.GetPoint(1, checkDistance: 2));
        game.Expect("Spawns team '5' is ABSENT!");
        // A team without spawns gets null and a line in the log, unlike a team whose spawns are
        // merely taken.
        Assert.Null(controller.GetPoint(5, checkDistance: 2));
    }

    [Fact]
    public void A_grid_of_places_covers_the_even_and_free_ground()
    {
        using var game = new TestGame();
        var controller = new RespawnController { Step = 10 };
        game.Add(new SceneObject
        {
            controller,
            new SceneObject("Root") { new SceneObject("StartCorner"), new SceneObject("EndCorner", new(25, 0, -10)) },
        });
        game.Add(new SceneObject("floor", new(0, -0.5f, 0)) { new BoxCollider { Size = new(100, 1, 100) } });
        game.Add(new SceneObject("house", new(10, 2, -10)) { new BoxCollider { Size = new(4, 4, 4) } });
        game.Frames(1);
        controller.Init();
        // From (0, 0) to (25, -10) in steps of 10 there are columns at x = 0, 10 and 20 and rows
        // at z = 0 and -10. Of these six places Spawn_1_1 is missing, because the house stands at
        // (10, -10).
        var names = controller.SpawnsRoot!.Object.Children.ToArray().Select(place => place.Name);
        Assert.Equal(["Spawn_0_0", "Spawn_0_1", "Spawn_1_0", "Spawn_2_0", "Spawn_2_1"], names);
        Assert.Equal("Spawn_2_1", controller.GetNearest(-1, new(20, 0, -10))!.Name);

        game.Expect("a step above 0");
        // Steps of 0 would never reach the other corner, so Init has to refuse them and come back.
        controller.Step = 0;
        controller.Init();
    }
}
