namespace Fairground.World;

/// <summary>Brings the logic of a door to leaves that stand somewhere in a building.</summary>
public sealed class DoorInitializer : BehaviourBase
{
    const string Trigger = "trigger_use";

    SceneObject? logicInstance;

    public List<SceneObject> Doors { get; } = [];

    /// <summary>The template's path.</summary>
    public string Logic { get; set; } = "Prefabs/Objects/doors.logic";

    /// <summary>Where one has to stand for the door to open; null before the door has started.</summary>
    public BoxCollider? TriggerCollider => logicInstance?.Child(Trigger)?.Get<BoxCollider>();

    protected override void OnStart()
    {
        logicInstance = Resources.Load<SceneObject>(Logic)?.Copy(Object);
        foreach (var part in logicInstance?.GetAllBelow<IDoorPart>(alsoInactive: true) ?? [])
            Doors.ForEach(part.AddLeaf);
    }
}
