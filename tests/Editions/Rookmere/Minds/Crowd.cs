/*
 * Sets up a walled yard for tests of bots: a walker becomes the current unit, the mind systems and
 * the map are added, and two frames pass before the game start is raised. Add then puts armed bots
 * into the same game, and Dispose ends it through the Walk that holds it.
 */
using System.Numerics;

namespace Fairground.Rookmere.Tests;

/// <summary>A yard with a wall across it, and the systems that give bots their minds.</summary>
sealed class Crowd : IDisposable
{
    public Crowd()
    {
        Preferences.Set("TutorialStep", 6);
        walk.Game.Add(MindSystems.All);
        walk.Game.Add(new SceneObject("Map")
        {
            new WalkableGround { Area = Bounds.Around(Vector3.Zero, new(120, 6, 120)) },
            new SceneObject("Wall", new(0, 2, 20)) { new BoxCollider { Size = new(60, 4, 2) } },
        });
        walk.Game.Frames(2);
        GameComponent.CurrentUnit = Me;
        GameComponent.OnGameStart.Raise();
    }

    readonly Walk walk = new(at: new(0, 0, -55));

    public TestGame Game => walk.Game;

    public UnitComponent Me => walk.Me.Get<UnitComponent>()!;

    public UnitComponent Add(string name, Vector3 at, InventoryItemConfig weapon, BotType type = BotType.None, bool isCop = false)
    {
        var controller = walk.Add(name, at);
        var brain = new AIGangs { BotType = type };
        controller.Object.Add(brain);
        controller.AI = brain;
        var unit = controller.Get<UnitComponent>()!;
        (unit.PController, unit.IsCop) = (controller, isCop);
        unit.UnitConfig = new() { UnitId = name, Slots = [new("hand", InventorySlotType.Weapon, weapon)] };
        Game.Add(controller.Object);
        // The model's node is read only after Init, and OnInit is raised last, so its listeners
        // see a unit that has its config, side and model.
        controller.Init();
        unit.ModelNode = controller.Model.Transform;
        UnitComponent.OnInit.Raise(unit);
        return unit;
    }

    public void Dispose() => walk.Dispose();
}
