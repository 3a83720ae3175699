/*
 * Builds a plain farm and a lobby in code, for the paths in SceneTable. The farm holds ground,
 * camera, spawn points and the things to be repaired or opened; GameManagerNoxhall picks the spawn
 * points and gives the camera its target. The lobby only asks to go on to battle.
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>A yard with a wall, until the farm stands.</summary>
static class BareFarm
{
    [Template(SceneTable.Farm)]
    static SceneObject Map()
    {
        SceneObject rig = new("Rig"), eye = new("Camera", new(0, 0, -22));
        var camera = new Camera { Angle = 30, Near = 1, Background = new(Theme.Night) };
        // The eye sits 22 back on a rig tilted by 56 degrees, so it hangs about 18 above the
        // target and 12 behind it.
        rig.Transform.LocalEulerAngles = new(56, 0, 0);
        eye.Add(camera);
        rig.Add(eye);
        return new()
        {
            new SceneObject("Ground") { new WalkableGround { Area = new(new(-20, -1, -20), new(20, 3, 20)), Cell = 0.5f, Radius = 0.35f, Height = 1.8f } },
            new SceneObject("Cameras") { new BareCamera { Rig = rig.Transform, Camera = camera }, rig },
            Block("Floor", 0x46705A, new(0, -0.5f, 0), new(40, 1, 40)),
            Block("Wall", 0x8A6A4A, new(0, 1.25f, 0), new(8, 2.5f, 0.4f)),
            new SceneObject("Spawns")
            {
                new SpawnPlayers(),
                Spawn(0, new(-6, 0, -6)), Spawn(0, new(0, 0, -8)), Spawn(0, new(6, 0, -6)), Spawn(1, new(0, 0, 12)),
            },
            FarmThings.Put(FarmThings.Generator, new(-12, 0, -12)), FarmThings.Put(FarmThings.Generator, new(12, 0, -12)),
            FarmThings.Put(FarmThings.Generator, new(-14, 0, 4), 90), FarmThings.Put(FarmThings.Generator, new(14, 0, 4), -90),
            FarmThings.Put(FarmThings.Generator, new(0, 0, 14), 180),
            FarmThings.Put(FarmThings.MainSwitch, new(0, 0, -3)), FarmThings.Put(FarmThings.Gate, new(8, 0, 18), 180),
            FarmThings.Propellers([new(-17, 0, -17), new(17, 0, -17), new(-17, 0, 17)]), FarmThings.Put(FarmThings.Boat, new(17, 0, 17), 180),
        };
    }

    /// <summary>Leads straight on into the night, until there is a lobby.</summary>
    [Template(SceneTable.Lobby)]
    static SceneObject Lobby() => new() { new SceneObject("Way") { new BareLobby() } };

    /// <summary>
    /// The place is the middle of the block: a wall 2.5 high stands at 1.25, and a floor 1 thick at
    /// -0.5 has its top at 0.
    /// </summary>
    static SceneObject Block(string name, uint color, Vector3 at, Vector3 size) => new(name, at)
    {
        new MeshBuilder().Box(Color.Hex(color), size, default).Build(),
        new BoxCollider { Size = size },
    };

    /// <summary>
    /// The manager takes only points of the matching team, each once. It wants three for team 0 and
    /// one for team 1; with fewer, fewer people would come.
    /// </summary>
    static SceneObject Spawn(int team, Vector3 at) => new("Spawn", at) { new SpawnNoxhall { Team = team } };
}

/// <summary>Looks down at the player.</summary>
public sealed class BareCamera : CameraBehaviour
{
    Transform? target;

    public override void SetTarget(Transform target) => this.target = target;

    /// <summary>
    /// Without a living target the rig gets its own position back and stays where it is.
    /// </summary>
    protected override void OnLateUpdate() => Rig!.Position = target.Alive()?.Position ?? Rig.Position;
}

/// <inheritdoc cref="BareFarm"/>
public sealed class BareLobby : BehaviourBase
{
    /// <summary>
    /// The first request comes after one second; the long interval keeps the next one far off.
    /// </summary>
    protected override void OnStart() => Repeat(() => StaticType.UI.Reaction(Message.ToBattle), everySeconds: 1000, afterSeconds: 1);
}
