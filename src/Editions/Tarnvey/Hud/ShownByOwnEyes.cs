namespace Fairground.Tarnvey;

/// <summary>Isn't there while one looks at the town from somewhere else.</summary>
public sealed class ShownByOwnEyes : Component, ISubscriber
{
    [NotAuthored]
    public string Description { get => $"[ShownByOwnEyes] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ShowWindowRequest)
            Object.Active = !parameters.Get<bool>();
    }

    protected override void OnStart() => this.Hear(StaticType.UI);
}
