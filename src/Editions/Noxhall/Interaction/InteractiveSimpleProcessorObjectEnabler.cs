namespace Fairground.Noxhall;

/// <summary>
/// Switches things on while it is used, such as the part of a door that can be struck. What happens to them says when it is
/// done: the template ties that to <see cref="SetCompleted"/>.
/// </summary>
public sealed class InteractiveSimpleProcessorObjectEnabler : InteractiveSimpleProcessor
{
    IActor? lastActor;
    bool enabledObjects;

    public List<SceneObject> ObjectsToEnable { get; } = [];

    public override bool StartInteract(IActor actor, Clamper? multiplier)
    {
        lastActor = actor;
        Switch(true);
        return Available;
    }

    public override void StopInteract(IActor actor) => Switch(false);

    public override bool IsBeingUsed(IActor? actor) => enabledObjects && (actor is null || actor == lastActor);

    public override void ForceLastActor(IActor actor) => lastActor = actor;

    public void OnChangePercent(Clamper clamper) => OnUpdateCallback?.Invoke(clamper.Percent);

    public void SetCompleted()
    {
        Completed = true;
        Available = false;
        OnComplete?.Invoke(lastActor.Alive());
        Switch(false);
    }

    void Switch(bool isOn)
    {
        enabledObjects = isOn;
        foreach (var thing in ObjectsToEnable)
            thing.Active = isOn;
    }
}
