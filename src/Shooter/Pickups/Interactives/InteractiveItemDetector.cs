namespace Fairground.Shooter;

/// <summary>A thing of which one can see more while the pointer lies on it.</summary>
public interface IInteractiveItem;

/// <summary>Says which thing lies under the pointer, while somebody wants to know.</summary>
public sealed class InteractiveItemDetector : BehaviourBase, ISender, ISubscriber
{
    /// <summary>Where such things are, and what hides them.</summary>
    public LayerMask Mask { get; set; }

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => $"[InteractiveItemDetector] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ViewInteractiveUse)
            Object.Active = parameters.Get<bool>();
    }

    protected override void OnStart()
    {
        if (StaticType.UI.Instance() is ISubscriber hub)
            Subscribers.Add(hub, this);
        this.Hear(StaticType.UI);
        Object.Active = false;
    }

    protected override void OnUpdate()
    {
        if (MainCamera?.Camera is not { } camera)
            return;
        var look = camera.RayThrough(Input.MousePosition);
        if (Physics.Ray(look.Origin, look.Direction, out var hit, layers: Mask) && hit.Object.Get<IInteractiveItem>() is not null)
            Subscribers.Tell(Message.ShowDropedItem, [hit.Object.Transform]);
    }
}
