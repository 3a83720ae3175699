namespace Fairground.World;

/// <summary>
/// Belongs to a unit, and opens doors that know nothing of it: their trigger has the tag "Door", and their leaf is its
/// neighbour. No game uses it yet.
/// </summary>
public sealed class DoorSwitcher : BehaviourBase
{
    const string Tag = "Door";

    const float Near = 1;

    /// <summary>Among the children of what carries both.</summary>
    const int LeafIndex = 1;

    readonly Dictionary<SceneObject, DoorLeaf> leaves = [];

    /// <summary>Notices what the unit comes near to.</summary>
    public CollidersProcessor? CollidersProcessor { get; set; }

    protected override void OnStart()
    {
        if (CollidersProcessor is null)
            return;
        Listen(CollidersProcessor.TriggerEntered, other => Switch(other, opens: true));
        Listen(CollidersProcessor.TriggerLeft, other => Switch(other, opens: false));
    }

    void Switch(Collider other, bool opens)
    {
        if (other.Object.Tag != Tag || other.Object.Parent is not { ChildCount: > LeafIndex } door)
            return;
        var shut = door.ChildAt(LeafIndex);
        if (!leaves.TryGetValue(shut, out var leaf))
            leaves.Add(shut, leaf = new(shut));
        if (!leaf.IsMoving || leaf.IsOpening != opens)
            leaf.Turn(this, opens ? leaf.AwayFrom(Transform.Position) : leaf.Rest, opens, Near);
    }
}
