/*
 * Makes an object usable by listing it in the shared container and passing a use on to its
 * subscribers. It is first listed in OnStart; after that a change of Interactable adds or removes
 * it at once, and OnDestroy takes it out. Highlighting goes to the highlighter, if there is one.
 */
namespace Fairground.Shooter;

/// <inheritdoc cref="IInteractiveBehaviour"/>
public sealed class InteractiveBehavior : Component, IInteractiveBehaviour
{
    bool interactable = true;
    bool isStarted;

    public IHighlightableObject? Highligter { get => field ??= Get<IHighlightableObject>(); set; }

    public bool Interactable
    {
        get => interactable;
        set
        {
            // Before the start the value is only stored, and OnStart lists the thing if it is
            // still true.
            interactable = value;
            if (isStarted)
                Register(value);
        }
    }

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => $"[InteractiveBehavior] {Name}"; set => Object.Name = value; }

    static IInteractiveContainer? Container => StaticType.InteractiveContainer.Instance<IInteractiveContainer>();

    public void SetHighlighted(bool value) => Highligter?.SetHighlighted(value);

    public void Use(int playerId) => Subscribers.Tell(Message.Use, [playerId]);

    protected override void OnStart()
    {
        isStarted = true;
        if (interactable)
            Register(true);
    }

    protected override void OnDestroy() => Register(false);

    void Register(bool value)
    {
        if (value)
            Container?.AddInteractive(this);
        else
            Container?.RemoveInteractive(this);
    }
}
