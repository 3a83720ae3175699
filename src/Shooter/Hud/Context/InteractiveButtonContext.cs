/*
 * Follows the thing named by the latest SetCurrentInteract message: OnWake subscribes to the
 * interactive container and starts without a target, and Reaction sets each new one.
 */
namespace Fairground.Shooter;

/// <summary>Stands over the thing that the player can use just now.</summary>
public sealed class InteractiveButtonContext : ItemContext, IUIItem, ISubscriber
{
    [NotAuthored]
    public int ID { get; set; }

    public UIItemType ItemType => UIItemType.ItemButtonContext;

    [NotAuthored]
    public string Description { get => $"[InteractiveContainer] {Name}"; set => Object.Name = value; }

    public void Initialize(object?[] parameters) { }

    public void DestroySelf() => Object.Destroy();

    public void Reaction(Message message, params object?[] parameters)
    {
        // A message without a Transform clears the target, just as OnWake does.
        if (message == Message.SetCurrentInteract)
            SetTarget(parameters.Get<Transform>());
    }

    protected override void OnWake()
    {
        base.OnWake();
        this.Hear(StaticType.InteractiveContainer);
        SetTarget(null);
    }
}
