namespace Fairground.Shooter;

/// <summary>Marks a thing that one can hide behind.</summary>
public sealed class HideoutBehaviour : Component;

/// <inheritdoc cref="IHideoutSpawner"/>
public sealed class HideoutSpawner : Component, IHideoutSpawner, ISubscriber
{
    public int Group { get; set; } = -1;

    /// <summary>Those that fit there; without any, small ones do.</summary>
    public List<HideoutSize> Sizes { get; } = [];

    /// <summary>From 0 to 1, each time when it is told to spawn.</summary>
    public float Probability { get; set; } = 0.3f;

    public HideoutSize RandomSize => Sizes.RandomElement();

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    static IHideouts? Hideouts => StaticType.Hideouts.Instance<IHideouts>();

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.Spawn)
            Spawn();
    }

    public void Spawn()
    {
        if (Chance.Value <= Probability && Hideouts?.Instantiate(this) is { } hideout)
            hideout.SetParent(Object.Parent);
    }

    protected override void OnStart() => Hideouts?.AddSpawnerToGroup(this);
}
