using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>Survivors slip through a door, the hunter has to smash it: that is how one gains some seconds.</summary>
static class DoorTemplate
{
    public const string Path = "Farm/Door";

    const string Logic = "Prefabs/Objects/doors.logic";

    /// <summary>Three blows of a beginner, two of a strong man.</summary>
    const float HP = 180;

    /// <summary>Of the doorway, and how far the leaf's hinge is from its middle.</summary>
    const float Width = 1.24f, Height = 2.15f, Thickness = 0.12f, Hinge = 0.62f;

    [Template(Path)]
    static SceneObject Make()
    {
        // Its own way ahead is along the wall, so that people come from its right or its left.
        var look = ThingLooks.DoorLeaf().Put(default, yaw: -90);
        var size = new Vector3(Thickness, Height, Width);
        var solid = new BoxCollider { Size = size, Center = new(0, Height / 2, Width / 2) };
        var leaf = new SceneObject("Leaf", new(-Hinge, 0, 0), yaw: 90)
        {
            look, solid,
            new DoorLatch { Solid = solid },
            new NavigationObstacle { Shape = Bounds.Around(new(0, Height / 2, Width / 2), size) },
        };
        leaf.Layer = FarmLayers.Leaf;
        return new() { new DoorInitializer { Logic = Logic, Doors = { leaf } }, leaf };
    }

    [Template(Logic)]
    static SceneObject MakeLogic()
    {
        var life = new SimpleHPSystem { IsResp = false };
        SceneObject wood = new("Wood")
        {
            life,
            new BoxCollider { IsTrigger = true, Size = new(Width, Height, 0.3f), Center = new(0, Height / 2, 0) },
        };
        (wood.Layer, wood.Active) = (FarmLayers.Life, false);
        var smash = new InteractiveSimpleProcessorObjectEnabler { ObjectsToEnable = { wood } };
        var use = FarmThings.Usable(null, PriorityTable.Door, "door", smash, team: 1).Called("Smash");
        use.Get<InteractiveSimpleBehaviour>()!.TransformInterest = use.Transform;
        // A bot's senses get to a door long before he does.
        var guests = new CollidersProcessor { Tags = { UnitTemplates.SurvivorTag } };
        var runners = new CollidersProcessor { Tags = { UnitTemplates.ManiacTag } };
        SceneObject trigger = new("trigger_use")
        {
            guests,
            new BoxCollider { IsTrigger = true, Size = new(1.4f, 2, 3.6f), Center = new(0, 1, 0) },
        };
        SceneObject ram = new("Ram")
        {
            runners,
            new BoxCollider { IsTrigger = true, Size = new(1, 2, 0.9f), Center = new(0, 1, 0) },
            new DoorRam { CollidersProcessor = runners, HPSystem = life },
        };
        trigger.Layer = ram.Layer = FarmLayers.Thing;
        return new()
        {
            new SettingsContainer { Settings = { [SettingName.HP] = new(HP) } },
            new SimpleCrashSystem { HpSystem = life, IsWooden = true },
            new DoorSwitcherAtDoor { CollidersProcessor = guests },
            new BreakableDoor { Life = life, Work = smash },
            wood, use, trigger, ram,
        };
    }
}
