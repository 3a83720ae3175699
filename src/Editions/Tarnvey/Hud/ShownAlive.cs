namespace Fairground.Tarnvey;

/// <summary>Whoever lies there aims at nothing, and nothing hurts him any more.</summary>
public sealed class ShownAlive : Component, ISubscriber
{
    [NotAuthored]
    public string Description { get => $"[ShownAlive] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ParameterChanged && parameters.Get<SettingName>() == SettingName.HP)
            Object.Active = parameters.Get<float>() > 0;
    }

    protected override void OnStart() => this.Hear(StaticType.UI);
}
