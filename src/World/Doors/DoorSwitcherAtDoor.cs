namespace Fairground.World;

/// <summary>
/// Belongs to a door, and opens all of its leaves to whoever comes near until the last one has left. Walkers are led around a
/// leaf that stands open.
/// </summary>
public sealed class DoorSwitcherAtDoor : BehaviourBase, IDoorPart
{
    const float OpenEnough = 5, ShutEnough = 1;

    readonly Dictionary<SceneObject, DoorLeaf> leaves = [];
    readonly List<Collider> active = [];

    public List<SceneObject> Doors { get; } = [];

    /// <summary>Notices who comes near.</summary>
    public CollidersProcessor? CollidersProcessor { get; set; }

    /// <summary>A leaf begins to move.</summary>
    public SceneEvent OpenDoor { get; } = new();

    /// <inheritdoc cref="OpenDoor"/>
    public SceneEvent CloseDoor { get; } = new();

    public void AddLeaf(SceneObject leaf) => Doors.Add(leaf);

    protected override void OnStart()
    {
        if (CollidersProcessor is null)
            return;
        Listen(CollidersProcessor.TriggerEntered, Enter);
        Listen(CollidersProcessor.TriggerLeft, Leave);
    }

    void Enter(Collider other)
    {
        active.Add(other);
        foreach (var door in Doors)
        {
            var leaf = Leaf(door);
            if (!door.IsActive || leaf is { IsMoving: true, IsOpening: true })
                continue;
            OpenDoor.Raise(this);
            leaf.Turn(this, leaf.AwayFrom(other.Transform.Position), opens: true, OpenEnough, () => Obstacle(door).Carving = true);
        }
    }

    void Leave(Collider other)
    {
        active.Remove(other);
        if (active.Count > 0)
            return;
        foreach (var door in Doors)
        {
            var leaf = Leaf(door);
            if (!door.IsActive || leaf is { IsMoving: true, IsOpening: false })
                continue;
            CloseDoor.Raise(this);
            Obstacle(door).Carving = false;
            leaf.Turn(this, leaf.Rest, opens: false, ShutEnough);
        }
    }

    // A door stands shut when its first guest comes.
    DoorLeaf Leaf(SceneObject door)
    {
        if (!leaves.TryGetValue(door, out var leaf))
            leaves.Add(door, leaf = new(door) { Rest = DoorLeaf.YawOf(door) });
        return leaf;
    }

    static NavigationObstacle Obstacle(SceneObject door) => door.GetOrAdd<NavigationObstacle>();
}
